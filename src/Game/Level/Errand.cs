namespace Lumaren.Game;

/// <summary>What a player who knows the ward would tap next for an idle nurse: bring, fetch, or clean.</summary>
internal static class Errand
{
    private static DevicesController Stations => DevicesController.Instance;

    public static Devices? Next()
    {
        if (NurseController.Instance is not { _l_End.Count: 0, nurseMovement: { isNurseBusy: false, isMoving: false } })
        {
            return null;
        }
        var customer = DevicesMedicineStore.Instance is { _isCusOrder: true } store ? store : null;
        var asking = CusController.Instance._ListCus.FindAll(static cus => cus is { isSleep: true, isCheckOrder: true, isOutBed: false });
        return BedOf(asking.Find(static cus => cus.Lst_IdOrder.Exists(IsCarried)))
            ?? (customer?.Lst_IdOrder.Exists(IsCarried) == true ? customer : null)
            ?? asking.SelectMany(static cus => cus.Lst_IdOrder).Concat(customer?.Lst_IdOrder ?? []).Select(Source).FirstOrDefault(static station => station is not null)
            ?? Array.Find(Stations._Devices_Bed, static bed => bed is { isUnlock: true, isBedClean: true, isBedSoS: false });
    }

    private static bool IsCarried(int order) => order != 0 && NurseController.Instance.GetHaveOrder(order);

    private static DevicesBed? BedOf(CusObject? cus) => cus is null ? null : Stations._Devices_Bed[cus.id_Bed];

    /// <summary>The station where an order is to be had now.</summary>
    private static Devices? Source(int order) => SterilizationArea.Instance?.With(order) ??
        (NurseSuggest.StationsFor(order) is [var station, ..] && Stations._Devices_All[station] is { } found && found.Offers(order) ? found : null);
}
