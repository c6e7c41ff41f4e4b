namespace Lumaren.Game;

/// <summary>A line of a form: what it is about on the left, how it is on the right, and a thin line that leads from one to the other.</summary>
public sealed class TextDot : Box
{
    public const float Width = 386;
    public const float Height = 62;

    private const float LabelWidth = 220;
    private const float Gap = 12;

    /// <param name="term">What it is about.</param>
    public TextDot(string term) : base(term, (Width, Height))
    {
        var label = new Caption(term, Lettering.Body, (LabelWidth, Height - 10), anchor: Anchor.Left, align: Anchor.Left);
        var value = new Caption("", Lettering.Body with { Weight = Weight.Heavy }, (Width - LabelWidth - Gap, Height - 10), anchor: Anchor.Right, align: Anchor.Right);
        Value = value.Label;
        Add(label);
        Add(value);
        Add(new Box("Line", (0, 3), at: (0, 2), anchor: Anchor.AcrossBottom) { new Image(Palette.Lilac.WithOpacity(0.5f)) });
    }

    public Label Value { get; }
}
