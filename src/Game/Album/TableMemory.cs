/*
 * Reads the Memory rows into a list, one MemoryItemData for each row.
 */
namespace Lumaren.Game;

/// <summary>The memories.</summary>
public sealed class TableMemory
{
    public List<MemoryItemData> datas = [];

    public static TableMemory LoadLocalCfg() => new() { datas = TableReader.ReadRows<MemoryItemData>("Memory") };
}
