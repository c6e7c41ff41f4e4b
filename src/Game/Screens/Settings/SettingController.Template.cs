namespace Lumaren.Game;

public sealed partial class SettingController
{
    [Template("Prefabs/UI/Map/UISetting")]
    internal static SceneObject Template()
    {
        const float Width = 500;
        var popup = new SettingController();
        var notifications = new Switch { Name = "Settings/Notifications", Toggle = { Changed = SetNotification } }.Into(out popup.btnNotification);
        var language = new RoundButton("ui/arrow-white") { Name = "Settings/Languages", Tapped = popup.OnClickBtnLanguage }.Into(out popup.btnLanguage);
        return new PopupScreen(popup, new Card("Settings/Title", (580, 690), at: (0, -20))
        {
            new VolumeRows("ui/music", "Settings/Music", Volume.Music, at: (0, -66)).Into(out popup.music),
            new VolumeRows("ui/sound-on", "Settings/Sound", Volume.Sound, at: (0, -236)).Into(out popup.sound),
            new FormRow("ui/bell", "Settings/Notifications", notifications, Width, (0, -414), Anchor.Top),
            new FormRow("ui/language", "", language, Width, (0, -502), Anchor.Top).Into(out popup.txtLanguage),
            new Caption("", Lettering.Body, (Width, 40), at: (0, 28), anchor: Anchor.Bottom).Into(out popup.txtVersion),
        });
    }
}
