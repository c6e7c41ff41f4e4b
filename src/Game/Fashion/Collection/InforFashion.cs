/*
 * Builds a card with three illustrated rules and a button that hides it. It reads nothing of the
 * player's progress, so it looks the same at every rank. The popup is created first because the
 * button's handler refers to it.
 */
namespace Lumaren.Game;

/// <summary>Tells how the collection grows.</summary>
public sealed class InforFashion : PopWindowsBase
{
    [Template("Prefabs/UI/Map/UIinforFashion")]
    internal static SceneObject Template()
    {
        var popup = new InforFashion();
        return new PopupScreen(popup, new Card("Fashion/Collection", (900, 610))
        {
            new Rule(Pictures.Get("offers/wardrobe"), "Fashion/Info1", 820, at: (0, 170)),
            new Rule(Pictures.Get("ui/star"), "Fashion/Info2", 820, at: (0, 44)),
            new Rule(Pictures.Get("wardrobe/rank-3"), "Fashion/Info3", 820, at: (0, -82)),
            new PushButton("Common/OK", at: (0, 26), anchor: Anchor.Bottom) { Tapped = () => popup.OnHide(true) },
        });
    }
}
