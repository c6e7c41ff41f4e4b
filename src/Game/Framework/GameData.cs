using System.Globalization;

namespace Lumaren.Game;

/// <summary>The upgrades of the present hospital as levels, stations and the nurse ask for them.</summary>
public static class GameData
{
    private static DataHospital Hospital => DataManager.GetInstance().GetDataHospital(GameSetting.IDHospital);

    /// <summary>The player's level: the one that comes next on this world map.</summary>
    public static int OnGetLevel() => DataManager.GetInstance().GetDataWorldmap(GameSetting.IDWorldMap).Level;

    public static float GetRankUpgrade(string key, float fallback) => Sound(Hospital.GetFloat(key, fallback), fallback);

    public static float GetRankUpgrade(string key, float fallback, int idHos) =>
        Sound(DataManager.GetInstance().GetDataHospital(idHos).GetFloat(key, fallback), fallback);

    public static void SetRankUpgrade(string key, float rank)
    {
        DataManager.GetInstance().GetDataWorldmap(GameSetting.IDWorldMap).CountUpgrade++;
        Hospital.SetFloat(key, rank);
    }

    /// <summary>How many things the nurse can carry.</summary>
    public static int GetNumTray()
    {
        var sizes = GameConfigManager.Instance.upgradeData.Nurse[0].Property1;
        return sizes[NurseRank(1, sizes.Count) - 1];
    }

    /// <summary>How fast the nurse walks. The percentage of her rank counts once for every rank above the first.</summary>
    public static float GetSpeedNurse()
    {
        var steps = GameConfigManager.Instance.upgradeData.Nurse[1].Property1;
        var rank = NurseRank(2, steps.Count);
        return steps[0] * MathF.Pow(1 + steps[rank - 1] / 100f, rank - 1);
    }

    public static float GetSlot(int id, float fallback) => Sound(Hospital.GetFloat("DeviceSlot" + id, fallback), fallback);

    public static void SetSlot(int id, float slots) => Hospital.SetFloat("DeviceSlot" + id, slots);

    public static float GetSpeed(int id, float fallback) => Sound(Hospital.GetFloat("DeviceSpeed" + id, fallback), fallback);

    public static void SetSpeed(int id, float seconds) => Hospital.SetFloat("DeviceSpeed" + id, seconds);

    public static float GetRevenue(int id, float fallback) => Sound(Hospital.GetFloat("RevenueRevenue" + id, fallback), fallback);

    public static void SetRevenue(int id, float coins) => Hospital.SetFloat("RevenueRevenue" + id, coins);

    public static float GetDeviceAuto(int id, int fallback) => Sound(Hospital.GetFloat("DeviceAutoDeviceAuto" + id, fallback), fallback);

    public static void SetDeviceAuto(int id, int owned) => Hospital.SetFloat("DeviceAutoDeviceAuto" + id, owned);

    public static float GetPatience(int id, float fallback) => Sound(Hospital.GetFloat("PatiencePatience" + id, fallback), fallback);

    public static void SetPatience(int id, float value) => Hospital.SetFloat("PatiencePatience" + id, value);

    public static float GetSpeedHealing(int id, float fallback) => Sound(Hospital.GetFloat("_SpeedDoctorHealing" + id, fallback), fallback);

    public static void SetSpeedHealing(int id, float seconds) => Hospital.SetFloat("_SpeedDoctorHealing" + id, seconds);

    /// <summary>The doctors hired for a speciality.</summary>
    public static DataDoctor GetDataDoctor(int id)
    {
        var key = "Doctor" + id.ToString(CultureInfo.InvariantCulture);
        var doctors = Hospital.Read<DataDoctor>(key);
        doctors.numDoctor = Math.Clamp(doctors.numDoctor, 0, DutyBoard.MostDoctors);
        if (Hospital.GetString(key).Length == 0)
        {
            DataSyncUtils.ByItself(() => Hospital.SetString(key, Json.Write(doctors)));
        }
        return doctors;
    }

    /// <summary>Hires a doctor: gender 0 is a man, 1 a woman.</summary>
    public static void SetDataDoctor(int id, int gender)
    {
        var doctors = GetDataDoctor(id);
        doctors.numDoctor++;
        doctors.IdGender = [.. doctors.IdGender ?? [], gender];
        Hospital.SetString("Doctor" + id.ToString(CultureInfo.InvariantCulture), Json.Write(doctors));
    }

    /// <summary>Saves get damaged. What no upgrade can have made counts as not bought.</summary>
    private static float Sound(float value, float fallback) => value >= 0 && float.IsFinite(value) ? value : fallback;

    private static int NurseRank(int item, int most) =>
        Math.Clamp((int)GetRankUpgrade($"RankNurseItem{GameSetting.IDHospital}{item}", 1), 1, most);
}
