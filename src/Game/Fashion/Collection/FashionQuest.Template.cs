/*
 * Lays out the collection's popup, a strip of cards that scrolls sideways inside a fixed view, and
 * fills in a sample state for it. The cards themselves are added in OnCreate.
 */
namespace Lumaren.Game;

public sealed partial class FashionQuest
{
    /// <summary>
    /// The padding of the strip comes from this width: (1260 - 360) / 2 = 450 on either side.
    /// </summary>
    private static readonly (float X, float Y) s_view = (1260, 500);

    private readonly ScrollView scroll = new(vertical: false, horizontal: true);

    /// <summary>The cards. There is room beside them, so that the first and the last can stand in the middle too.</summary>
    private readonly Box Content = new("Cards", size: (0, 0), anchor: Anchor.AlongRight)
    {
        new Fit(height: false),
        new Row(20) { Padding = new((s_view.X - ItemFashionQuest.Usual.X) / 2, 0, (s_view.X - ItemFashionQuest.Usual.X) / 2, 0) },
    };

    [Template("Prefabs/UI/Map/UIFashionQuest")]
    internal static SceneObject Template()
    {
        var popup = new FashionQuest();
        return new PopupScreen(popup, new Card("Fashion/Collection", (1306, 640))
        {
            new Box("View", s_view, at: (0, -30)) { popup.scroll, popup.Content },
            new RoundButton("ui/info", at: (-20, 34), anchor: Anchor.TopLeft)
            {
                Name = "CollectionInfo", Tapped = UIController.Instance.InitUIinforFashion,
            },
        });
    }

    /// <summary>
    /// Rank 2 has gifts 4 to 6, so with 5 next its first star is full and its third empty.
    /// </summary>
    [Sample("Prefabs/UI/Map/UIFashionQuest", Seconds = 2)]
    internal static void Sample(FashionQuest popup)
    {
        var store = DataManager.GetDataModel().fashion;
        // Called for its side effect: it also loads the gift table, without which PieceOf answers
        // int.MaxValue.
        _ = ConnectDB.GetTableFashion(1);
        (store.receivingGifts, store.CurrentRank, store.countItemCollect) = (5, 2, 8);
        popup.SetPos(2);
    }
}
