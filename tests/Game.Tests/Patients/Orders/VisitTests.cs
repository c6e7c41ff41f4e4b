namespace Lumaren.Game.Tests.Patients.Orders;

public sealed class VisitTests
{
    private const int Ultrasound = 2;

    [Fact]
    public void Patients_visit_a_machine_one_after_the_other()
    {
        using var ward = Bedside.WithPatientsInBed(change: static () => GameData.SetDataDoctor(1, 1), orders: Ultrasound);
        var (first, second) = (ward[0], ward[1]);
        ward.TapSign(first, "Doctor");
        ward.TapSign(second, "Doctor");
        ward.RunUntil(() => first.isCheckOrder && second.isCheckOrder);
        var machine = DevicesController.Instance.Get<DevicesCDFI>(Ultrasound)!;
        var bed = first.Object.Position;

        ward.TapSign(first, "Order");
        Assert.Equal((machine._PointCus.Position, true), (first.Object.Position, machine._isReady));
        ward.TapSign(second, "Order");
        Assert.True(second._CusOrder.isCheckShowSuggest);

        ward.RunUntil(() => !first.isCheckOrder);
        Assert.Equal((bed, machine._Revenue, false), (first.Object.Position, first._CountCoinCus, machine._isReady));
        ward.TapSign(second, "Order");
        Assert.Equal(machine._PointCus.Position, second.Object.Position);
    }
}
