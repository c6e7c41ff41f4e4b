using Lumaren.Game.Tests.Patients.Orders;

namespace Lumaren.Game.Tests.Stations;

public sealed class OrderMachineTests
{
    [Fact]
    public void It_works_only_with_what_the_nurse_brings_and_is_paid_for_both()
    {
        using var ward = Bedside.WithPatientsInBed(orders: 23);
        var machine = ward.Add(new DevicesAnOrder
        {
            Id_Devices = 30,
            _ID_TableDevices = 2,
            _ID_TableRevenue = 4,
            _PointDevices = new("stand"),
            _PointCusStart = new("in", 0),
            _PointCus = new("seat", 0),
        });
        var cus = ward[0];
        var bed = cus.Object.Position;
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isCheckOrder);
        ward.TapSign(cus, "Order");
        ward.RunUntil(() => machine._isNurseTake);
        ward.Run(15);
        Assert.True(cus.isCheckOrder);

        machine.FinishOrder();
        ward.Run(7.9);
        Assert.True(cus.isCheckOrder);
        ward.Run(0.2);
        Assert.Equal((false, bed, 20 + 14), (cus.isCheckOrder, cus.Object.Position, cus._CountCoinCus));
    }
}
