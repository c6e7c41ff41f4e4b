namespace Lumaren.Game;

/// <summary>A line of a screen that explains something: a sign, and what there is to say about it.</summary>
public sealed class Rule : Box
{
    private const float TextStart = 140;
    private const float SizeOfSign = 0.82f;

    /// <param name="sign">What it is about.</param>
    /// <param name="term">What is said about it; two lines at most.</param>
    /// <param name="width">Width of the line.</param>
    /// <param name="at">Where it stands, if nothing arranges it.</param>
    public Rule(Picture sign, string term, float width = 960, (float X, float Y) at = default)
        : this(new Box("Picture", (96, 88)) { new Image(sign) { KeepShape = true } }, term, width, at)
    {
    }

    /// <param name="sign">What it is about: somebody's face, for example.</param>
    /// <param name="term">What is said about it; two lines at most.</param>
    /// <param name="width">Width of the line.</param>
    /// <param name="at">Where it stands, if nothing arranges it.</param>
    public Rule(Box sign, string term, float width = 960, (float X, float Y) at = default) : base("Rule", (width, 112), at)
    {
        Add(new Frame("ui/tile", (80, 80)));
        Add(new Halo(94, at: (22, 0), anchor: Anchor.Left));
        Add(new Box("Sign", (100, 96), at: (19, 0), anchor: Anchor.Left) { sign }.Times(SizeOfSign));
        Add(new Caption(term, Lettering.Body with { Size = 32 }, (width - TextStart - 20, 104), at: (TextStart, 0), anchor: Anchor.Left, align: Anchor.Left));
    }
}
