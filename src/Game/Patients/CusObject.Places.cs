namespace Lumaren.Game;

// Where a tap sends the patient.
public sealed partial class CusObject
{
    private const int CheckupCounter = 13;
    private const int FirstRobot = 32;
    private const int SecondRobot = 33;

    /// <summary>The player taps the patient.</summary>
    public void OnMouseDown()
    {
        if (GameSetting.IsRunning && isStartCusTimeWait)
        {
            SetOnMouseDown();
        }
    }

    /// <summary>Sends the patient to a bed, to the checkup counter or to a robot: what a tap does.</summary>
    public void SetOnMouseDown()
    {
        if (isSleep || isSoS)
        {
            return;
        }
        Analytics.TrackPatient("CusServe", Index);
        if (!isNotSick)
        {
            SetCusOnBed(isCusTut: false);
        }
        else if (!isCheckup && (GameSetting.IDHospital == 6 ? SetCusRobotCheckup() : SetCusCounterCheckup()))
        {
            CountSmile();
        }
    }

    /// <summary>Lies down in the first free bed.</summary>
    /// <param name="isCusTut">A tutorial has put the patient there: a doctor comes at once, and no coins are paid.</param>
    public void SetCusOnBed(bool isCusTut)
    {
        AudioManager.PlaySoundTeleportToBed();
        if (Array.Find(Stations._Devices_Bed, IsFree) is not { } bed)
        {
            GameController.Instance?.CheckShowNotBed();
            return;
        }
        StopWalking();
        isSleep = true;
        isInBar = false;
        LeavePlace();
        id_Bed = bed.Id_Bed;
        Land(bed._PosOnBed);
        SetAnim(0, GameSetting.IDHospital switch { 3 => "SitWait", 4 => "Action4_idle", _ => "IdleDown" }, loop: true, 1);
        SetLayer(id_Bed);
        bed.StartDevicesBed(this);
        CountPlacement();
        if (isCusTut)
        {
            _CusOrder.ClickOderDoctorTutorials();
            return;
        }
        CountSmile();
        _CusOrder.Run(_CusOrder.IEDelayShowObjCoinBed());
    }

    /// <summary>Takes the draw order of a bed.</summary>
    public void SetLayer(int id_Bed) => _animation.Order = Stations._Devices_Bed[id_Bed]!._PosOnBed.Order;

    private static bool IsFree(DevicesBed? bed) =>
        bed is { isUnlock: true, isStart_Bed: false, isReady_Bed: true, isBedSoS: false, isCheckOxiFinish: false };

    private bool SetCusCounterCheckup()
    {
        if (Stations.Get<DevicesCounterCheckup>(CheckupCounter) is not { _isReady: false } counter)
        {
            return false;
        }
        BeExamined(counter, counter._point_CusCheckup, "IdleUp");
        counter.StartDoctorCheckup();
        if (CountsSmiles)
        {
            AddSmile();
            _CusOrder.IEDelayShowObjCoinCheckup();
        }
        return true;
    }

    private bool SetCusRobotCheckup()
    {
        var robot = FreeRobot(FirstRobot) ?? FreeRobot(SecondRobot);
        if (robot is null)
        {
            return false;
        }
        id_Bed = robot.idBed;
        BeExamined(robot, robot._point_CusCheckup, "IdleRight");
        _CusOrder.IEDelayShowObjCoinMedicalRobot();
        robot.StartDoctorCheckup();
        return true;
    }

    private static DevicesMedicalRobot? FreeRobot(int station) =>
        Stations.Get<DevicesMedicalRobot>(station) is { _isReady: false, IsOn: true } robot ? robot : null;

    private void BeExamined(Devices station, Spot place, string pose)
    {
        StopWalking();
        isCheckup = true;
        isInChair = false;
        LeavePlace();
        isCusCheckup = true;
        station._cus = this;
        Land(place);
        SetAnim(0, pose, loop: true, 1);
    }

    /// <summary>Makes room in the waiting area, or at the station where the patient was examined.</summary>
    private void LeavePlace()
    {
        if (!isCusCheckup)
        {
            Ward.MinCusInit--;
            Ward.SetNextPoint(id_Point);
        }
        else if (_IDrobotCheckup > 0)
        {
            Stations.Get<DevicesMedicalRobot>(_IDrobotCheckup)?.ResetDevices();
        }
        else
        {
            Stations.Get<DevicesCounterCheckup>(CheckupCounter)?.ResetDevices();
        }
    }

    private void CountPlacement()
    {
        EventWeekLyManager.Count(9);
        var achievement = DataManager.GetDataModel().achievement;
        achievement.TakeCareOfPatients(1);
        if (_fillAmount >= 0.5f)
        {
            achievement.TreatmentStartsInGreenPatientMeter(1);
            GameSetting.countPlacePatientGreen++;
        }
    }

    /// <summary>A patient who is still in a good mood brings a smile.</summary>
    internal void CountSmile()
    {
        if (CountsSmiles && _CusOrder.objSmile.Active)
        {
            AddSmile();
        }
    }

    private static void AddSmile()
    {
        GameSetting.totalSmile++;
        UIGameplay.Instance?.SetTextComplete(GameSetting.totalSmile, updateUI: true);
    }
}
