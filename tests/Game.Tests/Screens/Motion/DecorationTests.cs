/*
 * Checks the motions that decorate lists and buttons: sweeping light, items that pop into sight,
 * layouts snapped to whole pixels, and buttons that shrink under a press. The tests use a bare
 * strict World and no HeadlessGame, and time passes only through Run and Until, in steps of a
 * hundredth of a second. Light places a box with a LightUI; the other tests build their own
 * canvas. Pointer events are posted to the input of the world, and time has to pass before their
 * effect is read.
 */
namespace Lumaren.Game.Tests.Screens.Motion;

public sealed class DecorationTests : IDisposable
{
    private readonly World _world = new(new WorldOptions { Strict = true });

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Each row gives the range of the first delay, the range of the pause and the length of a
    /// sweep. The first light comes after both delay and pause: for Button between 3.5 + 1 and 5 +
    /// 3 seconds.
    /// </summary>
    [Theory]
    [InlineData(TypeUI.IconTopbar, 0, 0, 4, 4, 0.75f)]
    [InlineData(TypeUI.Button, 3.5f, 5, 1, 3, 4)]
    [InlineData(TypeUI.Image, 0, 5, 0, 5, 6)]
    public void Light_sweeps_again_and_again_with_a_pause_before_each(
        TypeUI type, float firstLeast, float firstMost, float pauseLeast, float pauseMost, float sweep)
    {
        var light = Light(type);
        var wait = Until(() => light.effect.Location > 0);
        Assert.InRange(wait, firstLeast + pauseLeast, firstMost + pauseMost + 0.1f);
        // A sweep lasts from the moment Location leaves 0 until it is back there. Three rounds
        // show that later ones wait for the pause only, without the first delay.
        for (var i = 0; i < 3; i++)
        {
            Assert.Equal(sweep, Until(() => light.effect.Location == 0), 0.1f);
            Assert.InRange(Until(() => light.effect.Location > 0), pauseLeast - 0.05f, pauseMost + 0.1f);
        }
    }

    [Fact]
    public void Brightness_rises_at_its_own_time_and_the_loop_ends_after_the_sweep_when_told_to()
    {
        var light = Light(TypeUI.IconTopbar);
        // Brightness is still 0.5 after 0.28 seconds and 0.6 after 0.58, long before the first
        // sweep, which for this type comes after 4 seconds.
        Run(0.28f);
        Assert.Equal(0.5f, light.effect.Brightness);
        Run(0.3f);
        Assert.Equal(0.6f, light.effect.Brightness, 0.001f);

        // None does not cut the loop off: one more sweep is awaited, and only then does isActive
        // fall.
        light.Set_TypeAnim(TypeAnim.Move);
        light.Set_TypeAnim(TypeAnim.None);
        Until(() => light.effect.Location > 0);
        Until(() => !light.isActive);
        // Ten seconds are more than a pause of 4 and a sweep of 0.75, so a loop that still ran
        // would have had time for another sweep. Light at rest lies at one end, 0 or 1.
        Run(10);
        Assert.True(light.effect.Location is 0 or 1);
    }

    [Fact]
    public void Light_goes_on_when_other_motions_of_its_box_are_stopped_and_none_is_left_on_a_box_that_was_switched_off()
    {
        var light = Light(TypeUI.Button);
        Until(() => light.effect.Location > 0);
        // Stopping the tweens of the box must not touch the light: the sweep still takes its 4
        // seconds, and the next one follows after the usual pause of 1 to 3.
        light.Object.StopTweens();
        Assert.Equal(4, Until(() => light.effect.Location == 0), 0.1f);
        Assert.InRange(Until(() => light.effect.Location > 0), 0.9f, 3.1f);
        light.Enabled = false;
        Assert.Equal((0, false), (light.effect.Location, light.isActive));
        light.Enabled = true;
        // Switched on again, the light starts from the beginning, with the first delay as well as
        // the pause, hence 4.5 to 8 seconds.
        Assert.InRange(Until(() => light.effect.Location > 0), 4.5f, 8.1f);
    }

    [Fact]
    public void Items_pop_when_they_are_scrolled_into_sight_but_not_when_the_list_opens()
    {
        var content = new Box("Content", size: (0, 0), anchor: Anchor.AcrossTop) { new Column(), new Fit(width: false) };
        var holders = Enumerable.Range(0, 10).Select(i => new Box($"{i}")).ToList();
        // The holder within each item is what pops, so the item around it keeps its place and size
        // in the column.
        holders.ForEach(holder => content.Add(new Box("Item", size: (100, 100)) { new ScrollItem(holder), holder }));
        var (view, controller) = (new ScrollView(), new ScrollAnimController());
        World.Place(new ScreenCanvas("Shop") { new Box("List", size: (200, 250)) { view, controller, content } });
        controller.Init();
        Run(0.2f);
        Assert.All(holders, holder => Assert.Equal(Vector2.One, holder.LocalScale));

        // Position 0 is the bottom: of 1000 pixels the lowest 250 are seen, from 750 on, which
        // takes in items 7, 8 and 9. At the top it is 0, 1 and 2, and they pop again although they
        // were seen before.
        view.VerticalPosition = 0;
        Run(0.05f);
        Assert.Equal([7, 8, 9], Popping());
        Run(0.6f);
        Assert.Empty(Popping());
        view.VerticalPosition = 1;
        Run(0.05f);
        Assert.Equal([0, 1, 2], Popping());

        IEnumerable<int> Popping() => Enumerable.Range(0, 10).Where(i => holders[i].LocalScale != Vector2.One);
    }

    [Fact]
    public void A_list_and_its_items_come_to_lie_on_whole_pixels()
    {
        var item = new Box("Item", size: (100.5f, 41.5f), at: (12.5f, -3.5f)) { LocalScale = new(1.2f) };
        var content = new Box("Content", size: (300.4f, 200)) { item };
        World.Place(new ScreenCanvas("Shop") { new Box("List") { new FixScrollLayout(content), content } });
        Run(0.01f);
        // Halves go to the even neighbour: 12.5 becomes 12, -3.5 becomes -4, 100.5 becomes 100 and
        // 41.5 becomes 42. The scale of 1.2 is set back to 1.
        Assert.Equal((new Vector2(12, -4), new Vector2(100, 42), Vector2.One), (item.At, item.Size, item.LocalScale));
        Assert.Equal(new Vector2(300, 200), content.Size);
    }

    [Fact]
    public void A_pressed_button_shrinks_and_turns_grey_until_it_is_let_go()
    {
        var face = new Image(Colour.Hex("FF0000"));
        var icon = new Box("Icon") { face };
        var button = new Box("Button", size: (200, 100)) { new Button(), new ClickZoomButton { objImg = [icon] }, icon };
        World.Place(new ScreenCanvas("Map") { button });
        button.LocalScale = new(1, 1);
        var middle = _world.Camera.ToWindow(button.Position);
        _world.Input.Post(new PointerEvent(PointerAction.Press, middle));
        Run(0.1f);
        Assert.Equal(Colour.Hex("C8C8C8"), face.Colour);
        Assert.InRange(button.LocalScale.X, 0.9f, 0.99f);
        _world.Input.Post(new PointerEvent(PointerAction.Release, middle));
        Run(0.3f);
        // Letting go makes the face white and does not restore the red it had before the press.
        Assert.Equal(Colour.White, face.Colour);
        Assert.Equal(Vector2.One, button.LocalScale);
    }

    [Fact]
    public void A_press_on_the_edge_that_draws_back_still_clicks_but_a_drag_from_there_scrolls()
    {
        var clicks = 0;
        var face = new Box("Face", size: (200, 160), anchor: Anchor.TopLeft) { new Button(() => clicks++), new ClickZoomButton() };
        var (view, content) = (new ScrollView(), new Box("Content", size: (400, 900), anchor: Anchor.TopLeft) { face });
        World.Place(new ScreenCanvas("Faces") { new Box("List", size: (400, 300)) { view, content } });
        Run(0.1f);
        // Pressed, the face shrinks to 0.9, which leaves 90 by 72 pixels around its middle instead
        // of 100 by 80. All these points are on the resting face but outside the shrunken one, and
        // each must still click.
        foreach (var edge in (ReadOnlySpan<Vector2>)[new(99, 0), new(-99, 0), new(0, 79), new(0, -79), new(99, -79)])
        {
            var before = clicks;
            Press(edge);
            Assert.Equal(0.9f, face.LocalScale.X, 0.001f);
            Release(edge);
            Assert.Equal(before + 1, clicks);
        }

        // 104 lies outside the face even at rest, so the count stays at five.
        Press(new(104, 0));
        Release(new(104, 0));
        Assert.Equal(5, clicks);

        // The same kind of edge, but now the pointer travels 99 pixels before it is let go. That
        // scrolls the list, adds no click and lets the face return to its full size.
        Press(new(0, -79));
        _world.Input.Post(new PointerEvent(PointerAction.Move, At(new(0, -40))));
        _world.Input.Post(new PointerEvent(PointerAction.Move, At(new(0, 20))));
        Release(new(0, 20));
        Assert.Equal((5, true, Vector2.One), (clicks, view.Offset.Y > 20, face.LocalScale));

        // Where the face is seen at rest, whatever size it has now.
        Vector2 At(Vector2 place) => _world.Camera.ToWindow(Vector2.Transform(place / face.LocalScale, face.Matrix));
        void Press(Vector2 place)
        {
            _world.Input.Post(new PointerEvent(PointerAction.Press, At(place)));
            Run(0.3f);
        }
        void Release(Vector2 place)
        {
            _world.Input.Post(new PointerEvent(PointerAction.Release, At(place)));
            Run(0.3f);
        }
    }

    private static LightUI Light(TypeUI type)
    {
        var light = new LightUI(type);
        World.Place(new ScreenCanvas("Map") { new Box("Icon", size: (64, 64)) { new Image(Colour.White), light } });
        return light;
    }

    /// <summary>
    /// Counts the parameter itself down, once per step. It inherits the limit of Until, so it
    /// cannot pass more than about 60 seconds.
    /// </summary>
    private void Run(float seconds) => Until(() => (seconds -= 0.01f) < 0);

    /// <summary>Lets time pass until something happens, and tells how long it took.</summary>
    private float Until(Func<bool> happens)
    {
        // At least one step is taken before the condition is asked. After 60 seconds it gives up
        // without throwing, and a caller notices that only by the returned time.
        var passed = 0f;
        do
        {
            _world.Step(0.01);
            passed += 0.01f;
        }
        while (!happens() && passed < 60);
        return passed;
    }
}
