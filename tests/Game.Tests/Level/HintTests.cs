using Lumaren.Game.Tests.Patients;

namespace Lumaren.Game.Tests.Level;

public sealed class HintTests
{
    private static PointingHand Hand => World.Find<HintHand>()!.Object.Children.OfType<PointingHand>().Single();

    [Fact]
    public void A_hand_shows_a_hesitant_player_whom_to_tap()
    {
        using var ward = Ward.Full();
        ward[2].timeCus = 30;
        ward.Run(3.2);
        Assert.True(Hand.Active);
        Assert.InRange(Vector2.Distance(Hand.Position, ward[2].Object.Position), 0, 1.2f);
        ward.Run(3);
        Assert.False(Hand.Active);

        ward.Tap(ward[2]);
        ward.Tap(ward[3]);
        Assert.False(Hand.Active);
        // Both beds are taken: now a doctor is wanted.
        ward.Run(4);
        Assert.True(Hand.Active);
        Assert.InRange(Vector2.Distance(Hand.Position, ward[2].Object.Position), 0, 1.2f);
    }

    [Fact]
    public void The_hand_points_only_at_those_who_have_a_place_to_go()
    {
        using var ward = Ward.Full(level: 30);
        var (healthy, other, sick) = (ward[0], ward[1], ward[2]);
        (healthy.isNotSick, other.isNotSick, sick.isNotSick) = (true, true, false);
        (healthy.timeCus, other.timeCus, sick.timeCus) = (20, 21, 22);
        ward.Run(3.2);
        AssertHandAt(healthy);
        ward.Tap(healthy);
        ward.Run(3.2);
        AssertHandAt(sick);
        sick.timeCus = 0.1f;
        ward.Run(0.2);
        Assert.Equal((true, false), (sick.isLeave, Hand.Active));

        static void AssertHandAt(CusObject cus)
        {
            Assert.True(Hand.Active);
            Assert.InRange(Vector2.Distance(Hand.Position, cus.Object.Position), 0, 1.2f);
        }
    }

    [Fact]
    public void The_hand_waits_while_used_bottles_block_the_beds()
    {
        using var ward = Ward.Full();
        foreach (var bed in DevicesController.Instance._Devices_Bed)
        {
            bed?.LoadTubeOxi(true);
        }
        ward.Run(3.2);
        Assert.False(Hand.Active);
    }

    [Fact]
    public void An_emergency_needs_a_doctor_and_no_other_bed()
    {
        using var ward = EmergencyTests.Bay(60);
        ward.RunUntil(() => ward.Patients._ListCus.Exists(static cus => cus is { isSoS: true, isStartCusTimeWait: true }));
        foreach (var bed in DevicesController.Instance._Devices_Bed)
        {
            bed?.LoadTubeOxi(true);
        }
        ward.RunUntil(static () => Hand.Active);
        Assert.InRange(Vector2.Distance(Hand.Position, ward.Patients._ListCus.Find(static cus => cus.isSoS)!.Object.Position), 0, 1.2f);
    }

    [Fact]
    public void The_hand_leads_the_nurse_from_the_shelf_to_the_bed()
    {
        using var ward = new Ward(level: 1, static () => GameSetting.Cus = 1);
        ward.RunUntil(() => ward.Patients._ListCus is [{ isStartCusTimeWait: true }]);
        var cus = ward[0];
        ward.Tap(cus);
        ward.RunUntil(() => cus._CusOrder.isOderDoctor);
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isCheckOrder);
        var shelf = DevicesController.Instance._Devices_All[cus.Lst_IdOrder[0]]!;
        ward.RunUntil(static () => Hand.Active);
        Assert.InRange(Vector2.Distance(Hand.Position, shelf.Look.Middle), 0, 0.5f);

        ward.Tap(shelf);
        Assert.False(Hand.Active);
        ward.RunUntil(static () => Hand.Active);
        Assert.InRange(Vector2.Distance(Hand.Position, DevicesController.Instance._Devices_Bed[cus.id_Bed]!.Look.Middle), 0, 0.5f);
    }

    /// <summary>Patients in bed, at machines and at counters, emergencies and customers: somebody with endless time gets to all of them.</summary>
    [Theory]
    [InlineData(1, 30)]
    [InlineData(2, 75)]
    [InlineData(3, 145)]
    [InlineData(4, 215)]
    public void Whoever_taps_only_where_the_hand_points_heals_everybody(int hospital, int level)
    {
        using var ward = new Ward(level, hospital: hospital, change: static () =>
        {
            (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeWait, GameSetting.TimeDelayShowHandAnim) = (LevelMode.Patients, 12, 9999, 1);
            (GameSetting.Condition1, GameSetting.Condition2) = (0, 0);
        });
        for (var taps = 0; taps < 200 && GameSetting._CusFinishOrder < GameSetting.Cus; taps++)
        {
            ward.RunUntil(static () => Hand.Active || GameSetting._CusFinishOrder == GameSetting.Cus);
            ward.Tap(Hand);
        }
        Assert.Equal(GameSetting.Cus, GameSetting._CusFinishOrder);
    }
}
