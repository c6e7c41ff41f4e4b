namespace Lumaren.Game;

// Who comes: faces that the player knows, and now and then a new one.
public sealed partial class CusController
{
    /// <summary>All looks there are.</summary>
    public static List<int> lstTotalPatient = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];

    /// <summary>The looks that the player knows.</summary>
    public static List<int> lstUnlockedPatient = [];

    /// <summary>The new looks of this level.</summary>
    public static List<int> lstNewPatient = [];

    /// <summary>The looks of those who come next.</summary>
    public static List<int> lstCurrentPatient = [];

    /// <summary>The new looks that have come in this level.</summary>
    public static List<int> lstPatientEnabledEffect = [];

    /// <summary>How many new looks are still to be met.</summary>
    public static int newPatientCount;

    /// <summary>The new looks that were healed in this level.</summary>
    public List<int> lstSavedPatient { get; } = [];

    /// <summary>Chooses who may come in this level: first those whom the player has not met yet.</summary>
    public static void SetDataNewPatient()
    {
        var level = GameData.OnGetLevel();
        lstUnlockedPatient = PatientData.GetListUnlockedPatient();
        lstPatientEnabledEffect = [];
        newPatientCount = PatientData.newPatientCount;
        if (GameConfigManager.Instance.tableUnlockPatient.datas.Find(row => row.Level == level) is { Num_patient_unlock: > 0 } due)
        {
            newPatientCount = GameSetting.ModeGameplay == PlayKind.Survival ? 0 : due.Num_patient_unlock;
        }
        newPatientCount = Math.Min(newPatientCount, lstTotalPatient.Count - lstUnlockedPatient.Count);
        lstNewPatient = level == 1 ? [.. lstTotalPatient] : DrawNewLooks();
        lstCurrentPatient = [.. lstNewPatient.Count > 0 ? lstNewPatient : lstUnlockedPatient];
    }

    /// <summary>A new look has been healed.</summary>
    public void SaveNewPatientToList(int idPatient)
    {
        lstSavedPatient.Add(idPatient);
        newPatientCount--;
    }

    /// <summary>A normal level brings two new looks at most, others all that are due.</summary>
    private static List<int> DrawNewLooks()
    {
        var atMost = Chance.Range(0, 3);
        var unknown = lstTotalPatient.Except(lstUnlockedPatient).ToList();
        List<int> drawn = [];
        while (drawn.Count < newPatientCount && (drawn.Count < atMost || GameSetting.ModeGameplay != PlayKind.Level))
        {
            drawn.Add(TakeAny(unknown));
        }
        return drawn;
    }

    /// <summary>
    /// Chooses the next look, of somebody who is not in the hospital if there is one. When all have come, those that the player
    /// knows by now begin anew.
    /// </summary>
    private IDPatientData? TakeLook()
    {
        if (FindAbsent(lstCurrentPatient).Count == 0)
        {
            lstCurrentPatient = lstUnlockedPatient.Count > 0 ? [.. lstUnlockedPatient, .. lstNewPatient] : [.. lstTotalPatient];
        }
        var id = TakeAny(FindOthers(lstCurrentPatient));
        lstCurrentPatient.Remove(id);
        return ReadLook(id);
    }

    /// <summary>Emergencies and customers are people whom the player knows already.</summary>
    internal IDPatientData? TakeKnownLook() => ReadLook(TakeAny(FindOthers(lstUnlockedPatient.Count > 0 ? lstUnlockedPatient : lstTotalPatient)));

    private static IDPatientData? ReadLook(int id)
    {
        var look = PatientData.GetPatientData(id);
        if (look is null)
        {
            Log.Error($"There is no patient look {id}.");
        }
        return look;
    }

    /// <summary>
    /// Nobody likes to meet himself, but whoever lies in an ordinary bed is too far away to be taken for the same one. Emergencies
    /// lie side by side.
    /// </summary>
    private List<int> FindOthers(List<int> looks) => FindAbsent(looks) is { Count: > 0 } absent ? absent
        : FindAbsent(looks, countsBeds: false) is { Count: > 0 } others ? others : [.. looks];

    /// <summary>Who of them is neither a patient here nor a customer of the pharmacy.</summary>
    private List<int> FindAbsent(List<int> looks, bool countsBeds = true) => looks.FindAll(look =>
        !_ListCus.Exists(cus => cus.idPatient == look && (countsBeds || !cus.isSleep || cus.isSoS))
        && DevicesMedicineStore.Instance?._ListCus.Exists(customer => customer.idPatient == look) != true);

    private static int TakeAny(List<int> looks)
    {
        var place = Chance.Range(0, looks.Count);
        var look = looks[place];
        looks.RemoveAt(place);
        return look;
    }

    /// <summary>Points out someone whom the player has never met.</summary>
    private void MarkNewLook(CusObject cus)
    {
        var look = cus.idPatient;
        if (!lstUnlockedPatient.Contains(look) && !lstSavedPatient.Contains(look) && !lstPatientEnabledEffect.Contains(look))
        {
            lstPatientEnabledEffect.Add(look);
            cus.EnableEffectNewPatient();
        }
    }
}
