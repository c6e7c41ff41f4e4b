namespace Lumaren.Game;

/// <summary>
/// A few words from the nurse, who stands beside their card:
/// <code>
/// return new PopupScreen(popup, new Message("QuitGame/Title", "ui/home", "QuitGame/Content", "hi")
/// {
///     Buttons = { new PushButton("QuitGame/Stay") { Tapped = () => popup.OnHide(false) } },
/// });
/// </code>
/// </summary>
public sealed class Message : Box
{
    private const float ButtonGap = 20;

    /// <param name="title">The name on the ribbon.</param>
    /// <param name="icon">What it is about: the name of a picture.</param>
    /// <param name="text">What she says.</param>
    /// <param name="pose">What she does meanwhile.</param>
    /// <param name="closes">Has a button that closes it.</param>
    /// <param name="more">More room for longer words.</param>
    public Message(string title, string icon, string text, string pose = "idle", bool closes = true, float more = 0) : base("Message")
    {
        var words = new Caption(text, Lettering.Heading, (480, 110 + more), at: (0, -36));
        Text = words.Label;
        Buttons = new Box("Buttons", (500, 84), at: (0, 32), anchor: Anchor.Bottom) { new Row(ButtonGap) { Align = Anchor.Centre } };
        Card = new Card(title, (560, 450 + more), closes, at: (110, 0))
        {
            new Halo(140, at: (0, 88 + more / 2)),
            new Icon(icon, 96, at: (0, 88 + more / 2)),
            words,
            Buttons,
        };
        Add(new SideFigure(pose, at: (-376, -290)));
        Add(Card);
    }

    public Card Card { get; }

    /// <summary>What she says.</summary>
    public Label Text { get; }

    /// <summary>The buttons side by side.</summary>
    public Box Buttons { get; }
}
