namespace Lumaren.Game;

// From the map to the season, and the medals that fly there after a won level.
public sealed partial class MapButtonController
{
    private const float UntilFlight = 0.4f;
    private const float FlightTime = 0.4f;
    private const float AfterFlight = 0.5f;

    /// <summary>Opens the season, or what it is about if the player has not seen that yet.</summary>
    /// <param name="action">Called when he comes back.</param>
    public void ClickSeasonPass(Action? action = null) => MapFeatures.Get("SeasonPass").Open(action, TYPE_POPUP.CLICK_OPEN);

    /// <summary>Shows that the last level has brought medals.</summary>
    /// <returns>False when it has not.</returns>
    public bool CheckShowAnimAddScoreSSP(Action nextstep)
    {
        if (!SeasonPassManager.isAddScore || !SeasonPassManager.CanShowButton())
        {
            return false;
        }
        SeasonPassManager.isAddScore = false;
        Run(FlyMedal(nextstep));
        return true;
    }

    private IEnumerator<Wait> FlyMedal(Action landed)
    {
        Reveal("SeasonPass");
        var (overlay, button) = (UIController.Instance.imgOverlay, ButtonOf("SeasonPass"));
        overlay.Active = true;
        var medal = World.Place(new Icon(SeasonPassManager.LoadObject("medal"), 96, at: (0, 150)), btnPlay);
        medal.LocalScale = Vector2.Zero;
        medal.ScaleTo(1, UntilFlight / 2).With(Ease.OutBack);
        yield return Wait.Seconds(UntilFlight);
        EffectController.Instance.FlyObject(medal, button.Position, FlightTime, 0, button.Zoom);
        yield return Wait.Seconds(FlightTime + AfterFlight);
        overlay.Active = false;
        landed();
    }
}
