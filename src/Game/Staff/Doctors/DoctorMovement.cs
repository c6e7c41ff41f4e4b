namespace Lumaren.Game;

/// <summary>A doctor: comes through the door to the patient's bed, works there and goes home.</summary>
public sealed partial class DoctorMovement : Component
{
    /// <summary>The way to the bed.</summary>
    public required DoctorRoute Route;

    /// <summary>Speciality, by the sickness that it heals.</summary>
    public required int ID_Stick;

    /// <summary>0 a man, 1 a woman.</summary>
    public required int IdGender;

    public required int ID_Bed;

    /// <summary>Works at the bed.</summary>
    public bool isReady;

    /// <summary>On the way home.</summary>
    public bool isEnd;

    /// <summary>On the way in or home; after the level has ended, only home.</summary>
    public bool IsWalking => GameSetting.isPlayGame && !GameSetting.isPauseGame && (isEnd || !isReady && !GameSetting.isEndGame);

    protected override void OnCreate()
    {
        _figure = Object.Get<Figure>()!;
        (_wayIn, _wayHome) = (PlanWayIn(), PlanWayHome());
    }

    protected override void OnFrame()
    {
        if (!IsWalking)
        {
            return;
        }
        if (isEnd)
        {
            if (GameSetting.isEndGame)
            {
                AniMoveTo();
            }
            Follow(_wayHome);
        }
        else
        {
            Follow(_wayIn);
        }
    }

    /// <summary>At the bed at once, without the walk.</summary>
    public void SetOnBed()
    {
        var bedside = Route.ToBed[^1];
        Object.LocalPosition = bedside.LocalPosition;
        _figure.Order = bedside.Order;
        StartExamine();
    }

    /// <summary>The stay in bed begins: it goes on only while a doctor is there.</summary>
    private void StartExamine()
    {
        var stations = DevicesController.Instance;
        if (stations._Devices_Bed[ID_Bed] is { } bed)
        {
            bed._doctor = this;
            bed.CheckAddScoreEventWeekLy();
        }
        else if (stations.RobotAt(ID_Bed) is { } robot)
        {
            robot._doctor = this;
            robot.FinishBs();
        }
        isReady = true;
        LoadWork();
    }

    /// <summary>The patient is healed: the doctor goes home.</summary>
    public void ExitTimeLest()
    {
        if (isReady)
        {
            (isReady, isEnd) = (false, true);
            _leg = 0;
        }
    }

    private void EndExamine()
    {
        foreach (var cus in CusController.Instance._ListCus)
        {
            cus._CusOrder.SetImgOderDoctor();
        }
        DoctorController.Instance._Doctor.Remove(this);
        _figure.FadeTo(0, 0.15f).Then(Object.Destroy);
    }
}
