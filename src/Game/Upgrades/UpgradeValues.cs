namespace Lumaren.Game;

/// <summary>Stores what has been bought, as levels read it.</summary>
public static class UpgradeValues
{
    /// <summary>The rank of an upgrade in the present hospital, within those that the table has.</summary>
    public static int RankOf(UpgradeItemData item) => Math.Clamp((int)GameData.GetRankUpgrade(KeyOf(item), 1), 1, Math.Max(1, item.MaxRank));

    /// <summary>What the next rank costs now. The first doctor's second rank is a gift at one level, so that everybody sees what it does.</summary>
    public static int PriceOf(UpgradeItemData item)
    {
        const int LevelOfGift = 6;
        var rank = RankOf(item);
        return item is { Group: "Doctor", ID: 1 } && rank == 1 && GameData.OnGetLevel() == LevelOfGift ? 0 : UpgradeRules.Price(item, rank);
    }

    /// <summary>Raises an upgrade by a rank.</summary>
    public static void Raise(UpgradeItemData item)
    {
        var rank = RankOf(item) + 1;
        GameData.SetRankUpgrade(KeyOf(item), rank);
        switch (item.Group)
        {
            case "Device":
                var (slots, seconds) = UpgradeRules.Station(
                    item, rank, GameData.GetSlot(item.ID, item.Property1[0]), GameData.GetSpeed(item.ID, item.Property2[0]));
                GameData.SetSlot(item.ID, slots);
                GameData.SetSpeed(item.ID, seconds);
                break;
            case "Revenue":
                GameData.SetRevenue(item.ID, UpgradeRules.Revenue(item, rank, GameData.GetRevenue(item.ID, item.Property2[0])));
                break;
            case "Patience":
                GameData.SetPatience(item.ID, UpgradeRules.Patience(item, rank));
                break;
            case "AutoDevice":
                GameData.SetDeviceAuto(item.ID, 1);
                break;
        }
    }

    /// <summary>Works out for each speciality how long its patients stay in bed at this difficulty.</summary>
    public static void StoreBedTimes(UpgradeData table, int difficulty)
    {
        foreach (var doctor in table.Doctor)
        {
            GameData.SetSpeedHealing(doctor.ID, UpgradeRules.BedTime(doctor, RankOf(doctor), difficulty));
        }
    }

    private static string KeyOf(UpgradeItemData item) => $"Rank{item.Group}Item{GameSetting.IDHospital}{item.ID}";
}
