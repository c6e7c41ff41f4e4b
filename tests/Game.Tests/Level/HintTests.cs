/*
 * Checks when the hint's pointing hand comes out, whom it points at and when it stays away. The
 * tests bring a ward into a known state, let game time pass through Run or RunUntil, and compare
 * the hand's place with that of a patient, a sign or a station. Taps and waits must follow each
 * other in the written order, since a tap starts the hint's delay again.
 */
using Lumaren.Game.Tests.Patients;

namespace Lumaren.Game.Tests.Level;

public sealed class HintTests
{
    /// <summary>
    /// Looked up afresh at each use; Single throws unless the hint has exactly one pointing hand
    /// among its children.
    /// </summary>
    private static PointingHand Hand => World.Find<HintHand>()!.Object.Children.OfType<PointingHand>().Single();

    /// <summary>Every tap begins the waiting anew.</summary>
    private static void Hesitate(Ward ward) => ward.Tap(DevicesController.Instance._Devices_All[StationNumber.Bin]!);

    [Fact]
    public void A_hand_shows_a_hesitant_player_whom_to_tap()
    {
        using var ward = Ward.Full();
        Hesitate(ward);
        ward[2].timeCus = 30;
        ward.Run(3.2);
        Assert.True(Hand.Active);
        Assert.InRange(Vector2.Distance(Hand.Position, ward[2].Object.Position), 0, 1.2f);
        // The hand also withdraws without a tap: it shows 3.2 seconds after the last one and is
        // gone at 6.2.
        ward.Run(3);
        Assert.False(Hand.Active);

        ward.Tap(ward[2]);
        ward.Tap(ward[3]);
        Assert.False(Hand.Active);
        // Both beds are taken: now a doctor is wanted.
        ward.Run(4);
        Assert.True(Hand.Active);
        Assert.InRange(Vector2.Distance(Hand.Position, ward[2]._CusOrder.ShownSign!.Position), 0, 0.7f);
    }

    [Fact]
    public void The_hand_points_only_at_those_who_have_a_place_to_go()
    {
        using var ward = Ward.Full(level: 30);
        // The hand takes the lowest timeCus that can be served. With 20, 21 and 22 it starts at
        // the healthy patient; once that one is tapped it passes over the other healthy one at 21
        // and goes to the sick one at 22.
        var (healthy, other, sick) = (ward[0], ward[1], ward[2]);
        (healthy.isNotSick, other.isNotSick, sick.isNotSick) = (true, true, false);
        (healthy.timeCus, other.timeCus, sick.timeCus) = (20, 21, 22);
        Hesitate(ward);
        ward.Run(3.2);
        AssertHandAt(healthy);
        ward.Tap(healthy);
        ward.Run(3.2);
        AssertHandAt(sick);
        // A tenth of a second is used up within the 0.2 that follow, so the patient leaves and the
        // hand goes with its target.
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

    /// <summary>Errands and emergencies are the player's own business.</summary>
    [Fact]
    public void The_hand_is_still_when_nobody_needs_a_bed_or_a_doctor()
    {
        using (var ward = WithAWish())
        {
            ward.Run(4);
            Assert.False(Hand.Active);
        }
        using (var ward = EmergencyTests.Bay(60))
        {
            ward.RunUntil(static () => CusController.Instance._ListCus.Exists(static cus => cus is { isSoS: true, isStartCusTimeWait: true }));
            foreach (var bed in DevicesController.Instance._Devices_Bed)
            {
                bed?.LoadTubeOxi(true);
            }
            ward.Run(4);
            Assert.False(Hand.Active);
        }
    }

    /// <summary>It only does so if it is asked to.</summary>
    [Fact]
    public void The_hand_can_lead_from_a_wish_to_its_station_and_back()
    {
        using var ward = WithAWish();
        var station = DevicesController.Instance._Devices_All[Orders.Find(ward[0].Lst_IdOrder.Single())!.Station]!;
        AssertHandComesTo(station.Object);
        ward.Tap(station);
        // The way back begins only when the nurse holds the wanted item; until then the station is
        // the target.
        ward.RunUntil(() => NurseController.Instance.GetHaveOrder(ward[0].Lst_IdOrder[0]));
        AssertHandComesTo(ward[0].Object);

        void AssertHandComesTo(SceneObject thing)
        {
            // The condition also does the asking: CheckOrder runs at each poll before the hand is
            // read, because wishes are not pointed at unasked.
            ward.RunUntil(static () =>
            {
                World.Find<HintHand>()!.CheckOrder();
                return Hand.Active;
            });
            Assert.InRange(Vector2.Distance(Hand.Position, thing.Position), 0, 1.2f);
        }
    }

    /// <summary>The only patient has seen the doctor, and asks for something.</summary>
    private static Ward WithAWish()
    {
        var ward = new Ward(level: 1, static () => GameSetting.Cus = 1);
        // The pattern fits a list of exactly one patient whose waiting has begun, so ward[0] is
        // valid from here on.
        ward.RunUntil(() => ward.Patients._ListCus is [{ isStartCusTimeWait: true }]);
        ward.Tap(ward[0]);
        ward.RunUntil(() => ward[0]._CusOrder.isOderDoctor);
        ward.TapSign(ward[0], "Doctor");
        ward.RunUntil(() => ward[0].isCheckOrder);
        return ward;
    }
}
