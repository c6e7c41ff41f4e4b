/*
 * Builds the language popup from a two-column scrolling list, whose Items box becomes the
 * languageParent that UpdateUI empties and fills, and an OK button that applies the choice.
 */
namespace Lumaren.Game;

public sealed partial class LanguageController
{
    [Template("Prefabs/UI/Map/UILanguage")]
    internal static SceneObject Template()
    {
        var popup = new LanguageController();
        var list = new ScrollList((760, 400), new Grid((356, 92), (16, 8)) { Columns = 2 }, at: (12, -60), anchor: Anchor.Top);
        popup.languageParent = list.Items;
        return new PopupScreen(popup, new Card("Settings/Languages", (840, 600))
        {
            list,
            new PushButton("Common/OK", at: (0, 32), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnOK }.Into(out popup.btnOK),
        });
    }
}
