namespace Lumaren.Game;

/// <summary>
/// A bed: a patient lies in it, is treated while a doctor is there, asks for things, pays and leaves; then it has to be cleaned.
/// </summary>
public sealed partial class DevicesBed : Devices
{
    public const int FirstEmergencyBed = 7;

    private const int FirstStation = 14;

    /// <summary>Where the patient lies.</summary>
    public required Spot _PosOnBed;

    /// <summary>Where the patient gets up.</summary>
    public required Spot _PosOutBed;

    /// <summary>A patient lies here.</summary>
    public bool isStart_Bed;

    /// <summary>Clean and usable.</summary>
    public bool isReady_Bed = true;

    /// <summary>Free, and waiting to be cleaned.</summary>
    public bool isBedClean;

    /// <summary>Taken or dirty.</summary>
    public bool isBedNotClean;

    /// <summary>The nurse is cleaning it.</summary>
    public bool iscleaning;

    public bool isNurseClearActive;

    /// <summary>It cleans itself.</summary>
    public bool isAutomatic;

    /// <summary>The patient is back from the heart test, whose result waits to be served.</summary>
    public bool isFinish_ECG;

    /// <summary>An oxygen bottle stands at the bed and will have to be taken back.</summary>
    public bool isCheckOxi;

    /// <summary>The used bottle waits for the nurse; until then nobody else can lie here.</summary>
    public bool isCheckOxiFinish;

    /// <summary>The patient who lies here; missing as soon as the stay is over.</summary>
    public CusObject? _cus2;

    /// <summary>Seconds that the present patient stays.</summary>
    public float timeWait_Bed;

    /// <summary>1 to 6 are ordinary beds, 7 and 8 those for emergencies.</summary>
    public int Id_Bed => Id_Devices - FirstStation;

    public bool isBedSoS => Id_Bed >= FirstEmergencyBed;

    /// <summary>A patient lies down.</summary>
    public void StartDevicesBed(CusObject cus) { }

    /// <summary>Taps count again after a moment.</summary>
    public void DelayClick() { }

    /// <summary>The patient has left for a machine.</summary>
    public void LoadBlanketDevices() { }

    /// <summary>The patient is back or was served.</summary>
    public void LoadBlanketBed() { }

    /// <summary>The patient's sample stands at the bed.</summary>
    public void LoadTubeTest(int id_Stick) { }

    /// <summary>The heart test's result is what the patient now waits for.</summary>
    public void OrderItemECG(int id_Stick, bool isShow) { }

    /// <summary>The nurse has served this order; an oxygen bottle stays at the bed.</summary>
    public void OrderOxi(int index) { }

    /// <summary>The nurse takes the used bottle.</summary>
    public void TakeOrderOxi() { }

    /// <summary>A doctor begins to treat: counts for the weekly mission.</summary>
    public void CheckAddScoreEventWeekLy() { }

    /// <summary>The nurse begins to clean.</summary>
    public void AniReload() { }

    /// <summary>The bed is clean.</summary>
    public void CleanBlanket() { }

    public void EffCleanBed() { }

    /// <summary>The cleaning boost cleans this bed.</summary>
    public void UsingBoostCleanMachine() { }

    /// <summary>Ends the stay.</summary>
    public void Reset_Bed() { }
}
