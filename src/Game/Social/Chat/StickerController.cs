/*
 * Lets the player pick a sticker and sends it to the chat. The table read at creation gives one
 * tab for each kind; choosing a tab refills a single grid, and tapping a sticker sends it and
 * closes the popup. Tabs and lists are matched by position alone, so both must come from the same
 * unchanged dictionary.
 */
namespace Lumaren.Game;

/// <summary>All stickers that the player can send, by their kinds.</summary>
public sealed class StickerController : OneScreen<StickerController>
{
    private const float Wide = 190;

    private readonly Dictionary<int, List<ItemCategory>> dicCategory = TableReader.Read<Dictionary<int, List<ItemCategory>>>("EmojiConfig");
    private readonly TabRow _tabs;
    /// <summary>
    /// Four cells of 190 with three gaps of 24 take 832 of the 860.
    /// </summary>
    private readonly Box _stickers = new("Stickers", (860, 420)) { new Grid((Wide, Wide), (24, 20)) { Columns = 4, Align = Anchor.Centre } };

    private StickerController() =>
        _tabs = new TabRow([.. dicCategory.Keys.Select(static kind => "Social/Stickers" + Words.Digits(kind))], 204, at: (TabRow.FromCorner, 0), anchor: Anchor.TopLeft) { Changed = StickerCatagory };

    [Template("Prefabs/UI/Social/UIStickers")]
    internal static SceneObject Template()
    {
        var popup = new StickerController();
        return new PopupScreen(popup, new Box("Paper", (940, 500), at: (0, -30))
        {
            new TapArea(),
            popup._tabs,
            new Frame("ui/card", (150, 156)),
            popup._stickers,
            new RoundButton("ui/close-white", ButtonColour.Coral, (20, 41), Anchor.TopRight).Into(out popup.btnClose),
        });
    }

    protected override void UpdateUI() => StickerCatagory(0);

    private void StickerCatagory(int tab)
    {
        // Only the contents go: the box itself is filled again right below.
        UIUtils.Destroy(_stickers);
        // The tab is a position, not the kind's key, and one past the last kind throws.
        foreach (var sticker in dicCategory.Values.ElementAt(tab))
        {
            _stickers.Add(Sticker(sticker.Category, sticker.ID));
        }
    }

    private Box Sticker(int kind, int number)
    {
        var picture = new Icon(ItemMsgSticker.PictureOf(kind, number), 170);
        picture.Image.DrawnFor = new(132);
        return new Box("Sticker" + Words.Digits(number), (Wide, Wide)) { new Button { Tapped = () => Send(kind, number) }.Grows(picture), picture };
    }

    private void Send(int kind, int number)
    {
        // Without a connection nothing is sent and the popup stays open.
        if (GameSocketManager.IsHeardOrWarn())
        {
            // The number goes first here, the kind second, the reverse of Send's own order.
            GameSocketManager.SendStickerMsg(number, kind);
            OnHide(true);
        }
    }
}
