namespace Lumaren.Game;

/// <summary>The level to which a letter brings the player.</summary>
public sealed class MapData
{
    public int id;
    public int level;
}
