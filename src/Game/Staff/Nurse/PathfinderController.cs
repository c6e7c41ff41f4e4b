namespace Lumaren.Game;

/// <summary>
/// Plans the nurse's way over the points of the room and walks her along it. It sits on the nurse. All places are those of the
/// room, which may change its size with the window while she is on her way.
/// </summary>
public sealed partial class PathfinderController : Component
{
    private const float OnTheSpot = 0.1f;
    private const float Arrived = 0.05f;

    private Routine? _walk;

    /// <summary>The stretches of this room.</summary>
    public List<NodeConnection> connections = [];

    /// <summary>The walkable points; a node's index is its place in this list.</summary>
    public List<SceneObject> nodes = [];

    /// <summary>The way of the present walk, with -1 in front.</summary>
    public List<int> lastPath = [];

    /// <summary>The stretch that the nurse walks or last walked: from <see cref="start"/> to <see cref="end"/>.</summary>
    public int start;

    /// <inheritdoc cref="start"/>
    public int end;

    private static NurseController Controller => NurseController.Instance;

    private static NurseMovement Nurse => NurseController.Instance.nurseMovement;

    protected override void OnStart()
    {
        nodes = [.. Controller._List_Point];
        connections = [.. Controller._ListConnection];
        BuildGraph();
    }

    /// <summary>Plans the way to a node and sets off; a nurse who is already there has arrived at once.</summary>
    public void MoveToTarget(int targetIndex)
    {
        if (targetIndex < 0 || targetIndex >= nodes.Count)
        {
            return;
        }
        var from = Object.LocalPosition;
        var target = nodes[targetIndex].LocalPosition;
        if (Vector2.Distance(from, target) <= OnTheSpot)
        {
            Object.LocalPosition = Nurse.pointEnd;
            Nurse.FinishMove();
            return;
        }
        var first = GetClosestNodeToTargetDirection(from, target);
        var path = FindBestOfMultiplePaths(first, targetIndex, 3) ?? FindShortestPath(first, targetIndex);
        JoinLastStretch(path, targetIndex);
        DropWayBack(path, from);
        Follow(path);
    }

    /// <summary>Walks from point to point in straight lines.</summary>
    public void Follow(IEnumerable<int> path)
    {
        Deeds.NurseSetOff();
        lastPath = [-1, .. path];
        _walk?.Stop();
        _walk = Run(MoveAlongPath(lastPath));
    }

    /// <summary>A target that cannot be reached otherwise is reached from the end of the last stretch, if it lies next to it.</summary>
    private void JoinLastStretch(List<int> path, int targetIndex)
    {
        if (path.Count != 1 || targetIndex == start || targetIndex == end)
        {
            return;
        }
        if (start != 0 && graph[targetIndex].Contains(start))
        {
            path.Insert(0, start);
        }
        else if (end != 0 && graph[targetIndex].Contains(end))
        {
            path.Insert(0, end);
        }
    }

    /// <summary>Standing on the first stretch, the nurse walks straight on instead of turning back to where it begins.</summary>
    private void DropWayBack(List<int> path, Vector2 from)
    {
        if (path.Count < 2)
        {
            return;
        }
        var (first, second) = (path[0], path[1]);
        var ahead = nodes[second].LocalPosition;
        var onLastStretch = (first == start && second == end) || (first == end && second == start);
        if (onLastStretch && Vector2.Distance(from, ahead) < Vector2.Distance(nodes[first].LocalPosition, ahead))
        {
            path.RemoveAt(0);
            Log.Info("bỏ A" + first);
        }
    }

    private IEnumerator<Wait> MoveAlongPath(List<int> path)
    {
        for (var i = 1; i < path.Count; i++)
        {
            var target = nodes[path[i]].LocalPosition;
            if (Nurse.isMoving)
            {
                EnterStretch(path[i - 1], path[i]);
                Nurse.CheckPlayAnimThang(start, end);
                Nurse.SetRotation(Object.LocalPosition, target);
                Controller._NurseSetLayer.SetLayerMoving(start, end);
            }
            while (Nurse.isMoving && Vector2.Distance(Object.LocalPosition, target) > Arrived)
            {
                while (!GameSetting.IsRunning)
                {
                    yield return Wait.Frame;
                }
                Object.LocalPosition = Object.LocalPosition.MovedTowards(target, Nurse._speedNurse * Clock.Delta);
                yield return Wait.Frame;
            }
        }
        if (Nurse.isMoving)
        {
            Object.LocalPosition = Nurse.pointEnd;
            Nurse.FinishMove();
        }
    }

    /// <summary>
    /// Remembers the stretch under her feet. The way to the first point lies on the last stretch, so its other end stays;
    /// turning back to where that stretch began swaps both ends. A walk that is called off leaves her on a known stretch.
    /// </summary>
    private void EnterStretch(int from, int to)
    {
        if (from != -1)
        {
            start = from;
        }
        else if (to == start)
        {
            start = end;
        }
        end = to;
    }
}
