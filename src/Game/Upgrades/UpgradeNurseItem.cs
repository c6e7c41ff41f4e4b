namespace Lumaren.Game;

/// <summary>The nurse's tray and her shoes.</summary>
public sealed class UpgradeNurseItem(int position) : UpgradeItemBase(position)
{
    protected override List<UpgradeItemData> Rows => Table.Nurse;

    protected override string SpendType => "UpgradeNurse";
}
