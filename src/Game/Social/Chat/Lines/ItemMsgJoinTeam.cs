/*
 * Shows a team notice as a band with a sign and one text. The constructor fixes the frame's colour
 * from isGood; UpdateUi, run by the base's Init once data is set, chooses sign and words by type,
 * then fits the band to them.
 */
namespace Lumaren.Game;

/// <summary>Somebody has come, has left, or leads from now on.</summary>
public sealed class ItemMsgJoinTeam : MessageItemBase
{
    public const float Height = 66;

    private const float MostWidth = 900;

    private readonly Box _band;
    private readonly Icon _sign;
    private readonly Label txtMsg;

    /// <param name="isGood">On green, not on red.</param>
    public ItemMsgJoinTeam(bool isGood) : base(isMine: false, hasFace: false)
    {
        txtMsg = Lettering.Body.Write("");
        _band = new Box("Band", (0, 50), at: (0, -8), anchor: Anchor.Top)
        {
            new Frame(isGood ? "chat/notice-green" : "chat/notice-red", (100, 46)),
            new Icon(isGood ? "chat/came" : "chat/left", 60, at: (24, 0), anchor: Anchor.Left).Into(out _sign),
            new Box("Text", (-110, 0), at: (30, 0), anchor: Anchor.Fill) { txtMsg },
        };
        Add(_band);
    }

    protected override void UpdateUi()
    {
        var (sign, news) = data.Type switch
        {
            MESSAGE_TYPE.MEMBER_JOIN => ("chat/came", "Social/Msg_Join_Team"),
            MESSAGE_TYPE.GREEN_MSG => ("chat/leader", "Social/Msg_Lead_Team"),
            _ => ("chat/left", "Social/Msg_Leave_Team"),
        };
        _sign.Image.Picture = Pictures.Get(sign);
        // A RED_MSG shows msg as it came; the term chosen above goes unused.
        txtMsg.Text = data.Type == MESSAGE_TYPE.RED_MSG ? data.msg : $"{data.Who} {I18nExtension.GetTextI18n(news)}";
        // Measured on a label of its own, as txtMsg sits inside the band being sized.
        var probe = Lettering.Body.Write("");
        (probe.LeastSize, probe.Text) = (0, txtMsg.Text);
        _ = new Box("Measure") { probe };
        // Text 300 wide gives 416; from 784 on the band stays at 900.
        _band.Size = new(Math.Min(MostWidth, probe.ContentSize.X + 116), 50);
    }
}
