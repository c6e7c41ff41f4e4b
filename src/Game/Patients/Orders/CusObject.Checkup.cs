/*
 * Brings a patient to the checkup counter or to a robot and deals with the result. SetOnMouseDown
 * picks the station by hospital; the two SetCus methods return false when none is free, otherwise
 * BeExamined moves the patient there. FinishCheckup or FinishRobotCheckup ends the examination:
 * the sick wait again, now for a bed, and the healthy go home.
 */
namespace Lumaren.Game;

// The way to a checkup, and what it finds out.
public sealed partial class CusObject
{
    /// <summary>
    /// A station counts as free while its _isReady is false.
    /// </summary>
    private static DevicesCounterCheckup? FreeCounter =>
        Stations.Get<DevicesCounterCheckup>(StationNumber.CheckupCounter) is { _isReady: false } counter ? counter : null;

    private static DevicesMedicalRobot? FreeRobot => FindRobot(StationNumber.FirstRobot) ?? FindRobot(StationNumber.SecondRobot);

    /// <summary>The counter has found out what the patient has: a bed is needed.</summary>
    public void FinishCheckup()
    {
        var counter = Stations.Get<DevicesCounterCheckup>(StationNumber.CheckupCounter)!;
        // Must be read before BeDiagnosed clears it, or the counter's revenue would not be added.
        if (isNotSick)
        {
            _CountCoinCus += counter._Revenue;
        }
        BeDiagnosed(counter._point_FinishCheckup);
        Deeds.PatientDiagnosed();
    }

    /// <summary>A robot has examined the patient: 0 healthy, 1 sick.</summary>
    public IEnumerator<Wait> FinishRobotCheckup(Spot pointFinishCheckup, int idrobotCheckup, int intNumOrder)
    {
        switch (intNumOrder)
        {
            case 1:
                BeDiagnosed(pointFinishCheckup);
                // Above 0, this makes LeavePlace reset that robot instead of the counter when the
                // patient moves to a bed.
                _IDrobotCheckup = idrobotCheckup;
                _CusOrder.isClickOderDoctor = _CusOrder.isOderDoctor = false;
                PayForDiagnosis(isSick: true);
                _CountCoinCus = 0;
                break;
            case 0:
                isOutBed = true;
                GetUp(pointFinishCheckup);
                PayForDiagnosis(isSick: false);
                yield return Wait.Seconds(2);
                GoHome();
                break;
        }
    }

    private bool SetCusCounterCheckup()
    {
        if (FreeCounter is not { } counter)
        {
            return false;
        }
        BeExamined(counter, counter._point_CusCheckup, PatientPoses.Here.Examined);
        counter.StartDoctorCheckup();
        if (CountsSmiles)
        {
            LevelPay.AddSmile();
            _CusOrder.IEDelayShowObjCoinCheckup();
        }
        return true;
    }

    private bool SetCusRobotCheckup()
    {
        if (FreeRobot is not { } robot)
        {
            return false;
        }
        // Holds the robot's number only until SetCusOnBed overwrites it with a real bed.
        id_Bed = robot.idBed;
        BeExamined(robot, robot._point_CusCheckup, "IdleRight");
        PayForRobot();
        robot.StartDoctorCheckup();
        return true;
    }

    private static DevicesMedicalRobot? FindRobot(int station) =>
        Stations.Get<DevicesMedicalRobot>(station) is { _isReady: false, IsOn: true } robot ? robot : null;

    private void BeExamined(Devices station, Spot place, string pose)
    {
        GameSetting.timeStartCheckup = Clock.UtcNow;
        StopWalking();
        isCheckup = true;
        isInChair = false;
        // Has to come before isCusCheckup is set: while that is false, LeavePlace frees the
        // waiting place; afterwards it would reset a checkup station and leave the place taken.
        LeavePlace();
        isCusCheckup = true;
        station._cus = this;
        Land(place);
        BelongTo(station);
        SetAnim(0, pose, loop: true, 1);
    }

    /// <summary>Knows what it is, and waits for a bed with new patience.</summary>
    private void BeDiagnosed(Spot place)
    {
        isNotSick = isCheckup = false;
        timeCus = TimeWait_Cus;
        (isAcsionBlue, isAcsionYellow, isAcsionRed) = (true, false, false);
        _SmileBedvCheck = GameSetting.SmileBedvCheck;
        Land(place);
        // Comes last because SetSick chooses the bubble by isNotSick, which is cleared above.
        SetSick();
    }
}
