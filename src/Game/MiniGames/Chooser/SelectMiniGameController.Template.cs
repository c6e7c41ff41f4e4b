/*
 * Builds the chooser's popup and hands its tab row, card list and single box to the controller
 * through Into. List and single have the same 1170 by 724 area, and Show empties both before it
 * fills them for the open tab.
 */
namespace Lumaren.Game;

public sealed partial class SelectMiniGameController
{
    private const float WidestTab = 270;
    private const float TabRoom = 1110;

    public TabRow tabs = null!;
    public ScrollList list = null!;

    /// <summary>Holds the card of the runner, and what the nurse says of holding out.</summary>
    public Box single = null!;

    [Template("Prefabs/UISelectMiniGame")]
    internal static SceneObject Template()
    {
        var popup = new SelectMiniGameController();
        var kinds = MiniGameTab.Shown();
        // Up to four tabs get the full 270; five get 1110 / 5 = 222 each.
        var tab = Math.Min(WidestTab, TabRoom / Math.Max(1, kinds.Count));
        return new PopupScreen(popup, new Card(null, (1230, 794), at: (0, -60))
        {
            new TabRow([.. kinds.Select(static kind => kind.Term)], tab, at: (TabRow.FromCorner, 0), pictures: [.. kinds.Select(static kind => kind.Icon)], Anchor.TopLeft).Into(out popup.tabs),
            new ScrollList((1170, 724), new Grid(MiniGameCard.Size, (20, 20)) { Columns = 4, Padding = new(4, 14, 4, 14) }, at: (8, -2)).Into(out popup.list),
            new Box("Single", (1170, 724)).Into(out popup.single),
        });
    }
}
