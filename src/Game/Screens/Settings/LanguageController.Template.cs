namespace Lumaren.Game;

public sealed partial class LanguageController
{
    [Template("Prefabs/UI/Map/UILanguage")]
    internal static SceneObject Template()
    {
        var popup = new LanguageController();
        var list = new ScrollList((400, 330), new Column(gap: 10), at: (14, -60), anchor: Anchor.Top);
        popup.languageParent = list.Items;
        return new PopupScreen(popup, new Card("Settings/Languages", (480, 530))
        {
            list,
            new PushButton("Common/OK", at: (0, 32), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnOK }.Into(out popup.btnOK),
        });
    }
}
