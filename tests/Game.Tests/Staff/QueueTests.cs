/*
 * Checks how taps queue up, how the nurse works through them and what becomes of them when she is
 * called off, held up or sped up. Each test begins a ward through Rounds, sends stations to it and
 * runs it for a time or until a condition holds. The results are read from shared state, chiefly
 * NurseController.Instance, the numbers shown at the stations and the nurse's tray.
 */
using static Lumaren.Game.Tests.Staff.Rounds;

namespace Lumaren.Game.Tests.Staff;

public sealed class QueueTests
{
    /// <summary>
    /// A lazy query: each use walks the controller's list again and so sees the numbers of that
    /// moment.
    /// </summary>
    private static IEnumerable<string> Numbers =>
        NurseController.Instance._L_ObjShowClick.Select(static number => number.Find<Label>()!.Text);

    [Fact]
    public void Each_tap_counts_and_the_numbers_move_up()
    {
        using var ward = Begin();
        foreach (var station in (int[])[1, 3, 1])
        {
            ward.Send(station);
        }
        Assert.Equal(["1", "2", "3"], Numbers);
        ward.RunUntil(static () => NurseController.Instance.intStart == 1);
        Assert.Equal(["1", "2"], Numbers);
        ward.RunUntil(static () => !Numbers.Any());
        ward.Run(0.5);
        // The tray keeps the order of the taps and has four places; 0 marks the one left free.
        Assert.Equal([1, 3, 1, 0], Nurse._lstIDMedicine_Tray);
    }

    [Fact]
    public void Numbers_of_one_station_stand_side_by_side_and_only_as_many_as_she_can_carry_from_there()
    {
        using var ward = Begin();
        foreach (var station in (int[])[3, 1, 1, 1, 1, 1, 1, 3])
        {
            ward.Send(station);
        }
        // The places follow the order of the taps: 3 has its first number at 0, four of the six
        // for station 1 stand at 0 to 3, and the second for 3 stands at 1. Numbers are 0.4 apart,
        // so the distance from the corner divided by 0.4 gives the place.
        Assert.Equal([0, 0, 1, 2, 3, 1], Places());
        ward.RunUntil(static () => NurseController.Instance.intStart == 1);
        // Arriving used up one number of each station. Five remain for station 1, of which four
        // are seen again, and the last one for 3 has moved up to 0.
        Assert.Equal([0, 1, 2, 3, 0], Places());

        // How many numbers stand to the left of each that is seen.
        static IEnumerable<int> Places() => NurseController.Instance._L_ObjShowClick.Where(static number => number.Active)
            .Select(static number => (int)MathF.Round((number.LocalPosition.X - ((Devices)number.Parent!.Get<Devices>()!).Look.Corner.X) / 0.4f));
    }

    [Fact]
    public void From_shelf_to_shelf_she_walks_with_her_tray()
    {
        using var ward = Begin();
        foreach (var station in (int[])[6, 3, 1])
        {
            ward.Send(station);
        }
        ward.RunUntil(static () =>
        {
            // Asked in each frame from the first one on, even before she has taken anything; while
            // she stands, any animation will do.
            Assert.True(!Nurse.isMoving || Nurse.anmin.IsPlaying("carry"));
            return !Numbers.Any();
        });
    }

    [Fact]
    public void What_she_takes_lands_on_her_tray_though_she_turns_with_it_meanwhile()
    {
        using var ward = Begin();
        foreach (var station in (int[])[1, 5, 3, 6])
        {
            ward.Send(station);
        }
        List<bool> landed = [];
        float? flies = null;
        ward.RunUntil(() =>
        {
            var before = flies;
            flies = Nurse.Object.Children.FirstOrDefault(static child => child.Name == "item")?.LocalPosition.X;
            // An item has landed when it was a child of hers in the last frame and is gone in this
            // one. Its last x, measured from her, must then lie on the side she faces: above 0
            // exactly when she is mirrored.
            if (before is { } x && flies is null)
            {
                landed.Add(x > 0 == Nurse.anmin.Mirrored);
            }
            return landed.Count == 4;
        });
        Assert.DoesNotContain(false, landed);
    }

    [Fact]
    public void Called_off_on_her_way_she_stops_at_once_and_can_be_sent_again()
    {
        using var ward = Begin();
        ward.Send(1);
        ward.Run(0.5);
        NurseController.Instance.LoadAniRemoveAll();
        ward.Run(0.1);
        var place = Nurse.Object.Position;
        ward.Run(1);
        Assert.Equal((place, "idle", 0), (Nurse.Object.Position, Nurse.anmin.Playing(0), Numbers.Count()));
        Assert.True(ward.Visit(3));
    }

    [Fact]
    public void Called_off_at_work_she_finishes_it_first()
    {
        using var ward = Begin();
        var bed = DevicesController.Instance._Devices_Bed[1]!;
        bed.Reset_Bed();
        ward.Send(15);
        // Waits until she is at work, so that the call comes during the job and not on the way to
        // it.
        ward.RunUntil(static () => Nurse.isNurseBusy);
        ward.Send(1);
        NurseController.Instance.LoadAniRemoveAll();
        ward.Run(3);
        Assert.True(bed.isReady_Bed);
        // Station 1, sent while she was busy, has been dropped: three seconds later she is still
        // at 15.
        Assert.Equal(15, NurseController.Instance.intStart);
    }

    [Fact]
    public void Called_off_as_she_hurries_on_she_does_not_march_on_the_spot()
    {
        // Tries one to six frames after the arrival, so that the call falls on different moments
        // of setting off again. Each pass disposes of its ward before the next begins.
        for (var frames = 1; frames < 7; frames++)
        {
            using var ward = Begin();
            ward.Send(3);
            ward.Send(1);
            ward.RunUntil(static () => NurseController.Instance.intStart == 3);
            ward.Run(frames / 60.0);
            NurseController.Instance.LoadAniRemoveAll();
            ward.Run(1);
            Assert.Equal("idle", Nurse.anmin.Playing(0));
        }
    }

    [Fact]
    public void The_longest_time_on_her_feet_is_counted_also_while_the_level_pauses()
    {
        using var ward = Begin();
        ward.Send(1);
        GameSetting.isPauseGame = true;
        ward.Run(2.5);
        // Expects 3 after 2.5 seconds, so a second that has begun counts as a whole one.
        Assert.Equal(3, NurseController.Instance.movingTime);
        GameSetting.isPauseGame = false;
        ward.RunUntil(static () => !Numbers.Any());
        Assert.Equal(0, NurseController.Instance.movingTime);
    }

    [Fact]
    public void She_arrives_also_if_the_window_changes_its_shape_meanwhile()
    {
        using var ward = Begin();
        ward.Send(1);
        ward.Run(0.5);
        World.Current.Resize(1024, 768);
        ward.RunUntil(static () => NurseController.Instance.intStart == 1);
        ward.Run(0.5);
        Assert.Equal([1, 0, 0, 0], Nurse._lstIDMedicine_Tray);
    }

    [Fact]
    public void Whoever_comes_nowhere_shrugs_and_goes_on()
    {
        using var ward = Begin();
        ward.Visit(1);
        Carry();
        ward.Send(3);
        ward.Run(0.1);
        // Moves the end of the walk under way half a unit from where station 3 wants her. The
        // short run before lets that walk begin first. She then takes nothing there, yet still
        // goes on to station 1.
        Nurse.pointEnd += new Vector2(0.5f, 0);
        ward.Send(1);
        ward.RunUntil(static () => Nurse.anmin.Playing(0) == "OhNo");
        Assert.Equal([0, 0, 0, 0], Nurse._lstIDMedicine_Tray);
        ward.RunUntil(static () => Nurse._lstIDMedicine_Tray[0] == 1);
    }

    [Fact]
    public void Quick_shoes_and_bonuses_count_once()
    {
        using var ward = Begin();
        var usual = Nurse._speedNurse;
        GameController.speedAds = 20;
        GameSetting.isUsingRocket = true;
        EventManager.RaiseOnUsingBoostRocketEvent();
        // Raised twice on purpose: if the handler multiplied the current speed, the booster's
        // effect would be counted double. The 20 of speedAds means a factor of 1.2, which must
        // remain when the rocket ends.
        EventManager.RaiseOnUsingBoostRocketEvent();
        Assert.Equal(usual * 1.2f * ConnectDB.dictBooster[6].Effect, Nurse._speedNurse, 0.001f);
        GameSetting.isUsingRocket = false;
        EventManager.RaiseOnUsingBoostRocketEvent();
        Assert.Equal(usual * 1.2f, Nurse._speedNurse, 0.001f);
    }
}
