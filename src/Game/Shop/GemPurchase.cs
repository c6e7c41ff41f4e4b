namespace Lumaren.Game;

/// <summary>A purchase in the shop that is paid with gems.</summary>
/// <param name="Goods">What the player gets.</param>
/// <param name="Price">In gems.</param>
/// <param name="Source">What the reports call what comes in.</param>
/// <param name="Spending">What they call the gems that go out.</param>
/// <param name="Detail">The same, in detail.</param>
public sealed record GemPurchase(GameRewardItem Goods, int Price, string Source, string Spending, string Detail)
{
    /// <summary>What the reports call the way in which it was had.</summary>
    public TYPE_ECONOMY Way { get; init; } = TYPE_ECONOMY.BOUGHTGEM;

    /// <summary>Helps whoever is short of gems, and hears how many are missing. Without it, the shop shows where there are some.</summary>
    public Action<int> Helps { get; init; } = static _ => StoreController.Instance?.ShowGems();

    /// <summary>Pays and hands over.</summary>
    public bool Pay()
    {
        if (!GameUtils.CheckEnoughGem(Price, out var missing))
        {
            Helps(missing);
            return false;
        }
        GameUtils.SaveGameRewardItem(Goods, Source, Way, Source, raiseEvents: true);
        DataManager.GetDataModel().currency.MinusGem(Price, Spending, Detail, raiseEvents: true);
        return true;
    }
}
