namespace Lumaren.Engine;

/// <summary>Something seen through a colour, which can change and fade.</summary>
public interface IColoured
{
    Colour Colour { get; set; }
}
