namespace Lumaren.Game;

/// <summary>Asks whether the player wants to leave the game, and reminds him of gifts that will not wait for him.</summary>
public sealed partial class QuitGameController : PopWindowsBase
{
    public Button btnCancel = null!;
    public Button btnQuit = null!;
    public Label txtWords = null!;

    protected override void UpdateUI()
    {
        // What was won on a day that has ended on the open map is gone already.
        DataManager.Instance.CheckResetNewDay();
        MapButtonController.Instance?.ShowFeatures();
        if (WaitingGifts.SecondsLeft is { } seconds)
        {
            ShowGifts(seconds);
        }
    }

    private void ShowGifts(int seconds) => txtWords.SetTextI18n("QuitGame/Gifts", I18nExtension.Text(GameUtils.GetShortTimeString(seconds)));
}
