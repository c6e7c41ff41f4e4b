namespace Lumaren.Game;

// From the map to its decorations.
public sealed partial class MapButtonController
{
    /// <summary>Leads to the decorations.</summary>
    public StackButton btnDevice = null!;

    /// <summary>A decoration waits there.</summary>
    public Dot imgNoticeDevice = null!;

    /// <summary>Opens the album at the decorations.</summary>
    /// <param name="closed">Called when it has closed again.</param>
    public void ClickBtnDevice(Action? closed = null) => UIController.Instance.InitUIAchievement(AchievementController.Decorations, closed);

    /// <summary>Offers the first decoration that is not bought yet, whether it has opened or not; for lessons.</summary>
    public void ShowDecor()
    {
        if (ConnectDB.dictDecorate.Keys.FirstOrDefault(static id => !DecorateManager.IsBought(id)) is > 0 and var id)
        {
            DecorateController.Instance?.InitDecor(id);
        }
    }

    /// <summary>The dot stays until everything that has opened is bought.</summary>
    public void CheckShowNoticeDevice()
    {
        const int FirstLevel = 2;
        imgNoticeDevice.Active = GameData.OnGetLevel() >= FirstLevel && DecorateManager.Open.Any();
    }
}
