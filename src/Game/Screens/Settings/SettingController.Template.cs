/*
 * Builds the settings popup, with the settings and the mail as two pages on one paper, and stores
 * the controls in the controller's fields while the tree is put together. The tab row calls
 * OpenTab, which switches between the pages and resizes the paper. Language, version and user ID
 * have no text here; UpdateUI fills them in from the current state.
 */
namespace Lumaren.Game;

public sealed partial class SettingController
{
    [Template("Prefabs/UI/Map/UISetting")]
    internal static SceneObject Template()
    {
        // VolumeRows has a Width of 500 of its own, so the rows keep one width only if both values
        // change together.
        const float Width = 500;
        var popup = new SettingController();
        var notifications = new Switch { Name = "Settings/Notifications", Toggle = { Changed = SetNotification } }.Into(out popup.btnNotification);
        var language = new RoundButton("ui/arrow-white") { Name = "Settings/Languages", Tapped = popup.OnClickBtnLanguage }.Into(out popup.btnLanguage);
        // The paper starts at the size of the settings page. The terms in the tab row must keep
        // the order of the constants Settings (0) and Mail (1), since OpenTab and SetNotice go by
        // that number. The sign-in and sign-out buttons share one place, which works because
        // UpdateUI shows at most one of them.
        return new PopupScreen(popup, new Box("Paper", s_settings, at: (0, -50))
        {
            new TapArea(),
            new TabRow(["Settings/Title", "Mail/Title"], 220) { Changed = popup.OpenTab }.Into(out popup._tabs),
            new Frame("ui/card", (150, 156)),
            new Box("Settings", (580, 780))
            {
                new VolumeRows("ui/music", "Settings/Music", Volume.Music, at: (0, -46)).Into(out popup.music),
                new VolumeRows("ui/sound-on", "Settings/Sound", Volume.Sound, at: (0, -222)).Into(out popup.sound),
                new FormRow("ui/bell", "Settings/Notifications", notifications, Width, (0, -406), Anchor.Top),
                new FormRow("ui/language", "", language, Width, (0, -498), Anchor.Top).Into(out popup.txtLanguage),
                new PushButton("SignIn/Title", size: (300, 84), at: (8, 76), anchor: Anchor.Bottom) { Name = "SettingsSignIn", Tapped = popup.OnClickBtnLogin }.Into(out popup.btnLogin),
                new PushButton("Logout/Title", ButtonColour.Blue, size: (300, 84), at: (8, 76), anchor: Anchor.Bottom) { Name = "SettingsSignOut", Tapped = popup.OnClickBtnLogout }.Into(out popup.btnLogout),
                new Box("SettingsProfile", (96, 96), at: (-206, 72), anchor: Anchor.Bottom)
                {
                    new Button { Tapped = popup.OnClickBtnProfile },
                    new Portrait(size: 96).Into(out popup.imgAvatar),
                },
                new RoundButton("ui/info", ButtonColour.Blue, (212, 76), Anchor.Bottom) { Name = "SettingsInfo", Tapped = popup.OnClickBtnInfo },
                new Caption("", Lettering.Body, (245, 40), at: (-125, 24), anchor: Anchor.Bottom, align: Anchor.Left).Into(out popup.txtVersion),
                new Caption("", Lettering.Body, (245, 40), at: (125, 24), anchor: Anchor.Bottom, align: Anchor.Right).Into(out popup.txtUserID),
            }.Into(out popup._settings),
            new Box("Mail", s_mail) { MailManage.Page() }.Later().Into(out popup._mail),
            new HelpButton((-20, 34), Anchor.TopLeft),
            new RoundButton("ui/mail", ButtonColour.Violet, (-60, -68), Anchor.TopLeft) { Name = "WriteLetter", Tapped = GameSetting.ContactUs }.Into(out popup.btnLetter),
            new RoundButton("ui/close-white", ButtonColour.Coral, (20, 34), Anchor.TopRight).Into(out popup.btnClose),
        });
    }

    [Sample("Prefabs/UI/Map/UISetting")]
    internal static void Sample(SettingController popup)
    {
        (GameSetting.Open_Facebook, GameConstan.MailSupport) = (1, "help@lumaren.example");
        // Has to come after the values above are set, because UpdateUI reads Open_Facebook: at 1,
        // either the sign-in or the sign-out button is shown.
        popup.UpdateUI();
    }
}
