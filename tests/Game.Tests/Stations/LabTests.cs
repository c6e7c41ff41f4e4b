/*
 * Runs the lab, the evaluation machine, the records desk and the heart scanner through their work
 * and checks what the nurse can fetch from them. A test opens a ward, files orders, starts the
 * work by a direct call, a tap or a visit of the nurse, and then lets game time pass the station's
 * work time. Results are numbers that carry the sickness or record as their last digit: sample 100
 * for sickness 3 becomes 103, and record 2 becomes 72. Nurse, tray and stations are shared through
 * instances, so the ward is opened before any station is placed.
 */
using Lumaren.Game.Tests.Patients;
using Lumaren.Game.Tests.Patients.Orders;
using static Lumaren.Game.Tests.Staff.Rounds;

namespace Lumaren.Game.Tests.Stations;

/// <summary>Stations that the first hospital does not have.</summary>
public sealed class LabTests
{
    [Fact]
    public void Samples_of_one_run_become_results_and_those_taken_meanwhile_wait_for_the_next()
    {
        using var ward = Bedside.WithPatientsInBed(sickness: 3);
        var (first, second) = (ward[0], ward[1]);
        var lab = Lab();
        lab.AddOrder(100, 3, first._CusOrder);
        ward.Run(0.1);
        var sign = lab.Object.Find("Notice")!;
        Assert.True(sign.Active);
        lab.HandIn(100);
        ward.Run(1);
        Assert.False(sign.Active);
        // This order arrives one second into a run that began with HandIn, so it must stay in
        // Lst_IdOrder until samples are handed in again.
        lab.AddOrder(100, 3, second._CusOrder);
        // 1 + 3.2 = 4.2 seconds since the samples were handed in, just past the lab's work time of
        // 4.
        ward.Run(3.2);
        Assert.Equal([103], lab.Lst_IDMedicine);
        Assert.Equal([103], lab.Lst_IdOrder);
        Assert.False(lab._isWork);
        Assert.True(first._CusOrder.Object.Find("Order")!.Active);
        Assert.False(second._CusOrder.Object.Find("Order")!.Active);

        lab.HandIn(100);
        ward.Run(4.2);
        Assert.Equal([103, 103], lab.Lst_IDMedicine);
        // Two equal results lie there, and taking one must leave the other.
        lab.ResetQTest(103);
        Assert.Equal([103], lab.Lst_IDMedicine);
    }

    [Fact]
    public void The_robot_boost_leaves_nothing_behind_in_the_lab()
    {
        using var ward = Bedside.WithPatientsInBed();
        var lab = Lab();
        lab.AddOrder(100, 1, ward[0]._CusOrder);
        lab.HandIn(100);
        // One sample is in work and this one is merely asked for, so the boost has to clear both
        // kinds.
        lab.AddOrder(100, 2, ward[1]._CusOrder);
        DevicesController.Instance.LoadUseBootRobotServiceStart();
        // Six seconds exceed the work time of 4; a run that the boost had failed to stop would
        // have delivered 101 by now.
        ward.Run(6);
        Assert.False(lab._isWork);
        Assert.Empty(lab.Lst_IdOrder);
        Assert.Empty(lab.Lst_IDMedicine);
    }

    [Fact]
    public void No_sample_is_taken_from_whom_a_robot_serves()
    {
        using var ward = Bedside.WithPatientsInBed(orders: OrderNumber.CloserTest);
        Lab();
        var cus = ward[0];
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isCheckOrder);
        // Set after the order has appeared, so that the nurse's visit meets an open order whose
        // patient is already being served.
        cus.isAnimServe = true;
        // Beds are numbered from 1, hence the - 1. The visit itself succeeds, but the order stays
        // and the tray keeps zeros, which are its empty places.
        Assert.True(ward.Visit(StationNumber.FirstBed - 1 + cus.id_Bed));
        Assert.Equal([OrderNumber.CloserTest], cus.Lst_IdOrder);
        Assert.All(Nurse._lstIDMedicine_Tray, static item => Assert.Equal(0, item));
    }

    [Fact]
    public void Some_samples_go_on_to_a_technician_who_walks_to_the_machine_and_back()
    {
        using var ward = Bedside.WithPatientsInBed();
        // Rest and work place lie 4 apart, so a speed of 2 makes each way last two seconds.
        GameSetting.SpeedDoctorNPC = 2;
        var rest = new Spot("rest", 0);
        var machine = ward.Add(new DevicesEvaluateTest
        {
            Id_Devices = 31,
            _PointDevices = new("stand"),
            _wordTime = 3,
            Technician = new Assistant("pharmacist", rest),
            RestPlace = rest,
            WorkPlace = new Spot("work", 0) { LocalPosition = new(4, 0) },
        });
        var lab = Lab();
        lab.AddOrder(250, 2, ward[0]._CusOrder);
        lab.HandIn(250);
        ward.RunUntil(() => lab.Lst_IDMedicine.Count > 0);
        // Sample 250 of sickness 2 leaves the lab as 252 and is at once an order at the evaluation
        // machine, which turns it into 352.
        Assert.Equal([252], machine.Lst_IdOrder);
        machine.HandIn(252);
        // Two seconds there, three of work, two back.
        ward.Run(6.9);
        Assert.True(machine._isWork);
        // 6.9 seconds were just short of the full 7, and 7.3 are past them: the result counts when
        // the technician is back, not when the work ends.
        ward.Run(0.4);
        Assert.Equal([352], machine.Lst_IDMedicine);
        Assert.Empty(machine.Lst_IdOrder);
    }

    [Fact]
    public void Records_are_written_in_the_order_in_which_they_were_asked_for()
    {
        using var ward = Begin();
        var desk = Replace(new DevicesMedicalRecord { Id_Devices = 7, _PointDevices = PointOf(7), _wordTime = 2 });
        desk.AddOrder(2);
        desk.AddOrder(4);
        Assert.True(ward.Visit(7));
        // One visit yields one record, so two are needed; they fill the tray from its first place
        // in the order of asking.
        Assert.True(ward.Visit(7));
        Assert.Equal([72, 74, 0, 0], Nurse._lstIDMedicine_Tray);
        Assert.False(desk._isWork);

        desk.AddOrder(1);
        ward.Send(7);
        // The boost comes while a record is being written and the nurse is tied to the desk. It
        // must release both, or she would wait for a record that nobody needs.
        ward.RunUntil(() => desk._isReady);
        DevicesController.Instance.LoadUseBootRobotServiceStart();
        Assert.Equal((false, false), (Nurse.isNurseBusy, desk._isWork));
    }

    [Fact]
    public void The_heart_test_is_taken_until_its_curve_has_been_served()
    {
        using var ward = Bedside.WithPatientsInBed(sickness: 3, orders: 11);
        var scanner = ward.Add(new DevicesECG { Id_Devices = 11, _PointDevices = new("stand"), _PointCus = new("lie", 0), _wordTime = 4 });
        var cus = ward[0];
        var bed = cus.Object.Position;
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isCheckOrder);
        ward.TapSign(cus, "Order");
        // The tap has its effect without any game time in between: the scanner is taken and the
        // patient lies on it.
        Assert.Equal((true, scanner._PointCus.Position), (scanner._isReady, cus.Object.Position));
        ward.Run(4.2);
        Assert.Equal((true, 113), (scanner._isFinish, scanner.id_Medicine));
        ward.Run(0.5);
        Assert.Equal(bed, cus.Object.Position);
        // The finished curve replaces the order for the test, so the patient now asks for 113,
        // made of order 11 and sickness 3.
        Assert.Equal([113], cus.Lst_IdOrder);
        // Taking the curve clears _isFinish but not _isReady. The scanner stays reserved, even
        // five seconds later, until ServeECGFinish releases it.
        scanner.NurseTakeDevicesECG();
        ward.Run(5);
        Assert.Equal((true, false), (scanner._isReady, scanner._isFinish));
        cus.ServeECGFinish();
        Assert.False(scanner._isReady);
        // Who is in bed already, does not arrive there.
        Assert.Equal(Vector2.One, cus.Object.LocalScale);
    }

    /// <summary>One record at a time, and four results.</summary>
    [Fact]
    public void What_is_ready_for_the_nurse_lies_there_until_she_takes_it()
    {
        using var ward = new Ward(level: 100, hospital: 2, change: static () => GameSetting.TimeFirstCus = 0);
        ward.RunUntil(() => ward.Patients._ListCus.Count > 0);
        var desk = DevicesController.Instance.Get<DevicesMedicalRecord>(StationNumber.RecordsDesk)!;
        desk.AddOrder(2);
        desk.AddOrder(4);
        // Two records are asked for, but the desk shows the first alone; 74 appears when 72 is
        // done with.
        Assert.Equal([72], Seen());
        desk.StartMedicalRecord();
        Assert.Empty(Seen());
        ward.RunUntil(() => desk._isFinish);
        Assert.Equal([72], Seen());
        ward.RunUntil(() => !desk._isReady);
        Assert.Equal([74], Seen());
        // Clears the desk, since 74 would otherwise turn up among the lab's results below.
        desk.LoadInfo();

        var lab = DevicesController.Instance.Get<DevicesCounterTest>(StationNumber.Lab)!;
        // Five samples for four places: 103, 101, 102 and 105 are laid out first, and 104 waits
        // until 103 is taken away.
        foreach (var sickness in (ReadOnlySpan<int>)[3, 1, 2, 5, 4])
        {
            lab.AddOrder(OrderNumber.BloodSample, sickness, ward[0]._CusOrder);
        }
        lab.HandIn(OrderNumber.BloodSample);
        ward.RunUntil(() => !lab._isWork);
        Assert.Equal([101, 102, 103, 105], Seen());
        lab.ResetQTest(103);
        Assert.Equal([101, 102, 104, 105], Seen());
        lab.LoadInfo();
        Assert.Empty(Seen());

        // Draws the whole world and reports which item pictures are in it. The answer follows the
        // order of the list here and not that of drawing, so the expected arrays are sorted by
        // number.
        static IEnumerable<int> Seen()
        {
            var batch = new DrawBatch();
            World.Current.Draw(batch);
            var corners = batch.Vertices.ToArray().Select(static corner => corner.Uv).ToHashSet();
            return ((IEnumerable<int>)[71, 72, 73, 74, 75, 101, 102, 103, 104, 105]).Where(item =>
            {
                var uv = Pictures.Get($"items/{item}-carried").Regions[0].Uv;
                // An item counts as seen when the bottom left corner of its picture region is
                // among the texture coordinates drawn.
                return corners.Contains(new(uv.Left, uv.Bottom));
            });
        }
    }

    private static DevicesCounterTest Lab() => PutLab(workTime: 4);
}
