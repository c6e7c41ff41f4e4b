/*
 * Holds one box setup for each place or outcome that gives a reward, all read together from a
 * single table.
 */
namespace Lumaren.Game;

/// <summary>The reward boxes of the map and the result screens.</summary>
public sealed class TableConfigBoxReward
{
    public ConfigBoxRewardData AdsMap = new();
    public ConfigBoxRewardData AdsMap2 = new();
    public ConfigBoxRewardData AdsMap3 = new();
    public ConfigBoxRewardData MysteryWin = new();
    public ConfigBoxRewardData MysteryLose = new();
    public ConfigBoxRewardData MySteryOpenGame = new();
    public ConfigBoxRewardData GameWin = new();
    public ConfigBoxRewardData GameLose = new();
    public ConfigBoxRewardData KeyGameWin = new();
    public ConfigBoxRewardData SmileMap = new();

    /// <summary>
    /// The check holds only if KeyGameWin and SmileMap each have at least one goal; an empty goal
    /// list elsewhere does not fail it.
    /// </summary>
    public static TableConfigBoxReward LoadLocalCfg() =>
        TableReader.Read<TableConfigBoxReward>("ConfigBoxReward", static (table, _) => table.KeyGameWin.Goal.Count > 0 && table.SmileMap.Goal.Count > 0);
}
