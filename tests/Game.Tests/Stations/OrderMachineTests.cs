/*
 * Checks a machine that seats a patient, waits for the nurse to bring a tool, works for about
 * eight seconds and then sends the patient back to bed. The tests tap the doctor's sign first,
 * because the order sign comes after the examination, and then the order sign, which leads to the
 * machine. From there either FinishOrder or the robots' boost ends the order. The machine holds
 * one patient in _cus, and _isNurseTake tells that it waits for the tool.
 */
using Lumaren.Game.Tests.Patients;
using Lumaren.Game.Tests.Patients.Orders;

namespace Lumaren.Game.Tests.Stations;

public sealed class OrderMachineTests
{
    [Fact]
    public void It_works_only_with_what_the_nurse_brings_and_is_paid_for_both()
    {
        using var ward = Bedside.WithPatientsInBed(orders: 23);
        var machine = AddMachine(ward);
        var cus = ward[0];
        var bed = cus.Object.Position;
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isCheckOrder);
        ward.TapSign(cus, "Order");
        ward.RunUntil(() => machine._isNurseTake);
        // Nearly twice the work time, and still nothing is finished: the clock does not start
        // before the tool is there.
        ward.Run(15);
        Assert.True(cus.isCheckOrder);

        machine.FinishOrder();
        ward.Run(7.9);
        Assert.True(cus.isCheckOrder);
        // 7.9 + 0.2 = 8.1 seconds, so the work ends at about eight.
        ward.Run(0.2);
        Assert.Equal((false, bed, 20 + 14), (cus.isCheckOrder, cus.Object.Position, cus._CountCoinCus));
    }

    [Fact]
    public void It_takes_one_patient_after_the_other_until_the_robots_help()
    {
        using var ward = Bedside.WithPatientsInBed(change: static () => GameData.SetDataDoctor(1, 1), orders: 23);
        var machine = AddMachine(ward);
        var (first, second) = (ward[0], ward[1]);
        var bed = first.Object.Position;
        ward.TapSign(first, "Doctor");
        ward.TapSign(second, "Doctor");
        ward.RunUntil(() => first.isCheckOrder && second.isCheckOrder);
        ward.TapSign(first, "Order");
        ward.TapSign(second, "Order");
        ward.Run(0.5);
        Assert.Equal((first, true, true), (machine._cus, machine._isNurseTake, second._CusOrder.isCheckShowSuggest));

        // The boost helps the one who is waiting. The hint goes, but the machine must stay with
        // the first patient.
        second.UseBoostRobotService(default);
        ward.Run(0.6);
        Assert.Equal((false, false, true), (second.isCheckOrder, second._CusOrder.isCheckShowSuggest, machine._isNurseTake));
        // Now it helps the one who is seated, so the machine has to be released as well and the
        // patient returned to bed.
        first.UseBoostRobotService(default);
        ward.Run(0.6);
        Assert.Equal((false, false, bed), (first.isCheckOrder, machine._isNurseTake, first.Object.Position));
    }

    private static DevicesAnOrder AddMachine(Ward ward)
    {
        var machine = ward.Add(new DevicesAnOrder
        {
            Id_Devices = 30,
            _ID_TableDevices = 2,
            _ID_TableRevenue = 4,
            _PointDevices = new("stand"),
            _PointCusStart = new("in", 0),
            _PointCus = new("seat", 0),
        });
        machine._PointCus.Position = new(1, 0);
        return machine;
    }
}
