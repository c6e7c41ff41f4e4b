namespace Lumaren.Game;

// What a patient asks for during the stay, and how far it is.
public sealed partial class CusObject
{
    /// <summary>A ward without things for groups must not be asked for ever.</summary>
    private const int MostDraws = 100;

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

    /// <summary>Plans when the orders of the stay come.</summary>
    public void LoadOrder()
    {
        Lst_IdOrder = [];
        Lst_OrderCheck = [];
        (isNotSick, isSoS) = (Type_Cus == 1, Type_Cus == 2);
        var stay = TimeHospitalBed_Cus;
        (_Bed_Order1, _Bed_Order2, _Bed_Order3) = Cus_NumOrder switch
        {
            1 => (0.5f, 0, 0),
            2 => (0.5f, stay / 1.4f, 0),
            3 => (0.1f, stay / 3, 2 * stay / 3),
            _ => (0f, 0f, 0f),
        };
    }

    /// <summary>Draws what one order asks for.</summary>
    /// <param name="ListOrderGroup">Gets what is asked for.</param>
    /// <param name="IdOrder">The order, or 0 for any of this level.</param>
    /// <param name="ListOrder">What a group consists of, if that is not left to chance.</param>
    public void RandomOrderCus(List<int> ListOrderGroup, int IdOrder, List<int>? ListOrder)
    {
        for (var draws = 0; draws < MostDraws; draws++)
        {
            var order = IdOrder != 0 ? IdOrder : Ward.RandomOrder();
            if (Compose(order, ListOrderGroup, ListOrder))
            {
                return;
            }
        }
        Log.Warning("Nothing in this ward can be asked for in groups.");
    }

    /// <summary>Adds what an order consists of: itself, or the things of a group. False when the ward offers nothing of this group.</summary>
    internal static bool Compose(int order, List<int> into, List<int>? things = null)
    {
        var group = order switch
        {
            201 or 301 => GameSetting.Group1,
            202 or 302 => GameSetting.Group2,
            203 or 303 => GameSetting.Group3,
            _ => null,
        };
        if (group is null)
        {
            into.Add(order);
            return true;
        }
        return RandomGroup(group, order / 100, into, things);
    }

    /// <summary>Adds what a group consists of. False when the ward offers nothing of this group.</summary>
    private static bool RandomGroup(List<int> ListGroup, int Count, List<int> ListOrderGroup, List<int>? ListOrder)
    {
        if (ListOrder is { Count: > 0 })
        {
            ListOrderGroup.AddRange(ListOrder);
            return true;
        }
        if (ListGroup.Count == 0)
        {
            return false;
        }
        for (var i = 0; i < Count; i++)
        {
            ListOrderGroup.Add(ListGroup[Chance.Range(0, ListGroup.Count)]);
        }
        return true;
    }

    /// <summary>The order has been served: the stay goes on until the next one.</summary>
    public void MarkPassedOrders()
    {
        isOrderDone_1 |= _Bed_Order1 <= timeBed;
        isOrderDone_2 |= _Bed_Order2 <= timeBed;
        isOrderDone_3 |= _Bed_Order3 <= timeBed;
        isCheckOrder = false;
    }
}
