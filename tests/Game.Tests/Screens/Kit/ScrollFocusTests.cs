/*
 * Checks how a list scrolls to bring an item to its middle, at once or gliding. Every test works
 * on the same set-up: ten items of 100 pixels in a list 300 high, where position 1 is the top and
 * 0 the bottom.
 */
namespace Lumaren.Game.Tests.Screens.Kit;

public sealed class ScrollFocusTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly Box[] _items = [.. Enumerable.Range(0, 10).Select(static i => new Box($"{i}", size: (200, 100)))];
    private readonly ScrollList _list = new((228, 300), new Column());

    public ScrollFocusTests()
    {
        Array.ForEach(_items, _list.Items.Add);
        World.Place(new ScreenCanvas("Shop") { _list });
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The numbers fit a content of 1008 pixels, with 4 above the first item, which leaves 708 to
    /// scroll. Item 5 has its middle at 554, so 1 - (554 - 150) / 708 = 0.4294. Item 9 would need
    /// 804 and is held at 0.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0.9944f)]
    [InlineData(5, 0.4294f)]
    [InlineData(9, 0)]
    public void An_item_comes_to_the_middle_as_far_as_the_list_reaches(int item, float position)
    {
        ScrollViewFocusFunctions.FocusOnItem(_list.View, _items[item]);
        Assert.Equal(position, _list.View.VerticalPosition, 0.001f);
    }

    [Fact]
    public void The_upper_and_the_lower_edge_of_an_item_lie_half_of_it_away()
    {
        // The same sum with the edges at 504 and 604 instead of the middle: 1 - 354 / 708 = 0.5
        // and 1 - 454 / 708 = 0.3588.
        var upper = ScrollViewFocusFunctions.CalculateFocusedScrollPositionMax(_list.View, _items[5]);
        var lower = ScrollViewFocusFunctions.CalculateFocusedScrollPositionMin(_list.View, _items[5]);
        Assert.Equal((0.5f, 0.3588f, 0f), (MathF.Round(upper.Y, 4), MathF.Round(lower.Y, 4), upper.X));
    }

    [Fact]
    public void It_glides_there_in_real_time_slower_towards_the_end()
    {
        // With the game's clock stopped, only a glide that runs on real time can still move.
        Clock.Scale = 0;
        _list.View.Run(ScrollViewFocusFunctions.FocusOnItemCoroutine(_list.View, _items[9], speed: 2));
        _game.Run(seconds: 0.25);
        // An even glide of half a second would still have 0.5 to go here; about 0.25 shows that it
        // starts fast and slows down.
        Assert.InRange(_list.View.VerticalPosition, 0.2f, 0.3f);
        _game.Run(seconds: 0.3);
        Assert.Equal(0, _list.View.VerticalPosition);
    }
}
