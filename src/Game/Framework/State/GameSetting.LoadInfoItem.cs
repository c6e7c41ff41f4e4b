namespace Lumaren.Game;

public static partial class GameSetting
{
    /// <summary>An item and the level that opens it.</summary>
    public sealed record LoadInfoItem(int ID_Item, string Name_Item, int Lv_unlock_Item, int ID_Order_Item);
}
