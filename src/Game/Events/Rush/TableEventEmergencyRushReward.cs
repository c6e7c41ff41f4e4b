namespace Lumaren.Game;

/// <summary>The rewards of the emergency rush: for the best single run and for the sum of all.</summary>
public sealed class TableEventEmergencyRushReward
{
    public List<EventEmergencyRushRewardData> TopBest = [];
    public List<EventEmergencyRushRewardData> TopTotal = [];

    public static TableEventEmergencyRushReward LoadLocalCfg()
    {
        var table = TableReader.Read<TableEventEmergencyRushReward>("EventEmergencyRush");
        table.TopBest = PrizeRows.Sound(table.TopBest, static row => row.Rewards);
        table.TopTotal = PrizeRows.Sound(table.TopTotal, static row => row.Rewards);
        return table;
    }
}
