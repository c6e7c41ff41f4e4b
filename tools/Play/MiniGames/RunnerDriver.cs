using Lumaren.Play.Players;

namespace Lumaren.Play.MiniGames;

/// <summary>
/// Sits at the wheel. Whoever plans thinks ahead as far as the road is seen; everybody else looks where most room is when
/// something comes, takes what lies beside, and errs now and then.
/// </summary>
internal sealed class RunnerDriver(Habits habits, Random chance)
{
    /// <summary>He thinks in such steps, and keeps so far from everything. With longer ones he misses the shortest gaps.</summary>
    private const float Step = 0.03f;

    /// <summary>As far as the road is seen.</summary>
    private const float Sight = 9.5f;

    /// <summary>After so long the sledge touches nothing on its old lane any more, and after so long it can be steered again.</summary>
    private const float Leaves = 0.1f;
    private const float Settles = 0.36f;

    /// <summary>A quick hand taps again so soon.</summary>
    private const float Again = 0.26f;

    /// <summary>Somebody sees that something is coming so long before it is there.</summary>
    private const float Notices = 1.3f;

    private readonly List<(int Lane, float From, float To)> _blocked = [];
    private readonly List<(int Lane, float At)> _gifts = [];
    private readonly Dictionary<(int Lane, int Step), float> _passed = [];
    private float _hand;

    /// <summary>The lane to tap, if any.</summary>
    public int? Decide(float frame)
    {
        _hand -= frame;
        if (_hand > 0 || MiniGameRunController.Instance is not { IsStill: false, isWin: false } run)
        {
            return null;
        }
        Look(run.speedItem);
        var lane = habits.Plans ? Plan(run.line) : Dodge(run.line);
        if (lane is not null)
        {
            _hand = habits.Plans ? Again : habits.ShortestPause + (habits.LongestPause - habits.ShortestPause) * chance.NextSingle();
        }
        return lane;
    }

    private void Look(float speed)
    {
        _blocked.Clear();
        _gifts.Clear();
        var sledge = CusMinigameRun.Instance!.Object.Position.X;
        foreach (var item in SpawnItemMinigameRun.Instance!.lstItemSpawn)
        {
            if (!item.Exists() || item.IsTaken || item.Object.Position.X > Sight)
            {
                continue;
            }
            var (distance, reach) = (item.Object.Position.X - sledge, item.Reach + CusMinigameRun.Reach);
            if (!item.IsObstacle)
            {
                _gifts.Add((item.inline, distance / speed));
            }
            else if (distance > -reach)
            {
                _blocked.Add((item.inline, (distance - reach) / speed - Step, (distance + reach) / speed + Step));
            }
        }
    }

    /// <summary>Goes where most can be passed, and among such lanes to where nothing comes for longest.</summary>
    private int? Plan(int lane)
    {
        _passed.Clear();
        var end = _blocked.Count == 0 ? 0 : _blocked.Max(static each => each.To);
        var best = Neighbours(lane).Where(next => CanMove(lane, next, 0)).Select(next => (Lane: next, Until: Passes(next, Settles, end), Free: FreeFor(next)))
            .Prepend((Lane: lane, Until: Passes(lane, Step, end), Free: FreeFor(lane))).OrderByDescending(static each => each.Until).ThenByDescending(static each => each.Free).First();
        return best.Lane == lane ? null : best.Lane;
    }

    /// <summary>How far one gets from a lane on.</summary>
    private float Passes(int lane, float from, float end)
    {
        var key = (lane, (int)MathF.Round(from / Step));
        if (_passed.TryGetValue(key, out var until))
        {
            return until;
        }
        until = from;
        for (var time = from; time < end && until < end; time += Step)
        {
            foreach (var next in Neighbours(lane))
            {
                until = CanMove(lane, next, time) ? Math.Max(until, Passes(next, time + Settles, end)) : until;
            }
            if (!IsFree(lane, time, time + Step))
            {
                return _passed[key] = Math.Max(until, time);
            }
        }
        return _passed[key] = end;
    }

    private bool CanMove(int lane, int next, float time) => IsFree(lane, time, time + Leaves) && IsFree(next, time + Step, time + Settles);

    private int? Dodge(int lane)
    {
        var here = FreeFor(lane);
        var rooms = Neighbours(lane).Where(next => IsFree(next, 0, Settles)).Select(next => (Lane: next, Free: FreeFor(next))).OrderByDescending(static each => each.Free).ToArray();
        if (rooms.Length == 0)
        {
            return null;
        }
        if (here < Notices && rooms[0].Free > here)
        {
            return chance.Next(100) < habits.Mistakes ? Neighbours(lane).Last() : rooms[0].Lane;
        }
        // Something glitters beside, and there is time to fetch it.
        var gift = rooms.FirstOrDefault(room => room.Free > Notices + 0.5f && _gifts.Exists(each => each.Lane == room.Lane && each.At is > 0.5f and < 1.2f));
        return here > Notices && gift.Lane > 0 && !_gifts.Exists(each => each.Lane == lane && each.At is > 0 and < 1.2f) ? gift.Lane : null;
    }

    /// <summary>Seconds until something is in the way.</summary>
    private float FreeFor(int lane) => _blocked.Where(each => each.Lane == lane).Select(static each => Math.Max(0, each.From)).DefaultIfEmpty(10).Min();

    private bool IsFree(int lane, float from, float to) => !_blocked.Exists(each => each.Lane == lane && each.From < to && each.To > from);

    private static int[] Neighbours(int lane) => lane == 2 ? [1, 3] : [2];
}
