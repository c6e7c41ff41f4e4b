/*
 * Groups the settings of each ad offer in one object that TableReader fills from the
 * ConfigAdsReward table; one made with new has zeros in its offers, not nulls.
 */
namespace Lumaren.Game;

/// <summary>The offers to watch an ad for a reward.</summary>
public sealed class TableConfigAdsReward
{
    public ConfigAdsRewardData AdsConvert = new();
    public ConfigAdsRewardData AdsShopGem = new();
    public ConfigAdsRewardData AdsShopCoin = new();
    public ConfigAdsRewardData AdsBuyBoost = new();
    public ConfigAdsRewardData AdsUpgrade = new();
    public ConfigAdsRewardData AdsBoostLose = new();
    public ConfigAdsRewardData AdsPiggy = new();
    public ConfigAdsRewardData AdsNoAdsInter = new();

    public static TableConfigAdsReward LoadLocalCfg() => TableReader.Read<TableConfigAdsReward>("ConfigAdsReward");
}
