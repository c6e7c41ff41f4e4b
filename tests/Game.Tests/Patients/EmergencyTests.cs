/*
 * Plays ambulance patients in a simulated ward and checks how they arrive, are treated, give up
 * and free their beds. Each test builds its ward with Bay, which overwrites the level's settings
 * so that an emergency follows soon after the first wave, then moves time on with Run or RunUntil
 * and reads the result from the shared controllers. Emergencies are the patients with isSoS set,
 * and their beds have the ids 7 and 8. Settings and controllers are static, so the ward comes
 * first and tests change settings only afterwards.
 */
namespace Lumaren.Game.Tests.Patients;

/// <summary>Ambulances at Sunny Bay.</summary>
public sealed class EmergencyTests
{
    private static DevicesController Stations => DevicesController.Instance;

    /// <summary>
    /// FindAll builds a new list at each access, so this shows only who is here at that moment. A
    /// test that follows patients until they are gone has to keep the list in a local.
    /// </summary>
    private static List<CusObject> Emergencies => CusController.Instance._ListCus.FindAll(static cus => cus.isSoS);

    // Before the second ambulance, nobody else comes while the first bed is taken.
    [Theory]
    [InlineData(60, 1)]
    [InlineData(73, 2)]
    public void Ambulances_bring_patients_after_the_first_wave_while_they_have_a_bed(int level, int beds)
    {
        using var ward = Bay(level);
        // The first wave has three patients, so after two of them no ambulance may have come.
        ward.RunUntil(static () => CusController.Instance.MaxCusInit == 2);
        Assert.Empty(Emergencies);
        ward.RunUntil(() => Emergencies.Count == beds);
        // The extra time would reveal an ambulance too many. Level 60 must stay at bed 7 alone,
        // level 73 at beds 7 and 8.
        ward.Run(50);
        Assert.Equal(Enumerable.Range(7, beds), Emergencies.Select(static cus => cus.id_Bed));
        Assert.All(Emergencies, static cus => Assert.True(cus.isStartCusTimeWait));
    }

    /// <summary>The player knows only two people, and both lie in ordinary beds already.</summary>
    [Fact]
    public void Nobody_lies_in_both_emergency_beds()
    {
        using var ward = Bay(73);
        (CusController.lstCurrentPatient, CusController.lstUnlockedPatient) = ([1, 2, 3], [1, 2]);
        ward.RunUntil(() => ward.Patients._ListCus.FindAll(static cus => cus.isInBar).Count == 3);
        // Ids 1 and 2 are the unlocked ones and go to bed, while 3 stays in the line.
        foreach (var known in ward.Patients._ListCus.FindAll(static cus => cus.idPatient < 3))
        {
            ward.Tap(known);
        }
        // Ids 4 to 11 are drawn from now on, while the unlocked 1 and 2 are both taken.
        CusController.lstCurrentPatient = [.. Enumerable.Range(4, 8)];
        // The second sets off while the first is on the way.
        GameSetting.Sos_time_init = [0.5f];
        // A pair of equal patients may turn up only now and then, so it gets six rounds to show.
        // Each round ends the patience of both and waits until they are gone, so that the next one
        // starts with empty beds.
        for (var tries = 0; tries < 6; tries++)
        {
            ward.RunUntil(static () => Emergencies.FindAll(static cus => cus.isStartCusTimeWait).Count == 2);
            Assert.Distinct(Emergencies.ConvertAll(static cus => cus.idPatient));
            Emergencies.ForEach(static cus => cus.timeCus = 0.01f);
            ward.RunUntil(static () => Emergencies.Count == 0);
        }
    }

    [Fact]
    public void An_emergency_shows_its_patience_and_its_wish_and_nothing_blank()
    {
        using var ward = Bay(60);
        var signs = First(ward)._CusOrder.Object;
        Assert.True(signs.Find("Waiting")!.ActiveInScene);
        // Hidden images may lack a picture. Only those that the player sees must have one.
        Assert.All(signs.FindAll<Image>().Where(static image => image.Object.ActiveInScene), static image => Assert.NotNull(image.Picture));
    }

    [Fact]
    public void A_healed_emergency_pays_its_bonus_and_leaves_nothing_to_clean()
    {
        using var ward = Bay(60);
        var cus = First(ward);
        // These are the times at which orders fall due, and a patient without orders has zeros in
        // all three. The doctor is then all that is needed to be healed.
        cus._Bed_Order1 = cus._Bed_Order2 = cus._Bed_Order3 = 0;
        var bed = Stations._Devices_Bed[7]!;
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isOutBed);
        Assert.Equal(GameSetting.CoinCusFinishBed + GameSetting.CoinCusFinishSos, cus._CountCoinCus);
        // With a bonus of zero the sum above would hold even if no bonus were paid.
        Assert.True(GameSetting.CoinCusFinishSos > 0);
        Assert.Equal((false, false), (bed.isBedClean, bed.IsTappable));
        // The count is read only once the emergency beds have passed their own check, so a
        // cleaning on the way there would be noticed.
        ward.RunUntil(DevicesController.CheckBedSOS);
        Assert.Equal(0, GameSetting.countCleanBed);
    }

    /// <summary>Both are reported once, each ambulance takes its own, and both beds are free again.</summary>
    [Fact]
    public void Two_who_give_up_at_once_are_taken_away_by_their_own_ambulances()
    {
        using var ward = Bay(73);
        ward.RunUntil(static () => Emergencies.FindAll(static cus => cus.isStartCusTimeWait).Count == 2);
        // The property would be empty once both have left, so the list is kept here to ask its
        // members later whether they are destroyed.
        var both = Emergencies;
        // Only the difference counts: two patients must raise the number by exactly two, not once
        // for each ambulance and again for each bed.
        var lost = GameSetting._CusOutOrder;
        both.ForEach(static cus => cus.timeCus = 0.01f);
        GameSetting.ListCusSos = [0];
        ward.RunUntil(() => both.TrueForAll(static cus => cus.Object.IsDestroyed));
        Assert.Equal(2, GameSetting._CusOutOrder - lost);
        Assert.True(GameSetting.hadCusOut);
        ward.Run(0.1);
        // Each bed must be both unoccupied and ready. The list of emergencies was set to 0 above,
        // so that no new one lies there by now.
        Assert.All([7, 8], static bed => Assert.Equal((false, true), (Stations._Devices_Bed[bed]!.isStart_Bed, Stations._Devices_Bed[bed]!.isReady_Bed)));
    }

    [Fact]
    public void Once_an_emergency_has_given_up_the_next_patient_still_comes_as_soon_as_all_beds_are_empty()
    {
        using var ward = Bay(60);
        var lost = First(ward);
        lost.timeCus = 0.01f;
        (GameSetting.ListCusSos, ward.Patients._timeCreateCus) = ([0], 1000);
        // The next regular arrival was put off by 1000, so within this test somebody can come only
        // because the beds are empty.
        ward.RunUntil(() => lost.Object.IsDestroyed);
        // The number of arrivals so far is taken after the emergency has left and before the last
        // ordinary patient is treated.
        var (cus, come) = (ward[0], ward.Patients.MaxCusInit);
        cus._Bed_Order1 = cus._Bed_Order2 = cus._Bed_Order3 = 0;
        cus.isNotSick = false;
        ward.Tap(cus);
        ward.Run(0.5);
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isOutBed);
        ward.Run(0.1);
        // One more than before shows that the lost emergency no longer counts as somebody in bed.
        Assert.Equal(come + 1, ward.Patients.MaxCusInit);
    }

    /// <summary>A doctor who came to an empty place would stay there, and no level ends before all doctors have gone.</summary>
    [Fact]
    public void Sign_and_ring_of_an_emergency_call_the_doctor_as_long_as_it_has_not_given_up()
    {
        using var ward = Bay(73);
        ward.RunUntil(static () => Emergencies.FindAll(static cus => cus.isStartCusTimeWait).Count == 2);
        var (first, second) = (Emergencies[0], Emergencies[1]);
        ward.Tap(first._CusOrder.Object.Find("Waiting")!);
        second.timeCus = 0.01f;
        // Giving up is noticed only as time passes, so the taps on the second patient and bed must
        // wait for this step.
        ward.Run(0.1);
        ward.Tap(second);
        ward.Tap(Stations._Devices_Bed[second.id_Bed]!);
        // Three taps were made, but only the sign of the first patient may have called anybody.
        // The patient who gave up and the bed with the ring must both have been ignored.
        Assert.Equal([first.id_Bed], DoctorController.Instance._Doctor.Select(static doctor => doctor.ID_Bed));
    }

    [Fact]
    public void A_click_on_an_emergency_is_meant_for_the_bed()
    {
        using var ward = Bay(60);
        var cus = First(ward);
        ward.Tap(cus);
        Assert.Equal([cus.id_Bed], DoctorController.Instance._Doctor.Select(static doctor => doctor.ID_Bed));
    }

    [Fact]
    public void Whoever_lies_there_when_the_level_ends_keeps_the_bed()
    {
        using var ward = Bay(60);
        // Only the waiting matters here: somebody must lie in bed 7 before the devices are
        // restarted.
        First(ward);
        Stations.RestartDevices();
        // Bed 7 is occupied and stays visible, while the empty bed 8 is hidden.
        Assert.Equal([false, true], new[] { 7, 8 }.Select(static bed => Stations._Devices_Bed[bed]!.Object.Get<Sprite>()!.Hidden));
    }

    /// <summary>Sunny Bay, where the first emergency comes soon after three patients.</summary>
    internal static Ward Bay(int level) => new(level, hospital: 2, change: () =>
    {
        (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeWait, GameSetting.Condition1) = (LevelMode.Patients, 20, 500, 0);
        (GameSetting.ListCusWays, GameSetting.ListTimeInitWay, GameSetting.TimeInit) = ([3], [2], 30);
        (GameSetting.ListCusSos, GameSetting.TimeStartSOS, GameSetting.Sos_time_init) = ([1], 1, [5]);
    });

    /// <summary>
    /// Runs the ward until the patience of an emergency has started, not merely until one exists.
    /// Callers can therefore change timeCus or tap at once.
    /// </summary>
    private static CusObject First(Ward ward)
    {
        ward.RunUntil(static () => Emergencies.Exists(static cus => cus.isStartCusTimeWait));
        return Emergencies[0];
    }
}
