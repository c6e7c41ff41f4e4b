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
            Step("offers/wardrobe", "Fashion/Info1", 104),
            Step("ui/star", "Fashion/Info2", 0),
            Step("wardrobe/rank-3", "Fashion/Info3", -104),
            new PushButton("Common/OK", at: (0, 26), anchor: Anchor.Bottom) { Tapped = () => popup.OnHide(true) },
        });
    }

    private static Box Step(string picture, string term, float y) => new("Step", (800, 96), at: (0, y + 22))
    {
        new Icon(picture, 84, at: (16, 0), anchor: Anchor.Left),
        new Caption(term, Lettering.Body, (660, 92), at: (126, 0), anchor: Anchor.Left, align: Anchor.Left),
    };
}
