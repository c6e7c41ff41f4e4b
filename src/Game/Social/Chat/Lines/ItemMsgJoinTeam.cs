namespace Lumaren.Game;

/// <summary>Somebody has come, or has left.</summary>
public sealed class ItemMsgJoinTeam : MessageItemBase
{
    public const float Height = 66;

    private const float MostWidth = 900;

    private readonly bool _isGood;
    private readonly Box _band;
    private readonly Label txtMsg;

    /// <param name="isGood">On green, not on red.</param>
    public ItemMsgJoinTeam(bool isGood) : base(isMine: false, hasFace: false)
    {
        _isGood = isGood;
        txtMsg = Lettering.Body.Write("");
        _band = new Box("Band", (0, 50), at: (0, -8), anchor: Anchor.Top)
        {
            new Frame(isGood ? "chat/notice-green" : "chat/notice-red", (100, 46)),
            new Icon(isGood ? "chat/came" : "chat/left", 60, at: (24, 0), anchor: Anchor.Left),
            new Box("Text", (-110, 0), at: (30, 0), anchor: Anchor.Fill) { txtMsg },
        };
        Add(_band);
    }

    protected override void UpdateUi()
    {
        txtMsg.Text = data.Type switch
        {
            MESSAGE_TYPE.MEMBER_JOIN or MESSAGE_TYPE.MEMBER_LEFT => $"{data.Who} {I18nExtension.GetTextI18n(_isGood ? "Social/Msg_Join_Team" : "Social/Msg_Leave_Team")}",
            _ => data.msg,
        };
        var probe = Lettering.Body.Write("");
        (probe.LeastSize, probe.Text) = (0, txtMsg.Text);
        _ = new Box("Measure") { probe };
        _band.Size = new(Math.Min(MostWidth, probe.ContentSize.X + 116), 50);
    }
}
