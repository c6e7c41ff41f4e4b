namespace Lumaren.Engine;

/// <summary>Fades everything on its object and below as one, and can keep taps from it.</summary>
public sealed class Group : Component, IColoured
{
    /// <summary>Everything is seen through this colour.</summary>
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>From 0, not to be seen, to 1.</summary>
    public float Opacity
    {
        get => Colour.A / 255f;
        set => Colour = Colour.WithOpacity(value);
    }

    /// <summary>Without it, taps go through to what lies behind.</summary>
    public bool TakesTaps { get; set; } = true;
}
