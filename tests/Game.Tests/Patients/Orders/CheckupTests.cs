/*
 * Follows patients who need a checkup before they can have a bed. A tap on a patient with
 * isNotSick set starts the checkup instead of sending him to bed, and finishing it clears the
 * flag. Tests reach the end by letting time pass, by finishing the order at the counter
 * themselves, or by handing a result to RobotCheckUp.
 */
namespace Lumaren.Game.Tests.Patients.Orders;

public sealed class CheckupTests
{
    /// <summary>
    /// The id of the checkup counter among all devices, which is also how the nurse's list of
    /// destinations names it.
    /// </summary>
    private const int Counter = 13;

    [Fact]
    public void A_checkup_finds_the_sickness_and_the_patient_waits_anew_for_a_bed()
    {
        using var ward = Ward.Full(level: 30);
        // With nothing to ask for, the checkup finishes by itself as time passes.
        GameSetting.List_ID_OrderCheckUp.Clear();
        var cus = ward[0];
        (cus.isNotSick, cus.timeCus) = (true, 5);
        ward.Tap(cus);
        Assert.Equal((true, false), (cus.isCheckup, cus.isSleep));
        ward.RunUntil(() => !cus.isNotSick);
        Assert.Equal(DevicesController.Instance._Devices_All[Counter]!._Revenue, cus._CountCoinCus);
        // Patience was set to 5 before, so being within a second of the full value shows that it
        // was filled up again.
        Assert.True(cus.timeCus > cus.TimeWait_Cus - 1);
        ward.Tap(cus);
        Assert.True(cus.isSleep);
    }

    [Theory]
    [InlineData(28, 0)]
    [InlineData(31, 1)]
    public void Only_a_long_wait_for_the_nurse_is_remembered(double seconds, int times)
    {
        using var ward = Ward.Full(level: 30);
        var cus = ward[0];
        (cus.isNotSick, cus.Lst_OrderCheck) = (true, [5]);
        ward.Tap(cus);
        ward.Run(seconds);
        // An empty list stands for everything having been handed over. 28 seconds of waiting leave
        // the score at 0 and 31 bring it to 1, so the limit lies between them.
        cus.Lst_OrderCheck.Clear();
        DevicesController.Instance.Get<DevicesCounterCheckup>(Counter)!.ServeFinishOrder();
        Assert.Equal(times, DataManager.GetDataModel().achievement.GetAchievementData(9).Score);
    }

    [Theory]
    [InlineData(0, null)]
    [InlineData(1, "Checkup")]
    [InlineData(2, "Doctor")]
    public void A_robot_finds_a_patient_healthy_or_asks_for_a_thing_or_a_doctor(int result, string? sign)
    {
        using var ward = Ward.Full(level: 30);
        GameSetting.List_ID_OrderCheckUp = [5];
        var (sick, cus) = (ward[0], ward[1]);
        (sick.isNotSick, cus.isNotSick) = (false, true);
        List<int> results = [result];
        // Somebody already known to be sick must not use up a result, because the next line needs
        // the only one in the list.
        Assert.Equal(0, sick._CusOrder.RobotCheckUp(results));
        Assert.Equal(result, cus._CusOrder.RobotCheckUp(results));
        Assert.Empty(results);
        Assert.Equal(result == 1 ? [5] : [], cus.Lst_OrderCheck);
        // Every sign is checked, so a wrong one beside the right one fails too. With result 0 the
        // name is null and none may show.
        foreach (var name in (ReadOnlySpan<string>)["Checkup", "Doctor", "Order"])
        {
            Assert.Equal(name == sign, cus._CusOrder.Object.Find(name)!.Active);
        }
    }

    [Fact]
    public void A_tap_on_what_a_checkup_asks_for_sends_the_nurse_there()
    {
        using var ward = Ward.Full(level: 30);
        GameSetting.List_ID_OrderCheckUp = [5];
        ward[0].isNotSick = true;
        ward[0]._CusOrder.RobotCheckUp([1]);
        ward.Run(0.5);
        ward.TapSign(ward[0], "Checkup");
        Assert.Contains(Counter, NurseController.Instance._l_End);
    }
}
