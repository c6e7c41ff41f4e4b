namespace Lumaren.Game;

/// <summary>What a player who knows the ward would tap next for an idle nurse: bring, put in, fetch, or clean.</summary>
internal static class Errand
{
    private static DevicesController Stations => DevicesController.Instance;

    private static NurseController Nurse => NurseController.Instance;

    public static Devices? Next()
    {
        if (Nurse is not { _l_End.Count: 0, nurseMovement: { isNurseBusy: false, isMoving: false } })
        {
            return null;
        }
        var wishes = InBeds().Concat(AtCounters()).Where(static wish => wish.Order != 0).ToList();
        return wishes.Find(static wish => Nurse.GetHaveOrder(wish.Order) || IsMetThere(wish.Order)).Place
            ?? Array.Find(Stations._Devices_All, IsWaitingForTray)
            ?? wishes.Select(static wish => Source(wish.Order)).FirstOrDefault(static station => station is not null)
            ?? Array.Find(Stations._Devices_Bed, static bed => bed is { isUnlock: true, isBedClean: true, isBedSoS: false });
    }

    private static IEnumerable<(Devices Place, int Order)> InBeds() =>
        from cus in CusController.Instance._ListCus
        where cus is { isSleep: true, isCheckOrder: true, isOutBed: false }
        let bed = Stations._Devices_Bed[cus.id_Bed]
        from order in bed.isCheckOxiFinish ? [OrderNumber.UsedBottle] : cus.Lst_IdOrder
        select ((Devices)bed, order);

    private static IEnumerable<(Devices Place, int Order)> AtCounters() =>
        from station in Stations._Devices_All
        from order in station switch
        {
            DevicesCheckup { _isCheckOrder: true } checkup => checkup.Lst_IdOrder,
            DevicesMedicineStore { _isCusOrder: true } store => store.Lst_IdOrder,
            _ => [],
        }
        select (station, order);

    /// <summary>A tap on the bed is enough: the patient goes to a machine that is free, or the nurse takes a sample or an empty bottle.</summary>
    private static bool IsMetThere(int order) => Orders.VisitOf(order) is > 0 and var machine
        ? Stations._Devices_All[machine] is { _isReady: false }
        : order is OrderNumber.BloodTest or OrderNumber.UsedBottle && Nurse.GetHaveOrder(0);

    /// <summary>The nurse carries a sample for this lab, or the empty bottle for the oxygen.</summary>
    private static bool IsWaitingForTray(Devices? station) => station switch
    {
        DevicesLab { _isWork: false } lab => Array.Exists(Nurse.nurseMovement._lstIDMedicine_Tray, lab.IsSample),
        DevicesOxi { _isReady: false } => Nurse.GetHaveOrder(OrderNumber.UsedBottle),
        _ => false,
    };

    /// <summary>The station where an order is to be had now, or where the nurse can put in what it is made from.</summary>
    private static Devices? Source(int order) => SterilizationArea.Instance?.With(order) ?? NurseSuggest.StationsFor(order) switch
    {
        [_, var machine] when Stations._Devices_All[machine] is { _isReady: true } => null,
        [_, var machine] when Nurse.GetHaveOrder(Orders.MadeFrom(order)) => Stations._Devices_All[machine],
        [var station, ..] when Stations._Devices_All[station] is { } found && found.Offers(order) => found,
        _ => null,
    };
}
