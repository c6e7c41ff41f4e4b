namespace Lumaren.Game;

/// <summary>
/// A robot that examines patients who do not know what they have, in the sixth hospital. Its patients may ask for something
/// twice, for things or for a doctor, and some of them go home healthy.
/// </summary>
public sealed class DevicesMedicalRobot : DevicesCheckup
{
    private const int Doctor = 2;
    private const int Healthy = 0;
    private const int Sick = 1;

    /// <summary>What the first patients ask for: one nothing, one a thing.</summary>
    private readonly List<int> lst_random = [0, 1];

    /// <summary>How the next patients will turn out.</summary>
    private readonly List<int> lst_randomCus = [Healthy];

    private int _asksFor;
    private bool _asksTwice;

    /// <summary>The bed number that stands for this robot, for patients and doctors: 7 or 8.</summary>
    public int idBed => Id_Devices - StationNumber.FirstRobot + DevicesBed.FirstEmergencyBed;

    protected override float SuperWorkTime => 1;

    /// <summary>The first robot that asks for a doctor has a lesson, in which nothing else comes between.</summary>
    internal static bool TeachesDoctor => IsLesson(Config.Lv_random_RobotKham, "GamePlay291");

    /// <summary>So has the first that finds somebody sick.</summary>
    internal static bool TeachesBed => IsLesson(Config.Lv_random_RobotKham2, "GamePlay301");

    private static TableGameConfig Config => GameConfigManager.Instance.tableGameConfig;

    public override void StartDoctorCheckup()
    {
        AudioManager.Sound_Robot_Start();
        base.StartDoctorCheckup();
        _asksTwice = !TeachesDoctor && Chance.Range(1, 3) == 2;
        DrawOrder();
    }

    public override void StartDevices()
    {
        base.StartDevices();
        if (_asksTwice && _isWork && _time >= _wordTime / 2)
        {
            _asksTwice = false;
            DrawOrder();
        }
    }

    public override void ServeFinishOrder()
    {
        foreach (var order in Lst_IdOrder)
        {
            _cus!._CountCoinCus += order == 0 ? CusManager.Instance._CoinServer : 0;
        }
        base.ServeFinishOrder();
    }

    /// <summary>A tap calls the doctor for whom the patient waits.</summary>
    protected override void Press()
    {
        if (GameSetting.IsRunning && _isCheckOrder && _asksFor == Doctor && _cus!._CusOrder.isOderDoctor)
        {
            Look.Squash();
            _cus._CusOrder.ClickOderDoctor();
        }
    }

    /// <summary>The doctor has come, and needs two seconds.</summary>
    public void FinishBs() => CallLater(nameof(FinishBs), 2, EndVisit);

    public override void LoadInfo()
    {
        base.LoadInfo();
        // The second robot comes with the station's second level.
        Object.Active = Id_Devices == StationNumber.FirstRobot || _LevelDevices >= 2;
    }

    protected override void FinishWork()
    {
        AudioManager.Sound_Robot_End();
        var result = DrawResult();
        _cus!._CountCoinCus += _Revenue;
        _cus.Run(_cus.FinishRobotCheckup(_point_FinishCheckup, Id_Devices, result));
        base.FinishWork();
        if (result == Healthy)
        {
            ResetDevices();
        }
    }

    private static bool IsLesson(int level, string lesson) => GameData.OnGetLevel() == level && !TutorialManage.HasTutorial(lesson);

    private void DrawOrder()
    {
        _asksFor = _cus!._CusOrder.RobotCheckUp(lst_random);
        Lst_IdOrder = _cus.Lst_OrderCheck;
        // While a doctor is asked for, taps must not send the nurse.
        isStart = _asksFor == Doctor;
        if (_asksFor == Doctor || Lst_IdOrder.Count > 0)
        {
            OpenOrder();
        }
    }

    /// <summary>Sick and healthy patients come in pairs, once the player is that far.</summary>
    private int DrawResult()
    {
        if (TeachesBed)
        {
            return Sick;
        }
        if (lst_randomCus.Count == 0)
        {
            lst_randomCus.Add(Healthy);
            if (GameData.OnGetLevel() >= Config.Lv_random_RobotKham2)
            {
                lst_randomCus.Add(Sick);
            }
        }
        var index = Chance.Range(0, lst_randomCus.Count);
        var result = lst_randomCus[index];
        lst_randomCus.RemoveAt(index);
        return result;
    }

    private void EndVisit()
    {
        _isCheckOrder = isStart = false;
        _doctor?.ExitTimeLest();
        _cus!._CountCoinCus += Config.RevenueRobotorderbs;
        _cus._CusOrder.isClickOderDoctor = false;
    }
}
