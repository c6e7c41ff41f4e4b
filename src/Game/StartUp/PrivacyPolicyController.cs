namespace Lumaren.Game;

/// <summary>Tells a newcomer what becomes of his data. The game goes on when he agrees.</summary>
public sealed partial class PrivacyPolicyController : PopWindowsBase
{
    public static PrivacyPolicyController? Instance { get; private set; }

    /// <summary>Nobody gets past it without an answer.</summary>
    public override void OnBackKey() { }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Instance.Exists())
        {
            Object.Destroy();
        }
        else
        {
            Instance = this;
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Track("OpenPopup");
    }

    protected override void OnDestroy() => Instance = Instance == this ? null : Instance;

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
