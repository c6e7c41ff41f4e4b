namespace Lumaren.Game;

/// <summary>The doctors of a speciality: the higher their rank, the sooner their patients are well.</summary>
public sealed class UpgradeDoctorItem(int position) : UpgradeItemBase(position)
{
    protected override List<UpgradeItemData> Rows => Table.Doctor;

    protected override string SpendType => "UpgradeDoctor";

    public override void CompleteUpgrade()
    {
        UpgradeValues.StoreBedTimes(Table, GameSetting.Difficulty);
        UpgradeController.Instance?.SetDifficulty(true);
        base.CompleteUpgrade();
    }
}
