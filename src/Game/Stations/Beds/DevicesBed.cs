namespace Lumaren.Game;

/// <summary>
/// A bed: a patient lies in it, is treated while a doctor is there, asks for things, pays and leaves; then it has to be cleaned.
/// </summary>
public sealed partial class DevicesBed : Devices
{
    public const int FirstEmergencyBed = 7;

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

    /// <summary>The nurse is cleaning it.</summary>
    public bool iscleaning;
    public bool isNurseClearActive;

    /// <summary>It cleans itself.</summary>
    public bool isAutomatic;

    /// <summary>The patient who lies here; missing as soon as the stay is over.</summary>
    public CusObject? _cus2;

    /// <summary>Seconds that the present patient stays.</summary>
    public float timeWait_Bed;

    private BedRobot _robot = null!;

    /// <summary>The treatment has begun.</summary>
    private bool _isTreated;

    /// <summary>1 to 6 are ordinary beds, 7 and 8 those for emergencies.</summary>
    public int Id_Bed => StationNumber.BedOf(Id_Devices);

    public bool isBedSoS => Id_Bed >= FirstEmergencyBed;

    /// <summary>A patient lies down.</summary>
    public void StartDevicesBed(CusObject cus)
    {
        _cus = _cus2 = cus;
        isStart_Bed = isStart = true;
        cus.isInBar = false;
        cus.isSleep = true;
        cus.BelongTo(this);
        IsTappable = true;
        Look.IsHidden = false;
        if (cus.isCheckNewPatient)
        {
            cus.EnableEffectNewPatient();
        }
        Show(BedState.Taken);
    }

    /// <summary>Taps send the nurse again after a moment, so that the tap that called a doctor does not.</summary>
    public void DelayClick() => CallLater(nameof(DelayClick), 0.5f, () => isStart = false);

    /// <summary>The patient has left for a machine.</summary>
    public void LoadBlanketDevices()
    {
        // Only the machine's ring runs now.
        _heartTime.Hide();
        Show(BedState.Away);
    }

    /// <summary>The patient is back or was served.</summary>
    public void LoadBlanketBed()
    {
        if (_cus is { isCheckNewPatient: true })
        {
            _cus.EnableEffectNewPatient();
        }
        Show(BedState.Treated);
    }

    /// <summary>A tap calls the doctor for whom the patient waits, or sends the patient to a machine.</summary>
    protected override void Press()
    {
        if (!GameSetting.IsRunning || !isStart_Bed || _cus is not { } cus)
        {
            return;
        }
        if (cus._CusOrder.isOderDoctor)
        {
            Look.Squash();
            cus._CusOrder.ClickOderDoctor();
        }
        if (_doctor.Exists() && !cus.isAnimServe && cus.Lst_IdOrder is [var first, ..] && Orders.VisitOf(first) > 0)
        {
            Look.Squash();
            cus._CusOrder.ClickOderDevices();
        }
    }

    protected override void SendNurse()
    {
        base.SendNurse();
        if (GameSetting.IDHospital == 1)
        {
            // Somebody sees to the beds: nothing more has to be said about them.
            ClearBedController.Instance?.OnClickBtnClose();
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.Add(_robot = new BedRobot(_PosOnBed.Order));
        Object.Add(_testTube = new TestTube(_PosOnBed.Order + 1));
    }

    protected override void OnFrame()
    {
        Look.IsFrozen = !GameSetting.IsRunning;
        if (GameSetting.isEndGame)
        {
            Show(BedState.Free);
        }
        else if (GameSetting.IsRunning && isStart_Bed && _cus is { isCheckOrder: false } cus && _doctor.Exists())
        {
            Treat(cus);
        }
    }
}
