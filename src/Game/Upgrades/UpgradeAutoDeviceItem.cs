/*
 * Sells an automatic device for gems: the overrides tell the base card which rows, kind of price
 * and spending labels to use, and UpgradeItem carries out the purchase.
 */
namespace Lumaren.Game;

/// <summary>A machine that takes work off the nurse for good. It costs gems.</summary>
public sealed class UpgradeAutoDeviceItem(int position) : UpgradeItemBase(position)
{
    public override bool IsGemPrice => true;

    protected override List<UpgradeItemData> Rows => Table.AutoDevice;

    protected override string SpendType => "UpgradeAutoDevice";

    protected override string SpendDetail => $"UpgradeAutoDevice_{Position}";

    public override void UpgradeItem()
    {
        if (maxedRank || !unlocked)
        {
            return;
        }
        // Too few gems buy nothing; the store opens with the missing amount.
        if (!GameUtils.CheckEnoughGem(currentPrice, out var missing))
        {
            UIController.Instance.InitUIStoreSmall(missing, "Click_Upgrade");
            return;
        }
        Player.currency.MinusGem(currentPrice, SpendType, SpendDetail, raiseEvents: true);
        Deeds.UpgradeBought(0);
        UpgradeValues.Raise(data);
        // Comes after Raise, so that the card is filled with the new rank.
        OnSetUI();
        CompleteUpgrade();
    }
}
