namespace Lumaren.Game;

/// <summary>When a player changes to easier or harder goals.</summary>
public sealed class ConfigTypeDB
{
    public int LevelUnlock;
    public int CountWin;
    public int CountLose;
    public int CountLoseLevel;
    public float TimeCus1;
    public float TimeCus2;
    public float TimeCus3;
}
