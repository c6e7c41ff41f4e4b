namespace Lumaren.Game;

/// <summary>A station of the ward: more room, or quicker work.</summary>
public sealed class UpgradeDeviceItem(int position) : UpgradeItemBase(position)
{
    protected override List<UpgradeItemData> Rows => Table.Device;

    protected override string SpendType => "UpgradeDevice";
}
