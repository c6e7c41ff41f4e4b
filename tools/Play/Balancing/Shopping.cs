namespace Lumaren.Play.Balancing;

/// <summary>Buys upgrades with the player's coins.</summary>
internal static class Shopping
{
    private static DataWorldmap Map => DataManager.Instance.GetDataWorldmap(1);

    /// <summary>Goes through levels that were won, and buys after each what the game advises.</summary>
    /// <param name="first">The player's level at which the hospital opens.</param>
    /// <param name="earned">What each level has paid since.</param>
    public static void Spend(int first, IReadOnlyList<int> earned)
    {
        var level = Map.Level;
        GameConfigManager.Instance.upgradeData = UpgradeData.LoadLocalCfg(GameSetting.IDHospital);
        for (var i = 0; i < earned.Count; i++)
        {
            Map.Level = first + i + 1;
            Map.AddCoin(earned[i], false);
            Buy(Buyer.Advised, Random.Shared);
        }
        Map.Level = level;
    }

    /// <summary>What a hospital's levels pay before this one: the second goal of a level is what half of all players earn there.</summary>
    public static IReadOnlyList<int> EarnedBefore(int hospital, int reached)
    {
        List<int> earned = [];
        var levels = TableReader.Read<Dictionary<int, TableGameplay>>("GamePlay_" + hospital);
        for (var level = GameConfigManager.Instance.tableHospitals[1][hospital - 1].UnlockLevel + 1; level < reached; level++)
        {
            earned.Add(levels[level].Type == GoalType.Coins ? levels[level].Goal2 : earned.LastOrDefault());
        }
        return earned;
    }

    /// <summary>Buys until the coins are for something else.</summary>
    public static void Buy(Buyer buyer, Random chance)
    {
        while (Choose(buyer, GameConfigManager.Instance.upgradeData, chance) is { } item && UpgradeValues.PriceOf(item) <= Map.CurrentCoin)
        {
            var price = UpgradeValues.PriceOf(item);
            Map.MinusCoin(price, false);
            Deeds.UpgradeBought(price);
            UpgradeValues.Raise(item);
        }
    }

    private static UpgradeItemData? Choose(Buyer buyer, UpgradeData table, Random chance)
    {
        UpgradeItemData[] all = [.. table.Nurse, .. table.Doctor, .. table.Device, .. table.Revenue, .. table.Patience];
        var open = Array.FindAll(all, UpgradeAdvice.CanRise);
        if (Array.Find(open, static item => UpgradeValues.PriceOf(item) == 0) is { } gift)
        {
            return gift;
        }
        var payable = Array.FindAll(open, static item => UpgradeValues.PriceOf(item) <= Map.CurrentCoin);
        return buyer switch
        {
            Buyer.Careless => payable.Length > 0 ? payable[chance.Next(payable.Length)] : null,
            Buyer.Greedy when table.Revenue.Exists(UpgradeAdvice.CanRise) => table.Revenue.FindAll(UpgradeAdvice.CanRise).MinBy(UpgradeValues.PriceOf),
            _ => UpgradeAdvice.Order(table).FirstOrDefault(),
        };
    }
}
