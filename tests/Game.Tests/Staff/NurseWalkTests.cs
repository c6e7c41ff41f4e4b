/*
 * Sends a nurse round a small hand-built ward and checks which points she passes, how she moves
 * and where she ends. The constructor builds the ward anew for each test; a test then taps
 * stations, lets frames go by and waits until intStart names the station reached. Stations count
 * from 1 and points from 0, so station 5 stands at point 4. The paths compared begin with -1,
 * which is no point of the ward, and go on with point indexes.
 */
namespace Lumaren.Game.Tests.Staff;

/// <summary>
/// A ward of five points: a ring 0-1-2-3, shorter by way of 1, and 4 hanging off 2. Stations 1 to 5 stand at the points.
/// </summary>
public sealed class NurseWalkTests : IDisposable
{
    /// <summary>
    /// From 0 to 2 it is about 4.0 + 3.1 = 7.1 by way of 1, but 3.8 + 5.6 = 9.4 by way of 3, so the
    /// shortest way is never a tie.
    /// </summary>
    private static readonly Vector2[] s_points = [new(0, 0), new(4, 0.1f), new(4.1f, -3), new(-1.5f, -3.5f), new(7, -2.9f)];

    /// <summary>
    /// A field initializer runs before the constructor's body, so the game has started when the
    /// ward is built.
    /// </summary>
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

    /// <summary>
    /// The constructor assigns no nurse; she is read from the controller at each use.
    /// </summary>
    private NurseMovement Nurse => _ward.nurseMovement;

    private PathfinderController Path => Nurse.Object.Get<PathfinderController>()!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void She_walks_the_shortest_way_to_each_station_in_the_order_of_the_taps()
    {
        Tap(5);
        Tap(1);
        _game.Run(seconds: 0.1);
        // The path still leads to station 5 after the second tap, so a later tap waits its turn
        // instead of replacing the walk.
        Assert.Equal([-1, 0, 1, 2, 4], Path.lastPath);
        Assert.Equal("WalkUp", Nurse.anmin.Playing(0));
        // She is on the stretch from 0 to 1, for which the constructor added the order 3; the
        // start spot has 6.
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
            // Index 0 holds -1, so index 1 is the first real point. In the first row she still
            // stands at point 0. After that she is between 0 and 1: station 3 (point 2) is nearer
            // by way of 1, station 4 (point 3) by way of 0.
            Assert.Equal(first, Path.lastPath[1]);
            // Calling her off by hand takes both steps: stopping the walk and emptying the list of
            // ends still to come.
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
        // The graph has to be built again after the connections are cleared, so that the search no
        // longer knows the old stretches.
        Path.BuildGraph();
        Tap(3);
        _game.Run(seconds: 0.05);
        Assert.Equal([-1, 2], Path.lastPath);
        RunUntil(() => _ward.intStart == 3);
    }

    [Fact]
    public void Moving_stairs_carry_her_at_their_own_pace_up_and_down()
    {
        var stairs = new StairAnimation(foot: 1, top: 2);
        World.Place(new SceneObject("stairs") { stairs });
        _ward.animThang = stairs;
        var pace = Nurse._speedNurse;
        // Holds a pair of direction and speed for each change, not for each frame. To station 5
        // she walks 0-1, rides up 1-2 and walks 2-4; back to station 2 she walks 4-2 and rides
        // down 2-1. The last entry requires her own pace to be back by the frame in which she
        // arrives.
        List<(int, float)> rides = [(0, pace)];
        foreach (var station in (ReadOnlySpan<int>)[5, 2])
        {
            Tap(station);
            RunUntil(() =>
            {
                if (rides[^1] != (stairs.Direction, Nurse._speedNurse))
                {
                    rides.Add((stairs.Direction, Nurse._speedNurse));
                }
                return _ward.intStart == station;
            });
        }
        Assert.Equal([(0, pace), (1, StairAnimation.Speed), (0, pace), (-1, StairAnimation.Speed), (0, pace)], rides);
    }

    [Fact]
    public void Only_the_last_hospitals_have_ways_of_their_own_by_which_she_goes()
    {
        _ward._NursePointHos.Add(0, "5: 3 2; 3:");
        Tap(5);
        _game.Run(seconds: 0.1);
        Assert.Equal([-1, 0, 1, 2, 4], Path.lastPath);
        // The way told for station 5 is 3 2, and the places left of the five are filled with its
        // end, point 4. The points are worked out here too, although the walk does not follow
        // them.
        Assert.Equal([3, 2, 4, 4, 4], _ward._NursePointHos.Points);
        // Ends the first walk, so that the next tap is not queued behind it.
        _ward.RemoveAllListPoint();
        _game.Run(seconds: 0.1);

        (GameSetting.ModeGameplay, GameSetting.INTEndLess) = (PlayKind.Endless, 8);
        Tap(5);
        _game.Run(seconds: 0.1);
        // The five places of Points come first and the end follows once more, hence four times 4.
        Assert.Equal([-1, 3, 2, 4, 4, 4, 4], Path.lastPath);
        RunUntil(() => _ward.intStart == 5);
        Assert.Equal(s_points[4], Nurse.Object.Position);
    }

    [Fact]
    public void A_way_that_the_room_does_not_tell_leaves_the_points_of_the_one_before()
    {
        var routes = new NursePointHos();
        // Targets stand before the colon and points after it, with semicolons between entries: 1
        // and 2 share the way 29, while 6 and 7 are known but have no points between.
        routes.Add(0, "1 2: 29; 4: 35; 5: 35 32; 6 7:");
        foreach (var (start, target, end, points, reached) in ((int, int, int, int[], int)[])
            [(0, 4, 12, [35, 12, 12, 12, 12], 12), (0, 5, 13, [35, 32, 13, 13, 13], 13), (0, 21, 14, [35, 32, 13, 13, 13], 14),
             (8, 4, 12, [35, 32, 13, 13, 13], 14), (0, 7, 15, [15, 15, 15, 15, 15], 15), (0, 2, 16, [29, 16, 16, 16, 16], 16)])
        {
            // One object goes through all rows, so their order matters. Target 21 is not told: the
            // points of the row before stay, but the end becomes 14. Start 8 has no ways at all,
            // and even the end stays 14. Target 7 is told without points, so all five places
            // become 15.
            routes.IntStart(start, target, end);
            Assert.Equal(points, routes.Points);
            Assert.Equal(reached, routes.pointEnd);
        }
    }

    private void Tap(int station) => DevicesController.Instance._Devices_All[station]!.ClickDevices();

    /// <summary>
    /// Gives up after 1200 frames, which is 20 seconds of game time. The condition is asked once
    /// more after the loop, so it must bear being called again in the same frame.
    /// </summary>
    private void RunUntil(Func<bool> done)
    {
        for (var i = 0; i < 1200 && !done(); i++)
        {
            _game.Run(seconds: 1 / 60.0);
        }
        Assert.True(done());
    }
}
