/*
 * Plays the runner minigame from the map onwards by tapping buttons and lanes and letting
 * simulated time pass, then checks wallet, rank, screens and road. A run begins with Open, which
 * loads the scene; the table row in Run.data can then be changed, and tapping Drive sets the
 * sledge going. From there Drive and Steer keep clear of obstacles while Crash looks for one. They
 * read the live game through Run and Items, which have nothing to offer before Open. xUnit builds
 * the class anew for each test case, so each has its own game.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.MiniGames;

/// <summary>The ambulance on its road, driven by taps on the lanes.</summary>
public sealed class RunnerTests : IDisposable
{
    private const string Won = "Prefabs/MiniGameRun/UINextMinigameRun";
    private const string Lost = "Prefabs/MiniGameRun/UILoseMinigameRun";

    private readonly MapFixture _map = new(level: 12);

    private HeadlessGame Game => _map.Game;

    private static MiniGameRunController Run => MiniGameRunController.Instance!;

    public void Dispose() => _map.Dispose();

    [Fact]
    public void Whoever_arrives_gets_what_was_found_and_a_harder_road()
    {
        // He has lost a level before: all sounds of wards are silent until the next one.
        AudioManager.Instance.PlaySoundGameLose();
        Open();
        Game.Tap("Drive");
        Drive();
        Assert.True(UIController.Instance.IsActivePopup(Won));
        // The coins are in the wallet as soon as the winning screen opens, so both counts are
        // compared before Claim is tapped.
        var coins = Run.Catch.Count(REWARD_TYPE.COIN);
        Assert.Equal((1, 2), (GameSetting.RankMinigameRun, GameSetting.BackGroundMiniGameRunner));
        Assert.True(coins > 0);
        Assert.Equal(coins, DataManager.Instance.GetWorldmapCoin(1));

        // The next run begins in the same place, and nothing is left of this one. Before it one can leave as well. Its tune is music.
        AudioConstant.SetSoundVolume(0);
        Game.Run(1);
        Game.Tap("Claim");
        Game.Run(6);
        Assert.True(Sounds.Find("Siren_red_lamp")!.IsPlaying);
        Game.Tap("Home");
        Game.Run(1);
        Assert.Equal("MiniGame/Quitgame", Question);
        Game.Tap("Level/KeepPlaying");
        Game.Run(1);
        Game.Tap("Drive");
        Game.Run(2);
        Assert.Equal(0, Run.Catch.Count(REWARD_TYPE.COIN));
        Assert.False(Run.IsStill);
    }

    [Fact]
    public void After_a_crash_gems_clear_the_road_and_leaving_brings_nothing()
    {
        // Added before the snapshot, so that the sum remembered is enough to pay for going on.
        DataManager.GetDataModel().currency.AddGem(100, TYPE_ECONOMY.EARN, "", "", false);
        var (gems, lives) = (DataManager.GetDataModel().currency.CurrentGem, HeartController.GetCurrentHeart());
        Open();
        Game.Tap("Drive");
        Crash();
        // Crash has let the losing screen settle, so these values show later whether the run was
        // taken up where it had stopped.
        var (time, lane) = (Run.timeplay, Run.line);

        // Whoever has none finds them in the shop, and the run waits for him.
        DataManager.GetDataModel().currency.CurrentGem = 0;
        Game.Tap("GoOn");
        Game.Run(2);
        Assert.Equal((true, false), (MapFixture.IsOpen("Map/UIStore"), StoreController.Instance!.isShowFull));
        Game.Press(Key.Back);
        Game.Run(1);
        // With the old sum back in the purse, the same button pays instead of opening the shop.
        DataManager.GetDataModel().currency.CurrentGem = gems;
        Game.Tap("GoOn");
        // Kept short because the time check below allows only half a second beyond the moment of
        // the crash.
        Game.Run(0.1);
        Assert.Equal(gems - Run.data.gemRetry, DataManager.GetDataModel().currency.CurrentGem);
        Assert.DoesNotContain(SpawnItemMinigameRun.Instance!.lstItemSpawn, static item => item.Exists() && item.IsObstacle);
        Assert.Equal((lane, false), (Run.line, Run.IsStill));
        Assert.InRange(Run.timeplay, time, time + 0.5f);

        Crash();
        Game.Tap("MiniGame/Leave");
        Game.Run(8);
        Assert.Equal((StateGame.MAP, 0, lives, 0), (GameSetting.STATE_GAME, GameSetting.RankMinigameRun, HeartController.GetCurrentHeart(), DataManager.Instance.GetWorldmapCoin(1)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void After_a_crash_the_player_is_warned_only_if_leaving_costs_something(bool hasFound)
    {
        Open();
        (Run.data.percentCoin, Run.data.percentBoostGP) = (hasFound ? Run.data.percentCoin : 0, 0);
        Game.Tap("Drive");
        // With both chances at zero there are points but no rewards, so that case waits for a
        // point instead.
        while (hasFound ? Run.Catch.Rewards.Count == 0 : Run.Catch.Points == 0)
        {
            Steer(0.05);
        }
        Crash();
        var texts = LoseMinigameRun.Instance!.Object.FindAll<Label>().Where(static label => label.Object.ActiveInScene).ToList();
        Assert.Equal(hasFound, texts.Exists(static label => label.Term == "MiniGame/Run_leave"));
        // The labels must show the quantities of the rewards, then the points, then the price of
        // going on, with zeros left out. Rewards of 1 and 3, 12 points and a price of 10 would
        // read 1, 3, 12, 10.
        var lost = Run.Catch.Rewards.Select(static reward => reward.quantity).Append(Run.Catch.Points).Where(static number => number > 0);
        Assert.Equal([.. lost, Run.data.gemRetry], texts.Where(static label => int.TryParse(label.Text, out _)).Select(static label => int.Parse(label.Text)));
    }

    [Fact]
    public void Whoever_leaves_on_the_way_hears_that_he_loses_what_was_found()
    {
        Open();
        Game.Tap("Drive");
        while (Run.Catch.Rewards.Count == 0)
        {
            Steer(0.05);
        }
        Game.Press(Key.Back);
        Game.Run(1);
        // Before a run has begun the same screen asks MiniGame/Quitgame; this text appears because
        // a reward is at stake.
        Assert.Equal("Level/QuitFree", Question);
    }

    [Fact]
    public void Everything_stands_still_while_the_player_is_asked_or_away()
    {
        Open();
        Game.Tap("Drive");
        Game.Run(3);
        Game.World.Pause(true);
        // Gives the question time to open before the snapshot; only after that must ten more
        // seconds change nothing.
        Game.Run(0.5);
        var (time, places) = (Run.timeplay, Places());
        Game.Run(10);
        Assert.Equal(time, Run.timeplay);
        Assert.Equal(places, Places());
        Game.Tap("Level/KeepPlaying");
        Game.Run(0.5);
        Assert.True(Run.timeplay > time);
    }

    /// <summary>The last number is the lane on which the sledge has come to rest.</summary>
    [Theory]
    [InlineData(2, 1, 1)]
    [InlineData(1, 3, 2)]
    [InlineData(3, 1, 2)]
    [InlineData(2, 3, 3)]
    [InlineData(3, 2, 2)]
    [InlineData(1, 1, 1)]
    public void A_tap_moves_the_sledge_by_one_lane_at_most(int from, int tapped, int to)
    {
        Open();
        Game.Tap("Drive");
        Game.Run(1);
        // The sledge starts on lane 2, so one tap reaches lane 1 or 3. In the row 1, 3, 2 it goes
        // to lane 1 first, and the tap on lane 3 then brings it only to lane 2.
        TapLane(from);
        Game.Run(0.4);
        TapLane(tapped);
        Game.Run(0.4);
        Assert.Equal(to, Run.line);
        // The lane number alone could change before the slide is over; the height shows that the
        // sledge has arrived.
        Assert.Equal(CusMinigameRun.Place(to).Y, CusMinigameRun.Instance!.Object.Position.Y, 0.01);
    }

    [Fact]
    public void Things_keep_to_their_lanes_and_never_follow_each_other_on_one()
    {
        Open();
        Game.Tap("Drive");
        Drive();
        var items = SpawnItemMinigameRun.Instance!.lstItemSpawn;
        // The raw list also keeps things that have left the road, so the pairs reach back beyond
        // what is in sight.
        Assert.All(items.Zip(items.Skip(1)), static pair => Assert.NotEqual(pair.First.inline, pair.Second.inline));
        Assert.All(items, static item => Assert.InRange(item.inline, 1, RunnerRoad.Lanes));
    }

    [Fact]
    public void Fewer_obstacles_in_the_table_make_the_road_easier()
    {
        Open();
        (Run.data.percentDie, Run.data.percentPoint) = (10, 70);
        Game.Tap("Drive");
        Drive();
        Assert.True(UIController.Instance.IsActivePopup(Won));
        var items = SpawnItemMinigameRun.Instance!.lstItemSpawn;
        // The division drops the remainder: of 50 things at most 16 may be obstacles. At least one
        // must be left, so a road without any does not pass.
        Assert.InRange(items.Count(static item => item.IsObstacle), 1, items.Count / 3);
    }

    [Fact]
    public void The_first_run_teaches_how_to_steer_and_then_goes_on()
    {
        ConnectDB.LoadTutorial();
        // Zero marks the lesson as not yet taken, and IsTaught must have turned true by the end.
        TutorialManage.SetTutorial(MiniGameRunController.Lesson, 0);
        Open();
        Game.Tap("Drive");
        Game.Run(3);
        Assert.True(Run.IsStill);
        // Lanes answer only once they have been explained.
        TapLane(3);
        Game.Run(0.5);
        TapLane(1);
        Game.Run(0.5);
        // Had the tap on lane 3 counted, the sledge would have been there, and the tap on lane 1
        // would have brought it only to lane 2.
        Assert.Equal(1, Run.line);
        Game.Run(2);
        Assert.True(Run.IsStill);
        Assert.Equal(1, Run.Catch.Points);
        TapLane(2);
        Game.Run(0.5);
        Assert.Equal((2, false, true), (Run.line, Run.IsStill, MiniGameRunController.IsTaught));
        TapLane(3);
        Game.Run(0.5);
        Assert.Equal(3, Run.line);
    }

    /// <summary>The sledge slides on into the next lane while the curtain comes down.</summary>
    [Fact]
    public void Whoever_leaves_before_an_obstacle_hits_nothing_any_more()
    {
        Open();
        Game.Tap("Drive");
        while (!Items.Any(static item => item.IsObstacle && item.inline != Run.line && Math.Abs(item.inline - Run.line) == 1
            && Math.Abs(item.Object.Position.X - CusMinigameRun.Instance!.Object.Position.X) < 0.5f))
        {
            // The steps are small so that an obstacle does not jump across the narrow window of
            // half a unit between two looks.
            Steer(0.02);
        }
        TapLane(Items.First(static item => item.IsObstacle && Math.Abs(item.Object.Position.X - CusMinigameRun.Instance!.Object.Position.X) < 0.5f).inline);
        // Follows the tap without a Run in between, so that sliding and leaving overlap.
        Game.Press(Key.Back);
        Game.Run(1);
        Game.Tap("QuitGame/Quit");
        Game.Run(8);
        Assert.Equal(StateGame.MAP, GameSetting.STATE_GAME);
        Assert.False(UIController.Instance.IsActivePopup(Lost));
    }

    /// <summary>Newer tables may be mistaken.</summary>
    [Fact]
    public void Things_never_come_so_close_that_nobody_gets_through()
    {
        Open();
        Run.data.durationSpawnItem = 0;
        Game.Tap("Drive");
        Game.Run(1.5);
        var places = Places().Select(static place => place.X).ToArray();
        Assert.NotEmpty(places);
        // Later things lie further right, so the differences are positive; two things on the same
        // spot would give zero and fail.
        Assert.All(places.Zip(places.Skip(1)), static pair => Assert.True(pair.Second - pair.First > 5));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Without_a_road_in_its_table_the_runner_stays_locked(bool hasRow)
    {
        // Either a row with nothing filled in or no row at all, put in place before the list of
        // minigames is opened.
        GameConfigManager.Instance.tableLevelMinigameRun.datas = hasRow ? [new()] : [];
        Game.Run(1);
        Game.Tap("MiniGames");
        Game.Run(1.5);
        Game.Tap("MiniGame/Runner");
        Game.Run(1);
        Assert.NotNull(SelectMiniGameController.Instance!.single.Find("Runner"));
        // The entry is still listed, but there is no button to play it, which makes Tap throw.
        Assert.Throws<InvalidOperationException>(() => Game.Tap("PlayRunner"));
    }

    private static string? Question => World.Find<QuitGameplayController>()!.txtContent.Term;

    /// <summary>
    /// Vector2 is a value type, so the array keeps the old places while the things move on.
    /// </summary>
    private static Vector2[] Places() => [.. Items.Select(static item => item.Object.Position)];

    /// <summary>
    /// The list keeps entries whose object is gone; they are dropped before a position is read.
    /// </summary>
    private static IEnumerable<ItemSpawn> Items => SpawnItemMinigameRun.Instance!.lstItemSpawn.Where(static item => item.Exists());

    private void Open()
    {
        Game.Run(1);
        Game.Tap("MiniGames");
        Game.Run(1.5);
        Game.Tap("MiniGame/Runner");
        Game.Run(1);
        Game.Tap("PlayRunner");
        // Just long enough to hear the loading sound; the six seconds afterwards bring up the
        // runner.
        Game.Run(0.1);
        Assert.True(Sounds.Find("Sound_Load_Minigame")!.IsPlaying);
        Game.Run(6);
    }

    /// <summary>Steers clear of whatever comes next, until a screen opens.</summary>
    private void Drive()
    {
        // Gives up after 2000 steps and stops at whatever popup opens, so callers must check which
        // one it is.
        for (var i = 0; i < 2000 && UIController.Instance.OpenPopups.Count == 0; i++)
        {
            Steer(0.05);
        }
    }

    /// <summary>Lets time pass, and changes the lane if something lies ahead.</summary>
    private void Steer(double seconds)
    {
        Game.Run(seconds);
        var near = Items.Where(static item => item.IsObstacle && item.Object.Position.X is > -7 and < 0).Select(static item => item.inline).ToHashSet();
        if (near.Contains(Run.line))
        {
            // A tap moves one lane at most, so from an outer lane the way out is lane 2. From lane
            // 2 it is lane 1, or lane 3 if lane 1 is blocked too.
            TapLane(Run.line == 2 ? near.Contains(1) ? 3 : 1 : 2);
            // Lets the slide end before the lanes are looked at again, so a call can take longer
            // than the seconds asked for.
            Game.Run(0.3);
        }
    }

    private void Crash()
    {
        for (var i = 0; i < 2000 && !UIController.Instance.IsActivePopup(Lost); i++)
        {
            Game.Run(0.05);
            // Things come from the right, so the smallest X beyond -3 belongs to the next
            // obstacle. Nearer ones are passed over, since changing lanes takes time itself.
            if (Items.Where(static item => item.IsObstacle && item.Object.Position.X > -3).MinBy(static item => item.Object.Position.X) is { } next && next.inline != Run.line)
            {
                // From lane 1 to lane 3 this takes two rounds of the loop.
                TapLane(next.inline);
                Game.Run(0.3);
            }
        }
        Game.Run(1);
    }

    /// <summary>
    /// Lanes are measured in the world and taps in the window, so the camera converts the place.
    /// </summary>
    private void TapLane(int lane) => Game.TapAt(Game.World.Camera.ToWindow(new Vector2(0, RunnerRoad.Lane(lane))));
}
