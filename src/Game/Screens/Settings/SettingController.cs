/*
 * Keeps the settings popup in step with stored preferences and the player's account, and leads on
 * to the screens for language, profile, account and information. UpdateUI reads the current state
 * into the controls, while OpenTab decides which of the two pages is active. The notification
 * choice is stored the moment its switch changes, so closing the popup has nothing left to save.
 * Buttons that lead elsewhere open the next screen first and then hide this one with
 * OnHide(false).
 */
namespace Lumaren.Game;

/// <summary>What players set as they like it: sound, notifications, language.</summary>
public sealed partial class SettingController : OneScreen<SettingController>
{
    private const int Settings = 0;
    private const int Mail = 1;

    private static readonly (float X, float Y) s_settings = (580, 780);
    private static readonly (float X, float Y) s_mail = (1440, 740);

    private TabRow _tabs = null!;
    private Box _settings = null!;
    private Box _mail = null!;

    public VolumeRows music = null!;
    public VolumeRows sound = null!;
    public Toggle btnNotification = null!;
    public Button btnLanguage = null!;
    public Label txtLanguage = null!;
    public Label txtVersion = null!;
    public Label txtUserID = null!;
    public RoundButton btnLetter = null!;
    public PushButton btnLogin = null!;
    public PushButton btnLogout = null!;
    public Portrait imgAvatar = null!;

    /// <summary>1 while the player wants to be notified.</summary>
    public static int Open_Notification
    {
        // With nothing stored the default of 1 applies, so notifications count as on until the
        // player switches them off.
        get => Preferences.GetInt("Open_Notification", 1);
        set => Preferences.SetInt("Open_Notification", value);
    }

    protected override bool CoversMap => true;

    /// <summary>Shows how others see the player.</summary>
    public void SetAvatar() => imgAvatar.Show(PlayerProfile.Avatar, PlayerProfile.Frame);

    protected override void UpdateUI()
    {
        SetNotice();
        SetAvatar();
        music.Refresh();
        sound.Refresh();
        // Builds the same term as the buttons in the language list; for "en" it is
        // Settings/Languages_en.
        txtLanguage.Term = $"Settings/Languages_{Words.Language}";
        btnNotification.Show(Open_Notification == 1);
        txtVersion.SetTextI18n("Version", I18nExtension.Text(GameVersion.Text));
        txtUserID.SetTextI18n("Settings/YourID", I18nExtension.Text(Words.Digits(DataLoginUtils.SyncUserId)));
        btnLetter.Active = GameSetting.CanContactUs;
        // With Open_Facebook at 0 both buttons are hidden. Otherwise exactly one shows: a login
        // type of 1 gives sign-out, any other value gives sign-in.
        btnLogout.Active = GameSetting.Open_Facebook != 0 && DataLoginUtils.SyncLoginType == 1;
        btnLogin.Active = GameSetting.Open_Facebook != 0 && DataLoginUtils.SyncLoginType != 1;
    }

    /// <summary>Whoever opens the settings for the sake of the mail sees that first.</summary>
    public void SetUITabMail() => _tabs.Open = Mail;

    /// <summary>Something lies in the letter box.</summary>
    public void SetNotice() => _tabs.Mark(Mail, MailManage.HasMail);

    public override void Hide()
    {
        base.Hide();
        // Asks for the mail list again once the popup has hidden; without a map controller the
        // call is skipped.
        MapController.Instance?.GetListMail();
    }

    private void OpenTab(int tab)
    {
        AudioManager.PlaySoundClickBtn();
        (_settings.Active, _mail.Active) = (tab == Settings, tab == Mail);
        var (width, height) = tab == Settings ? s_settings : s_mail;
        // The pages differ in size, 580 by 780 for settings and 1440 by 740 for mail, so the paper
        // is resized at each switch; root must be set before a tab is opened.
        root!.Size = new(width, height);
    }

    private static void SetNotification(bool isOn)
    {
        AudioManager.PlaySoundClickBtn();
        Open_Notification = isOn ? 1 : 0;
    }

    /// <summary>The settings give way, and come back afterwards.</summary>
    private void OnClickBtnLanguage()
    {
        // The callback captures nothing from this popup, which is hidden on the next line; it
        // opens the settings anew through UIController.
        UIController.Instance.InitUILanguage(onHideCallBack: static () => UIController.Instance.InitUISetting());
        OnHide(false);
    }

    private void OnClickBtnProfile()
    {
        UIController.Instance.InitUIEditProfile(static () => UIController.Instance.InitUISetting());
        OnHide(false);
    }

    private void OnClickBtnLogin()
    {
        // Unlike language and profile, signing in is given no callback that leads back to the
        // settings.
        UIController.Instance.InitUILoginFB();
        OnHide(false);
    }

    private void OnClickBtnLogout()
    {
        UIController.Instance.InitUIWarningFB();
        OnHide(false);
    }

    private void OnClickBtnInfo()
    {
        // A value of 1 opens the user information without a callback; any other value opens the
        // game information, which leads back to the settings when its callback runs.
        if (GameConfigManager.Instance.tableGameConfig.ControlDeleteUser == 1)
        {
            UIController.Instance.InitUIInfoUser();
        }
        else
        {
            UIController.Instance.InitUIInfoGame(static () => UIController.Instance.InitUISetting());
        }
        OnHide(false);
    }
}
