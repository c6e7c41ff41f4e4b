/*
 * Checks when Play on the map offers a mini game first, what that offer promises and which hints
 * lead to it. Tests of the offer start the map at the level from FirstLevel, the first one listed
 * for offers, and either go through the window or ask MiniGameIntro.Next directly, where null
 * means no offer. Others start the map with a lesson of their own and read TutorialManage to see
 * whether the hint appears or counts as learnt. Switches, patients and progress are changed after
 * the fixture is built, so whatever reads them has to run afterwards.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.MiniGames;

public class IntroTests
{
    private const string Intro = "Map/UIInfoMiniGame";

    /// <summary>Whatever the player chooses, Play leads to the ward the next time.</summary>
    [Theory]
    [InlineData("Skip")]
    [InlineData("PlayMiniGame")]
    public void Now_and_then_play_offers_a_mini_game_first(string choice)
    {
        // FirstLevel is evaluated before the fixture is built, so its own game is already disposed
        // when this one starts.
        using var map = new MapFixture(FirstLevel());
        map.Game.Run(1);
        map.Game.Tap("Play");
        map.Game.Run(1);
        Assert.True(MapFixture.IsOpen(Intro));

        map.Game.Tap(choice);
        map.Game.Run(8);
        if (choice == "PlayMiniGame")
        {
            // It is the next one of its kind, with what it pays.
            var first = GameConfigManager.Instance.tableLevelMinigame.datas[0];
            // Mode 0 and level 1 are the first patient, and the coins are the second entry of
            // RewardNum.
            Assert.Equal((0, 1, first.RewardNum[1]), (GameSetting.PinMode, GameSetting.PinLevel, GameSetting.rewardCoin));
            // The game is left by direct calls without being won, so only the choice itself can
            // keep the next Play from offering again.
            MiniGameIntro.End();
            PullPinGameController.Instance!.QuitGameplay();
            map.Game.Run(8);
        }
        Assert.Equal(StateGame.MAP, GameSetting.STATE_GAME);
        // The second Play is the real check: declining and accepting must both use up the offer.
        map.Game.Tap("Play");
        map.Game.Run(2);
        Assert.False(MapFixture.IsOpen(Intro));
    }

    /// <summary>The hint that has led to it says nothing above a Play that leads to the ward.</summary>
    [Fact]
    public void Whoever_declines_the_first_mini_game_has_learnt_of_it()
    {
        // The lesson has to carry the same level as the map, so the value is kept and used for
        // both.
        var level = FirstLevel();
        using var map = new MapFixture(level, lesson: new()
        {
            Level = level,
            TypeShow = 3,
            KeySaveTut = "Break",
            ListTutorial =
            [
                new() { idAction = 20, LstTarget = [new() { Pos = 28 }] },
                new() { typeWaitShowStep = 33, idAction = 50, LstTarget = [new() { Pos = 68 }], timeWaitShowStep = 0.5f },
            ],
        });
        map.Game.Run(MapFixture.Curtain);
        Assert.True(TutorialManage.Instance!.hasTutorial);
        map.Game.Tap("Play");
        map.Game.Run(2);

        map.Game.Tap("Skip");
        map.Game.Run(2);
        // Two different things are asked: the hint is no longer running, and its key is stored as
        // learnt, so it does not count as merely interrupted.
        Assert.False(TutorialManage.Instance!.hasTutorial);
        Assert.True(TutorialManage.HasTutorial("Break"));
    }

    [Fact]
    public void Nobody_is_offered_who_is_not_on_the_list_of_patients()
    {
        using var map = new MapFixture(FirstLevel());
        // Shows that there is an offer to begin with; otherwise the null below would prove nothing
        // about the emptied list.
        Assert.NotNull(MiniGameIntro.Next());
        GameConfigManager.Instance.tableLevelMinigame.datas.Clear();
        Assert.Null(MiniGameIntro.Next());
    }

    /// <summary>Whoever has played before is shown nothing that he knows, and nobody what is closed.</summary>
    [Theory]
    [InlineData(3, 23, 1, false, true)]
    [InlineData(3, 23, 0, false, false)]
    [InlineData(3, 23, 2, false, false)]
    [InlineData(3, 23, 1, true, false)]
    [InlineData(8, 25, 1, false, true)]
    [InlineData(8, 25, 0, false, false)]
    [InlineData(8, 25, 1, true, false)]
    public void Hints_lead_to_open_games_of_a_kind_that_was_never_won(int level, int show, int state, bool hasWon, bool isShown)
    {
        using var map = new MapFixture(level, lesson: new() { Level = level, TypeShow = show, KeySaveTut = "Kind", ListTutorial = [new() { LstTarget = [new() { Pos = 114 }] }] });
        var config = GameConfigManager.Instance.tableGameConfig;
        config.ShowPullpin = config.ShowDraw = state;
        if (hasWon)
        {
            // One win of the same kind is enough to silence the hint. Lesson type 23 belongs to
            // pin levels, ModePin 1, and type 25 to drawings, ModePin 3.
            MiniGameProgress.Finish(GameConfigManager.Instance.tableGamePullPin.datas.First(row => row.ModePin == (show == 23 ? 1 : 3)).Level);
        }
        // The map is loaded again because the switches and the win were set after the fixture was
        // built, and the hint has to be decided with them in place.
        map.Game.World.Scenes.Load(GameSetting.CurrentSceneMap);
        GameSetting.isCheckAutoShowPopup = false;
        map.Game.Run(MapFixture.Curtain);
        Assert.Equal(isShown, TutorialManage.Instance!.hasTutorial);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    public void Play_offers_no_game_that_is_closed(int kind, int all)
    {
        using var map = new MapFixture(FirstLevel());
        var config = GameConfigManager.Instance.tableGameConfig;
        (config.ShowASMR, config.StateBtnMinigame) = (kind, all);
        // Either switch is enough: the kind closed while mini games are open, or the kind open
        // while the mini-game button is closed.
        Assert.Null(MiniGameIntro.Next());
    }

    [Fact]
    public void Nothing_is_promised_that_is_not_paid()
    {
        using var map = new MapFixture(level: 12);
        var row = new ItemGamePullPin { Level = 1, LevelMode = 1, ModePin = 1, ListIDReward = [1, (int)REWARD_TYPE.ROCKET, 2], NumReward = [40, 3, -5] };
        // Types and amounts are paired by position. Of (1, 40), (ROCKET, 3) and (2, -5) only the
        // first remains: a rocket is not paid here, and a negative amount is dropped.
        Assert.Equal([(1, 40)], row.Rewards.Select(static reward => (reward.type, reward.quantity)));
        MiniGameStart.Play(row);
        Assert.Equal((40, 0), (GameSetting.rewardCoin, GameSetting.rewardGem));
    }

    [Fact]
    public void A_mini_game_opens_at_each_level_that_offers_one()
    {
        using var game = HeadlessGame.Start();
        var opened = GameConfigManager.Instance.tableGamePullPin.datas.Select(static row => row.LevelUnlock);
        // Except leaves the offering levels at which no row unlocks, so an empty result means that
        // each offer has a game opening at that very level.
        Assert.Empty(ConnectDB.dictUnlockMiniGame[1].Level.Except(opened));
    }

    /// <summary>
    /// Starts a game just to have the tables loaded and disposes of it before returning, so callers
    /// can start their own afterwards.
    /// </summary>
    private static int FirstLevel()
    {
        using var game = HeadlessGame.Start();
        return ConnectDB.dictUnlockMiniGame[1].Level[0];
    }
}
