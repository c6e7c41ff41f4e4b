/*
 * Turns the room's points and stretches into lists of neighbours and searches them for the nurse's
 * way. BuildGraph has to run before a search, which looks nodes up in graph by index. MoveToTarget
 * gets the first node from GetClosestNodeToTargetDirection, then the way from
 * FindBestOfMultiplePaths, or from FindShortestPath where that gives none. FindBestOfMultiplePaths
 * takes stretches out of the shared graph while it compares ways, and rebuilds it before it
 * returns.
 */
namespace Lumaren.Game;

// The graph of points and stretches, and the shortest ways through it. Lengths are read from the points each time.
public sealed partial class PathfinderController
{
    private const float BesideStretch = 0.2f;

    private readonly Dictionary<int, List<int>> graph = [];

    public void BuildGraph()
    {
        graph.Clear();
        for (var i = 0; i < nodes.Count; i++)
        {
            graph[i] = [];
        }
        foreach (var (from, to) in connections)
        {
            if (from < 0 || from >= nodes.Count || to < 0 || to >= nodes.Count)
            {
                Log.Warning($"The room has no stretch {from}-{to}: one of its points is missing.");
                continue;
            }
            Join(from, to);
            Join(to, from);
        }

        void Join(int from, int to)
        {
            // A stretch listed twice, or once each way, gives one neighbour only.
            // FindBestOfMultiplePaths relies on this, as its Remove takes out a single entry.
            if (!graph[from].Contains(to))
            {
                graph[from].Add(to);
            }
        }
    }

    /// <summary>Whether a position lies on the stretch between two nodes, and which end is nearer.</summary>
    public bool IsBetweenNodes(Vector2 pos, int indexA, int indexB, out int closerNode)
    {
        closerNode = -1;
        if (indexA < 0 || indexA >= nodes.Count || indexB < 0 || indexB >= nodes.Count)
        {
            return false;
        }
        var (a, b) = (nodes[indexA].LocalPosition, nodes[indexB].LocalPosition);
        var length = Vector2.Distance(a, b);
        // Two points on the same spot have no direction; zero avoids the division, and only the
        // distance to that spot then decides.
        var direction = length > 0.00001f ? (b - a) / length : Vector2.Zero;
        var along = Vector2.Dot(pos - a, direction);
        if (along < 0 || along > length || Vector2.Distance(pos, a + direction * along) > BesideStretch)
        {
            return false;
        }
        closerNode = Vector2.Distance(pos, a) < Vector2.Distance(pos, b) ? indexA : indexB;
        return true;
    }

    /// <summary>The node where a walk begins: on the last stretch its nearer end, elsewhere a near one on the right side.</summary>
    public int GetClosestNodeToTargetDirection(Vector2 pos, Vector2 targetPos)
    {
        if (IsBetweenNodes(pos, start, end, out var closer))
        {
            return closer;
        }
        // A node 1 away and 4 from the target scores 3; one 2 away but 1 from it scores 2.5 and
        // wins.
        return Nearest(node => Vector2.Distance(pos, node) + 0.5f * Vector2.Distance(node, targetPos));
    }

    /// <summary>The shortest way; only the target itself when it cannot be reached.</summary>
    public List<int> FindShortestPath(int startIndex, int targetIndex)
    {
        var distance = new float[nodes.Count];
        var before = new int[nodes.Count];
        var visited = new bool[nodes.Count];
        Array.Fill(distance, float.MaxValue);
        Array.Fill(before, -1);
        distance[startIndex] = 0;
        while (NextUnvisited(distance, visited) is >= 0 and var node)
        {
            visited[node] = true;
            foreach (var neighbour in graph[node])
            {
                // Visited neighbours need no check: lengths are never negative, so a later way to
                // them cannot be shorter.
                var candidate = distance[node] + Length(node, neighbour);
                if (candidate < distance[neighbour])
                {
                    distance[neighbour] = candidate;
                    before[neighbour] = node;
                }
            }
        }
        var path = new List<int>();
        // Goes back from the target to the start, whose entry stays -1. An unreached target has -1
        // too, so it stands alone in the path.
        for (var node = targetIndex; node != -1; node = before[node])
        {
            path.Insert(0, node);
        }
        return path;
    }

    /// <summary>The shortest of several ways, each found without the second stretch of those before it; none if there is no way.</summary>
    public List<int>? FindBestOfMultiplePaths(int startIndex, int targetIndex, int maxPaths)
    {
        var closed = new List<(int, int)>();
        List<int>? best = null;
        var shortest = float.MaxValue;
        for (var i = 0; i < maxPaths; i++)
        {
            var path = FindShortestPath(startIndex, targetIndex);
            // A single node means that the target is cut off or is the start itself; in the first
            // round this leaves best null.
            if (path.Count < 2)
            {
                break;
            }
            var length = path.Zip(path.Skip(1), Length).Sum();
            if (length < shortest)
            {
                (best, shortest) = (path, length);
            }
            if (path.Count < 3)
            {
                break;
            }
            // After 2, 5, 7, 9 the stretch 5-7 is closed both ways, and the next round must do
            // without it.
            closed.Add((path[1], path[2]));
            graph[path[1]].Remove(path[2]);
            graph[path[2]].Remove(path[1]);
        }
        if (closed.Count > 0)
        {
            // Brings the closed stretches back from connections; otherwise later walks would miss
            // them.
            BuildGraph();
        }
        return best;
    }

    private static int NextUnvisited(float[] distance, bool[] visited)
    {
        var next = -1;
        var nearest = float.MaxValue;
        for (var i = 0; i < distance.Length; i++)
        {
            // Unreached nodes still hold float.MaxValue and fail this strict comparison, so -1
            // ends the search once only they remain.
            if (!visited[i] && distance[i] < nearest)
            {
                (next, nearest) = (i, distance[i]);
            }
        }
        return next;
    }

    private int Nearest(Func<Vector2, float> score)
    {
        var best = -1;
        var lowest = float.MaxValue;
        for (var i = 0; i < nodes.Count; i++)
        {
            var found = score(nodes[i].LocalPosition);
            if (found < lowest)
            {
                (best, lowest) = (i, found);
            }
        }
        return best;
    }

    private float Length(int from, int to) => Vector2.Distance(nodes[from].LocalPosition, nodes[to].LocalPosition);
}
