namespace Lumaren.Game;

/// <summary>
/// The pharmacy's counter, beyond whose window a second line waits in the street. Whoever stands in front asks for things that
/// the nurse brings. These customers have all the time in the world, but without them no level ends.
/// </summary>
public sealed partial class DevicesMedicineStore : Devices
{
    private const int FirstDay = 119;
    private const float UntilOrder = 0.5f;
    private const float UntilBubble = 0.25f;
    private const float Farewell = 2;

    /// <summary>Seconds since the last customer came, and until the next one does.</summary>
    public float _timeCus;
    public float _timeCreateCus;

    /// <summary>The player sees what the one in front asks for.</summary>
    public bool _isCusOrder;

    /// <summary>Customers may come.</summary>
    public bool _isCheckStart;

    /// <summary>One has come in this level.</summary>
    public bool _isCheckInsFisrtCus;

    /// <summary>What the things have cost that the one in front has got.</summary>
    private int _CountCoinItem;

    /// <summary>The hospital's pharmacy, if it serves the street.</summary>
    public static DevicesMedicineStore? Instance { get; private set; }

    /// <summary>The pharmacy opens today.</summary>
    public static bool IsFirstDay => GameData.OnGetLevel() == FirstDay;

    /// <summary>Where customers come from.</summary>
    public required Spot _PointStart { get; init; }

    /// <summary>Where they wait; the last place is the one at the counter.</summary>
    public required IReadOnlyList<Spot> _NextPoint { get; init; }

    /// <summary>Who waits, the one at the counter first.</summary>
    public List<CusMedicineStore> _ListCus { get; } = [];

    /// <summary>What the one in front still wants; 0 is served.</summary>
    public List<int> Lst_IdOrder { get; } = [];

    /// <summary>Nobody is in the street.</summary>
    public override void LoadInfo()
    {
        StopRoutines();
        _ListCus.ForEach(static customer => customer.Object.Destroy());
        _ListCus.Clear();
        Lst_IdOrder.Clear();
        (_timeCus, _timeCreateCus, _CountCoinItem) = (0, 0, 0);
        _isCusOrder = _isCheckStart = _isCheckInsFisrtCus = isUnlock = false;
        IsTappable = !IsLocked;
        Look.ShowLevel(IsLocked ? 0 : BestLook, IsFar);
        _order.Hide();
    }

    /// <summary>On its first day the counter comes before the player's eyes.</summary>
    public override void LoadLevelUp()
    {
        LoadInfo();
        if (IsFirstDay)
        {
            Look.Appear(BestLook);
            Look.Sparkle();
            AudioManager.Sound_UnlockDevices();
        }
    }

    /// <summary>The nurse has handed over one thing, whose price is known; its entry is 0.</summary>
    public void NurseServeFinish()
    {
        _CountCoinItem += CusManager.Instance._CoinServer;
        if (Lst_IdOrder.TrueForAll(static order => order == 0))
        {
            Finish();
        }
        else
        {
            ShowOrder();
        }
    }

    /// <summary>The robot boost brings all that is still wanted.</summary>
    /// <param name="spawnPos">Where the things come from.</param>
    public void UseBoostRobotService(Vector2 spawnPos)
    {
        if (!_isCusOrder || Lst_IdOrder.Count == 0)
        {
            return;
        }
        FlyThings(spawnPos);
        foreach (var order in Lst_IdOrder.Where(static order => order != 0))
        {
            CusManager.Instance.LoadRevenue(order);
            _CountCoinItem += CusManager.Instance._CoinServer;
            Deeds.ThingBrought(order);
        }
        Finish();
    }

    protected override void OnEnable()
    {
        Instance = this;
        base.OnEnable();
    }

    protected override void OnDestroy() => Instance = Instance == this ? null : Instance;

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!GameSetting.IsRunning || !_isCheckStart || (GameSetting.Mode == LevelMode.Patients && CusController.Instance.MaxCusInit >= GameSetting.Cus))
        {
            return;
        }
        _timeCus += Clock.Delta;
        if (_timeCus >= _timeCreateCus && _ListCus.Count < _NextPoint.Count - 1 && CusController.Instance.TakeKnownLook() is { } look)
        {
            InsCus(look);
        }
    }

    private void InsCus(IDPatientData look)
    {
        CusController.Instance.MaxCusInit++;
        _timeCus = 0;
        _isCheckInsFisrtCus = true;
        var customer = PatientTemplate.MakeCustomer(look, _NextPoint);
        customer.Arrived = () => Run(RandomOrder());
        World.Place(customer.Object.At(_PointStart.LocalPosition), CusController.Instance.Object);
        _ListCus.Add(customer);
        SetIDPoint();
    }

    /// <summary>Everybody goes as far as the line allows.</summary>
    private void SetIDPoint()
    {
        for (var i = 0; i < _ListCus.Count; i++)
        {
            _ListCus[i].Place = _NextPoint.Count - 1 - i;
        }
    }

    private IEnumerator<Wait> RandomOrder()
    {
        yield return LevelTime.Seconds(UntilOrder);
        var offered = GameSetting.List_ID_OrderMedicineStore;
        if (!CusObject.Compose(offered[Chance.Range(0, offered.Count)], Lst_IdOrder))
        {
            Lst_IdOrder.Add(offered[0]);
        }
        yield return LevelTime.Seconds(UntilBubble);
        // The lesson about customers waits for this.
        _isCusOrder = isUnlock = true;
        AudioManager.PlaySoundShowBubble();
        Look.Bounce();
        ShowOrder();
        _order.Appear();
    }

    private void Finish()
    {
        Lst_IdOrder.Clear();
        CusController.Instance.CountServedOrder();
        Deeds.CustomerServed();
        _order.Leave();
        ShowPayment(LevelPay.PayForThings(_CountCoinItem));
        _ListCus[0].AniFinish();
        Run(IeDelayCusFinish());
    }

    private IEnumerator<Wait> IeDelayCusFinish()
    {
        yield return LevelTime.Seconds(Farewell);
        _ListCus[0].Object.Destroy();
        _ListCus.RemoveAt(0);
        SetIDPoint();
        _CountCoinItem = 0;
        _isCusOrder = false;
    }
}
