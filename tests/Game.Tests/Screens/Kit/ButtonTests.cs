/*
 * Taps kit buttons with a simulated Finger and checks their clicks, pictures and size. Each test
 * gets its own instance, and so its own game and finger; it places a box through Show, moves or
 * presses the finger, and reads the result through Look and Width.
 */
namespace Lumaren.Game.Tests.Screens.Kit;

public sealed class ButtonTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly Finger _finger;

    /// <summary>
    /// The finger needs the world, which exists by now because field initialisers run before the
    /// constructor body.
    /// </summary>
    public ButtonTests() => _finger = new Finger(_game.World);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_button_answers_the_pointer_before_it_is_pressed_and_goes_down_onto_its_lip()
    {
        var clicks = 0;
        var button = Show(new PushButton("Common/Play"));
        button.Button.Clicked = () => clicks++;
        // Taken before the pointer comes near, as the measure for growing and for going down.
        var (rest, size) = (button.Face.Position.Y, Width(button));

        _finger.Move(button);
        _finger.Rest(0.2f);
        Assert.True(Width(button) > size);
        Assert.Equal("ui/medium-green", Look(button));

        _finger.Press(button);
        Assert.Equal("ui/medium-green-down", Look(button));
        Assert.True(button.Face.Position.Y < rest);

        _finger.Release();
        Assert.Equal((1, "ui/medium-green"), (clicks, Look(button)));
    }

    [Fact]
    public void A_button_switched_off_under_the_pointer_lies_flat_and_grey_and_does_not_answer()
    {
        var clicks = 0;
        var button = Show(new PushButton("Common/Play", size: PushButton.Large));
        var size = Width(button);
        // The first tap switches the button off from within its own click, while the pointer still
        // lies on it. The second tap must then add nothing, and the width must be back to exactly
        // what it was before.
        button.Button.Clicked = () =>
        {
            clicks++;
            button.Button.Interactable = false;
        };
        _finger.Tap(button);
        _finger.Rest(0.2f);
        _finger.Tap(button);
        Assert.Equal((1, "ui/large-off", size), (clicks, Look(button), Width(button)));
    }

    [Fact]
    public void Even_the_smallest_buttons_can_be_hit_on_80_by_80_pixels()
    {
        var clicks = 0;
        var counter = Show(new Counter("ui/gem", 156, hasMore: true));
        counter.More!.Clicked = () => clicks++;
        // Offsets from the middle: 39 lies just within half of 80 and 45 beyond it, so five taps
        // make four clicks.
        foreach (var (x, y) in new[] { (-39, 0), (39, 0), (0, 39), (0, -39), (0, 45) })
        {
            _finger.Press(counter.More.Object, x, y);
            _finger.Release();
        }
        Assert.Equal(4, clicks);
    }

    [Fact]
    public void A_button_that_nobody_has_bound_says_which_one_it_is()
    {
        List<string> heard = [];
        void Hear(string level, string text) => heard.Add(text);
        // Log.Written is static, so the listener is taken off again before the assertions, which
        // may throw.
        Log.Written += Hear;
        _finger.Tap(Show(new PushButton("Common/Play")));
        Log.Written -= Hear;
        Assert.Contains("Common/Play", Assert.Single(heard), StringComparison.Ordinal);
    }

    private static T Show<T>(T box) where T : Box
    {
        World.Place(new ScreenCanvas("Test") { box });
        return box;
    }

    private static string Look(ChunkyButton button) => button.Find("Body")!.Get<Image>()!.Picture!.Name;

    /// <summary>
    /// Size alone ignores scaling; multiplied by the horizontal scale in the matrix it gives the
    /// width as drawn.
    /// </summary>
    private static float Width(ChunkyButton button) => button.Face.Size.X * button.Face.Matrix.M11;
}
