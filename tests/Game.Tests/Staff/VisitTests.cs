/*
 * Sends the nurse to one station after another and compares her tray, the station and her own
 * state before and after. Begin gives her a tray of four slots in a ward without patients, Carry
 * fills it, and Visit runs until she is free again. Where a test has to step in during the work,
 * it uses Send and runs the ward itself.
 */
using static Lumaren.Game.Tests.Staff.Rounds;

namespace Lumaren.Game.Tests.Staff;

public sealed class VisitTests
{
    // What she carries before and after a station; false where she finds nothing to do.
    [Theory]
    [InlineData(1, new[] { 3, 0, 0, 0 }, new[] { 3, 1, 0, 0 }, true)]
    [InlineData(3, new[] { 0, 5, 0, 0 }, new[] { 3, 5, 0, 0 }, true)]
    [InlineData(4, new[] { 0, 0, 0, 0 }, new[] { 4, 0, 0, 0 }, true)]
    [InlineData(5, new[] { 0, 0, 0, 0 }, new[] { 5, 0, 0, 0 }, true)]
    [InlineData(6, new[] { 1, 1, 1, 1 }, new[] { 1, 1, 1, 1 }, false)]
    [InlineData(12, new[] { 4, 100, 250, 19 }, new[] { 0, 100, 250, 0 }, true)]
    [InlineData(12, new[] { 100, 250, 220, 0 }, new[] { 100, 250, 220, 0 }, false)]
    [InlineData(14, new[] { 1, 0, 0, 0 }, new[] { 1, 0, 0, 0 }, false)]
    [InlineData(2, new[] { 1, 0, 0, 0 }, new[] { 1, 0, 0, 0 }, false)]
    public void Each_station_does_its_part(int station, int[] before, int[] after, bool isUseful)
    {
        using var ward = Begin();
        Carry(before);
        // A station fills the first free slot: 3 goes before the 5 in 0, 5, 0, 0. The bin at
        // station 12 takes 4 and 19 but leaves 100 and 250, and with nothing to take it dismays
        // her.
        Assert.Equal(isUseful, ward.Visit(station));
        Assert.Equal(after, Nurse._lstIDMedicine_Tray);
        // The mark is set when the bin has really taken something, not by the visit alone.
        Assert.Equal(station == 12 && isUseful, GameSetting._CusTrash);
    }

    [Fact]
    public void An_empty_shelf_gives_nothing()
    {
        using var ward = Begin();
        var shelf = DevicesController.Instance._Devices_All[1]!;
        // Without stock the free slots do not help her, and the visit counts as useless.
        shelf._Min = shelf._Max = 0;
        Assert.False(ward.Visit(1));
        Assert.Equal([0, 0, 0, 0], Nurse._lstIDMedicine_Tray);
    }

    [Fact]
    public void A_tool_put_in_makes_room_for_the_clean_one()
    {
        using var ward = Begin();
        var steriliser = DevicesController.Instance._Devices_All[8]!;
        Assert.False(ward.Visit(8));
        Carry(4, 1, 1, 1);
        Assert.True(ward.Visit(8));
        ward.RunUntil(() => steriliser._Min == 1);
        Carry(1, 1, 4, 1);
        // The tray is full, so the used 4 has to go in before the clean 8 can come out. The 8 then
        // lies in the slot that the 4 has left.
        Assert.True(ward.Visit(8));
        Assert.Equal([1, 1, 8, 1], Nurse._lstIDMedicine_Tray);
        Assert.True(steriliser._isReady);
    }

    [Fact]
    public void A_pause_holds_her_work()
    {
        using var ward = Begin();
        var bed = DevicesController.Instance._Devices_Bed[1]!;
        bed.Reset_Bed();
        // Send instead of Visit, since Visit would return after the cleaning is done.
        ward.Send(15);
        ward.RunUntil(() => bed.iscleaning);
        GameSetting.isPauseGame = true;
        // Five seconds are twice the 2.5 that suffice afterwards, so cleaning that went on during
        // the pause would show here.
        ward.Run(5);
        Assert.False(bed.isReady_Bed);
        GameSetting.isPauseGame = false;
        ward.Run(2.5);
        Assert.True(bed.isReady_Bed);
    }

    [Fact]
    public void The_cleaning_boost_finishes_her_bed()
    {
        using var ward = Begin();
        var bed = DevicesController.Instance._Devices_Bed[2]!;
        bed.Reset_Bed();
        ward.Send(16);
        ward.RunUntil(() => bed.iscleaning);
        GameSetting.isUsingCleanMachine = true;
        // The flag is raised before the call, and half a second then has to be enough for the bed,
        // which counts as one she has cleaned.
        Nurse.UsingBoostClearMachine();
        ward.Run(0.5);
        Assert.True(bed.isReady_Bed);
        Assert.Equal((false, "idle-right", 1), (Nurse.isNurseBusy, Nurse.anmin.Playing(0), GameSetting.countCleanBed));
    }

    [Fact]
    public void The_lab_takes_samples_and_gives_as_many_results_as_fit()
    {
        using var ward = Begin();
        var lab = PutLab(workTime: 60);
        lab.Lst_IDMedicine = [103, 251, 104];
        Carry(5, 100, 5, 5);
        // The sample 100 leaves the full tray first, which makes room for one result. That is 103,
        // the first in the list, while 251 and 104 wait.
        Assert.True(ward.Visit(10));
        Assert.Equal([5, 103, 5, 5], Nurse._lstIDMedicine_Tray);
        Assert.Equal([251, 104], lab.Lst_IDMedicine);

        // Idle again, but the tray holds no sample and has no room for a result.
        lab._isWork = false;
        Assert.False(ward.Visit(10));
        // While the lab works it neither takes the 250 nor fills the three free slots.
        lab._isWork = true;
        Carry(250);
        Assert.False(ward.Visit(10));
        Assert.Equal([250, 0, 0, 0], Nurse._lstIDMedicine_Tray);
    }

    [Fact]
    public void She_waits_at_the_desk_until_the_record_is_written()
    {
        using var ward = Begin();
        var desk = Replace(new DevicesMedicalRecord { Id_Devices = 7, _PointDevices = PointOf(7) });
        Assert.False(ward.Visit(7));
        (desk._isWork, desk.Id_Medicine, desk._wordTime) = (true, 73, 3);
        ward.Send(7);
        ward.RunUntil(static () => Nurse.isNurseBusy);
        // Writing takes 3, so she is still busy after 2 and done after 4.
        ward.Run(2);
        Assert.True(Nurse.isNurseBusy);
        ward.Run(2);
        Assert.False(Nurse.isNurseBusy);
        Assert.Equal(73, Nurse._lstIDMedicine_Tray[0]);
    }

    [Fact]
    public void The_robot_boost_takes_over_records_samples_and_results()
    {
        using var ward = Begin();
        Carry(72, 22, 8, 351);
        Nurse.NurseUseBootRobotService();
        // 72 and 351 go, 22 and 8 stay in their slots; the tray does not close up.
        Assert.Equal([0, 22, 8, 0], Nurse._lstIDMedicine_Tray);
    }
}
