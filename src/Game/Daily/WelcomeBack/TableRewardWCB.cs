namespace Lumaren.Game;

/// <summary>The welcome for a player who was away for days, and the bonuses that come with it.</summary>
public sealed class TableRewardWCB
{
    public List<int> ID_Reward = [];
    public List<int> Num_Reward = [];
    public int Extra_1;
    public int Extra_2;
    public int Extra_3;
    public int Time_1;
    public int Time_2;
    public int Time_3;

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ID_Reward, Num_Reward);

    public static TableRewardWCB LoadLocalCfg() => TableReader.Read<TableRewardWCB>("WelcomeBack");
}
