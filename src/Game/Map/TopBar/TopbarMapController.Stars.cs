namespace Lumaren.Game;

// The stars of the present hospital.
public sealed partial class TopbarMapController
{
    private Routine? _starBoxes;

    /// <summary>Shows how far the hospital's decoration has come.</summary>
    public void UpdateStars()
    {
        boxRewardStars.Active = DataManager.Instance.GetDataHospital(GameSetting.IDHospital).TotalStars > 0;
        for (var i = 0; i < imgStar.Count; i++)
        {
            imgStar[i].Amount = StarGoals.FillOf(i);
        }
    }

    /// <summary>
    /// Gives the gifts of all stars that have been reached. As one step of what the map shows by itself it goes on after them;
    /// after a purchase it leads on to the next decoration, if there are no levels left to play before it.
    /// </summary>
    public void CheckShowRewardStars(Action? nextStep) => _starBoxes = Run(OpenStarBoxes(_starBoxes, nextStep));

    private IEnumerator<Wait> OpenStarBoxes(Routine? earlier, Action? nextStep)
    {
        if (earlier is { HasEnded: false })
        {
            yield return Wait.Until(earlier);
        }
        var (screens, map) = (UIController.Instance, MapController.Instance);
        while (StarGoals.IsGiftDue)
        {
            yield return Wait.Until(() => MapController.Instance != map || MapController.IsFree() && !ProgressDecoController.Instance.Exists());
            if (MapController.Instance != map)
            {
                // The player has gone on. His next visit begins with the gift.
                yield break;
            }
            UpdateStars();
            screens.imgOverlay.Active = true;
            yield return Wait.Seconds(0.667f);
            for (var beat = 0; beat < 2; beat++)
            {
                imgStar[StarGoals.Completed].Object.Parent!.Pulse();
                yield return Wait.Seconds(0.5f);
            }
            screens.imgOverlay.Active = false;
            if (!RewardBox.Instance.Exists())
            {
                screens.InitRewardBox();
            }
            yield return Wait.Until(static () => !RewardBox.Instance.Exists());
        }
        if (nextStep is not null)
        {
            nextStep();
            yield break;
        }
        yield return Wait.Seconds(0.25f);
        if (AchievementController.CanAutoShowDeco())
        {
            yield return Wait.Until(static () => !ProgressDecoController.Instance.Exists());
            if (MapController.Instance == map && screens.IsNoActivePopup() && !screens.isLoadingScene)
            {
                screens.InitUIAchievement(AchievementController.Decorations);
            }
        }
    }
}
