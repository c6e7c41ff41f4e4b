namespace Lumaren.Game;

/// <summary>An arc around an icon that runs out: patience, or the time of a boost.</summary>
public sealed class Ring : Box
{
    private readonly Frame _arc;

    public Ring(string icon, Colour colour, (float X, float Y) at = default, Anchor? anchor = null)
        : base("Ring", (66, 66), at, anchor)
    {
        _arc = new Frame("ui/ring", (66, 66)) { Colour = colour, Fill = ImageFill.Ring };
        Icon = new Icon(icon);
        Add(new Frame("ui/ring-disc", (66, 66)));
        Add(_arc);
        Add(Icon);
    }

    public Icon Icon { get; }

    public Colour Colour
    {
        get => _arc.Colour;
        set => _arc.Colour = value;
    }

    /// <summary>How much is left, from 0 to 1.</summary>
    public float Amount
    {
        get => _arc.Amount;
        set => _arc.Amount = value;
    }
}
