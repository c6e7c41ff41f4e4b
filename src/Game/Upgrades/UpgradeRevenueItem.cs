/*
 * Supplies the base item with the table's revenue rows and their spend type.
 */
namespace Lumaren.Game;

/// <summary>What patients pay for something.</summary>
public sealed class UpgradeRevenueItem(int position) : UpgradeItemBase(position)
{
    protected override List<UpgradeItemData> Rows => Table.Revenue;

    protected override string SpendType => "UpgradeRevenue";
}
