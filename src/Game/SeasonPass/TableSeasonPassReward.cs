/*
 * Reads the season's steps from the table named in TABLE_NAME, which SeasonPassManager sets for
 * the month before loading.
 */
namespace Lumaren.Game;

/// <summary>The levels of the present season.</summary>
public sealed class TableSeasonPassReward
{
    public static string TABLE_NAME = "SeasonPass_rewardT1";

    public List<SSPRewardData> datas = [];

    public static TableSeasonPassReward LoadLocalCfg() => new() { datas = TableReader.ReadRows<SSPRewardData>(TABLE_NAME) };
}
