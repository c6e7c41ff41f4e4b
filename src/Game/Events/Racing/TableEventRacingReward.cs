namespace Lumaren.Game;

/// <summary>The rewards of a race: for its milestones, and for the first places.</summary>
public sealed class TableEventRacingReward
{
    public List<EventRacingRewardData> Milestones = [];
    public List<EventRacingRewardData> TopBox = [];

    public static TableEventRacingReward LoadLocalCfg()
    {
        var table = TableReader.Read<TableEventRacingReward>("Event_Racing_Reward");
        table.Milestones = PrizeRows.Sound(table.Milestones, static row => row.Rewards);
        table.TopBox = PrizeRows.Sound(table.TopBox, static row => row.Rewards);
        return table;
    }
}
