/*
 * Checks the queue at the pharmacy, which runs beside the patients of the ward and shares the
 * nurse, her tray and the coin counters with them. Rainford sets up a quiet level, the store fills
 * its queue by itself, and the tests serve the customer at the window with a tap or with the
 * robots' boost. A served thing turns into 0 in the order list, and the customer pays and leaves
 * when all of it is served.
 */
using Lumaren.Game.Tests.Patients;

namespace Lumaren.Game.Tests.Stations;

/// <summary>The second line, at the pharmacy's window.</summary>
public sealed class PharmacyTests
{
    private static DevicesMedicineStore Store => DevicesMedicineStore.Instance!;

    private static int[] Tray => NurseController.Instance.nurseMovement._lstIDMedicine_Tray;

    [Fact]
    public void Four_wait_in_the_street_and_whoever_is_served_pays_and_makes_room()
    {
        using var ward = Rainford(level: 140);
        Assert.Empty(Store._ListCus);
        ward.RunUntil(static () => Store is { _isCusOrder: true, _ListCus.Count: 4 });
        // Three more seconds bring no fifth customer, so four is the limit of the queue.
        ward.Run(3);
        Assert.Equal(4, Store._ListCus.Count);

        // The customer wants thing 1 twice and the tray holds it once. The 1 is handed over,
        // giving the order 0 and 1; the 3 is not wanted, and nobody has finished yet.
        Ask(1, 1);
        (Tray[0], Tray[1]) = (1, 3);
        ward.Tap(Store);
        ward.RunUntil(static () => Tray[0] == 0);
        Assert.Equal([0, 1], Store.Lst_IdOrder);
        Assert.Equal(0, GameSetting._CusFinishOrder);

        // Both things wanted are number 1, so the price of station 1 counts twice in the sum
        // below.
        var (first, price) = (Store._ListCus[0], DevicesController.Instance._Devices_All[1]!._Revenue);
        Tray[0] = 1;
        ward.Run(1.5);
        ward.Tap(Store);
        ward.RunUntil(static () => GameSetting._CusFinishOrder == 1);
        Assert.Equal(2 * price + GameSetting.CoinCusFinishBed, GameSetting._CoinCusFinish);
        ward.RunUntil(() => !Store._ListCus.Contains(first));
        ward.RunUntil(static () => Store is { _isCusOrder: true, _ListCus.Count: 4 });
    }

    [Fact]
    public void Nobody_at_the_window_has_a_twin_in_the_ward()
    {
        using var ward = Rainford(level: 140);
        // The 500 set by Rainford would keep the ward nearly empty, and this needs four patients
        // there as well.
        GameSetting.TimeInit = 4;
        ward.RunUntil(static () =>
        {
            // Stands inside the condition so that it is checked again while both groups grow, and
            // not just once at the end.
            Assert.Distinct([.. CusController.Instance._ListCus.Select(static cus => cus.idPatient), .. Store._ListCus.Select(static customer => customer.idPatient)]);
            return Store._ListCus.Count == 4 && CusController.Instance._ListCus.Count == 4;
        });
    }

    [Fact]
    public void On_the_first_day_a_customer_comes_before_the_first_wave()
    {
        using var ward = Rainford(level: 119);
        // One second is less than the two of TimeFirstCus, so the ward has no patient yet while
        // the store already has its customer.
        ward.Run(1);
        Assert.Single(Store._ListCus);
        Assert.Equal(1, CusController.Instance.MaxCusInit);
    }

    [Fact]
    public void The_helping_robots_serve_customers_too()
    {
        using var ward = Rainford(level: 140);
        ward.RunUntil(static () => Store._isCusOrder);
        GameSetting.Type = GoalType.Smiles;
        var isSpent = false;
        // No game time runs here: the boost reports that it was spent, and the customer counts as
        // served before the call returns.
        CusController.Instance.UseBootRobotService(default, () => isSpent = true);
        Assert.Equal((true, 1), (isSpent, GameSetting._CusFinishOrder));
        Assert.Equal((1, true), (GameSetting.totalSmile, Store.Object.Find("Smile")!.Active));
    }

    /// <summary>
    /// Replaces what the customer at the window wants, so there has to be one already.
    /// </summary>
    private static void Ask(params int[] things)
    {
        Store.Lst_IdOrder.Clear();
        Store.Lst_IdOrder.AddRange(things);
    }

    private static Ward Rainford(int level) => new(level, hospital: 3, change: static () =>
    {
        (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeWait, GameSetting.Condition1) = (LevelMode.Patients, 40, 900, 0);
        (GameSetting.ListCusWays, GameSetting.ListTimeInitWay, GameSetting.TimeInit, GameSetting.TimeFirstCus) = ([1], [1], 500, 2);
        (GameSetting.TimeStartSOS, GameSetting.Sos_time_init) = (1, [2]);
    });
}
