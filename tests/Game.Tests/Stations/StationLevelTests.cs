namespace Lumaren.Game.Tests.Stations;

public sealed class StationLevelTests
{
    private const int XRay = 7;
    private const string Seen = "LV_Unlock17";

    // It opens at level 19 and has four ranks.
    [Theory]
    [InlineData(18, 1, 0, false, 1, 0)]
    [InlineData(19, 1, 0, true, 1, 1)]
    [InlineData(30, 3, 2, true, 3, 3)]
    [InlineData(30, 7, 2, true, 4, 4)]
    public void A_station_opens_at_its_level_and_remembers_what_the_player_has_seen(
        int playerLevel, int rank, int seen, bool isOpen, int level, int seenAfterwards)
    {
        using var ward = new SmallWard(playerLevel);
        GameData.SetRankUpgrade("RankDeviceItem14", rank);
        var shown = DataManager.GetDataModel().tableDevices;
        shown.SetInt(Seen, seen);
        var machine = ward.Add(Machine());
        machine.LoadLevelUp();
        ward.Run(seconds: 3);
        Assert.Equal(isOpen, machine.IsTappable);
        Assert.Equal(isOpen, machine.isUnlock);
        Assert.Equal(level, machine._LevelDevices);
        Assert.Equal(seenAfterwards, shown.GetInt(Seen));
    }

    [Fact]
    public void Super_machines_change_the_work_time_at_once_and_give_it_back()
    {
        using var ward = new SmallWard();
        var machine = ward.Add(Machine());
        Assert.Equal(8, machine._wordTime);
        GameSetting.isUsingSuperMachine = true;
        EventManager.RaiseOnUsingBoostSuperMachineEvent();
        Assert.Equal(1.2f, machine._wordTime, 0.001f);
        machine.LoadInfo();
        Assert.Equal(1.2f, machine._wordTime, 0.001f);
        GameSetting.isUsingSuperMachine = false;
        EventManager.RaiseOnUsingBoostSuperMachineEvent();
        Assert.Equal(8, machine._wordTime);
    }

    private static DevicesCDFI Machine() => new()
    {
        Id_Devices = XRay,
        ID_Order = 7,
        _ID_TableDevices = 3,
        _ID_TableRevenue = 5,
        _PointDevices = new("stand"),
        _PointCus = new("patient", 0),
    };
}
