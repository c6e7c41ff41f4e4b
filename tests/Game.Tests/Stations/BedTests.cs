/*
 * Follows a bed through a stay: the patient leaves it dirty, and FreeBed offers it again once the
 * nurse or a robot has cleaned it. InBed supplies patients who already lie down and want only a
 * doctor, so a tap on the "Doctor" sign and some time are enough to finish a stay. Other tests
 * check whom a tap on a bed calls, and which beds can be tapped or seen at a given level.
 */
using Lumaren.Game.Tests.Patients;
using Lumaren.Game.Tests.Patients.Orders;

namespace Lumaren.Game.Tests.Stations;

public sealed class BedTests
{
    private static DevicesController Stations => DevicesController.Instance;

    private static DevicesBed Bed(int number) => Stations._Devices_Bed[number]!;

    [Fact]
    public void After_a_stay_the_bed_is_dirty_until_the_nurse_has_cleaned_it()
    {
        using var ward = InBed();
        var (first, third) = (ward[0], ward[2]);
        // Without a checkup ahead, a tap sends this patient straight to a bed, so only the lack of
        // one can hold it back.
        third.isNotSick = false;
        ward.TapSign(first, "Doctor");
        ward.RunUntil(() => first.isOutBed);
        var bed = Bed(first.id_Bed);
        // One bed is dirty and the second patient still lies in the other, so there is no free bed
        // at all.
        Assert.Equal((false, true, null), (bed.isReady_Bed, bed.isBedClean, Stations.FreeBed));
        ward.Tap(third);
        Assert.False(third.isSleep);

        ward.Tap(bed);
        ward.RunUntil(() => bed.isReady_Bed);
        Assert.Equal((1, bed), (GameSetting.countCleanBed, Stations.FreeBed));
        ward.Tap(third);
        Assert.Equal(bed.Id_Bed, third.id_Bed);
    }

    [Fact]
    public void With_its_robot_a_bed_is_clean_at_once()
    {
        using var ward = InBed(static () => GameData.SetDeviceAuto(1, 1));
        var cus = ward[0];
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isOutBed);
        Assert.Equal((true, 1, 1), (Bed(cus.id_Bed).isReady_Bed, GameSetting.countCleanBed, GameSetting.MissionPoints[6]));
    }

    [Fact]
    public void Skilled_doctors_need_less_time()
    {
        using var ward = InBed();
        var cus = ward[0];
        ward.TapSign(cus, "Doctor");
        // The treatment has to be running before the skill is switched on, or the measured second
        // would include the doctor's way to the bed.
        ward.RunUntil(() => cus.timeBed > 0);
        GameSetting.isUsingDoctorSkill = true;
        var before = cus.timeBed;
        ward.Run(1);
        // timeBed counts the treatment already done. In one second it grows by the booster's
        // effect: with an effect of 1.5 it would go from 2 to 3.5.
        Assert.Equal(ConnectDB.dictBooster[11].Effect, cus.timeBed - before, 0.01);
        // With an effect of 1 the check above would pass even if the skill did nothing.
        Assert.True(ConnectDB.dictBooster[11].Effect > 1);
    }

    [Fact]
    public void A_tap_on_the_bed_calls_the_doctor_and_only_a_later_one_the_nurse()
    {
        using var ward = InBed();
        var bed = Bed(ward[0].id_Bed);
        ward.Tap(bed);
        Assert.True(ward[0]._CusOrder.isClickOderDoctor);
        Assert.Empty(NurseController.Instance._l_End);
        ward.Run(0.6);
        // The doctor has been called by now, so the same tap goes to the nurse.
        ward.Tap(bed);
        Assert.Equal([bed.Id_Devices], NurseController.Instance._l_End);
    }

    [Fact]
    public void What_was_said_about_beds_goes_as_soon_as_the_nurse_is_sent_to_one()
    {
        using var ward = new Ward();
        ward.Run(0.1);
        GameController.Instance!.NotTray();
        ward.Run(0.1);
        // A tap on another station leaves the message standing; only the one on a bed takes it
        // away.
        ward.Tap(Stations._Devices_All[1]!);
        Assert.True(GameController.Instance.isCheck);
        ward.Tap(Bed(1));
        Assert.False(GameController.Instance.isCheck);
    }

    [Fact]
    public void A_bought_bed_appears_at_the_next_level_and_the_others_stay_locked()
    {
        using var ward = new Ward(change: static () => GameData.SetSlot(1, 3));
        ward.Run(2);
        Assert.Equal([true, true, true, false, false, false], Enumerable.Range(1, 6).Select(static number => Bed(number).IsTappable));
        // The first appearance of a station is kept in the table of devices: 1 for station 17,
        // which has now been shown, and still 0 for 18.
        Assert.Equal((1, 0), (Seen(17), Seen(18)));

        static int Seen(int station) => DataManager.GetDataModel().tableDevices.GetInt("LV_Unlock1" + station);
    }

    [Theory]
    [InlineData(1, 1, 2)]
    [InlineData(2, 41, 3)]
    [InlineData(3, 101, 3)]
    [InlineData(4, 161, 3)]
    public void The_first_beds_appear_on_the_first_day_and_stand_there_from_then_on(int hospital, int firstLevel, int beds)
    {
        // The ward is held before PlayGame, when the first day has not yet brought its beds.
        using var ward = new Ward(firstLevel, begins: false, hospital: hospital);
        ward.Run(0.1);
        Assert.Equal(0, BedsShown());
        GameController.Instance!.PlayGame();
        ward.Run(3);
        Assert.Equal(beds, BedsShown());
        // Setting up the stations again must not hide beds that have already appeared.
        Stations.RestartDevices();
        Assert.Equal(beds, BedsShown());
    }

    [Fact]
    public void Whoever_begins_with_a_later_day_finds_them_there()
    {
        // Hospital 2 begins with level 41, so 43 is past its first day and the beds must be there
        // without PlayGame.
        using var ward = new Ward(level: 43, begins: false, hospital: 2);
        ward.Run(0.1);
        Assert.Equal(3, BedsShown());
    }

    /// <summary>How many beds stand there. Under a dust sheet there is no screen.</summary>
    private static int BedsShown() => Enumerable.Range(1, 6).Count(static number => !Bed(number).Look.Part("screen")!.Get<Sprite>()!.Hidden);

    /// <summary>Two patients in bed who ask for nothing but a doctor.</summary>
    private static Ward InBed(Action? change = null)
    {
        var ward = Bedside.WithPatientsInBed(change: change);
        // A zero here means no wish for medicine, which would otherwise have to be served before
        // the stay can end.
        ward[0]._Bed_Order1 = ward[1]._Bed_Order1 = 0;
        return ward;
    }
}
