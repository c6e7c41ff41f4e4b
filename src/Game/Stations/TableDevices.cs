namespace Lumaren.Game;

/// <summary>Which level of each station the player has last seen.</summary>
public sealed class TableDevices : DataManagerBase
{
    public override string StorageKeyPrefix => "Level_Devices";
}
