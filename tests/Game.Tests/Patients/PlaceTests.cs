/*
 * Checks what a tap does to patients in the line: who is meant by it, which bed he gets, and when
 * it is ignored. Ward.Full gives a line that is already waiting, while a plain ward shows patients
 * still arriving. Where the exact spot matters, Mark puts an object at a fixed place in the world,
 * and tapping it reaches whoever is found there. The last tests cover the end of a level and
 * patients placed by a tutorial.
 */
namespace Lumaren.Game.Tests.Patients;

public sealed class PlaceTests
{
    [Fact]
    public void A_tap_sends_the_patient_to_the_first_free_bed()
    {
        using var ward = Ward.Full();
        var beds = DevicesController.Instance._Devices_Bed;
        var (one, other, third) = (ward[0], ward[1], ward[2]);
        // Bed 1 is blocked for a moment to show that the search moves on to bed 2, and that it
        // starts again from the lowest number once bed 1 is ready.
        beds[1]!.isReady_Bed = false;
        ward.Tap(one);
        Assert.Equal((2, beds[2]!._PosOnBed.Position), (one.id_Bed, one.Object.Position));
        beds[1]!.isReady_Bed = true;
        ward.Tap(other);
        Assert.Equal(1, other.id_Bed);
        ward.Tap(third);
        // Both beds are taken, so the third patient stays in line, and his tap must not raise the
        // count of well-placed patients either.
        Assert.Equal((false, 2), (third.isSleep, GameSetting.countPlacePatientGreen));
    }

    /// <summary>The line closes up between two clicks, and the second one is meant for whoever stood there.</summary>
    [Theory]
    [InlineData(0.1)]
    [InlineData(0.3)]
    [InlineData(0.5)]
    public void Two_quick_clicks_reach_the_two_patients_who_stood_there(double pause)
    {
        using var ward = Ward.Full();
        var (first, second) = (ward[0], ward[1]);
        // Both marks are set before the first tap. They stay where they are while the line closes
        // up, so the second tap lands where the second patient stood.
        var (one, other) = (Mark(first, 0, 0.8f), Mark(second, 0, 0.8f));
        ward.Tap(one);
        ward.Run(pause);
        ward.Tap(other);
        Assert.Equal((true, true), (first.isSleep, second.isSleep));
    }

    /// <summary>Children hide nothing of the next row.</summary>
    /// <param name="place">Where somebody waits behind another one.</param>
    /// <param name="x">Where something of him is seen, from his feet.</param>
    /// <param name="y">How high that is.</param>
    [Theory]
    [InlineData(3, 0, 0.05f)]
    [InlineData(2, -0.42f, 0.95f)]
    public void Whoever_stands_behind_gets_the_clicks_on_what_is_seen_of_him(int place, float x, float y)
    {
        using var ward = Ward.Full(level: 70, hospital: 2);
        DevicesController.Instance.Get<DevicesHarmonic>(14)!.isWeather = true;
        ward.Run(0.1);
        var behind = ward.Patients._ListCus.Single(cus => cus.id_Point == place);
        // All wear the same small figure, so what the front row hides does not depend on which
        // looks were drawn.
        ward.Patients._ListCus.ForEach(static cus => cus._animation.Wear("toddler-sunny-bay"));
        ward.Tap(Mark(behind, x, y));
        // Exactly one patient may have reacted. Depending on whether his sickness is known he goes
        // to bed or to a checkup, so either flag counts.
        Assert.Equal([behind], ward.Patients._ListCus.Where(static cus => cus.isSleep || cus.isCheckup));
    }

    [Fact]
    public void Taps_count_only_once_the_patient_waits_and_the_level_runs()
    {
        using var ward = new Ward();
        ward.RunUntil(() => ward.Patients._ListCus.Count > 0);
        // He exists by now but is still on his way, and a tap must do nothing until isInBar is
        // set.
        ward.Run(0.5);
        ward.Tap(ward[0]);
        Assert.False(ward[0].isSleep);
        ward.RunUntil(() => ward[0].isInBar);
        GameSetting.isPauseGame = true;
        ward.Tap(ward[0]);
        Assert.False(ward[0].isSleep);
        GameSetting.isPauseGame = false;
        // The same tap works as soon as the pause is over, which shows that only the pause held it
        // back.
        ward.Tap(ward[0]);
        Assert.True(ward[0].isSleep);
    }

    [Fact]
    public void When_the_level_is_over_those_who_wait_go_home_and_those_in_bed_stay()
    {
        using var ward = Ward.Full();
        var inBed = ward[0];
        ward.Tap(inBed);
        GameSetting.isEndGame = true;
        ward.RunUntil(() => ward.Patients._ListCus.Count == 1);
        // Of the four patients three go home and are counted as lost, and only the one in bed
        // remains.
        Assert.Equal((inBed, 3), (ward[0], GameSetting._CusOutOrder));
    }

    [Fact]
    public void A_tutorial_finds_its_patient_in_place()
    {
        // With no regular patients planned, the two from the tutorial are the only ones and keep
        // the indices 0 and 1.
        using var ward = new Ward(change: static () => (GameSetting.Mode, GameSetting.Cus) = (LevelMode.Patients, 0));
        ward.Patients.AddTypeCusTut(1);
        ward.Patients.InitCusTutorials(onBed: false, IdOrder: 3, ListOrder: null, isOrderDoctor: false);
        ward.Patients.InitCusTutorials(onBed: true, IdOrder: 1, ListOrder: null, isOrderDoctor: true);
        // No time has passed since the calls, so both must be put in place directly instead of
        // walking there.
        Assert.Equal((true, false, true), (ward[0].isInBar, ward[0].isSleep, ward[1].isSleep));
        Assert.Equal((true, 1), (ward[0].isNotSick, ward.Patients.MinCusInit));
    }

    /// <summary>A place from a patient's feet, to be tapped whoever is there by then.</summary>
    private static SceneObject Mark(CusObject cus, float x, float y) =>
        World.Place(new SceneObject("Mark") { Position = cus.Object.Position + new Vector2(x, y) });
}
