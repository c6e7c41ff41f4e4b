/*
 * Makes one tappable line of the question list; the term made from the entry names the box and
 * fills the caption, and the caller decides what a tap does.
 */
namespace Lumaren.Game;

/// <summary>A question in the list of the help book.</summary>
public sealed class HelpRow : Box
{
    private const float Height = 76;

    public HelpRow(HelpEntry entry, Action tapped) : base("Help/" + entry.Question, (600, Height))
    {
        var text = new Caption("Help/" + entry.Question, Lettering.Body, (550, Height - 4), at: (24, 0), anchor: Anchor.Left, align: Anchor.Left);
        Add(new Button { Tapped = tapped }.Grows(text));
        Add(new Frame("upgrades/card", (80, 80)));
        Add(text);
    }
}
