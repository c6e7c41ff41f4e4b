namespace Lumaren.Game;

/// <summary>Who the player is to the server, and the way to delete all that it knows.</summary>
public sealed partial class AboutUser : PopWindowsBase
{
    public Label txtUserID = null!;
    public Label txtVersion = null!;

    protected override void UpdateUI()
    {
        txtUserID.SetTextI18n("Settings/UserID", I18nExtension.Text(Words.Digits(DataLoginUtils.SyncUserId)));
        txtVersion.Text = $"{GameVersion.Text}({GameSetting.versionBuildCode})";
    }

    internal static void OnClickBtnPolicy()
    {
        Analytics.CustomEventTracking("Popup_Policy", ("State", "ClickBtnPolicy"));
        WebPages.Open("Policy");
    }

    private void OnClickBtnDelete()
    {
        Analytics.CustomEventTracking("Popup_About", ("State", "ClicKButtonDelete"));
        UIController.Instance.InitUIAccountProgress();
        Hide();
    }
}
