namespace Lumaren.Game;

/// <summary>Asks before the player leaves the account of his name.</summary>
public sealed partial class WarningLogoutFBController : PopWindowsBase
{
    public Label txtContent = null!;

    protected override void UpdateUI() => txtContent.SetTextI18n("Logout/Content", I18nExtension.Text(DataManager.Instance.m_DataSocial.fbName));

    /// <summary>Only what the server has may be deleted here.</summary>
    private void OnClickBtnOK()
    {
        OnHide(false);
        UIController.Instance.InitUILoading(APIServerManager.LongestWait);
        APIServerManager.Instance.LogOutFB(static isOut =>
        {
            UIController.DestroyLoading();
            if (!isOut)
            {
                UIController.Instance.InitUIWarning(static popup => popup.Say("Logout/Not_saved"));
            }
        });
    }
}
