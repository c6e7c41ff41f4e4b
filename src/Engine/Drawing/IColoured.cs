namespace Lumaren.Engine;

/// <summary>Something seen through a colour, which can change and fade.</summary>
public interface IColoured
{
    Colour Colour { get; set; }

    /// <summary>From 0, not to be seen, to 1.</summary>
    float Opacity
    {
        get => Colour.A / 255f;
        set => Colour = Colour.WithOpacity(value);
    }
}
