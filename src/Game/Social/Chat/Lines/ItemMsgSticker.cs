/*
 * Shows a sticker beside its sender's face, and the name too on lines of others. The base's Init
 * leads to UpdateUi, which finds the picture by kind and number; PlayAnimation is a separate call
 * and moves only the sticker.
 */
namespace Lumaren.Game;

/// <summary>A sticker, which moves as it arrives.</summary>
public sealed class ItemMsgSticker : MessageItemBase
{
    public const float Height = 148;

    private const float Wide = 132;

    private readonly Icon imgSticker;
    private readonly Label txtName;

    public ItemMsgSticker(bool isMine) : base(isMine)
    {
        imgSticker = new Icon((Picture?)null, Wide, at: (Inset, -8), anchor: Side);
        imgSticker.Image.DrawnFor = new(Wide);
        // Starts 106 + 132 + 16 = 254 from the left edge, just past the sticker of another player.
        var name = new Caption("", Lettering.Small with { Colour = Palette.DeepTeal }, (400, 34), at: (FaceRoom + Wide + 16, -14), anchor: Anchor.TopLeft, align: Anchor.Left);
        txtName = name.Label;
        Add(imgSticker);
        Add(name);
        name.Active = !isMine;
    }

    /// <summary>The picture of a sticker; nothing if there is none with these numbers.</summary>
    public static Picture? PictureOf(int category, int sticker) => Pictures.Find($"stickers/sticker-{category}-{sticker}");

    public override void PlayAnimation()
    {
        // Ends a run still going, so that two sets of tweens don't pull at one scale.
        imgSticker.StopTweens();
        imgSticker.LocalScale = new(0.2f);
        imgSticker.ScaleTo(1, 0.45f).With(Ease.OutBack).OnRealTime();
        imgSticker.ShakeAngle(12, 0.9f, 4).OnRealTime();
    }

    protected override void UpdateUi()
    {
        imgSticker.Image.Picture = PictureOf(data.sticker_cate, data.sticker_id);
        txtName.Text = data.Name;
    }
}
