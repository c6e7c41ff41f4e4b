namespace Lumaren.Game;

/// <summary>The steps of the present weekly mission.</summary>
public sealed class TablWeekLyData
{
    public List<ItemWeekLyData> datas = [];

    public static TablWeekLyData LoadLocalCfg() =>
        new() { datas = TableReader.ReadRows<ItemWeekLyData>("Event_Weekly_" + EventWeekLyManager.ID_Mission) };
}
