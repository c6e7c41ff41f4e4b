namespace Lumaren.Game;

/// <summary>When mini-games open on a world map.</summary>
public sealed class LevelUnlockMiniGame
{
    public int Map;
    public int[] Level = [];
    public int[] CountSkep = [];
    public int[] QuanlityLevel = [];
}
