namespace Lumaren.Game;

/// <summary>Tells a newcomer what becomes of his data. The game goes on when he agrees.</summary>
public sealed partial class PrivacyPolicyController : OneScreen<PrivacyPolicyController>
{
    /// <summary>Nobody gets past it without an answer.</summary>
    public override void OnBackKey() { }

    protected override void OnEnable()
    {
        base.OnEnable();
        Track("OpenPopup");
    }

    private static void Track(string state) => Analytics.CustomEventTracking("Popup_Policy", ("State", state));

    private static void OnClickBtnPolicy()
    {
        Track("ClickBtnPolicy");
        WebPages.Open("Policy");
    }

    private void OnClickBtnAgree()
    {
        Preferences.SetInt("PrivacyPolicy", 1);
        MenuController.Instance?.StartGame();
        Track("ClickBtnAgree");
        OnHide(true);
    }
}
