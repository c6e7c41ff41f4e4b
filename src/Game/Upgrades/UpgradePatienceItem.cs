/*
 * Supplies the comfort rows and their spending label; ranks, prices and buying come from
 * UpgradeItemBase.
 */
namespace Lumaren.Game;

/// <summary>Comforts that make waiting easier.</summary>
public sealed class UpgradePatienceItem(int position) : UpgradeItemBase(position)
{
    protected override List<UpgradeItemData> Rows => Table.Patience;

    protected override string SpendType => "UpgradePatien";
}
