namespace Lumaren.Game;

/// <summary>
/// The paper of a popup, with a ribbon that names it and a button that closes it. Its content is written into it:
/// <code>
/// new Card("Settings/Title", (560, 620))
/// {
///     new Caption("Settings/Music", Lettering.Body, (300, 40), at: (0, -80), anchor: Anchor.Top),
///     new PushButton("Common/OK", at: (0, 40), anchor: Anchor.Bottom) { Tapped = popup.Accept },
/// }
/// </code>
/// </summary>
public sealed class Card : Box
{
    /// <summary>Kept free at the sides.</summary>
    public const float Padding = 23;

    private const float ButtonRoom = 51;

    /// <summary>So wide is the line around it.</summary>
    private const float Edge = 8;

    /// <param name="title">Its name: a term, or a text that is none. Without it there is no ribbon.</param>
    /// <param name="size">Size of the paper.</param>
    /// <param name="closes">Has a button that closes it.</param>
    /// <param name="at">Way from the middle of the screen.</param>
    public Card(string? title, (float X, float Y) size, bool closes = true, (float X, float Y) at = default)
        : base("Card", size, at)
    {
        // Taps on the paper do not reach what lies behind.
        Add(new TapArea { Margin = Edge });
        Add(new Frame("ui/card", (150, 156)));
        if (title is not null)
        {
            var ribbon = new Ribbon(title, 2 * Padding, at: (0, Ribbon.Height / 2), anchor: Anchor.AcrossTop, room: closes ? ButtonRoom : Padding);
            Title = ribbon.Title;
            ribbon.Add(new TapArea { Margin = Edge });
            Add(ribbon);
        }
        if (closes)
        {
            var corner = (title is null ? 20 : 57, 41);
            Close = new RoundButton("ui/close-white", ButtonColour.Coral, corner, Anchor.TopRight);
            Add(Close);
        }
    }

    public RoundButton? Close { get; }

    /// <summary>The text on the ribbon.</summary>
    public Label? Title { get; }
}
