namespace Lumaren.Game;

/// <summary>A short hint, usually on deep teal: a wait under a button, "full" beside the lives.</summary>
public sealed class Note : Box
{
    private const float Edges = 24;

    public Note(string term, float width = 104, (float X, float Y) at = default, Anchor? anchor = null, string paper = "ui/label")
        : base("Note", (width, 36), at, anchor)
    {
        Label = Lettering.Pale.Write(term);
        Add(new Frame(paper, (80, 36)));
        Add(new Box("Text", size: (-Edges, 0), anchor: Anchor.Fill) { Label });
    }

    public Label Label { get; }

    /// <summary>Makes it so wide, or as wide as its text: times are longer in some languages.</summary>
    public void Fit(float least) => Size = new(Math.Max(least, Label.ContentSize.X + Edges), Size.Y);
}
