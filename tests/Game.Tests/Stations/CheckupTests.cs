/*
 * Covers the examination that comes before a bed, first at the counter and then by a robot. A
 * tapped patient with isNotSick set occupies the counter, which keeps it in _cus, waits until its
 * order is served, and then counts _time up to _wordTime and sets _isFinish. _isReady stays true
 * until that patient is in bed, and only then can the next one come. Tests without a nurse empty
 * Lst_IdOrder and call ServeFinishOrder themselves, while the robot is given its patient through
 * _cus and started with StartDoctorCheckup.
 */
using System.Runtime.InteropServices;
using Lumaren.Game.Tests.Patients;

namespace Lumaren.Game.Tests.Stations;

public sealed class CheckupTests
{
    private const int Counter = 13;
    private const int LevelWithCounter = 23;

    [Fact]
    public void The_counter_waits_for_what_the_patient_needs_and_is_taken_until_the_patient_has_a_bed()
    {
        using var ward = Ward.Full(LevelWithCounter);
        var (first, second) = (ward[0], ward[1]);
        first.isNotSick = second.isNotSick = true;
        first.Lst_OrderCheck.Add(3);
        var counter = DevicesController.Instance.Get<DevicesCounterCheckup>(Counter)!;
        ward.Tap(first);
        ward.Tap(second);
        // The second tap achieves nothing, because the counter already belongs to the first
        // patient.
        Assert.Equal((first, true, false), (counter._cus, first.isCheckup, second.isCheckup));
        ward.Run(10);
        // The examination does not begin while something is still owed to the patient, however
        // long that takes.
        Assert.Equal(0, counter._time);

        // Clearing the span sets the entries to zero but keeps the length of the list, whereas
        // List.Clear would remove them. ServeFinishOrder then finds nothing left to bring.
        CollectionsMarshal.AsSpan(counter.Lst_IdOrder).Clear();
        counter.ServeFinishOrder();
        Assert.Equal((false, 0, 1), (counter._isCheckOrder, first.Lst_OrderCheck.Count, GameSetting.countServedOrder));
        ward.RunUntil(() => counter._isFinish);
        Assert.Equal((false, true), (first.isNotSick, counter._isReady));
        ward.Tap(first);
        // The same tap puts the patient to bed and frees the counter.
        Assert.Equal((true, false), (first.isSleep, counter._isReady));
        ward.Tap(second);
        Assert.Equal(second, counter._cus);
    }

    [Fact]
    public void Somebody_behind_the_counter_listens_then_writes_and_has_time_again_when_the_patient_is_in_bed()
    {
        using var ward = Ward.Full(LevelWithCounter);
        var cus = ward[0];
        cus.isNotSick = true;
        // With nothing on this list the patient cannot ask for anything, so the examination runs
        // through without a nurse.
        GameSetting.List_ID_OrderCheckUp.Clear();
        var counter = DevicesController.Instance.Get<DevicesCounterCheckup>(Counter)!;
        var seen = new List<string> { Pose() };
        ward.Tap(cus);
        while (!counter._isFinish)
        {
            // Short steps catch each change of pose close to the moment at which it happens.
            ward.Run(0.1);
            if (Pose() != seen[^1])
            {
                seen.Add(Pose());
                // The count is 2 just after "Examine" was added, which must happen within the
                // first tenth of the examination. "Work" has to follow between 0.4 and 0.5 of it:
                // with a _wordTime of 10, between 4 and 5 seconds.
                Assert.InRange(counter._time / counter._wordTime, seen.Count == 2 ? 0 : 0.4f, seen.Count == 2 ? 0.1f : 0.5f);
            }
        }
        ward.Tap(cus);
        Assert.Equal(["Lose", "Examine", "Work", "Lose"], [.. seen, Pose()]);

        string Pose() => counter._animation.Get<Figure>()!.Playing(0)!;
    }

    [Theory]
    [InlineData(LevelWithCounter - 1, false)]
    [InlineData(LevelWithCounter + 1, true)]
    public void Nobody_stands_behind_a_dust_sheet(int level, bool isThere)
    {
        using var ward = Ward.Full(level);
        Assert.Equal(isThere, DevicesController.Instance.Get<DevicesCounterCheckup>(Counter)!._animation.ActiveInScene);
    }

    [Fact]
    public void Who_is_tapped_while_somebody_else_is_examined_refuses()
    {
        using var ward = Ward.Full(LevelWithCounter);
        var (first, second) = (ward[0], ward[1]);
        first.isNotSick = second.isNotSick = true;
        ward.Tap(first);
        ward.Tap(first);
        ward.Tap(second);
        ward.Run(0.1);
        // Refusing shows as a sign turned away from angle 0. The first patient was tapped twice as
        // well, but is the one being examined and must not refuse.
        Assert.Equal([false, true], new[] { first, second }.Select(static cus => cus._CusOrder.Object.Find("Waiting")!.LocalAngle != 0));
    }

    [Fact]
    public void Who_is_examined_at_once_shows_what_it_is_and_gets_a_doctor()
    {
        using var ward = Ward.Full(LevelWithCounter);
        var cus = ward[0];
        (cus.isNotSick, cus.Lst_OrderCheck) = (true, [3]);
        ward.Tap(cus);
        var counter = DevicesController.Instance.Get<DevicesCounterCheckup>(Counter)!;
        // The time is already up when the order is served, so the examination ends at once.
        counter._time = counter._wordTime;
        CollectionsMarshal.AsSpan(counter.Lst_IdOrder).Clear();
        counter.ServeFinishOrder();
        ward.Run(0.5);
        ward.Tap(cus);
        ward.Run(0.5);
        Assert.True(cus._CusOrder.isOderDoctor);
    }

    [Theory]
    [InlineData(300, 0)]
    [InlineData(301, 1)]
    public void Robots_send_patients_home_until_the_player_is_far_enough_for_pairs_of_healthy_and_sick(int level, int sick)
    {
        using var ward = Ward.Full();
        // The ward has already been built for its own level. What counts for the robot here is the
        // progress stored for the player.
        DataManager.Instance.GetDataWorldmap(1).Level = level;
        DataManager.Instance.SetTutorial("GamePlay301", 1);
        var robot = AddRobot(ward);
        var patients = ward.Patients._ListCus.Take(3).ToList();
        foreach (var cus in patients)
        {
            robot._cus = cus;
            robot.StartDoctorCheckup();
            for (var seconds = 0; seconds < 30 && !robot._isFinish; seconds++)
            {
                ward.Run(1);
                // Taking back the open order each second lets the robot go on although nobody
                // serves it. After 30 seconds the loop gives up and the next check fails.
                robot._isCheckOrder = false;
            }
            Assert.True(robot._isFinish);
            // A sick patient is marked with the robot's number and keeps it occupied, as at the
            // counter. A healthy one goes home and leaves it free.
            Assert.Equal(cus._IDrobotCheckup == 32, robot._isReady);
            // Frees the robot from a sick patient, who is not taken to a bed here, before the next
            // one is examined.
            robot.ResetDevices();
        }
        Assert.Equal(sick, patients.Count(static cus => cus._IDrobotCheckup == 32));
    }

    [Fact]
    public void A_robot_does_not_wait_for_things_that_the_ward_does_not_have()
    {
        using var ward = Ward.Full();
        GameSetting.List_ID_OrderCheckUp.Clear();
        var robot = AddRobot(ward);
        foreach (var cus in ward.Patients._ListCus.Take(3).ToList())
        {
            (cus.isNotSick, robot._cus) = (true, cus);
            robot.StartDoctorCheckup();
            // Nothing is served or taken back here, so a robot that waited for an order would
            // never finish.
            ward.RunUntil(() => robot._isFinish);
        }
    }

    /// <summary>
    /// Id_Devices is the number that sick patients carry in _IDrobotCheckup, so the 32 in the test
    /// above has to change together with it.
    /// </summary>
    private static DevicesMedicalRobot AddRobot(Ward ward) => ward.Add(new DevicesMedicalRobot
    {
        Id_Devices = 32,
        _ID_TableDevices = 7,
        _PointDevices = new("stand"),
        _point_CusCheckup = new("during", 0),
        _point_FinishCheckup = new("after", 0),
    });
}
