namespace Lumaren.Game;

/// <summary>The chests for full days in a row.</summary>
public sealed class TableHappinessConfig
{
    public List<HappinessConfigData> datas = [];

    public static TableHappinessConfig LoadLocalCfg() =>
        new() { datas = TableReader.ReadRows<HappinessConfigData>("Event_Happines_config") };
}
