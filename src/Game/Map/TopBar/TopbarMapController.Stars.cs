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

    /// <summary>One step of what the map shows by itself: gives the gifts of all stars that have been reached, and goes on after them.</summary>
    public void CheckShowRewardStars(Action? nextStep) => _starBoxes = Run(OpenStarBoxes(_starBoxes, nextStep));

    private IEnumerator<Wait> OpenStarBoxes(Routine? earlier, Action? nextStep)
    {
        if (earlier is { HasEnded: false })
        {
            yield return Wait.Until(earlier);
        }
        var screens = UIController.Instance;
        while (StarGoals.IsGiftDue)
        {
            yield return Wait.Until(() => screens.IsNoActivePopup() && !RewardBox.Instance.Exists() && !ProgressDecoController.Instance.Exists());
            UpdateStars();
            screens.imgOverlay.Active = true;
            yield return Wait.Seconds(0.667f);
            imgStar[StarGoals.Completed].Object.Parent!.Pulse();
            yield return Wait.Seconds(1);
            screens.imgOverlay.Active = false;
            if (!RewardBox.Instance.Exists())
            {
                screens.InitRewardBox();
            }
            yield return Wait.Until(static () => !RewardBox.Instance.Exists());
        }
        nextStep?.Invoke();
    }
}
