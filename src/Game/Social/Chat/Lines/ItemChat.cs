/*
 * Draws one chat text in a bubble that grows with it. ChatList has the height worked out before a
 * box exists and keeps that much room; UpdateUi sizes the bubble later, when the box is given a
 * line. Both go through Measure and the private HeightOf, so room and bubble agree.
 */
namespace Lumaren.Game;

/// <summary>A text in a speech bubble.</summary>
public sealed class ItemChat : MessageItemBase
{
    private const float MostWidth = 820;
    private const float Padding = 30;

    /// <summary>The bubble's arrow stands within its box.</summary>
    private const float Arrow = 14;

    private const float NameHeight = 34;
    private const float Above = 14;
    private const float Below = 18;
    private const float LeastHeight = 76;

    private readonly Box _bubble;
    private readonly Box _room = new("Text");
    private readonly Label txtMsg = Letters();
    private readonly Label txtName = (Lettering.Small with { Colour = Palette.DeepTeal }).Write("");
    private readonly Label txtTime = (Lettering.Small with { Colour = Palette.Quiet }).Write("");

    public ItemChat(bool isMine) : base(isMine)
    {
        (txtName.Align, txtTime.Align) = (Anchor.Left, Anchor.Right);
        _room.Add(txtMsg);
        _bubble = new Box("Bubble", (0, 0), at: (Inset, -8), anchor: Side)
        {
            new Frame(isMine ? "chat/bubble-own" : "chat/bubble-other", (112, 68)),
            _room,
        };
        if (isMine)
        {
            // The widest bubble leaves little more room.
            _bubble.Add(new Box("Time", (180, 34), at: (-190, 8), anchor: Anchor.BottomLeft) { txtTime });
        }
        else
        {
            _bubble.Add(new Box("Name", (-2 * Padding - Arrow, NameHeight), at: (Arrow / 2, -8), anchor: Anchor.AcrossTop) { txtName, txtTime });
        }
        Add(_bubble);
    }

    /// <summary>How much room this text needs.</summary>
    public static float HeightOf(MessageData line) => HeightOf(Measure(line.Text), line.IsMine) + 16;

    /// <summary>
    /// The labels are filled first because the widths of name and time are read from them below.
    /// </summary>
    protected override void UpdateUi()
    {
        (txtMsg.Text, txtName.Text, txtTime.Text) = (data.Text, data.Name, GameUtils.TimeAgo2(data.GetExpiredTimeRequest()));
        var text = Measure(data.Text);
        // Name and time share a row with 40 between them, so a short text still gets a wide enough
        // bubble: text 60, name 150 and time 90 give 280, and the bubble becomes 280 + 60 + 14 =
        // 354.
        var wanted = IsMine ? text.X : Math.Max(text.X, txtName.ContentSize.X + txtTime.ContentSize.X + 40);
        var name = IsMine ? 0 : NameHeight;
        _bubble.Size = new(Math.Min(wanted, MostWidth) + 2 * Padding + Arrow, HeightOf(text, IsMine));
        _room.Size = new(Math.Min(wanted, MostWidth) + 1, text.Y);
        _room.At = new(IsMine ? -Arrow / 2 : Arrow / 2, -name / 2);
    }

    /// <summary>
    /// A text 40 high needs 40 + 14 + 18 = 72 in the player's own bubble, raised to 76, and 106 in
    /// another's, with the name row.
    /// </summary>
    private static float HeightOf(Vector2 text, bool isMine) => Math.Max(LeastHeight, text.Y + Above + Below + (isMine ? 0 : NameHeight));

    /// <summary>What players write is shown as it is, in as many lines as it needs.</summary>
    private static Label Letters()
    {
        var label = Lettering.Body.Write("");
        (label.LeastSize, label.Wrap, label.Align) = (0, true, Anchor.Left);
        return label;
    }

    private static Vector2 Measure(string text)
    {
        var label = Letters();
        label.Text = text;
        // The label wraps at the width of the box it stands in, so it must be added before
        // ContentSize is read.
        _ = new Box("Measure", (MostWidth, 0)) { label };
        return label.ContentSize;
    }
}
