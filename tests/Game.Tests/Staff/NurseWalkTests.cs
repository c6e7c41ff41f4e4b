namespace Lumaren.Game.Tests.Staff;

/// <summary>
/// A ward of five points: a ring 0-1-2-3, shorter by way of 1, and 4 hanging off 2. Stations 1 to 5 stand at the points.
/// </summary>
public sealed class NurseWalkTests : IDisposable
{
    private static readonly Vector2[] s_points = [new(0, 0), new(4, 0.1f), new(4.1f, -3), new(-1.5f, -3.5f), new(7, -2.9f)];

    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly NurseController _ward;

    public NurseWalkTests()
    {
        GameConfigManager.Instance.upgradeData = UpgradeData.LoadLocalCfg(1);
        var points = s_points.Select((place, i) => new SceneObject($"point {i}").At(place)).ToArray();
        var orders = new NurseSetLayer();
        orders.Add(0, 1, 3);
        orders.Add(1, 2, 8);
        orders.Add(2, 3, 9);
        var stations = new DevicesController();
        _ward = new NurseController
        {
            _PstartNurse = new Spot("start", order: 6),
            _List_Point = points,
            _ListConnection = [new(0, 1), new(1, 2), new(2, 3), new(0, 3), new(2, 4)],
            _NurseSetLayer = orders,
        };
        var ward = new SceneObject("ward") { stations };
        for (var i = 0; i < points.Length; i++)
        {
            ward.Add(points[i]);
            var station = new Devices { Id_Devices = i + 1, _PointDevices = points[i] };
            ward.Add(station);
            stations.Add(station);
        }
        ward.Add(new SceneObject("staff") { orders, _ward });
        World.Place(ward);
        GameSetting.isPlayGame = true;
        _game.Run(seconds: 0.1);
    }

    private NurseMovement Nurse => _ward.nurseMovement;

    private PathfinderController Path => Nurse.Object.Get<PathfinderController>()!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void She_walks_the_shortest_way_to_each_station_in_the_order_of_the_taps()
    {
        Tap(5);
        Tap(1);
        _game.Run(seconds: 0.1);
        Assert.Equal([-1, 0, 1, 2, 4], Path.lastPath);
        Assert.Equal("WalkUp", Nurse.anmin.Playing(0));
        Assert.Equal(3, Nurse.anmin.Order);

        RunUntil(() => _ward.intStart == 5);
        Assert.Equal(s_points[4], Nurse.Object.Position);
        RunUntil(() => _ward.intStart == 1);
        Assert.Equal(s_points[0], Nurse.Object.Position);
        RunUntil(() => Nurse.anmin.Playing(0) == "idle");
    }

    [Fact]
    public void A_pause_holds_her_and_she_goes_on_to_the_same_point()
    {
        Tap(2);
        _game.Run(seconds: 0.5);
        GameSetting.isPauseGame = true;
        var place = Nurse.Object.Position;
        _game.Run(seconds: 2);
        Assert.Equal(place, Nurse.Object.Position);
        GameSetting.isPauseGame = false;
        RunUntil(() => _ward.intStart == 2);
        Assert.Equal(s_points[1], Nurse.Object.Position);
    }

    [Fact]
    public void Called_off_halfway_she_stays_on_the_stretches_of_the_ward()
    {
        // Three times she turns round on the stretch 0-1; each new way begins at one of its ends and never cuts the corner.
        foreach (var (station, first, seconds) in ((int, int, double)[])[(3, 0, 0.9), (4, 0, 0.3), (3, 1, 0.3), (4, 0, 0.3)])
        {
            Tap(station);
            _game.Run(seconds);
            Assert.Equal(first, Path.lastPath[1]);
            Nurse.isMoving = false;
            _ward._l_End.Clear();
            _game.Run(seconds: 0.1);
            Assert.True(Path.IsBetweenNodes(Nurse.Object.Position, 0, 1, out _), $"{Nurse.Object.Position} is off the way");
        }
    }

    [Fact]
    public void Already_there_she_has_arrived_without_a_step()
    {
        Tap(1);
        _game.Run(seconds: 0.05);
        Assert.Equal(1, _ward.intStart);
        Assert.Empty(Path.lastPath);
    }

    [Fact]
    public void A_point_without_a_way_is_reached_in_a_straight_line()
    {
        Path.connections.Clear();
        Path.BuildGraph();
        Tap(3);
        _game.Run(seconds: 0.05);
        Assert.Equal([-1, 2], Path.lastPath);
        RunUntil(() => _ward.intStart == 3);
    }

    private void Tap(int station) => DevicesController.Instance._Devices_All[station]!.ClickDevices();

    private void RunUntil(Func<bool> done)
    {
        for (var i = 0; i < 1200 && !done(); i++)
        {
            _game.Run(seconds: 1 / 60.0);
        }
        Assert.True(done());
    }
}
