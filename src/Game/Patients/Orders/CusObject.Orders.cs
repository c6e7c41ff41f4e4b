namespace Lumaren.Game;

// What a patient asks for during the stay, and how far it is.
public sealed partial class CusObject
{
    /// <summary>What is still to be served now; a served one is 0 until it is taken out.</summary>
    public List<int> Lst_IdOrder = [];

    /// <summary>What is still to be served at a checkup.</summary>
    public List<int> Lst_OrderCheck = [];

    /// <summary>The orders of the stay.</summary>
    public List<int> LstOrder1 = [];

    /// <inheritdoc cref="LstOrder1"/>
    public List<int> LstOrder2 = [];

    /// <inheritdoc cref="LstOrder1"/>
    public List<int> LstOrder3 = [];

    /// <summary>Seconds that the stay in bed takes, orders not counted.</summary>
    public float TimeHospitalBed_Cus;

    /// <summary>Seconds of the stay that have passed.</summary>
    public float timeBed;

    /// <summary>When in the stay the orders come; 0 for none.</summary>
    public float _Bed_Order1;

    /// <inheritdoc cref="_Bed_Order1"/>
    public float _Bed_Order2;

    /// <inheritdoc cref="_Bed_Order1"/>
    public float _Bed_Order3;

    public bool isOrderDone_1;
    public bool isOrderDone_2;
    public bool isOrderDone_3;

    /// <summary>An order is open: the stay does not go on.</summary>
    public bool isCheckOrder;

    /// <summary>Real time at which the open order came.</summary>
    public double startOrderTime;

    /// <summary>Coins collected during the treatment, paid at its end.</summary>
    public int _CountCoinCus;

    /// <summary>The robot boost is serving this patient.</summary>
    public bool isAnimServe;
}
