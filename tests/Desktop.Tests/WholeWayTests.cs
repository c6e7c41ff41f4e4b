using Lumaren.Game;

namespace Lumaren.Desktop.Tests;

public sealed class WholeWayTests
{
    private static readonly (int Width, int Height) s_size = (1600, 900);

    [RealWindow]
    public void A_new_player_decorates_wins_the_first_level_and_finds_both_again_when_the_power_fails()
    {
        var evening = FirstEvening.Find(s_size);
        using var screen = new VirtualScreen();
        using var game = new RunningGame(screen, "--size", $"{s_size.Width}x{s_size.Height}");
        var reached = evening.Play(game);

        game.KillAndStartAgain();
        game.WaitFor("Decorations in the village: 1.");
        Assert.Equal(reached, game.WaitFor("comes next, and there are"));
    }

    [RealWindow]
    public void An_upgrade_bought_before_a_level_is_there_in_the_ward()
    {
        var (open, buy, play) = (Vector2.Zero, Vector2.Zero, Vector2.Zero);
        using var screen = new VirtualScreen();
        using var game = new RunningGame(screen, Prepare, "--size", $"{s_size.Width}x{s_size.Height}");
        game.WaitFor("The map is open.");
        game.ClickUntil("Bought: rank 2 of Nurse 1.", open, buy);
        game.ClickUntil("The nurse carries up to 3 things.", play);

        // The same player, up to the upgrades, tells where to click.
        void Prepare(string folder)
        {
            using var progress = new PreferenceFile(folder);
            using var before = Start(progress, level: 5);
            DataManager.Instance.GetDataWorldmap(1).AddCoin(5000, false);
            before.World.Scenes.Load(GameSetting.CurrentSceneMap);
            before.Run(seconds: 5);
            open = before.PlaceOf("Play");
            before.Tap("Play");
            before.Run(seconds: 2);
            var upgrades = UpgradeController.Instance!;
            buy = before.World.Camera.ToWindow(upgrades.m_ItemUpgrade.lstItemNurse[0].btnUpgrade.Position);
            play = before.World.Camera.ToWindow(upgrades.btnPlay.Position);
        }
    }

    [RealWindow]
    public void A_mini_game_is_won_by_mouse_and_leads_back_to_the_map()
    {
        var (choose, play, pin, claim) = (Vector2.Zero, Vector2.Zero, Vector2.Zero, Vector2.Zero);
        using var screen = new VirtualScreen();
        using var game = new RunningGame(screen, Prepare, "--size", $"{s_size.Width}x{s_size.Height}");
        game.WaitFor("The map is open.");
        game.ClickUntil("Mini-game 1 begins.", choose, play);
        game.ClickUntil("Mini-game 1 is won.", pin);
        game.ClickUntil("The map is open.", claim);

        void Prepare(string folder)
        {
            using (var progress = new PreferenceFile(folder))
            {
                using var player = Start(progress, level: 4);
            }
            // The same player, without a window, tells where to click.
            using var before = Start(null, level: 4);
            before.World.Scenes.Load(GameSetting.CurrentSceneMap);
            before.Run(seconds: 5);
            choose = before.PlaceOf("MiniGames");
            before.Tap("MiniGames");
            before.Run(seconds: 2);
            play = before.PlaceOf("Play1");
            before.Tap("Play1");
            before.Run(seconds: 8);
            pin = before.World.Camera.ToWindow(PullPinBase.Instance!.lstPin[0].Object.Position);
            before.TapAt(pin);
            before.Run(seconds: 12);
            claim = before.PlaceOf("Claim");
        }
    }

    [RealWindow]
    public void After_level_40_Sunny_Bay_opens_and_its_first_level_is_won()
    {
        var (goOn, play, leave, begin) = (Vector2.Zero, Vector2.Zero, Vector2.Zero, Vector2.Zero);
        var closing = new List<Vector2>();
        using var screen = new VirtualScreen();
        // Whatever runs in the village this week would open over the new hospital.
        using var game = new RunningGame(screen, Prepare, "--size", $"{s_size.Width}x{s_size.Height}", "--without", "server");
        game.WaitFor("The map is open.");
        game.ClickUntil("The map is open.", goOn);
        game.ClickUntil("Level 41 begins.", [.. closing, play, leave, begin]);
        var player = new WardPlayer(hospital: 2, new(s_size.Width, s_size.Height));
        game.ClickUntil("The level is won.", player.Next, player.Hear);

        void Prepare(string folder)
        {
            using (var progress = new PreferenceFile(folder))
            {
                using var player = StartAtBay(progress);
            }
            // The same player, without a window, tells where to click.
            using var before = StartAtBay(null);
            before.World.Scenes.Load(GameSetting.CurrentSceneMap);
            before.Run(seconds: 8);
            goOn = before.PlaceOf("Continue");
            before.Tap("Continue");
            before.Run(seconds: 8);
            // Gifts and offers greet whoever arrives.
            while (UIController.Instance.OpenPopups.Count > 0)
            {
                closing.Add(before.PlaceOf("ui/close-white"));
                before.Tap("ui/close-white");
                before.Run(seconds: 3);
            }
            play = before.PlaceOf("Play");
            before.Tap("Play");
            before.Run(seconds: 2);
            leave = before.PlaceOf("Common/Play");
            before.Tap("Common/Play");
            before.Run(seconds: 8);
            begin = before.PlaceOf("Common/Play");
        }

        // Good shoes and a large tray for what comes.
        static HeadlessGame StartAtBay(PreferenceStore? progress)
        {
            var game = Start(progress, level: 41);
            GameSetting.IDHospital = 2;
            GameData.SetRankUpgrade("RankNurseItem21", 3);
            GameData.SetRankUpgrade("RankNurseItem22", 5);
            GameSetting.IDHospital = 1;
            return game;
        }
    }

    /// <summary>Somebody before this level, who has had today's gifts.</summary>
    private static HeadlessGame Start(PreferenceStore? progress, int level)
    {
        var game = HeadlessGame.Start(progress: progress, date: static () => DateTimeOffset.UtcNow);
        game.World.Resize(s_size.Width, s_size.Height);
        var map = DataManager.Instance.GetDataWorldmap(1);
        (map.Level, map.TotalCard) = (level, 0);
        DailyBonusManager.SaveDailyBonusState();
        DailyRewardManager.MarkShown();
        DataManager.GetDataModel().common.SetInt("FS_Piggy", 1);
        GameSetting.GetCurrentSceneMap();
        return game;
    }
}
