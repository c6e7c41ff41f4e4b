using Lumaren.Play.Balancing;
using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.MiniGames;

/// <summary>One attempt to hold a ward, from the map on.</summary>
/// <param name="Hospital">Whose ward it is.</param>
/// <param name="Level">How far the player has come.</param>
/// <param name="Seed">The same seed gives the same game.</param>
/// <param name="Habits">How he plays.</param>
/// <param name="HasComforts">He has bought comforts too, for which patients wait longer.</param>
internal sealed record SurvivalTrial(int Hospital, int Level, int Seed, Habits Habits, bool HasComforts = true) : IJob<SurvivalResult>
{
    private const int Longest = 300;
    private const double UntilCurtainOpens = 4;

    public IEnumerable<SurvivalResult> Do() => [Play()];

    private SurvivalResult Play()
    {
        try
        {
            using var game = HeadlessGame.Start(Seed);
            game.World.Resize(1280, 720);
            Prepare(Hospital, Level, HasComforts);
            // The map has nothing to tell him.
            GameSetting.isCheckAutoShowPopup = true;
            GameSetting.GetCurrentSceneMap();
            game.World.Scenes.Load(GameSetting.CurrentSceneMap);
            game.Run(0.5);
            SurvivalRun.Choose(GameConfigManager.Instance.tableGameMinigameEndLess.datas.First(row => row.Hos == Hospital));
            game.Run(UntilCurtainOpens);
            game.Tap("Common/Play");
            game.Run(UntilCurtainOpens);
            game.Tap("Common/Play");
            return Hold(game);
        }
        catch (Exception failure)
        {
            return new SurvivalResult(0, 0, 0, failure.ToString());
        }
    }

    private SurvivalResult Hold(HeadlessGame game)
    {
        while (!GameSetting.IsRunning)
        {
            game.Run(0.1);
        }
        var player = new Player(game, Habits, Seed);
        var seconds = 0f;
        for (; UIController.Instance.OpenPopups.Count == 0 && seconds < Longest; seconds += 1 / 60f)
        {
            player.Step();
        }
        return new(
            GameSetting.isAddCoinGemMinigame, GameSetting.Reached, GameSetting._CoinCusFinish, seconds < Longest ? null : "never ends: " + player.Describe());
    }

    /// <summary>The player has bought what his levels have paid for. The second goal of a level is what half of all players earn there.</summary>
    internal static void Prepare(int hospital, int reached, bool hasComforts = true)
    {
        GameSetting.IDHospital = hospital;
        var map = DataManager.Instance.GetDataWorldmap(1);
        (map.Level, map.TotalCard, map.HospitalUnlocked) = (reached, 0, hospital);
        var row = GameConfigManager.Instance.tableHospitals[1][hospital - 1];
        List<int> earned = [];
        var levels = TableReader.Read<Dictionary<int, TableGameplay>>("GamePlay_" + hospital);
        for (var level = row.UnlockLevel + 1; level < reached; level++)
        {
            earned.Add(levels[level].Type == GoalType.Coins ? levels[level].Goal2 : earned.LastOrDefault());
        }
        Shopping.Spend(row.UnlockLevel + 1, earned);
        if (!hasComforts)
        {
            GameConfigManager.Instance.upgradeData.Patience.ForEach(static comfort => GameData.SetPatience(comfort.ID, 0));
        }
        DataManager.GetDataModel().currency.CurrentGem = 100;
    }
}
