namespace Lumaren.Play.Balancing;

/// <summary>Spends the coins of earlier levels as the game recommends it: after each level the next thing, as soon as it can be paid.</summary>
internal static class Shopping
{
    /// <param name="first">The player's level at which the hospital opens.</param>
    /// <param name="earned">What each level has paid since.</param>
    public static void Spend(int first, IReadOnlyList<int> earned)
    {
        var table = GameConfigManager.Instance.upgradeData = UpgradeData.LoadLocalCfg(GameSetting.IDHospital);
        UpgradeItemData[] all = [.. table.Nurse, .. table.Doctor, .. table.Device, .. table.Revenue, .. table.Patience];
        var purse = 0;
        for (var i = 0; i < earned.Count; i++)
        {
            purse += earned[i];
            while (Recommended(all, first + i + 1) is { } item && UpgradeRules.Price(item, UpgradeValues.RankOf(item)) is var price && price <= purse)
            {
                purse -= price;
                UpgradeValues.Raise(item);
            }
        }
    }

    private static UpgradeItemData? Recommended(UpgradeItemData[] all, int level) => all
        .Where(item => item.LevelUnlock <= level && UpgradeValues.RankOf(item) < item.MaxRank)
        .MinBy(static item => item.IndexRCM[UpgradeValues.RankOf(item) - 1]);
}
