/*
 * Follows a patient's time in bed: when orders fall due, how the stay halts for a doctor and for
 * things, and what is paid at the end. The clock is timeBed, which moves on only when nothing is
 * awaited. Bedside brings the patients to bed, and Serve hands over one thing at a time as the
 * nurse would. The last test checks how order numbers become lists of things.
 */
namespace Lumaren.Game.Tests.Patients.Orders;

public sealed class StayTests
{
    [Fact]
    public void Orders_are_spread_over_the_stay()
    {
        using var ward = Ward.Full();
        var cus = ward[0];
        cus.TimeHospitalBed_Cus = 7;
        // For a stay of 7, three orders come near the start and after each third, at 0.1, 2.33 and
        // 4.67. Two come at 0.5 and 5, one at 0.5, and unused places stay 0.
        foreach (var (orders, first, second, third) in new[] { (0, 0, 0, 0), (1, 0.5f, 0, 0), (2, 0.5f, 5, 0), (3, 0.1f, 7 / 3f, 14 / 3f) })
        {
            cus.Cus_NumOrder = orders;
            cus.LoadOrder();
            Assert.Equal((first, second, third), (cus._Bed_Order1, cus._Bed_Order2, cus._Bed_Order3));
        }
    }

    [Fact]
    public void A_patient_gets_a_doctor_and_all_that_was_asked_for_then_pays_and_goes_home()
    {
        using var ward = Bedside.WithPatientsInBed(change: static () => GameSetting.Type = GoalType.Coins, orders: [1, 5]);
        var cus = ward[0];
        Assert.Equal(2 * GameSetting.CoinBed, GameSetting._CoinCusFinish);
        ward.Run(5);
        // Without a doctor the stay does not begin, however long the patient lies there.
        Assert.Equal(0, cus.timeBed);

        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isCheckOrder);
        ward.Run(5);
        // The only order falls due at 0.5 and stops the clock there, although five more seconds
        // have passed.
        Assert.Equal(0.5, cus.timeBed, 0.05);

        cus.Serve();
        ward.Run(1);
        // The order consists of two things, so it is still open after the first. Once the second
        // is handed over it counts as one served order, not two.
        Assert.True(cus.isCheckOrder);
        cus.Serve();
        Assert.Equal(1, GameSetting.countServedOrder);
        var earned = cus._CountCoinCus;
        Assert.True(earned > 0);

        ward.RunUntil(() => cus.isOutBed);
        // Both patients paid for their beds, but only this one has been healed, so his order and
        // the final payment are added once.
        Assert.Equal((1, 2 * GameSetting.CoinBed + earned + GameSetting.CoinCusFinishBed),
            (GameSetting._CusFinishOrder, GameSetting._CoinCusFinish));
        ward.Run(3);
        Assert.False(cus.Object.Exists());
    }

    [Fact]
    public void With_skilled_doctors_the_sign_of_a_granted_wish_is_gone_at_once()
    {
        using var ward = Bedside.WithPatientsInBed(orders: [1]);
        var cus = ward[0];
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isCheckOrder);
        GameSetting.isUsingDoctorSkill = true;
        cus.Serve();
        // The short run matters: a sign that merely faded out later would still be active here.
        ward.Run(0.1);
        Assert.False(cus._CusOrder.Object.Active);
    }

    [Fact]
    public void The_robots_bring_everything_at_once()
    {
        using var ward = Bedside.WithPatientsInBed(orders: [1, 3, 113]);
        var cus = ward[0];
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isCheckOrder);
        (GameSetting.isUsingRobotService, GameSetting.TimeBoostRobotService) = (true, 5);
        cus.UseBoostRobotService(default);
        ward.Run(0.6);
        // Three things brought together count as one served order, and the counter for quick
        // service stays at 0.
        Assert.Equal((0, false, 1, 0),
            (cus.Lst_IdOrder.Count, cus.isCheckOrder, GameSetting.countServedOrder, GameSetting.countServedOrder1s));
    }

    [Fact]
    public void Groups_hold_what_the_ward_offers_and_samples_become_results()
    {
        using var ward = Ward.Full();
        var cus = ward[0];
        // A group with a single member makes the random choice predictable: 301 asks for three
        // things, and each can only be 6.
        GameSetting.Group1 = [6];
        var (three, single, given) = (new List<int>(), new List<int>(), new List<int>());
        cus.RandomOrderCus(three, 301, null);
        cus.RandomOrderCus(single, 5, null);
        cus.RandomOrderCus(given, 202, [1, 3]);
        Assert.Equal([6, 6, 6], three);
        Assert.Equal([5], single);
        // A list that is handed in is taken as it is, and nothing is drawn for 202.
        Assert.Equal([1, 3], given);

        (cus.id_Sick, cus.Lst_IdOrder) = (3, [25, 10]);
        cus._CusOrder.OrderTest();
        // For sickness 3 the 25 turns into 353, while 10 is left alone and the order of the list
        // is kept.
        Assert.Equal([353, 10], cus.Lst_IdOrder);
    }
}
