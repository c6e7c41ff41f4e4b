namespace Lumaren.Game;

/// <summary>
/// A station that examines patients who do not know what they have. Its clock stands still while the patient waits for
/// something, and the station is taken until the patient has gone.
/// </summary>
public abstract class DevicesCheckup : Devices
{
    private const float LongWait = 30;

    private bool _hasSounded;

    /// <summary>Where the patient stands meanwhile, and where afterwards.</summary>
    public required Spot _point_CusCheckup;
    public required Spot _point_FinishCheckup;

    /// <summary>The patient waits for something from the nurse or a doctor.</summary>
    public bool _isCheckOrder;

    /// <summary>What the patient waits for; 0 is served. It is the patient's own list.</summary>
    public List<int> Lst_IdOrder = [];

    protected override bool Works => _isWork && !_isCheckOrder;

    /// <summary>The patient (<see cref="Devices._cus"/>) is here.</summary>
    public virtual void StartDoctorCheckup()
    {
        _isFinish = _hasSounded = false;
        _isReady = _isWork = true;
        UsingBoostSuperMachine();
    }

    public override void StartDevices()
    {
        if (!_hasSounded)
        {
            _hasSounded = true;
            AudioManager.Sound_Start_CounterCheckup();
        }
        base.StartDevices();
    }

    /// <summary>The nurse has served an entry of the list. Once all are, the examination goes on.</summary>
    public virtual void ServeFinishOrder()
    {
        if (Lst_IdOrder.Exists(static order => order != 0))
        {
            return;
        }
        if ((Clock.UtcNow - GameSetting.timeStartCheckup).TotalSeconds >= LongWait)
        {
            Deeds.CheckupDelayed();
        }
        _cus!.Run(_cus.IeOffCusOrderCheckUP());
        CloseOrder();
    }

    /// <summary>The helping robot serves all at once.</summary>
    public void ServeFinishOrderBoost()
    {
        if (Lst_IdOrder.Count == 0)
        {
            return;
        }
        foreach (var order in Lst_IdOrder)
        {
            Deeds.ThingBrought(order);
        }
        CloseOrder();
        _cus!._CusOrder.SetShowObj();
    }

    /// <summary>The patient has left.</summary>
    public virtual void ResetDevices()
    {
        _isReady = false;
        _time = 0;
        _heartTime.Hide();
        IsTappable = !IsLocked;
    }

    public override void LoadInfo()
    {
        base.LoadInfo();
        _isCheckOrder = _isWork = isStart = false;
        Lst_IdOrder = [];
    }

    protected override void FinishWork()
    {
        (_isWork, _isFinish) = (false, true);
        _heartTime.Hide();
        IsTappable = false;
    }

    /// <summary>The patient asks for something.</summary>
    protected void OpenOrder()
    {
        _isCheckOrder = true;
        _cus!.startOrderTime = Clock.RealTime;
    }

    private void CloseOrder()
    {
        _isCheckOrder = false;
        Lst_IdOrder.Clear();
        _cus!.CountServedOrder();
    }
}
