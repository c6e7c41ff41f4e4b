/*
 * Works out once, at construction, the shortest way between any two points of the nurse's net, and
 * answers from that table how many seconds a walk takes. Callers turn the nurse's position into a
 * point with Here and a station into one with PointOf, then hand both to Seconds.
 */
namespace Lumaren.Play.Players;

/// <summary>How long the nurse walks from station to station.</summary>
internal sealed class Ways
{
    private readonly SceneObject[] _points = NurseController.Instance._List_Point;
    private readonly float[,] _lengths;
    private readonly int[] _stations;

    public Ways()
    {
        var count = _points.Length;
        _lengths = new float[count, count];
        for (var from = 0; from < count; from++)
        {
            for (var to = 0; to < count; to++)
            {
                _lengths[from, to] = from == to ? 0 : float.PositiveInfinity;
            }
        }
        foreach (var (from, to) in NurseController.Instance._ListConnection)
        {
            _lengths[from, to] = _lengths[to, from] = Vector2.Distance(_points[from].LocalPosition, _points[to].LocalPosition);
        }
        // Floyd-Warshall: over has to be the outermost loop, since each round builds on the ways
        // through all earlier points. With 0-1 of length 2 and 1-2 of length 3, round 1 turns 0-2
        // from infinity into 5; points that nothing joins stay at infinity.
        for (var over = 0; over < count; over++)
        {
            for (var from = 0; from < count; from++)
            {
                for (var to = 0; to < count; to++)
                {
                    _lengths[from, to] = Math.Min(_lengths[from, to], _lengths[from, over] + _lengths[over, to]);
                }
            }
        }
        _stations = Array.ConvertAll(WardView.Stations._ListPointDevices, point => Array.IndexOf(_points, point));
    }

    /// <summary>The point where the nurse is, or near which.</summary>
    public int Here()
    {
        var nurse = NurseController.Instance.nurseMovement.Object.Position;
        var (nearest, distance) = (0, float.MaxValue);
        for (var i = 0; i < _points.Length; i++)
        {
            // Squares order like the distances themselves and need no root; a tie keeps the lower
            // index.
            if (Vector2.DistanceSquared(_points[i].Position, nurse) is var found && found < distance)
            {
                (nearest, distance) = (i, found);
            }
        }
        return nearest;
    }

    public int PointOf(int station) => _stations[station];

    public float Seconds(int from, int to) => _lengths[from, to] / NurseController.Instance.nurseMovement._speedNurse;
}
