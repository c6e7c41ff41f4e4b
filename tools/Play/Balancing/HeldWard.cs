using Lumaren.Play.Players;

namespace Lumaren.Play.Balancing;

/// <summary>A ward that is held as long as it goes, and is no numbered level: the player comes there from the map.</summary>
internal static class HeldWard
{
    private const double UntilCurtainOpens = 4;

    /// <summary>A game whose player has bought what his levels have paid for.</summary>
    /// <param name="seed">The same seed gives the same game.</param>
    /// <param name="hospital">Whose ward it is.</param>
    /// <param name="reached">How far the player has come.</param>
    /// <param name="hasComforts">He has bought comforts too, for which patients wait longer.</param>
    public static HeadlessGame Prepare(int seed, int hospital, int reached, bool hasComforts = true)
    {
        var game = HeadlessGame.Start(seed);
        game.World.Resize(1280, 720);
        GameSetting.IDHospital = hospital;
        var map = DataManager.Instance.GetDataWorldmap(1);
        (map.Level, map.TotalCard, map.HospitalUnlocked) = (reached, 0, hospital);
        var earned = Shopping.EarnedBefore(hospital, reached);
        Shopping.Spend(reached - earned.Count, earned);
        if (!hasComforts)
        {
            GameConfigManager.Instance.upgradeData.Patience.ForEach(static comfort => GameData.SetPatience(comfort.ID, 0));
        }
        DataManager.GetDataModel().currency.CurrentGem = 100;
        return game;
    }

    /// <summary>Plays from the map on, until the ward shows how it went.</summary>
    /// <param name="choose">What he chooses on the map.</param>
    /// <param name="habits">How he plays.</param>
    /// <param name="seed">The same seed gives the same game.</param>
    /// <param name="longest">After so many seconds something is stuck.</param>
    /// <returns>How long it lasted, and what is stuck.</returns>
    public static (float Seconds, string? Fault) Play(HeadlessGame game, Action choose, Habits habits, int seed, int longest)
    {
        // The map has nothing to tell him.
        GameSetting.isCheckAutoShowPopup = true;
        GameSetting.GetCurrentSceneMap();
        game.World.Scenes.Load(GameSetting.CurrentSceneMap);
        game.Run(0.5);
        choose();
        game.Run(UntilCurtainOpens);
        game.Tap("Common/Play");
        game.Run(UntilCurtainOpens);
        game.Tap("Common/Play");
        while (!GameSetting.IsRunning)
        {
            game.Run(0.1);
        }
        Deeds.Diary = [];
        var player = new Player(game, habits, seed);
        var seconds = 0f;
        for (; UIController.Instance.OpenPopups.Count == 0 && seconds < longest; seconds += 1 / 60f)
        {
            player.Step();
        }
        return (seconds, seconds < longest ? null : "never ends: " + player.Describe());
    }
}
