namespace Lumaren.Game;

/// <summary>What helps most now: what the upgrade screen points at.</summary>
public static class UpgradeAdvice
{
    /// <summary>All that the player could buy with enough coins, the best first.</summary>
    public static List<UpgradeItemData> Order(UpgradeData table)
    {
        List<UpgradeItemData> first = [], others = [];
        foreach (var item in table.Nurse.Concat(table.Device).Where(CanRise))
        {
            // A larger tray and a bed more come before anything else in the first hospital.
            (GameSetting.IDHospital == 1 && item.ID == 1 && UpgradeValues.RankOf(item) == 1 ? first : others).Add(item);
        }
        others.AddRange(table.Revenue.Concat(table.Patience).Concat(table.Doctor).Where(CanRise));
        first.AddRange(others.Where(static item => UpgradeValues.RankOf(item) <= item.IndexRCM.Count)
            .OrderBy(static item => item.IndexRCM[UpgradeValues.RankOf(item) - 1]));
        return first.Count > 0 ? first : OrderDoctors(table);
    }

    /// <summary>It is open and not at its highest rank.</summary>
    public static bool CanRise(UpgradeItemData item) =>
        GameData.OnGetLevel() >= item.LevelUnlock && UpgradeValues.RankOf(item) < item.MaxRank;

    /// <summary>Those whom the level is too difficult for come first.</summary>
    private static List<UpgradeItemData> OrderDoctors(UpgradeData table)
    {
        var doctors = table.Doctor.Where(CanRise).OrderBy(UpgradeValues.RankOf).ToList();
        var needed = doctors.FindAll(static doctor => UpgradeValues.RankOf(doctor) < GameSetting.Difficulty);
        return needed.Count > 0 ? needed : doctors;
    }
}
