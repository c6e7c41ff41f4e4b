/*
 * Follows one station, number 7, from locked to upgraded: when it opens, which rank it shows, how
 * a boost changes its work time and when a tap on it counts. Rank and remembered level are stored
 * before the ward starts, since the station reads them as it comes up. Accepted taps end up as
 * station numbers in the nurse's _l_End.
 */
using Lumaren.Game.Tests.Patients;

namespace Lumaren.Game.Tests.Stations;

public sealed class StationLevelTests
{
    private const string Seen = "LV_Unlock17";

    private static Devices XRay => DevicesController.Instance._Devices_All[7]!;

    private static TableDevices Shown => DataManager.GetDataModel().tableDevices;

    // It opens at level 19 and has four ranks.
    [Theory]
    [InlineData(18, 1, 0, false, 1, 0)]
    [InlineData(19, 1, 0, true, 1, 1)]
    [InlineData(30, 3, 2, true, 3, 3)]
    [InlineData(30, 7, 2, true, 4, 4)]
    public void A_station_opens_at_its_level_and_remembers_what_the_player_has_seen(
        int playerLevel, int rank, int seen, bool isOpen, int level, int seenAfterwards)
    {
        using var ward = new Ward(playerLevel, () =>
        {
            GameData.SetRankUpgrade("RankDeviceItem14", rank);
            Shown.SetInt(Seen, seen);
        });
        var machine = XRay;
        ward.Run(seconds: 3);
        Assert.Equal(isOpen, machine.IsTappable);
        Assert.Equal(isOpen, machine.isUnlock);
        Assert.Equal(level, machine._LevelDevices);
        // A closed station leaves the stored 0 alone, while an open one raises it to the level
        // shown. Rank 7 exceeds the four there are, so 4 is both shown and stored.
        Assert.Equal(seenAfterwards, Shown.GetInt(Seen));
    }

    [Fact]
    public void Super_machines_change_the_work_time_at_once_and_give_it_back()
    {
        using var ward = new Ward(level: 40);
        var machine = XRay;
        Assert.Equal(8, machine._wordTime);
        GameSetting.isUsingSuperMachine = true;
        // The station works out its time anew when this event is raised, so the flag has to be set
        // before.
        EventManager.RaiseOnUsingBoostSuperMachineEvent();
        Assert.Equal(1.2f, machine._wordTime, 0.001f);
        // Loading again must start from the full 8 seconds; shortening the 1.2 once more would
        // give 0.18.
        machine.LoadInfo();
        Assert.Equal(1.2f, machine._wordTime, 0.001f);
        GameSetting.isUsingSuperMachine = false;
        EventManager.RaiseOnUsingBoostSuperMachineEvent();
        Assert.Equal(8, machine._wordTime);
    }

    [Fact]
    public void Taps_count_while_the_level_runs_and_the_station_is_not_busy()
    {
        using var ward = new Ward(level: 40);
        ward.Tap(XRay);
        ward.Tap(XRay);
        GameSetting.isPauseGame = true;
        ward.Tap(XRay);
        GameSetting.isPauseGame = false;
        XRay.isStart = true;
        ward.Tap(XRay);
        // Two of four taps count. The one during the pause and the one at the busy station are
        // dropped, and the same station may stand in the list twice.
        Assert.Equal([7, 7], NurseController.Instance._l_End);
    }
}
