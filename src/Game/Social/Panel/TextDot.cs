namespace Lumaren.Game;

/// <summary>A line of a form: what it is about on the left, how it is on the right, and dots that lead from one to the other.</summary>
public sealed class TextDot : Box
{
    public const float Width = 386;
    public const float Height = 62;

    private const float LabelWidth = 220;
    private const float Gap = 12;
    private const float Dot = 6.2f;

    /// <param name="term">What it is about.</param>
    public TextDot(string term) : base(term, (Width, Height))
    {
        var label = new Caption(term, Lettering.Body, (LabelWidth, Height - 10), anchor: Anchor.Left, align: Anchor.Left);
        var value = new Caption("", Lettering.Body with { Weight = Weight.Heavy }, (Width - LabelWidth - Gap, Height - 10), anchor: Anchor.Right, align: Anchor.Right);
        var dots = new Caption("", Lettering.Body with { Colour = Palette.Lilac }, (Width, Height - 10), anchor: Anchor.Right, align: Anchor.Right);
        Value = value.Label;
        Add(label);
        Add(value);
        Add(dots);
        Add(new Leader(label.Label, dots, Value));
    }

    public Label Value { get; }

    /// <summary>Writes as many dots as there is room for between two texts.</summary>
    private sealed class Leader(Label begin, Caption dots, Label end) : Arranger
    {
        protected override int Signature() => HashCode.Combine(begin.Text, end.Text);

        protected override void Arrange()
        {
            var from = end.ContentSize.X + Gap;
            dots.At = new(-from, 0);
            dots.Label.Text = new string('.', Math.Max(0, (int)((Width - from - Gap - begin.ContentSize.X) / Dot)));
        }
    }
}
