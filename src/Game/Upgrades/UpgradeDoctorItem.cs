namespace Lumaren.Game;

/// <summary>The doctors of a speciality: the higher their rank, the sooner their patients are well.</summary>
public sealed class UpgradeDoctorItem(int position) : UpgradeItemBase(position)
{
    /// <summary>At this level the first rank is a gift, so that everybody sees what it does.</summary>
    private const int LevelOfGift = 6;

    protected override List<UpgradeItemData> Rows => Table.Doctor;

    protected override string SpendType => "UpgradeDoctor";

    public override void CompleteUpgrade()
    {
        UpgradeValues.StoreBedTimes(Table, GameSetting.Difficulty);
        UpgradeController.Instance?.SetDifficulty(true);
        base.CompleteUpgrade();
    }

    protected override int ReadPrice() =>
        currentRank == 1 && id == 1 && GameData.OnGetLevel() == LevelOfGift ? 0 : base.ReadPrice();
}
