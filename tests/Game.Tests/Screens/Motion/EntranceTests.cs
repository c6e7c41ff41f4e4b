/*
 * Checks how EFPopupBtn brings a popup and its parts onto the screen. Place, or the test itself,
 * puts the entrance and the part into the popup and the popup on a canvas, which starts the
 * motion; the game then runs for a while and the pose is read. Whatever the way, AssertAtRest must
 * hold at the end.
 */
namespace Lumaren.Game.Tests.Screens.Motion;

public sealed class EntranceTests : IDisposable
{
    private static readonly Vector2 s_rest = new(100, 20);

    private readonly HeadlessGame _game = HeadlessGame.Start();
    /// <summary>
    /// The Group gives the part an opacity, which fading ways change and AssertAtRest reads.
    /// </summary>
    private readonly Box _part = new("Part", (80, 80), at: (s_rest.X, s_rest.Y)) { new Group() };
    private readonly Box _popup = new("Popup", (400, 300));

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_button_slides_beyond_its_place_and_comes_to_rest()
    {
        Place(MoveType.MoveLeftToRight);
        // The starting pose is there at once, before any time has passed: 50 pixels to the left
        // and scaled to nothing. The part then overshoots by 10, swings back to 10 short of its
        // place, and settles.
        Assert.Equal((s_rest.X - 50, 0), (_part.LocalPosition.X, _part.LocalScale.X));
        _game.Run(0.2);
        Assert.Equal(s_rest.X - 50, _part.LocalPosition.X, 2f);
        _game.Run(0.2);
        Assert.Equal(s_rest.X + 10, _part.LocalPosition.X, 0.5f);
        _game.Run(0.1);
        Assert.Equal(s_rest.X - 10, _part.LocalPosition.X, 0.5f);
        _game.Run(1);
        AssertAtRest();
    }

    [Fact]
    public void Every_way_ends_at_rest_also_when_it_is_broken_off_and_begun_anew()
    {
        var entrance = Place(MoveType.None);
        foreach (var way in Enum.GetValues<MoveType>())
        {
            // The way is replaced in the list while the popup stays placed; switching the popup
            // off and on is what starts the new entrance.
            entrance.Parts[0] = entrance.Parts[0] with { MoveType = way, Duration = 0.2f };
            _popup.Active = false;
            _popup.Active = true;
            _game.Run(0.35);
            // Broken off after 0.35 seconds, the part must be at rest at once, with no step in
            // between, so that the next entrance starts from a clean pose.
            _popup.Active = false;
            AssertAtRest();
            _popup.Active = true;
            _game.Run(3);
            AssertAtRest();
        }
    }

    [Theory]
    [InlineData("slowly", 0.1f, 0.55f)]
    [InlineData("in steps", 0.2f, 0.95f)]
    [InlineData("breathing", 0.15f, 1.01f)]
    public void The_popup_itself_comes_in_a_way_of_its_own(string way, float seconds, float size)
    {
        var picture = new Image(Colour.White);
        _part.Add(picture);
        var entrance = new EFPopupBtn
        {
            Parts = { new(_part, MoveType.MoveLeftToRNoScale) },
            LightBtn = { (picture, 0, 0) },
            ScalePopupSlow = way == "slowly",
            ScalePopupGradenScape = way == "in steps",
            popuptaty = way == "breathing",
        };
        _popup.Add(entrance);
        _popup.Add(_part);
        World.Place(new ScreenCanvas("Screen") { _popup });
        // Only the breathing popup shows its part from the start; in the other two ways the part
        // begins at scale 0.
        Assert.Equal(way == "breathing", _part.LocalScale.X > 0);
        _game.Run(seconds);
        Assert.Equal(size, _popup.LocalScale.X, 0.03f);
        _game.Run(3);
        AssertAtRest();

        // Light sweeps across the picture every four seconds, and at once when all of it comes in anew.
        Assert.Equal(1, _part.Get<Shine>()!.Location);
        // About 4.4 seconds have passed since the start, so the second sweep, due at 4, is under
        // way.
        _game.Run(1.3);
        Assert.InRange(_part.Get<Shine>()!.Location, 0.1f, 0.99f);
        _game.Run(1);
        // The next sweep would be due at 8 seconds, but it is only about 5.5. Light in motion 0.3
        // seconds later can therefore come only from the new entrance.
        entrance.ReCallShowPopup();
        _game.Run(0.3);
        Assert.InRange(_part.Get<Shine>()!.Location, 0.1f, 0.99f);
        Assert.NotEqual(s_rest, _part.LocalPosition);
        _game.Run(3);
        AssertAtRest();
    }

    [Fact]
    public void A_page_that_fades_takes_the_popup_with_it()
    {
        var entrance = Place(MoveType.FaceIn_Out);
        entrance.Parts[0] = entrance.Parts[0] with { Duration = 0.4f };
        _game.Run(3);
        // The event starts the fade: at 0.2 of 0.4 seconds the part is half seen, and after 0.5
        // the popup has switched itself off. Opened again, it must come back with full opacity.
        EventDispatcher.instance.Dispatch(EventName.HideCombo);
        _game.Run(0.2);
        Assert.InRange(_part.Get<Group>()!.Opacity, 0.1f, 0.9f);
        _game.Run(0.3);
        Assert.False(_popup.Active);
        _popup.Active = true;
        _game.Run(3);
        AssertAtRest();
    }

    private void AssertAtRest()
    {
        // Compared without tolerance, so motions have to end on the exact values and not merely
        // near them.
        Assert.Equal((s_rest, Vector2.One, 0f, 1f), (_part.LocalPosition, _part.LocalScale, _part.LocalAngle, _part.Get<Group>()!.Opacity));
        Assert.Equal(Vector2.One, _popup.LocalScale);
    }

    private EFPopupBtn Place(MoveType way)
    {
        var entrance = new EFPopupBtn { Parts = { new(_part, way) } };
        _popup.Add(entrance);
        _popup.Add(_part);
        World.Place(new ScreenCanvas("Screen") { _popup });
        return entrance;
    }
}
