namespace Lumaren.Game;

/// <summary>A small count on the lower right of a button.</summary>
public sealed class Badge : Box
{
    public Badge(string count = "") : base("Badge", (34, 34), at: (6, -6), anchor: Anchor.BottomRight)
    {
        Label = Lettering.Small.Write(count);
        Add(new Frame("ui/badge", (34, 34)));
        Add(Label);
    }

    public Label Label { get; }
}
