namespace Lumaren.Game;

/// <summary>Lets patients come in, gives them their places, and knows all who are there.</summary>
public sealed partial class CusController : Component
{
    /// <summary>Seconds of patience in this level.</summary>
    public static float TimeWait_Cus;

    /// <summary>Seconds of patience of an emergency.</summary>
    public static float TimeWait_CusSos;

    /// <summary>More patients have been won with an advertisement: no emergency until the next one has come.</summary>
    public static bool watchAdsNMC;

    private readonly PatientDeck _deck = new();
    private readonly OrderPool _orders = new();

    public static CusController Instance { get; private set; } = null!;

    /// <summary>The patients in the hospital, in the order in which they came.</summary>
    public List<CusObject> _ListCus { get; } = [];

    /// <summary>How many have come in this level.</summary>
    public int MaxCusInit;

    /// <summary>How many wait.</summary>
    public int MinCusInit;

    /// <summary>The angry one who will leave first.</summary>
    public CusObject? MostUrgent { get; private set; }

    /// <summary>How fast patients walk.</summary>
    public float _speedCus;

    /// <summary>Sets the level up: nobody is there, and it is known who will come.</summary>
    public void LoadInfo()
    {
        _timeCreateCus = GameSetting.ModeGameplay switch
        {
            PlayKind.Rush => GameSetting.Event_TimeFirstCus,
            PlayKind.Survival => GameSetting.E_TimeFirstCus[0],
            _ => GameSetting.TimeFirstCus,
        };
        _speedCus = GameSetting.SpeedCus;
        ListCusWays = GameSetting.ListCusWays;
        ListTimeInitWay = GameSetting.ListTimeInitWay;
        _timeCus = MaxCusInit = MinCusInit = _inWave = _wave = _arrived = 0;
        ForgetEmergencies();
        ShowKnownComforts();
        MakeDeck();
    }

    /// <summary>Draws an order of this level; 0 if it has none.</summary>
    public int RandomOrder() => _orders.Draw();

    /// <summary>A patient goes home healed and disappears.</summary>
    public void RemoveList(SceneObject objCus)
    {
        _ListCus.RemoveAll(cus => cus.Object == objCus);
        objCus.FadeTo(0, 0.3f).Then(objCus.Destroy);
    }

    /// <summary>A patient is not counted among those in the hospital any more.</summary>
    public void RemoveListCusOut(CusObject cus) => _ListCus.Remove(cus);

    /// <summary>Sends everybody away and sets the level up again.</summary>
    public void RestartCus()
    {
        foreach (var cus in _ListCus)
        {
            cus.Object.Destroy();
        }
        _ListCus.Clear();
        foreach (var point in _NextPoint)
        {
            point.Free();
        }
        LoadInfo();
    }

    /// <summary>An order has been served.</summary>
    public void CountServedOrder() => Deeds.OrderServed();

    /// <summary>Someone waits for something that the nurse can bring.</summary>
    public bool isHaveCusOrder() => _ListCus.Exists(static cus => cus.isCheckOrder || cus.Lst_OrderCheck.Count > 0);

    protected override void OnEnable() => Instance = this;

    protected override void OnFrame()
    {
        if (GameSetting.IsRunning)
        {
            InitCus();
        }
        if (GameSetting.IsRunning && HasEmergencies)
        {
            InitCusSos();
        }
        if (GameSetting.IsRunning && DevicesMedicineStore.Instance is { } store)
        {
            InitCusStore(store);
        }
        HearSteps();
        MostUrgent = FindMostUrgent();
    }

    private CusObject? FindMostUrgent()
    {
        CusObject? found = null;
        foreach (var cus in _ListCus)
        {
            if (cus is { IsUpset: true, IsWaiting: true } && (found is null || cus.timeCus < found.timeCus))
            {
                found = cus;
            }
        }
        return found;
    }

    private void MakeDeck()
    {
        _deck.Make();
        _orders.Fill();
    }
}
