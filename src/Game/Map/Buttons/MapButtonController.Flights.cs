namespace Lumaren.Game;

// What a won level has brought flies from the play button to the event that counts it.
public sealed partial class MapButtonController
{
    private const float UntilFlight = 0.4f;
    private const float FlightTime = 0.4f;

    /// <param name="name">The feature of the event.</param>
    /// <param name="thing">What flies there.</param>
    /// <param name="arrived">Called when it is there, with the button of the event.</param>
    /// <param name="pause">How long the player looks at that.</param>
    /// <param name="next">Called when he can tap again.</param>
    private IEnumerator<Wait> FlyTo(string name, Icon thing, Action<MapButtonBase> arrived, float pause, Action next)
    {
        Reveal(name);
        var (overlay, button) = (UIController.Instance.imgOverlay, ButtonOf(name));
        overlay.Active = true;
        World.Place(thing, btnPlay);
        thing.LocalScale = Vector2.Zero;
        thing.ScaleTo(1, UntilFlight / 2).With(Ease.OutBack);
        yield return Wait.Seconds(UntilFlight);
        EffectController.Instance.FlyObject(thing, button.Position, FlightTime, 0, () =>
        {
            AudioManager.Sound_FlyItemTopbar();
            button.Zoom();
            arrived(button);
        });
        yield return Wait.Seconds(FlightTime + pause);
        overlay.Active = false;
        next();
    }
}
