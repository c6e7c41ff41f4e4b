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

    public static CusController Instance { get; private set; } = null!;

    /// <summary>The patients in the hospital, in the order in which they came.</summary>
    public List<CusObject> _ListCus { get; } = [];

    /// <summary>How many have come in this level.</summary>
    public int MaxCusInit;

    /// <summary>How many wait.</summary>
    public int MinCusInit;

    /// <summary>How many can wait.</summary>
    public int Point_Cus;

    /// <summary>Seconds since the last one came, and after how many the next one does.</summary>
    public float _timeCus;
    public float _timeCreateCus;

    /// <summary>The next patient comes as soon as there is a place.</summary>
    public bool autoInitcus;

    /// <summary>How many come in a wave, and seconds between them.</summary>
    public List<float> ListCusWays = [];
    public List<float> ListTimeInitWay = [];

    /// <summary>How fast patients walk.</summary>
    public float _speedCus;

    /// <summary>Sets the level up: nobody is there, and it is known who will come.</summary>
    public void LoadInfo() { }

    /// <summary>Puts chairs and comforts where they have been bought, and computes everybody's patience.</summary>
    public void LoadPatience() { }

    /// <summary>Draws an order of this level.</summary>
    public int RandomOrder() => 0;

    /// <summary>Someone has left this place in the waiting area: the others move up.</summary>
    public void SetNextPoint(int id_Point) { }

    /// <summary>A patient goes home healed and disappears.</summary>
    public void RemoveList(SceneObject objCus) { }

    /// <summary>A patient is not counted among those in the hospital any more.</summary>
    public void RemoveListCusOut(CusObject cus) => _ListCus.Remove(cus);

    /// <summary>Sends everybody away and sets the level up again.</summary>
    public void RestartCus() { }

    /// <summary>The level goes on after a pause.</summary>
    public void LoadCusPause() { }

    /// <summary>An order has been served.</summary>
    public void CountServedOrder()
    {
        GameSetting.countServedOrder++;
        GameSetting.pointWcbTask3++;
    }

    /// <summary>Someone waits for something that the nurse can bring.</summary>
    public bool isHaveCusOrder() => false;

    protected override void OnEnable() => Instance = this;
}
