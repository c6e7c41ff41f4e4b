/*
 * Checks which thing a tap reaches and which calls it then makes, and in what order. Tests put
 * buttons on canvases or TapShapes in the world, tap them through _finger and compare the words
 * their callbacks add to _heard. Looks are written there too, so some tests clear the list once
 * the buttons stand.
 */
namespace Lumaren.Engine.Tests;

public sealed class TapTests : EngineTests
{
    private readonly List<string> _heard = [];
    private readonly Finger _finger;

    public TapTests() => _finger = new Finger(_world);

    [Fact]
    public void A_tap_reaches_only_the_topmost_thing_and_the_interface_comes_first()
    {
        var low = World.Place(Bed("low", 1));
        World.Place(Bed("high", 2));
        World.Place(Bed("under", 0));
        var shield = new Box("Shield") { new TapArea() };
        var card = new Box("Card", size: (300, 200)) { Button("back"), Button("front") };
        var popup = new ScreenCanvas("Popup", Layer.Popup) { shield, card };
        popup.Active = false;
        World.Place(popup);
        World.Place(new ScreenCanvas("Hud", Layer.Popup, order: -1) { Button("hud") });

        // The beds lie in the middle, under the interface. The four taps meet the hud, since the
        // popup is off; then the front button, added after the back one; then the shield, which
        // swallows the tap unheard; and the hud again, once the shield's group takes no taps.
        _finger.Tap(low);
        popup.Active = true;
        Assert.True(Pointer.IsOverInterface);
        _finger.Tap(low);
        card.Active = false;
        _finger.Tap(low);
        shield.Add(new Group { TakesTaps = false });
        _finger.Tap(low);
        Assert.Equal(["hud", "front", "hud"], _heard);

        popup.Destroy();
        _world.Roots.Single(static root => root.Name == "Hud").Destroy();
        // A step has to pass before the pointer is known to be off the interface.
        _finger.Rest(0.1f);
        Assert.False(Pointer.IsOverInterface);
        _finger.Tap(low);
        // The bed with the highest Order wins, though another was placed after it.
        Assert.Equal("high", _heard[^1]);

        SceneObject Bed(string name, int order)
        {
            var shape = new TapShape(Outline.Box(2, 1));
            shape.Clicked = () => _heard.Add(name);
            return new SceneObject(name) { shape, new Spot { Order = order } };
        }

        Box Button(string name) => new(name, size: (200, 100)) { new Button(() => _heard.Add(name)) };
    }

    [Fact]
    public void A_sign_is_part_of_its_button_and_sparks_make_no_bed_larger()
    {
        var button = new Button(() => _heard.Add("button")) { Look = look => _heard.Add($"{look}") };
        var sign = new Box("Sign", size: (100, 50), at: (0, -200)) { new TapArea { Of = button } };
        World.Place(new ScreenCanvas("Hud") { new Box("Behind", size: (400, 600)) { new Button(() => _heard.Add("behind")) }, new Box("Button", size: (100, 100)) { button }, sign });
        // Placing a button already tells its look, Up, which is not part of this check.
        _heard.Clear();
        // The sign lies 200 below, outside the button but over the one behind. With Of it presses
        // the button as if it were part of it. Once that button is disabled, the same tap goes
        // through to the one behind.
        _finger.Tap(sign);
        button.Enabled = false;
        _finger.Tap(sign);
        Assert.Equal(["Down", "Up", "button", "behind"], _heard);

        var (bed, nurse) = (new TapShape(Outline.Box(2, 2)), new TapShape(Outline.Box(1, 1)));
        (bed.Pressed, nurse.Pressed) = (() => _heard.Add("bed"), () => _heard.Add("nurse"));
        // The sparks belong to the bed and are drawn on a layer of their own. They must not lift
        // the bed above the nurse, whose Order is 1.
        World.Place(new SceneObject("bed") { bed, new Spot(), new SceneObject("sparks") { new Particles("ui/spark") { Layer = Layer.Gameplay } } }.At(-6, 0));
        _finger.Tap(World.Place(new SceneObject("nurse") { nurse, new Spot { Order = 1 } }.At(-6, 0)));
        Assert.Equal("nurse", _heard[^1]);
    }

    [Fact]
    public void A_press_that_leaves_is_no_click_and_its_button_comes_up_again()
    {
        var button = new Button(() => _heard.Add("click")) { Look = look => _heard.Add($"{look}") };
        button.Released += () => _heard.Add("released");
        var box = new Box("Button", size: (200, 100)) { button };
        World.Place(new ScreenCanvas("Hud") { box });
        _finger.Press(box);
        // The box ends 50 above its middle, so 80 is outside. The button comes up on leaving, and
        // letting go tells released without a click.
        _finger.Move(box, 0, 80);
        _finger.Release();
        Assert.Equal(["Up", "Down", "Up", "released"], _heard);

        button.Clicked += () => _heard.Add("second");
        _heard.Clear();
        _finger.Tap(box);
        // Released comes before the click, and handlers run in the order they were added.
        Assert.Equal(["Down", "Up", "released", "click", "second"], _heard);

        _heard.Clear();
        // Tells the look Off at once, and the tap after it adds nothing.
        button.Interactable = false;
        _finger.Tap(box);
        Assert.Equal(["Off"], _heard);
    }

    [Fact]
    public void Shapes_in_the_world_hear_enter_press_hold_and_release_separately()
    {
        var shelf = Shape("shelf", new TapShape(Outline.Circle(1)), -2);
        var bed = Shape("bed", new TapShape(Outline.Polygon(new(-1, -1), new(1, -1), new(0, 1))), 2);
        _finger.Press(shelf);
        _finger.Rest(0.02f);
        // This point is in the box around the triangle but outside the triangle itself, whose tip
        // is narrow at that height.
        _finger.Move(bed, 0.9f, 0.9f);
        _finger.Move(bed);
        _finger.Release();
        // The release goes to the shelf, where the press began, and neither shape is clicked. Held
        // repeats while the press lasts, so only the first of equal words is compared.
        Assert.Equal(
            ["shelf enters", "shelf pressed", "shelf held", "shelf left", "bed enters", "shelf released"],
            _heard.Distinct());

        SceneObject Shape(string name, TapShape shape, float x)
        {
            shape.Entered = () => _heard.Add($"{name} enters");
            shape.Pressed = () => _heard.Add($"{name} pressed");
            shape.Held = () => _heard.Add($"{name} held");
            shape.Released = () => _heard.Add($"{name} released");
            shape.Left = () => _heard.Add($"{name} left");
            shape.Clicked = () => _heard.Add($"{name} clicked");
            var thing = World.Place(new SceneObject(name) { shape });
            thing.LocalPosition = new(x, 0);
            return thing;
        }
    }

    [Fact]
    public void Keys_and_wheel_reach_the_game_for_one_frame()
    {
        // Posted without a step, so the key falls into the same frame as the wheel that Turn
        // posts. One step later both are gone.
        _world.Input.Post(new KeyEvent(Key.Back));
        _finger.Turn(2);
        Assert.True(Keys.Pressed(Key.Back));
        Assert.Equal(2, Pointer.Wheel);
        _finger.Rest(0.02f);
        Assert.False(Keys.Pressed(Key.Back));
        Assert.Equal(0, Pointer.Wheel);
    }

    /// <summary>
    /// Draws nothing and only gives its object an Order to be sorted by.
    /// </summary>
    private sealed class Spot : Drawable
    {
        protected override void Draw(DrawBatch batch) { }
    }
}
