/*
 * Checks what the nurse hands over at the beds and at the counter, what she keeps when she can do
 * nothing, and which hints lead to missing things. At a sickbed the path is the same each time:
 * the doctor examines the patient until isCheckOrder is set, Carry fills the tray, and Visit walks
 * her there and tells whether she could do something. Tray, stations and counts are reached
 * through shared controllers and settings, so each test builds its ward before it touches them.
 */
using Lumaren.Game.Tests.Patients;
using Lumaren.Game.Tests.Patients.Orders;
using static Lumaren.Game.Tests.Staff.Rounds;

namespace Lumaren.Game.Tests.Staff;

public sealed class ServingTests
{
    [Theory]
    [InlineData(new[] { 1, 3 }, new[] { 3, 1 }, new int[0], new[] { 0, 0 }, 2)]
    [InlineData(new[] { 5, 5 }, new[] { 5, 0 }, new[] { 5 }, new[] { 0, 0 }, 1)]
    [InlineData(new[] { 1, 5 }, new[] { 3, 3 }, new[] { 1, 5 }, new[] { 3, 3 }, 0)]
    public void A_patient_gets_what_was_ordered_and_no_more(int[] orders, int[] tray, int[] ordersLeft, int[] trayLeft, int served)
    {
        using var ward = Bedside.WithPatientsInBed(orders: orders);
        var cus = ward[0];
        // The doctor comes first: the test above the tray waits for isCheckOrder, because without
        // a doctor the nurse hands over nothing.
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isCheckOrder);
        Carry(tray);
        // Bed 1 is station 15, hence the 14. For orders 5, 5 and a single 5 on the tray, one wish
        // is met, one 5 stays ordered and the visit still counts as useful.
        Assert.Equal(served > 0, ward.Visit(cus.id_Bed + 14));
        Assert.Equal(ordersLeft, cus.Lst_IdOrder);
        Assert.Equal(trayLeft, Nurse._lstIDMedicine_Tray);
        Assert.Equal(served, GameSetting.MissionPoints[5]);
    }

    [Fact]
    public void Without_a_doctor_she_keeps_her_tray()
    {
        using var ward = Bedside.WithPatientsInBed(orders: [1]);
        Carry(1);
        NurseController.Instance.AddStation(DevicesController.Instance._Devices_Bed[ward[0].id_Bed]!);
        // The dismay itself ends the wait, and the 1 must still lie in the first of the two slots.
        ward.RunUntil(static () => Nurse.anmin.Playing(0) == "OhNo");
        Assert.Equal([1, 0], Nurse._lstIDMedicine_Tray);
    }

    [Theory]
    [InlineData(0, 3, "TutorialGamePlay/Tut_full tray_bin")]
    [InlineData(1, 3, "TutorialGamePlay/Tut_full tray")]
    [InlineData(0, 253, "TutorialGamePlay/Tut_full tray")]
    public void With_a_full_tray_the_bin_helps_unless_nothing_may_be_thrown_away(int isKept, int item, string words)
    {
        using var ward = new Ward();
        GameSetting.Condition2 = isKept;
        // Two equal things fill the two slots, so station 1 has no room for what it gives. The bin
        // is named for thing 3 while Condition2 is 0, but not for 253.
        Carry(item, item);
        NurseController.Instance.AddStation(DevicesController.Instance._Devices_All[1]!);
        ward.RunUntil(static () => ClearBedController.Instance is not null);
        ward.Run(0.1);
        Assert.Equal(words, ClearBedController.Instance!.Object.FindAll<Label>().Single().Term);
    }

    [Fact]
    public void A_sample_goes_to_the_lab_and_its_result_is_ordered()
    {
        using var ward = Bedside.WithPatientsInBed(sickness: 3, orders: [4, 25]);
        var lab = PutLab();
        var cus = ward[0];
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isCheckOrder);
        Carry(4, 0);
        // The 4 leaves the tray and 250 takes its slot. In the same visit the patient's 25 gives
        // way to 353, and 253 is ordered at the lab, which therefore has to stand there
        // beforehand.
        Assert.True(ward.Visit(cus.id_Bed + 14));
        Assert.Equal([250, 0], Nurse._lstIDMedicine_Tray);
        Assert.Equal([353], cus.Lst_IdOrder);
        Assert.Equal([253], lab.Lst_IdOrder);
    }

    [Fact]
    public void A_sample_stands_at_the_bed_until_the_nurse_takes_it()
    {
        using var ward = Bedside.WithPatientsInBed(sickness: 3, orders: OrderNumber.CloserTest);
        PutLab();
        var cus = ward[0];
        var bed = StationNumber.FirstBed - 1 + cus.id_Bed;
        var tube = DevicesController.Instance._Devices_All[bed]!.Object.Find("TestTube")!;
        ward.TapSign(cus, "Doctor");
        Assert.False(tube.Active);
        ward.RunUntil(() => cus.isCheckOrder);
        Assert.True(tube.Active);
        // Nothing is put on the tray for this visit: taking the tube is useful work by itself.
        Assert.True(ward.Visit(bed));
        Assert.False(tube.Active);
    }

    [Fact]
    public void At_the_counter_each_thing_serves_one_wish()
    {
        using var ward = Ward.Full(level: 23);
        GameSetting.List_ID_OrderCheckUp.Clear();
        var cus = ward[0];
        cus.isNotSick = true;
        cus.Lst_OrderCheck = [3, 3];
        ward.Tap(cus);
        Carry(3, 1);
        Assert.True(ward.Visit(13));
        // Two wishes for 3 meet one 3, so one wish stays open and the 1 is left alone. The order
        // closes with the second 3.
        Assert.Equal([0, 1], Nurse._lstIDMedicine_Tray);
        Assert.True(DevicesController.Instance.Get<DevicesCheckup>(13)!._isCheckOrder);
        Assert.False(ward.Visit(13));
        Carry(3, 0);
        Assert.True(ward.Visit(13));
        Assert.False(DevicesController.Instance.Get<DevicesCheckup>(13)!._isCheckOrder);
        // Mission points count the two things, countServedOrder the one finished order.
        Assert.Equal((2, 1), (GameSetting.MissionPoints[5], GameSetting.countServedOrder));
    }

    // Rings show where missing things are, and also where they are made from.
    [Theory]
    [InlineData(1, new[] { 1 })]
    [InlineData(8, new[] { 4, 8 })]
    [InlineData(103, new int[0])]
    [InlineData(300, new int[0])]
    public void Rings_show_where_missing_things_are(int order, int[] stations)
    {
        using var ward = Begin();
        Nurse._NurseSuggest.NotificationOrder([order]);
        Assert.Equal(stations, Ringed());
        // The rings go away by themselves within 4.5 seconds.
        ward.Run(4.5);
        Assert.Empty(Ringed());
    }

    [Fact]
    public void Rings_lead_back_to_the_tools_once_the_clean_one_is_taken()
    {
        using var ward = Begin();
        var steriliser = DevicesController.Instance.Get<DevicesNeedlesPasteurize>(8)!;
        steriliser.StartNeedlesPasteurize();
        ward.Run(30);
        Assert.Equal(1, steriliser._Min);
        // Taking the clean tool empties the steriliser again, so a new one has to start at station
        // 4.
        steriliser.TakeNeedlesPasteuriz();
        Nurse._NurseSuggest.NotificationOrder([8]);
        Assert.Equal([4, 8], Ringed());
    }

    /// <summary>
    /// Follows the order of _Devices_All, which is why 4 is expected before 8, and passes over
    /// empty places. The query runs anew whenever its result is read.
    /// </summary>
    private static IEnumerable<int> Ringed() => DevicesController.Instance._Devices_All
        .Where(static station => station?.Object.Find("StationRing") is { } ring && ring.Exists())
        .Select(static station => station!.Id_Devices);
}
