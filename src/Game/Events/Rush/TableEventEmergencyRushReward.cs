namespace Lumaren.Game;

/// <summary>The rewards of the emergency rush: for the best single run and for the sum of all.</summary>
public sealed class TableEventEmergencyRushReward
{
    public List<EventEmergencyRushRewardData> TopBest = [];
    public List<EventEmergencyRushRewardData> TopTotal = [];

    public static TableEventEmergencyRushReward LoadLocalCfg() => TableReader.Read<TableEventEmergencyRushReward>("EventEmergencyRush");
}
