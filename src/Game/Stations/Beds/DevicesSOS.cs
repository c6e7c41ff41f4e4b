namespace Lumaren.Game;

/// <summary>
/// The emergency entrance. An ambulance brings each patient in a bed of its own, which rolls away again after the stay or with
/// whoever is out of patience.
/// </summary>
public sealed partial class DevicesSOS : OneInScene<DevicesSOS>
{
    /// <summary>The levels from which one ambulance comes, and two.</summary>
    public const int FirstAmbulance = 42;
    public const int SecondAmbulance = 73;

    /// <summary>The row of the revenues that says what an emergency pays.</summary>
    private const int AmbulanceRevenue = 4;

    private const string Lesson = "GamePlay2-42";
    private const float FirstDelay = 1;

    /// <summary>The patients whose beds are taken, by the number of the bed.</summary>
    private readonly Dictionary<int, CusObject> _patients = [];

    /// <summary>How many ambulances come.</summary>
    public static int _MaxSoS => GameData.OnGetLevel() switch
    {
        >= SecondAmbulance => 2,
        >= FirstAmbulance => 1,
        _ => 0,
    };

    /// <summary>The player has still to learn what an ambulance is: it comes without delay.</summary>
    public static bool IsFirstTime => GameData.OnGetLevel() == FirstAmbulance && !TutorialManage.HasTutorial(Lesson);

    public bool HasFreeBed => FreeBed is not null;

    private DevicesBed? FreeBed => Enumerable.Range(DevicesBed.FirstEmergencyBed, _MaxSoS)
        .Where(number => !_patients.ContainsKey(number))
        .Select(static number => DevicesController.Instance._Devices_Bed[number])
        .FirstOrDefault();

    /// <summary>Nobody is here, and nobody on the way.</summary>
    public void LoadInfo()
    {
        StopRoutines();
        _patients.Clear();
        GameSetting.CoinCusFinishSos =
            (int)GameData.GetRevenue(GameSetting.RevenueID[AmbulanceRevenue], GameSetting.RevenueCoin[AmbulanceRevenue]);
        Rest();
    }

    /// <summary>An ambulance sets off with this patient, for whom a bed is free.</summary>
    public void StartDevicesBed(CusObject cus)
    {
        var bed = FreeBed!;
        cus.id_Bed = bed.Id_Bed;
        _patients[bed.Id_Bed] = cus;
        Run(Bring(cus, bed));
    }

    /// <summary>The stay is over: the bed is free for the next emergency.</summary>
    /// <param name="id">The number of the bed.</param>
    /// <param name="cusWin">Healed. Otherwise the patient has waited too long, and the ambulance takes both away.</param>
    public void FinishSoS(int id, bool cusWin)
    {
        var bed = DevicesController.Instance._Devices_Bed[id]!;
        Run(cusWin ? RollAway(bed) : TakeAway(_patients[id], bed));
    }

    protected override void OnEnable() => LoadInfo();

    private IEnumerator<Wait> Bring(CusObject cus, DevicesBed bed)
    {
        Run(Approach());
        yield return LevelTime.Seconds(
            TutorialManage.HasTutorial(Lesson) ? GameConfigManager.Instance.tableGameConfig.DelaySOS : FirstDelay);
        OpenDoor();
        bed.StartDevicesBed(cus);
        yield return Wait.Until(Run(Roll(bed, cus, s_outside, Vector2.Zero)));
        cus.BeginEmergency();
    }

    private IEnumerator<Wait> RollAway(DevicesBed bed)
    {
        yield return Wait.Until(Run(Roll(bed, null, Vector2.Zero, s_outside)));
        Free(bed);
    }

    private IEnumerator<Wait> TakeAway(CusObject cus, DevicesBed bed)
    {
        // No doctor can be called any more.
        bed.IsTappable = false;
        DriveUp();
        OpenDoor();
        yield return Wait.Until(Run(Roll(bed, cus, Vector2.Zero, s_outside)));
        cus.CusOut();
        Free(bed);
    }

    private void Free(DevicesBed bed)
    {
        bed._cus2 = null;
        bed.LoadInfo();
        _patients.Remove(bed.Id_Bed);
    }
}
