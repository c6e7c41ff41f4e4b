/*
 * Checks the map lesson that leads to a free pair of shoes in the shop: the gift is given once,
 * waits for a player who leaves without it, and is no longer announced once taken. FindLesson
 * prepares the lesson under a new key and MapFixture shows it on the map. FollowHand then taps
 * whatever the hand points at, while Shoes and the gems tell whether something was given or paid
 * for.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Tutorial;

public sealed class ShopLessonTests
{
    private const string FirstShoes = "Quick shoes";

    private static int Shoes => DataManager.GetDataModel().currency.GetBoost(BOOST_TYPE.Rocket);

    private static SceneObject? Shown => TutorialManage.Instance!.tutorialTarget.Shown.FirstOrDefault();

    [Fact]
    public void The_shop_gives_the_first_shoes_which_wait_for_whoever_leaves_without_them()
    {
        using var map = new MapFixture(level: 15, lesson: FindLesson(), hasGifts: true);
        DailyRewardManager.MarkShown();
        DataManager.GetDataModel().common.SetInt("FS_Piggy", 1);
        // On most days something else comes first.
        map.Game.Run(3);
        Assert.True(MapFixture.IsOpen("Map/UIDailyBonus"));
        map.Game.Press(Key.Back);
        map.Game.Run(4);
        var click = Sounds.Find("Sound_click_close")!;
        // Counted before the hand is followed, so that the way to the shoes is known to include
        // exactly one click that closes something.
        var clicks = click.Starts;
        FollowHand(map, static () => StoreController.Instance.Exists() && Shown?.Name == FirstShoes);
        Assert.Equal(clicks + 1, click.Starts);
        var (before, gems) = (Shoes, DataManager.GetDataModel().currency.CurrentGem);
        // Leaves the shop while the hand points at the shoes, without taking them.
        Tap(map, StoreController.Instance!.btnClose!.Object);
        map.Game.Run(1);
        Assert.False(StoreController.Instance.Exists() || TutorialManage.HoldsLevel);

        UIController.Instance.InitUIStore("", static shop => shop.OpenTabBoost());
        map.Game.Run(2);
        map.Game.Tap(FirstShoes);
        map.Game.Run(1);
        // One pair more and the same gems: it was the gift and no purchase.
        Assert.Equal((before + 1, gems), (Shoes, DataManager.GetDataModel().currency.CurrentGem));
        // The gift is gone now, so a second tap must not add another pair.
        map.Game.Tap(FirstShoes);
        map.Game.Run(1);
        Assert.Equal(before + 1, Shoes);
    }

    [Fact]
    public void Whoever_would_rather_play_closes_the_hint_of_the_shop_and_keeps_its_gift()
    {
        var lesson = FindLesson();
        using var map = new MapFixture(level: 15, lesson: lesson);
        map.Game.Run(MapFixture.Curtain);
        Assert.NotNull(Shown);
        // The first tap only puts the hint away and opens nothing. The second one, a moment later,
        // opens the upgrades.
        map.Game.Tap("Play");
        Assert.Empty(UIController.Instance.OpenPopups);
        map.Game.Run(0.2);
        map.Game.Tap("Play");
        map.Game.Run(1);
        Assert.IsType<UpgradeController>(Assert.Single(UIController.Instance.OpenPopups).Get<PopWindowsBase>());
        // Closing the hint counts as having had the lesson, yet the shoes below are still free.
        Assert.True(TutorialManage.HasTutorial(lesson.KeySaveTut));

        UIController.Instance.ClearAllPopWindows();
        UIController.Instance.InitUIStore("", static shop => shop.OpenTabBoost());
        map.Game.Run(2);
        var (before, gems) = (Shoes, DataManager.GetDataModel().currency.CurrentGem);
        map.Game.Tap(FirstShoes);
        Assert.Equal((before + 1, gems), (Shoes, DataManager.GetDataModel().currency.CurrentGem));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void Nobody_is_told_of_a_gift_that_he_has_taken(int taken, bool isShown)
    {
        var lesson = FindLesson();
        using var map = new MapFixture(level: 15, lesson: lesson);
        TutorialManage.SetTutorial(lesson.KeySaveTut, 0);
        TutorialManage.SetTutorial("ShopAI", taken);
        // The map has already started with the fixture, so it is loaded again to decide with the
        // marks set above.
        map.Game.World.Scenes.Load(GameSetting.CurrentSceneMap);
        GameSetting.isCheckAutoShowPopup = false;
        map.Game.Run(MapFixture.Curtain);
        Assert.Equal(isShown, Shown is not null);
    }

    /// <summary>The lesson under another name, as players in tests know all lessons.</summary>
    private static DataTutorialMap FindLesson()
    {
        // This game lives only while the table is read. It ends before the caller's MapFixture
        // starts another one.
        using var game = HeadlessGame.Start();
        var lesson = TableReader.Read<List<DataTutorialMap>>("TutorialsMap").Find(static lesson => lesson.TypeShow == 13)!;
        lesson.KeySaveTut += "Again";
        return lesson;
    }

    /// <summary>
    /// Runs a second at a time and taps what is shown, up to 15 seconds. The condition is asked
    /// again before the tap, so the thing that was waited for is left untouched.
    /// </summary>
    private static void FollowHand(MapFixture map, Func<bool> isThere)
    {
        for (var seconds = 0; !isThere(); seconds++)
        {
            Assert.True(seconds < 15, "The hand never points there.");
            map.Game.Run(1);
            if (Shown is { } thing && !isThere())
            {
                Tap(map, thing);
            }
        }
    }

    private static void Tap(MapFixture map, SceneObject thing) => map.Game.TapAt(map.Game.World.Camera.ToWindow(TutorialTarget.PointOf(thing)));
}
