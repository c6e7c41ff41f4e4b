namespace Lumaren.Game;

/// <summary>A line of a form: an icon, what it is about, and at the right end the widget that changes it.</summary>
public sealed class FormRow : Box
{
    /// <param name="icon">Name of the picture.</param>
    /// <param name="term">What it is about; empty where the icon says it.</param>
    /// <param name="control">A switch, a slider, a button.</param>
    /// <param name="width">Width of the line.</param>
    /// <param name="at">Where it stands.</param>
    /// <param name="anchor">Where it holds on to its parent.</param>
    public FormRow(
        string icon, string term, Box control, float width = 342, (float X, float Y) at = default, Anchor? anchor = null)
        : base(term, (width, 64), at, anchor)
    {
        const float TextStart = 76;
        var room = width - TextStart - control.Size.X - 12;
        control.Anchor = Anchor.Right;
        Add(new Icon(icon, anchor: Anchor.Left));
        Add(new Caption(term, Lettering.Body, (Math.Max(0, room), 64), (TextStart, 0), Anchor.Left, Anchor.Left));
        Add(control);
    }
}
