namespace Lumaren.Game;

/// <summary>The rewards of a race: for its milestones, and for the first places.</summary>
public sealed class TableEventRacingReward
{
    public List<EventRacingRewardData> Milestones = [];
    public List<EventRacingRewardData> TopBox = [];

    public static TableEventRacingReward LoadLocalCfg() => TableReader.Read<TableEventRacingReward>("Event_Racing_Reward");
}
