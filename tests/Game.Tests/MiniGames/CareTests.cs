using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.MiniGames;

/// <summary>Care levels from the map and back.</summary>
public sealed class CareTests : IDisposable
{
    private const string Won = "Prefabs/UI/Gameplay/UIGWMiniGamePullPin";

    private readonly MapFixture _map = new(level: 31);

    private HeadlessGame Game => _map.Game;

    public void Dispose() => _map.Dispose();

    [Fact]
    public void The_first_win_pays_once_and_opens_the_next_patient()
    {
        Game.Run(1);
        var coins = DataManager.Instance.GetWorldmapCoin(1);
        Open(1);
        Assert.Equal(1, GameSetting.IDMiniGame);
        Follow(until: static () => UIController.Instance.IsActivePopup(Won));
        Assert.True(MiniGameProgress.IsCareDone(1));
        Assert.True(MiniGameProgress.IsDone(3));
        Game.Tap("Claim");
        Game.Run(8);
        Assert.Equal(StateGame.MAP, GameSetting.STATE_GAME);
        var paid = DataManager.Instance.GetWorldmapCoin(1) - coins;
        Assert.True(paid > 0);

        Open(1);
        Assert.Equal((0, 0), (GameSetting.rewardCoin, GameSetting.rewardGem));
        Follow(until: static () => UIController.Instance.IsActivePopup(Won));
        Game.Tap("Claim");
        Game.Run(8);
        Assert.Equal(coins + paid, DataManager.Instance.GetWorldmapCoin(1));

        Open(2);
        Assert.Equal(2, GameSetting.IDMiniGame);
    }

    [Fact]
    public void Whoever_leaves_loses_no_life_and_keeps_his_best()
    {
        Game.Run(1);
        var lives = HeartController.GetCurrentHeart();
        Open(1);
        Follow(until: static () => MiniGameProgress.CarePercent(1) > 20);
        var best = MiniGameProgress.CarePercent(1);
        Game.Press(Key.Back);
        Game.Run(1);
        Assert.True(UIController.Instance.IsActivePopup("Prefabs/UI/Gameplay/UIQuitMinigame"));
        Game.Tap("QuitGame/Quit");
        Game.Run(8);
        Assert.Equal((StateGame.MAP, lives, best), (GameSetting.STATE_GAME, HeartController.GetCurrentHeart(), MiniGameProgress.CarePercent(1)));
        Assert.False(MiniGameProgress.IsCareDone(1));
    }

    [Fact]
    public void A_treatment_stands_still_while_the_player_is_away_or_asked_whether_to_leave()
    {
        Game.Run(1);
        Open(1);
        Game.TapAt(Game.World.Camera.ToWindow(MiniGameManager.Instance!.Wanted!.Object.Position));
        Game.World.Pause(true);
        Game.World.Pause(false);
        Game.Run(10);
        Assert.True(UIController.Instance.IsActivePopup("Prefabs/UI/Gameplay/UIQuitMinigame"));
        Assert.Null(MiniGameManager.Instance.Wanted);
        Game.Tap("Level/KeepPlaying");
        Game.Run(3);
        Assert.NotNull(MiniGameManager.Instance.Wanted);
    }

#if DEBUG
    /// <summary>The key that does it is left out of the game that players get.</summary>
    [Fact]
    public void Those_who_work_on_the_game_can_end_a_treatment_and_are_paid_once()
    {
        Game.Run(1);
        var coins = DataManager.Instance.GetWorldmapCoin(1);
        for (var round = 0; round < 2; round++)
        {
            Open(1);
            Game.Press(Key.End);
            Game.Run(4);
            Game.Tap("Claim");
            Game.Run(9);
            Assert.Equal(StateGame.MAP, GameSetting.STATE_GAME);
            Assert.Equal(coins + GameConfigManager.Instance.tableLevelMinigame.datas[0].RewardNum[1], DataManager.Instance.GetWorldmapCoin(1));
        }
        Assert.True(MiniGameProgress.IsCareDone(1));
    }
#endif

    /// <summary>What prepares a step is its first tool, also where several places lead into it.</summary>
    [Theory]
    [InlineData(1, "sponge towel")]
    [InlineData(6, "stethoscope hot-bottle tea feather")]
    [InlineData(8, "tweezers dropper")]
    public void The_bar_shows_with_what_each_step_begins(int patient, string tools)
    {
        Game.Run(1);
        Treat(patient);
        Assert.Equal(tools, string.Join(' ', MiniGameManager.Instance!.Tools));
    }

    /// <summary>The treatments in which tools are dragged; each is taken at its far end, and laid down with its middle on the place.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(5)]
    [InlineData(7)]
    [InlineData(9)]
    [InlineData(11)]
    [InlineData(12)]
    [InlineData(14)]
    public void Tools_work_wherever_they_are_held(int patient)
    {
        Game.Run(1);
        Treat(patient);
        for (var works = 0; works < 30 && !UIController.Instance.IsActivePopup(Won); works++)
        {
            var tool = MiniGamePlayController.Instance!.Tool!;
            var shape = tool.Object.Find<Sprite>()!.Picture!.Bounds;
            var (middle, end) = (shape.Centre * Picture.UnitsPerPixel, 0.9f * new Vector2(shape.Right, shape.Top) * Picture.UnitsPerPixel);
            var held = end * tool.Object.LocalScale;
            Post(PointerAction.Press, tool.Object.Position + held);
            Post(PointerAction.Move, tool.Target - middle + held);
            Post(PointerAction.Release, tool.Target - middle + held);
            Assert.True(tool.isTriggerStart);
            Game.Run(3);
        }
        Assert.True(UIController.Instance.IsActivePopup(Won));
        Assert.Equal(100, MiniGameProgress.CarePercent(GameSetting.IDMiniGame));
    }

    /// <summary>For other patients tools are dragged, so somebody may try that here.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    public void Where_places_are_tapped_a_tool_goes_there_by_itself_when_it_is_needed_next(int patient)
    {
        Game.Run(1);
        Treat(patient);
        var tools = CareTray.Instance!.Object.FindAll<TapShape>().Select(static shape => shape.Object).ToArray();
        for (var works = 0; works < 60 && !UIController.Instance.IsActivePopup(Won); works++)
        {
            var answered = 0;
            foreach (var tool in tools.Where(static tool => tool.Active))
            {
                Post(PointerAction.Press, tool.Position);
                answered += tool.Active ? 0 : 1;
                Post(PointerAction.Release, Vector2.Zero);
            }
            Assert.InRange(answered, 0, 1);
            Game.Run(1);
        }
        Assert.True(UIController.Instance.IsActivePopup(Won));
    }

    [Fact]
    public void A_tool_is_seen_at_work_on_its_place()
    {
        Game.Run(1);
        Treat(1);
        var place = MiniGameManager.Instance!.Wanted!.Object;
        Game.TapAt(Game.World.Camera.ToWindow(place.Position));
        Game.Run(0.35);
        var ways = new List<Vector2>();
        for (var i = 0; i < 8; i++)
        {
            Game.Run(0.1);
            ways.Add(place.Find("sponge")!.Position - place.Position);
        }
        Assert.All(ways, static way => Assert.InRange(way.Length(), 0, 0.5f));
        Assert.True(ways.Max(static way => way.X) - ways.Min(static way => way.X) > 0.3f);
    }

    [Fact]
    public void A_tool_that_was_laid_down_where_a_narrower_window_does_not_reach_lies_on_the_tray_again()
    {
        Game.World.Resize(2400, 1000);
        Game.Run(1);
        Treat(3);
        var tool = MiniGamePlayController.Instance!.Tool!.Object;
        var rest = tool.Position;
        Post(PointerAction.Press, rest);
        Post(PointerAction.Move, new(11, 0));
        Post(PointerAction.Release, new(11, 0));
        Game.Run(0.5);
        Assert.InRange(tool.Position.X, 10, 12);
        Game.World.Resize(1000, 1000);
        Game.Run(0.5);
        Assert.Equal(rest, tool.Position);
    }

    [Fact]
    public void A_thing_beside_the_patient_sways_when_a_tool_touches_it()
    {
        Game.Run(1);
        Treat(3);
        var (tool, thing) = (MiniGamePlayController.Instance!.Tool!, new SceneObject("Bow") { new TriggerObject("care/bow") }.At(new(0, -2)));
        World.Place(thing);
        Game.Run(0.1);
        Assert.Null(thing.Get<ClipPlayer>()!.Playing);
        Post(PointerAction.Press, tool.Object.Position);
        Post(PointerAction.Move, thing.Position);
        Game.Run(0.05);
        Assert.NotNull(thing.Get<ClipPlayer>()!.Playing);
    }

    /// <summary>No patient has places of this kind yet.</summary>
    [Fact]
    public void A_place_can_be_on_the_way_of_the_hand_without_belonging_to_a_step()
    {
        var drawing = CareDrawing.Load(1);
        drawing.Spots[2].Lists[0] = MiniGameManager.Steps + 1;
        PointClickBase[] points = [.. drawing.Spots.Select(static spot => new ClickPointMiniGame(spot))];
        Assert.Equal([points[2]], new MiniGameManager(drawing, points).lstCLick[MiniGameManager.Steps]);
    }

    /// <summary>Both lists name the same patients.</summary>
    [Fact]
    public void Each_patient_pays_the_same_wherever_he_is_met()
    {
        var rows = GameConfigManager.Instance.tableGamePullPin.datas.FindAll(static row => row.ModePin == 0);
        var patients = GameConfigManager.Instance.tableLevelMinigame.datas;
        Assert.Equal(
            patients.Select(static row => (row.ID, row.LevelUnlock, Gems: row.RewardNum[0], Coins: row.RewardNum[1])),
            rows.Select(static row => (row.LevelMode, row.LevelUnlock, row.NumReward[1], row.NumReward[0])));
    }

    /// <summary>Without the way over the map.</summary>
    private void Treat(int patient)
    {
        ConnectDB.LoadInfoMiniGamePullPin(GameConfigManager.Instance.tableGamePullPin.datas.First(row => row.ModePin == 0 && row.LevelMode == patient).Level);
        Game.World.Scenes.Load(SceneName.SCENE_MINIGAME);
        Game.Run(2);
    }

    private void Post(PointerAction action, Vector2 place)
    {
        Game.World.Input.Post(new PointerEvent(action, Game.World.Camera.ToWindow(place)));
        Game.Run(0.02);
    }

    private void Open(int patient)
    {
        Game.Tap("MiniGames");
        Game.Run(1.5);
        Game.Tap("MiniGame/Care");
        Game.Run(1.5);
        Game.Tap("Care" + patient);
        Game.Run(8);
    }

    private void Follow(Func<bool> until)
    {
        for (var i = 0; i < 200 && !until(); i++)
        {
            if (MiniGameManager.Instance?.Wanted is { } point)
            {
                Game.TapAt(Game.World.Camera.ToWindow(point.Object.Position));
            }
            Game.Run(0.5);
        }
        Assert.True(until());
    }
}
