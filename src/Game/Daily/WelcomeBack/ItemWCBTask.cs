namespace Lumaren.Game;

/// <summary>A day of the quest for players who came back.</summary>
public sealed class ItemWCBTask
{
    public int Day;

    /// <summary>Seconds after its opening at which the day closes.</summary>
    public int Time;

    public int ID_Reward;
    public int Num_Reward;

    public List<GameRewardItem> Rewards => GameRewardItem.Pair([ID_Reward], [Num_Reward]);
}
