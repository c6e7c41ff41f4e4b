namespace Lumaren.Game;

/// <summary>Brings the player to another level, with the hospitals, doctors and decorations of somebody who has played there.</summary>
public static class ForcedLevel
{
    /// <summary>Sets the progress, and opens the map anew.</summary>
    public static void Go(int level)
    {
        GameSetting.ModeGameplay = PlayKind.Level;
        var map = DataManager.Instance.GetDataWorldmap(1);
        (map.TotalCard, map.Level) = (level, level);
        HireDoctors();
        LevelJump.CountLevels();
        OpenHospitals(level);
        for (var hospital = 1; hospital <= GameSetting.IDHospital; hospital++)
        {
            Decorate(map, level, hospital, isPassed: hospital < GameSetting.IDHospital);
        }
        LevelJump.MeetPatients();
        UIController.Instance.OpenMapAnew(GameSetting.IDHospital);
    }

    private static void HireDoctors()
    {
        const int Woman = 1;
        foreach (var (place, row) in GameSetting._LoadInfoDoctor)
        {
            if (GameData.OnGetLevel() > row.Lv_UnlockBs && GameData.GetDataDoctor(place + 1).numDoctor == 0)
            {
                GameData.SetDataDoctor(place + 1, Woman);
            }
        }
    }

    private static void OpenHospitals(int level)
    {
        var map = DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);
        var hospitals = GameConfigManager.Instance.tableHospitals[GameSetting.IDWorldMap].FindAll(static row => row.ComingSoon == 0);
        foreach (var row in hospitals)
        {
            if (row.UnlockLevel + row.TotalLevel >= level || row == hospitals[^1])
            {
                map.HospitalUnlocked = row.ID;
                break;
            }
            GameSetting.IDHospital = row.ID + 1;
            var passed = DataManager.Instance.GetDataHospital(row.ID);
            passed.CompleteStar1 = passed.CompleteStar2 = passed.CompleteStar3 = 1;
        }
        // Whoever is brought back leaves a hospital that is closed again.
        GameSetting.IDHospital = Math.Min(GameSetting.IDHospital, map.HospitalUnlocked);
    }

    /// <summary>
    /// In a hospital that lies behind, all decorations up to this level stand there; in the present one those that the player
    /// has bought. Their stars are spent.
    /// </summary>
    private static void Decorate(DataWorldmap map, int level, int hospital, bool isPassed)
    {
        var store = DataManager.Instance.GetDataHospital(hospital);
        store.TotalStars = 0;
        foreach (var row in TableReader.Read<Dictionary<int, ItemDecorCfg>>("Decorate_Hos" + hospital).Values)
        {
            var record = store.dataDecorate.GetDecorateData(row.ID);
            if (record.Unlock != 1)
            {
                if (!isPassed || level < row.LevelUnlock)
                {
                    continue;
                }
                store.dataDecorate.SetData(record with { Unlock = 1 });
                Deeds.DecorationGiven();
            }
            map.TotalCard = Math.Max(0, map.TotalCard - row.Star);
            store.TotalStars++;
        }
    }
}
