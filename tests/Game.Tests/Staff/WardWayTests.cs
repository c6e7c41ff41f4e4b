/*
 * Looks for ways on which the nurse would turn to another side for just a moment. For each
 * hospital it takes the stations that lie on the path graph, lets the pathfinder plan the way
 * between each two of them in both directions, and has Turns join the legs that look alike.
 */
using Lumaren.Game.Tests.Patients;
using static Lumaren.Game.Tests.Staff.Rounds;

namespace Lumaren.Game.Tests.Staff;

public sealed class WardWayTests
{
    /// <summary>She walks so far in a sixth of a second.</summary>
    private const float Moment = 0.5f;

    [Theory]
    [InlineData(1, 38)]
    [InlineData(2, 98)]
    [InlineData(3, 158)]
    [InlineData(4, 218)]
    public void On_no_way_from_station_to_station_does_she_turn_round_for_a_moment(int hospital, int level)
    {
        using var ward = new Ward(level, hospital: hospital);
        ward.Run(0.1);
        var path = Nurse.Object.Get<PathfinderController>()!;
        var points = DevicesController.Instance._ListPointDevices.OfType<SceneObject>().Select(point => path.nodes.IndexOf(point)).Where(static node => node >= 0).ToArray();
        // Without stations there would be no ways, and the test would pass without having checked
        // one.
        Assert.NotEmpty(points);
        var flashes =
            from start in points
            from end in points
            where start != end
            let turns = Turns(path, start, end)
            where turns.Count > 1 && turns.Exists(static turn => turn.Length < Moment)
            select $"{start} to {end}: {string.Join(", ", turns)}";
        Assert.Empty(flashes);
    }

    /// <summary>How she looks on a way, and how far.</summary>
    private static List<(string Walk, float Length)> Turns(PathfinderController path, int start, int end)
    {
        // Place and start node are set together, so that the way begins where she stands. The ward
        // does not run afterwards: the planned way is enough.
        Nurse.Object.LocalPosition = path.nodes[start].LocalPosition;
        path.start = path.end = start;
        path.MoveToTarget(end);
        var places = path.lastPath.Skip(1).Select(node => path.nodes[node].LocalPosition).ToArray();
        var turns = new List<(string Walk, float Length)>();
        foreach (var (from, to) in places.Zip(places.Skip(1)))
        {
            var walk = Walks.OfPeople.Towards(from, to);
            // Legs of 0.3 and 0.4 with the same walk become one of 0.7, which is long enough,
            // although each alone would count as a flash.
            var before = turns is [.., var last] && last.Walk == walk ? last.Length : 0;
            if (before > 0)
            {
                turns.RemoveAt(turns.Count - 1);
            }
            turns.Add((walk, before + Vector2.Distance(from, to)));
        }
        return turns;
    }
}
