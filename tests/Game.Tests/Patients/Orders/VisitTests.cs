/*
 * Checks orders for which the patient goes to a machine instead of being brought something. A tap
 * on the order sign moves him there at once if the machine is free, and _isReady is true while
 * somebody is in it. Afterwards he is put back into his bed. Robots can fulfil the same orders, so
 * the tests also mix both ways and check that neither disturbs the other.
 */
namespace Lumaren.Game.Tests.Patients.Orders;

public sealed class VisitTests
{
    private const int Ultrasound = 2;
    private const int HeartTest = 11;

    [Fact]
    public void Patients_visit_a_machine_one_after_the_other()
    {
        using var ward = Bedside.WithPatientsInBed(change: static () => GameData.SetDataDoctor(1, 1), orders: Ultrasound);
        var (first, second) = (ward[0], ward[1]);
        ward.TapSign(first, "Doctor");
        ward.TapSign(second, "Doctor");
        ward.RunUntil(() => first.isCheckOrder && second.isCheckOrder);
        var machine = DevicesController.Instance.Get<DevicesCDFI>(Ultrasound)!;
        // The place in bed is noted before the visit, because the patient himself is moved to the
        // machine and must return exactly here.
        var bed = first.Object.Position;

        ward.TapSign(first, "Order");
        Assert.Equal((machine._PointCus.Position, true), (first.Object.Position, machine._isReady));
        ward.TapSign(second, "Order");
        // The machine is taken, so the tap only brings up a hint and the patient stays in bed.
        Assert.True(second._CusOrder.isCheckShowSuggest);

        ward.RunUntil(() => !first.isCheckOrder);
        // When the visit ends, three things must have happened together: he is back in bed, has
        // been charged the price of the machine, and has left it free for the next.
        Assert.Equal((bed, machine._Revenue, false), (first.Object.Position, first._CountCoinCus, machine._isReady));
        ward.TapSign(second, "Order");
        Assert.Equal(machine._PointCus.Position, second.Object.Position);
    }

    [Fact]
    public void Whoever_is_just_being_served_by_robots_goes_to_no_machine()
    {
        using var ward = Bedside.WithPatientsInBed(orders: Ultrasound);
        var cus = ward[0];
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isCheckOrder);
        cus.UseBoostRobotService(default);
        ward.TapSign(cus, "Order");
        ward.Run(1);
        // The robots were called first, so the tap that followed must not have occupied the
        // machine, and the order is fulfilled all the same.
        Assert.Equal((false, false), (cus.isCheckOrder, DevicesController.Instance.Get<DevicesCDFI>(Ultrasound)!._isReady));
    }

    [Fact]
    public void Robots_that_bring_a_heart_curve_leave_the_next_patient_in_the_machine()
    {
        using var ward = Bedside.WithPatientsInBed(change: static () => GameData.SetDataDoctor(1, 1), orders: HeartTest);
        // The test adds its own machine for this order, with the two points where it stands and
        // where the patient lies.
        ward.Add(new DevicesECG { Id_Devices = HeartTest, _PointDevices = new("stand"), _PointCus = new("lie", 0), _wordTime = 4 });
        var (first, second) = (ward[0], ward[1]);
        ward.TapSign(first, "Doctor");
        ward.TapSign(second, "Doctor");
        ward.RunUntil(() => first.isCheckOrder && second.isCheckOrder);
        ward.TapSign(first, "Order");
        // The curve of the first patient is finished but not yet handed over, so his order is
        // still open while the machine can take the second.
        ward.RunUntil(() => DevicesController.Instance._Devices_Bed[first.id_Bed]!.isFinish_ECG);

        DevicesController.Instance.LoadUseBootRobotServiceStart();
        first.UseBoostRobotService(default);
        ward.TapSign(second, "Order");
        ward.Run(0.6);
        Assert.False(first.isCheckOrder);
        // This wait is itself the check: it ends only if the second patient's visit was not cut
        // short when the robots served the first.
        ward.RunUntil(() => DevicesController.Instance._Devices_Bed[second.id_Bed]!.isFinish_ECG);
    }
}
