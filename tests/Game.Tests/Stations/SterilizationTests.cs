/*
 * Checks how one station with two machines keeps track of which machine a tap was meant for. A tap
 * puts the machine into IDMachines and sends the nurse, and on arrival she serves the machine
 * noted for that visit. The list must therefore stay in step with her way: a tap that is refused
 * or called off may leave no entry behind.
 */
using Lumaren.Game.Tests.Patients;

namespace Lumaren.Game.Tests.Stations;

/// <summary>Two machines that clean tools, at one station.</summary>
public sealed class SterilizationTests
{
    private static SterilizationArea Area => SterilizationArea.Instance!;

    private static NurseController Nurse => NurseController.Instance;

    private static int[] Tray => Nurse.nurseMovement._lstIDMedicine_Tray;

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void The_second_machine_comes_with_the_first_upgrade(int rank, bool isThere)
    {
        using var ward = Rainford(rank);
        Assert.Equal((true, isThere), (Area._may1.Object.Active, Area._may2.Object.Active));
    }

    [Fact]
    public void Each_visit_serves_the_machine_that_was_tapped_for_it()
    {
        using var ward = Rainford(rank: 2);
        (Tray[0], Tray[1]) = (9, 13);
        ward.Tap(Area._may2);
        ward.Tap(Area._may1);
        // The first machine was tapped last, so once it runs both visits are over. The earlier
        // visit took the 9 from the first tray place to the second machine, which left 13 for this
        // one.
        ward.RunUntil(static () => Area._may1._isReady);
        Assert.Equal((13, 9), (Area._may1.ID_ItemIn, Area._may2.ID_ItemIn));

        ward.RunUntil(static () => Area is { _may1._isNurse: true, _may2._isNurse: true });
        Assert.Equal((15, 14), (Area._may1.ID_ItemFinish, Area._may2.ID_ItemFinish));
        // With a new tool on the tray, a single visit both takes the clean 15 and puts the 4 in.
        Tray[0] = 4;
        ward.Tap(Area._may1);
        ward.RunUntil(static () => !Area._may1._isNurse);
        Assert.Contains(15, Tray);
        Assert.Equal(4, Area._may1.ID_ItemIn);
    }

    [Fact]
    public void Taps_that_were_refused_or_called_off_are_forgotten()
    {
        using var ward = Rainford(rank: 2);
        GameSetting.isPauseGame = true;
        ward.Tap(Area._may2);
        GameSetting.isPauseGame = false;
        Assert.Empty(Area.IDMachines);
        ward.Tap(Area._may2);
        Nurse.RemoveAllListPoint();
        Tray[0] = 9;
        // Were the cancelled tap still noted, this visit would put the 9 into the second machine.
        ward.Tap(Area._may1);
        ward.RunUntil(static () => Area._may1._isReady);
        Assert.False(Area._may2._isReady);
    }

    private static Ward Rainford(int rank) => new(level: 140, hospital: 3, change: () =>
    {
        GameData.SetRankUpgrade("RankDeviceItem36", rank);
        (GameSetting.Cus, GameSetting.TimeFirstCus) = (20, 500);
    });
}
