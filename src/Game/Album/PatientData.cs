namespace Lumaren.Game;

/// <summary>The patient looks that the player has met.</summary>
public static class PatientData
{
    private const string Unlocked = "list_unlocked_patient";

    /// <summary>New looks that are still to be introduced.</summary>
    public static int newPatientCount
    {
        get => Store.GetInt("new_patient_count", 0);
        set => Store.SetInt("new_patient_count", value);
    }

    private static DataAchievement Store => DataManager.GetDataModel().achievement;

    public static IDPatientData? GetPatientData(int idPatient) =>
        GameConfigManager.Instance.tableIDPatient.datas.Find(look => look.ID == idPatient);

    public static List<int> GetListUnlockedPatient() => Store.Read<List<int>>(Unlocked);

    public static void SetListUnlockedPatient(List<int> lstPatient) => Store.SetString(Unlocked, Json.Write(lstPatient));
}
