/*
 * Plays the robots, the sterilizers, the tool machine and the evaluation of samples in a ward
 * drawn by SixthRoom. Begin opens an endless level and waits until three patients are in the bar;
 * its checkups flag decides whether they count as healthy visitors or as sick. PutToBed then
 * brings the first of them to bed with one chosen order. The remaining test builds a room by hand
 * and expects the ward to refuse it.
 */
using Lumaren.Game.Tests.Patients;
using Lumaren.Game.Tests.Staff;

namespace Lumaren.Game.Tests.Stations;

/// <summary>What only the last hospitals have, in a ward of their own: endless levels lead there.</summary>
public sealed class SixthHospitalTests
{
    private const int Tweezers = 4;
    private const int Clamps = 9;
    private const int FirstRobot = 32;
    private const int SecondRobot = 33;

    private static DevicesController Stations => DevicesController.Instance;

    private static int[] Tray => Rounds.Nurse._lstIDMedicine_Tray;

    [Fact]
    public void The_first_robots_send_for_a_doctor_and_then_send_the_patient_home()
    {
        using var ward = Begin(level: 291, checkups: true);
        var (first, second, third) = (ward[0], ward[1], ward[2]);
        var robot = Stations.Get<DevicesMedicalRobot>(FirstRobot)!;
        ward.Tap(first);
        // The first tap takes the first robot and leaves the second idle. The next patient gets
        // that one, and the third finds none free.
        Assert.Equal((first, true, false), (robot._cus, robot._isCheckOrder, Stations.Get<DevicesMedicalRobot>(SecondRobot)!._isReady));
        ward.Tap(second);
        ward.Tap(third);
        Assert.Equal((true, false), (second.isCheckup, third.isCheckup));

        // The robot's clock stands still, and a tap on it calls the doctor and not the nurse.
        ward.Run(10);
        Assert.Equal(0, robot._time);
        ward.Tap(robot);
        Assert.Empty(NurseController.Instance._l_End);
        // _isCheckOrder falls when the doctor has come, and from then on the robot's clock runs to
        // _isFinish.
        ward.RunUntil(() => !robot._isCheckOrder);
        ward.RunUntil(() => robot._isFinish);
        Assert.Equal((true, false), (first.isOutBed, robot._isReady));
        // The finished robot is free again, and after this pause a tap can send it the patient who
        // was turned away before.
        ward.Run(2.1);
        ward.Tap(third);
        Assert.Equal(third, robot._cus);
        // The doctor who was called must return to the team, or that sickness would lack one for
        // the rest of the level.
        ward.RunUntil(() => DoctorController.Instance.Team(first.id_Sick).HasFreeDoctor);
    }

    [Fact]
    public void Whom_the_robot_finds_sick_needs_a_bed_and_keeps_the_robot_until_there_is_one()
    {
        using var ward = Begin(level: 301, checkups: true);
        var cus = ward[0];
        var robot = Stations.Get<DevicesMedicalRobot>(FirstRobot)!;
        ward.Tap(cus);
        ward.RunUntil(() => robot._isFinish);
        // Begin marked the patient as healthy, and the robot's finding at this level turns that
        // round. Unlike a healthy visitor, this one keeps the robot occupied after _isFinish; the
        // second tap assigns a bed and releases it.
        Assert.Equal((false, true), (cus.isNotSick, robot._isReady));
        ward.Tap(cus);
        Assert.Equal((true, false), (cus.isSleep, robot._isReady));
    }

    [Fact]
    public void Its_sterilizers_take_no_tweezers_which_a_machine_with_a_patient_waits_for()
    {
        using var ward = Begin();
        Rounds.Carry(Tweezers, Clamps);
        Assert.True(ward.Visit(8));
        // The clamps go into the first sterilizer, while the tweezers keep their place on the tray
        // although no patient sits at the machine yet.
        Assert.Equal([Tweezers, 0], Tray[..2]);
        Assert.Equal(Clamps, SterilizationArea.Instance!._may1.ID_ItemIn);

        var cus = PutToBed(ward, 23);
        var machine = Stations.Get<DevicesAnOrder>(30)!;
        // With nobody at the machine there is nothing to bring a tool for, so the visit is refused
        // and the tweezers stay.
        Assert.False(ward.Visit(machine.Id_Devices));
        ward.TapSign(cus, "Order");
        ward.RunUntil(() => machine._isNurseTake);
        Assert.True(ward.Visit(machine.Id_Devices));
        Assert.Equal((0, true), (Tray[0], machine._isReady));
        ward.RunUntil(() => !machine._isReady);
        Assert.False(cus.isCheckOrder);
    }

    [Fact]
    public void A_sample_goes_from_the_bed_through_the_lab_and_the_evaluation_back_to_the_bed()
    {
        using var ward = Begin();
        var cus = PutToBed(ward, 25);
        var bed = Stations._Devices_Bed[cus.id_Bed]!.Id_Devices;
        var (lab, evaluation) = (Stations.Get<DevicesCounterTest>(10)!, Stations.Get<DevicesEvaluateTest>(31)!);
        // Pairs each visit with what lies in the first tray place afterwards. The patient has
        // sickness 2, so 250 is fetched at the bed and handed in, comes out as 252, is handed in
        // again and comes out as 352, which the bed takes.
        foreach (var (station, carried) in ((int, int)[])[(bed, 250), (lab.Id_Devices, 0), (lab.Id_Devices, 252), (evaluation.Id_Devices, 0), (evaluation.Id_Devices, 352), (bed, 0)])
        {
            // The nurse goes on when both stations rest, so a result that she is to fetch is
            // finished by then.
            ward.RunUntil(() => !lab._isWork && !evaluation._isWork);
            Assert.True(ward.Visit(station));
            Assert.Equal(carried, Tray[0]);
        }
        Assert.False(cus.isCheckOrder);
    }

    /// <summary>
    /// The first two cases lack a mark that a station needs; the last adds a piece of station 99.
    /// The message must name the culprit, so that whoever draws the room can find it.
    /// </summary>
    [Theory]
    [InlineData("stand-30", "0", "stand-30")]
    [InlineData("patient-32", "0", "patient-32")]
    [InlineData("", "99", "station 99")]
    public void A_drawing_that_lacks_a_mark_or_has_an_unknown_station_says_which(string mark, string station, string named)
    {
        using var game = HeadlessGame.Start();
        var room = SixthRoom.Draw();
        var extra = new Scenery.Piece("thing", room.Pieces[0].Picture, default, 0, new Dictionary<string, string> { ["station"] = station });
        // Station 99 gets a stand of its own, so that the fault found is the unknown station and
        // not its missing place. A station of 0 adds no piece.
        room = new(
            station == "0" ? room.Pieces : [extra, .. room.Pieces],
            [.. room.Marks.Where(other => other.Name != mark), room.Marks.First(static other => other.Name == "stand-30") with { Name = "stand-99" }],
            room.Lines);
        // The ward is built from its room while it is being placed, so this is where a faulty
        // drawing shows.
        var fault = Assert.Throws<InvalidDataException>(() => World.Place(new SceneObject("ward") { new ManagerHospital { Room = room } }));
        Assert.Contains(named, fault.Message, StringComparison.Ordinal);
    }

    /// <summary>
    /// Returns when the doctor is done and the order is open. Expects the patient to be in the bar
    /// still, as Begin leaves them.
    /// </summary>
    private static CusObject PutToBed(Ward ward, int order)
    {
        var cus = ward[0];
        (cus.id_Sick, cus.Type_Cus, cus.Cus_NumOrder, cus.TimeHospitalBed_Cus) = (2, 0, 1, 4);
        cus.LoadOrder();
        // Set after LoadOrder, so that the patient asks for this order and not for one loaded
        // there.
        cus.LstOrder1 = [order];
        ward.Tap(cus);
        ward.Run(0.5);
        ward.TapSign(cus, "Doctor");
        ward.RunUntil(() => cus.isCheckOrder);
        return cus;
    }

    private static Ward Begin(int level = 160, bool checkups = false)
    {
        var ward = new Ward(160, hospital: 3, room: SixthRoom.Draw(), change: () =>
        {
            // The ward itself is always made with 160; the level under test is written here, and
            // 291 or 301 decides what the robots find.
            DataManager.Instance.GetDataWorldmap(1).Level = level;
            (GameSetting.ModeGameplay, GameSetting.INTEndLess) = (PlayKind.Endless, 6);
            (GameSetting.Mode, GameSetting.Cus, GameSetting.TimeInit, GameSetting.TimeWait) = (LevelMode.Patients, 20, 1, 900);
            (GameSetting.Condition1, GameSetting.Condition2, GameSetting.Weather, GameSetting.Sos_time_init) = (0, 0, [0, 0], [0]);
            for (var sickness = 1; sickness <= 5; sickness++)
            {
                GameData.SetDataDoctor(sickness, 0);
            }
            GameData.SetRankUpgrade("RankDeviceItem68", 2);
        });
        ward.RunUntil(() => ward.Patients._ListCus.Count >= 3 && ward.Patients._ListCus.TrueForAll(static cus => cus.isInBar));
        // Reaches just the patients who have arrived by now; later ones keep the state they come
        // with.
        foreach (var cus in ward.Patients._ListCus)
        {
            cus.isNotSick = checkups;
        }
        return ward;
    }
}
