namespace Lumaren.Game;

/// <summary>The counter where patients who do not know what they have are examined; all of them then need a bed.</summary>
public sealed class DevicesCounterCheckup : DevicesCheckup
{
    private const string kham = "Examine";
    private const string work_front = "Work";
    private const string work_back = "Lose";

    /// <summary>Whoever examines, from behind the counter.</summary>
    public required Assistant _animation { get; init; }

    /// <summary>For so many seconds the patient is listened to. The rest is written down.</summary>
    private float _timeBs => _wordTime * GameConfigManager.Instance.tableGameConfig.Time_doctor_percent;

    public override void StartDoctorCheckup()
    {
        base.StartDoctorCheckup();
        _animation.Show(kham);
        _cus!._CusOrder.DoctorCheckup();
        Lst_IdOrder = _cus.Lst_OrderCheck;
        if (Lst_IdOrder.Count > 0)
        {
            OpenOrder();
        }
    }

    public override void StartDevices()
    {
        if (_time >= _timeBs)
        {
            _animation.Show(work_front);
        }
        base.StartDevices();
    }

    public override void PauseDevices()
    {
        base.PauseDevices();
        _animation.IsFrozen = true;
    }

    public override void ResumeDevices()
    {
        base.ResumeDevices();
        _animation.IsFrozen = false;
    }

    public override void ResetDevices()
    {
        base.ResetDevices();
        _animation.Show(work_back);
    }

    public override void LoadInfo()
    {
        base.LoadInfo();
        _animation.Show(work_back);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // At the examiner's back the clock covers no patient, and above the foot nobody who sits before the counter covers it.
        var corner = Look.RightCorner;
        _heartTime.LocalPosition = new(corner.X * _animation.LocalScale.X, corner.Y + 0.45f);
        _animation.Add(new TapShape(Outline.Box(0.7f, 1.6f, new(0, 0.8f))) { Of = Shape });
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // Nobody stands behind a dust sheet.
        _animation.Active = isUnlock;
    }

    protected override void FinishWork()
    {
        AudioManager.Sound_End_CounterCheckup();
        _cus!.FinishCheckup();
        base.FinishWork();
    }
}
