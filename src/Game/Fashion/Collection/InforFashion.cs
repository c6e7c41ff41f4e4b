namespace Lumaren.Game;

/// <summary>Tells how the collection grows.</summary>
public sealed class InforFashion : PopWindowsBase
{
    [Template("Prefabs/UI/Map/UIinforFashion")]
    internal static SceneObject Template()
    {
        var popup = new InforFashion();
        return new PopupScreen(popup, new Card("Fashion/Collection", (900, 520))
        {
            new Rule(Pictures.Get("offers/wardrobe"), "Fashion/Info1", 800, at: (0, 126)),
            new Rule(Pictures.Get("ui/star"), "Fashion/Info2", 800, at: (0, 22)),
            new Rule(Pictures.Get("wardrobe/rank-3"), "Fashion/Info3", 800, at: (0, -82)),
            new PushButton("Common/OK", at: (0, 26), anchor: Anchor.Bottom) { Tapped = () => popup.OnHide(true) },
        });
    }
}
