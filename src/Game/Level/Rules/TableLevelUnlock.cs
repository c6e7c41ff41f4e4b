namespace Lumaren.Game;

/// <summary>An item or station and the level that opens it.</summary>
public sealed class TableLevelUnlock
{
    public int ID;
    public string Name = "";
    public int Lv_unlock;
    public int ID_Order;
}
