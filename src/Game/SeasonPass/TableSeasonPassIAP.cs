namespace Lumaren.Game;

/// <summary>What the present season sells: the gold pass first.</summary>
public sealed class TableSeasonPassIAP
{
    /// <summary>Each season names its own.</summary>
    public static string TABLE_NAME = "IAP_SSP1";

    public List<StoreItemData> SeasonPass = [];

    public static TableSeasonPassIAP LoadLocalCfg() => TableReader.Read<TableSeasonPassIAP>(TABLE_NAME);
}
