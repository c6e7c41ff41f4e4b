namespace Lumaren.Game;

/// <summary>A device of a tester.</summary>
public sealed class TableTestButton
{
    public string DeviceID = "";
    public int State;
    public int LevelUnlock;
    public string Name = "";
    public int MapID;
}
