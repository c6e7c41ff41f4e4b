/*
 * Shows the small bubble that explains a thing or lists rewards, and checks when it goes, what it
 * covers and how large it is. Show gives each bubble a name and a callback that adds this name to
 * _gone when the bubble hides, so the list tells which bubbles went and in what order. Time passes
 * only through Run, which lets the tests measure how long a bubble stays.
 */
namespace Lumaren.Game.Tests.Screens;

public sealed class BubbleTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly List<string> _gone = [];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void There_is_one_at_a_time_and_the_next_tap_takes_it_away()
    {
        Show("first");
        Show("second");
        _game.Run(1);
        // The second bubble did not replace the first, and it was not queued either: two taps
        // below bring only "first".
        Assert.Empty(_gone);
        _game.TapAt(new(5, 5));
        _game.TapAt(new(5, 5));
        Assert.Equal(["first"], _gone);
        Show("third");
        // Without a tap a bubble goes by itself, between 5.1 and 5.4 s after it was shown.
        _game.Run(5.1);
        Assert.True(UIController.Instance.showingBubbleReward);
        _game.Run(0.3);
        Assert.Equal(["first", "third"], _gone);
    }

    [Fact]
    public void A_tap_on_it_reaches_nothing_that_lies_behind()
    {
        World.Place(new ScreenCanvas("Behind") { new Button(() => _gone.Add("behind")) });
        Show("first");
        _game.Run(1);
        // The place is noted while the bubble is there, because the second tap goes to the same
        // spot after it has gone.
        var paper = _game.World.Camera.ToWindow(UIController.Instance.Object.Find("Tip")!.Position);
        _game.TapAt(paper);
        // The button behind writes into the same list, so a tap that went through would show up
        // here.
        Assert.Equal(["first"], _gone);
        _game.TapAt(paper);
        Assert.Equal(["first", "behind"], _gone);
    }

    [Fact]
    public void A_screen_that_opens_meanwhile_is_not_covered_by_it()
    {
        Show("first");
        UIController.Instance.InitUIQuitGame();
        // No time has run since the popup opened, so the bubble must go within that very call.
        Assert.Equal((1, false), (_gone.Count, UIController.Instance.showingBubbleReward));
    }

    [Fact]
    public void It_goes_with_the_screen_on_which_it_lies()
    {
        UIController.Instance.InitUIQuitGame();
        Show("first", UIController.Instance.currentPopup!);
        UIController.Instance.currentPopup!.Destroy();
        // Unlike an opening popup, the loss of its parent is only looked for after some time has
        // run. The callback still comes.
        _game.Run(0.1);
        Assert.Equal(["first"], _gone);
    }

    [Fact]
    public void It_lies_above_the_newest_popup()
    {
        UIController.Instance.InitUIQuitGame();
        Show("");
        var bubble = UIController.Instance.Object.Find("Bubble")!;
        Assert.Equal(UIController.Instance.currentPopup!.Get<Canvas>()!.Order + 10, bubble.Get<Canvas>()!.Order);
    }

    /// <summary>
    /// The sizes fit 56 plus 104 for each column, in two rows from six rewards on: 6 make three
    /// columns and 368, 8 make four and 472, 9 make five and 576. One reward has a single row and a
    /// height of 150.
    /// </summary>
    [Theory]
    [InlineData(1, 160, 150)]
    [InlineData(6, 368, 266)]
    [InlineData(8, 472, 266)]
    [InlineData(9, 576, 266)]
    public void It_is_as_large_as_its_rewards(int rewards, float width, float height)
    {
        UIController.Instance.ShowBubbleReward(
            BR_DIRECTION_TYPE.TOP, BR_CONTENT_TYPE.REWARD, UIController.Instance.Object, new(-8, 4),
            lstReward: [.. Enumerable.Repeat(GameRewardItem.CreateNew(REWARD_TYPE.GEM, 5), rewards)]);
        _game.Run(0.5);
        var paper = (Box)UIController.Instance.Object.Find("Tip")!;
        Assert.Equal(new(width, height), paper.Size);
        // It grows out of a point near the left edge, and stays in sight.
        var left = paper.Position.X - width / 200;
        // A hundred pixels are one unit, so width / 200 is half the paper. Centred on -8, the
        // widest would begin at -10.88; it has to be pushed to the right.
        Assert.InRange(left, -8.9f, -8.0f);
    }

    [Fact]
    public void Out_of_a_point_near_the_upper_edge_it_rises_less()
    {
        UIController.Instance.ShowBubbleReward(BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.TEXT, UIController.Instance.Object, new(0, 4), new(0, 150));
        _game.Run(0.5);
        var paper = (Box)UIController.Instance.Object.Find("Tip")!;
        // The centre plus half the height is the upper edge, which must end at 4.8.
        Assert.Equal(4.8f, paper.Position.Y + paper.Size.Y / 200, 0.01f);
    }

    private void Show(string name, SceneObject? parent = null) => UIController.Instance.ShowBubbleReward(
        BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.TEXT, parent ?? UIController.Instance.Object, default, strContent: name, onHideCallBack: () => _gone.Add(name));
}
