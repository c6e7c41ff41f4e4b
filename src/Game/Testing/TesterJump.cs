namespace Lumaren.Game;

/// <summary>Sets a tester's level and unlocks what the way there would have unlocked.</summary>
public static class TesterJump
{
    private static DataWorldmap Map => DataManager.Instance.GetDataWorldmap(1);

    /// <param name="level">The level that comes next.</param>
    /// <param name="opensHospitals">Opens hospitals and decorations too.</param>
    public static void To(int level, bool opensHospitals)
    {
        Map.TotalCard += Math.Max(0, level - Map.Level);
        Map.Level = level;
        HireDoctors(level);
        LevelJump.CountLevels();
        if (opensHospitals)
        {
            Decorate(level);
            OpenHospitals(level);
        }
        LevelJump.MeetPatients();
        UIController.Instance.OpenMapAnew(GameSetting.IDHospital);
    }

    private static void HireDoctors(int level)
    {
        const int Woman = 1;
        foreach (var (place, row) in GameSetting._LoadInfoDoctor)
        {
            if (row.Lv_UnlockBs < level && GameData.GetDataDoctor(place + 1).numDoctor == 0)
            {
                GameData.SetDataDoctor(place + 1, Woman);
            }
            if (row.LevelUnlockBs < level && GameData.GetDataDoctor(place + 1).numDoctor == 1)
            {
                GameData.SetDataDoctor(place + 1, Woman);
            }
        }
    }

    /// <summary>All that the player could have bought by now, in the order in which it is offered.</summary>
    private static void Decorate(int level)
    {
        var hospital = DataManager.Instance.GetDataHospital(GameSetting.IDHospital);
        foreach (var row in ConnectDB.dictDecorate.Values)
        {
            var record = hospital.dataDecorate.GetDecorateData(row.ID);
            if (record.Unlock == 1)
            {
                continue;
            }
            if (row.LevelUnlock > level)
            {
                break;
            }
            hospital.dataDecorate.SetData(record with { Unlock = 1 });
            Map.TotalCard -= row.Star;
            hospital.TotalStars++;
        }
    }

    /// <summary>The last level of a hospital is still to be played there: it lacks its third star, and the next one is closed.</summary>
    private static void OpenHospitals(int level)
    {
        var rows = GameConfigManager.Instance.tableHospitals[1].FindAll(row => row.ComingSoon == 0 && row.UnlockLevel <= level);
        var newest = rows[^1];
        if (newest.UnlockLevel == level)
        {
            var last = DataManager.Instance.GetDataHospital(newest.ID - 1);
            last.CompleteStar1 = last.CompleteStar2 = 1;
            return;
        }
        Map.HospitalUnlocked = newest.ID;
        // Whoever goes back leaves a hospital that is closed again.
        GameSetting.IDHospital = newest.ID;
        if (newest.ID > 1)
        {
            var passed = DataManager.Instance.GetDataHospital(newest.ID - 1);
            passed.CompleteStar1 = passed.CompleteStar2 = passed.CompleteStar3 = 1;
        }
    }
}
