namespace Lumaren.Game;

// From the map to the season, and the medals that fly there after a won level.
public sealed partial class MapButtonController
{
    private const float AfterMedal = 0.5f;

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
        Run(FlyTo("SeasonPass", new Icon(SeasonPassManager.LoadObject("medal"), 96, at: (0, 150)), static _ => { }, AfterMedal, nextstep));
        return true;
    }
}
