namespace Lumaren.Game;

/// <summary>All stickers that the player can send, in four kinds.</summary>
public sealed class StickerController : OneScreen<StickerController>
{
    private const int InKind = 8;
    private const float Wide = 190;

    private readonly TabRow _tabs;
    private readonly Box _stickers = new("Stickers", (860, 420)) { new Grid((Wide, Wide), (24, 20)) { Columns = 4, Align = Anchor.Centre } };

    private StickerController() =>
        _tabs = new TabRow(["Social/Stickers1", "Social/Stickers2", "Social/Stickers3", "Social/Stickers4"], 204, at: (TabRow.FromCorner, 0), anchor: Anchor.TopLeft) { Changed = kind => StickerCatagory(kind + 1) };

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

    protected override void UpdateUI() => StickerCatagory(1);

    private void StickerCatagory(int kind)
    {
        UIUtils.Destroy(_stickers);
        for (var number = 1; number <= InKind; number++)
        {
            _stickers.Add(Sticker(kind, number));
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
        if (GameSocketManager.IsHeardOrWarn())
        {
            GameSocketManager.SendStickerMsg(number, kind);
            OnHide(true);
        }
    }
}
