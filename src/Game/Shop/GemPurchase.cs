namespace Lumaren.Game;

/// <summary>A purchase in the shop that is paid with gems.</summary>
/// <param name="Goods">What the player gets.</param>
/// <param name="Price">In gems.</param>
/// <param name="Source">What the reports call what comes in.</param>
/// <param name="Spending">What they call the gems that go out.</param>
/// <param name="Detail">The same, in detail.</param>
public sealed record GemPurchase(GameRewardItem Goods, int Price, string Source, string Spending, string Detail)
{
    /// <summary>Pays and hands over. Whoever is short of gems is shown where there are some.</summary>
    public bool Pay()
    {
        if (!GameUtils.CheckEnoughGem(Price, out _))
        {
            StoreController.Instance?.ShowGems();
            return false;
        }
        GameUtils.SaveGameRewardItem(Goods, Source, TYPE_ECONOMY.BOUGHTGEM, Source, raiseEvents: true);
        DataManager.GetDataModel().currency.MinusGem(Price, Spending, Detail, raiseEvents: true);
        return true;
    }
}
