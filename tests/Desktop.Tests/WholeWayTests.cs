using Lumaren.Game;

namespace Lumaren.Desktop.Tests;

public sealed class WholeWayTests
{
    private static readonly (int Width, int Height) s_size = (1600, 900);

    [RealWindow]
    public void A_new_player_decorates_wins_the_first_level_and_finds_both_again_when_the_power_fails()
    {
        var (buy, play, goOn) = PlacesOfButtons();
        using var screen = new VirtualScreen();
        using var game = new RunningGame(screen, "--size", $"{s_size.Width}x{s_size.Height}");
        game.WaitFor("Level 1 comes next, and there are 0 coins.");
        game.WaitFor("The map is open.");
        game.ClickUntil("The player has decoration 1.", buy);
        game.ClickUntil("Level 1 begins.", play);
        game.ClickUntil("The level is won.", PlacesOfLevel());
        game.ClickUntil("The player goes back to the map.", goOn);
        var reached = game.WaitFor("comes next, and there are");
        Assert.Matches("Level 2 comes next, and there are [1-9][0-9]* coins", reached);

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

    /// <summary>The same, played without a window, tells where the buttons are: the first decoration's, the map's, and the one after a won level.</summary>
    private static (Vector2 Buy, Vector2 Play, Vector2 GoOn) PlacesOfButtons()
    {
        using var game = HeadlessGame.Start(isNewcomer: true);
        game.World.Resize(s_size.Width, s_size.Height);
        GameStart.OpenDownloads();
        game.Run(seconds: 5);
        game.TapAt(new Vector2(s_size.Width, s_size.Height) / 2);
        game.Run(seconds: 5);
        var buy = game.PlaceOf("Buy");
        game.Tap("Buy");
        game.Run(seconds: 8);
        var play = game.PlaceOf("Play");
        game.Tap("Play");
        game.Run(seconds: 5);
        while (!UIController.Instance.IsActivePopup("Prefabs/UI/Gameplay/UIGameWin"))
        {
            foreach (var place in PlacesOfLevel())
            {
                game.TapAt(place);
                game.Run(seconds: 1);
            }
        }
        game.Run(seconds: 5);
        return (buy, play, game.PlaceOf("Common/Continue"));
    }

    /// <summary>
    /// In the first level everybody wants pills. So it is enough to go round: patients are sent to bed, pills are taken and
    /// brought, doctors are called, beds are cleaned.
    /// </summary>
    private static Vector2[] PlacesOfLevel()
    {
        const float HeightOfRoom = 10;
        const float Body = 0.6f;
        const float Foot = 0.25f;
        var room = Scenery.Load("hospital1");
        return
        [
            .. new[] { "place-2", "place-3", "place-4" }.Select(name => Pixel(room.Marks.First(mark => mark.Name == name).Position, Body)),
            .. new[] { "shelf-pills", "bed-1", "bed-2" }.Select(name => Pixel(room.Pieces.First(piece => piece.Name == name).Position, Foot)),
        ];

        static Vector2 Pixel(Vector2 place, float above) => new Vector2(s_size.Width, s_size.Height) / 2
            + new Vector2(place.X, -place.Y - above) * (s_size.Height / HeightOfRoom);
    }
}
