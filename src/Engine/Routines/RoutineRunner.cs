/*
 * Runs a routine's first step at once in Start, then keeps it in _waiting until a Step call finds
 * it due. StopAll and StopNamed end routines but leave their entries in the list. The next Step
 * drops those that have ended.
 */
namespace Lumaren.Engine;

/// <summary>Steps all routines. The list is kept in the order in which the waits began, so that equal waits end in it.</summary>
internal sealed class RoutineRunner
{
    private readonly List<Routine?> _waiting = [];

    public Routine Start(Component owner, IEnumerator<Wait> steps, string? name)
    {
        var routine = new Routine(owner, steps, name);
        if (!owner.Enabled || owner.Carrier is not { IsLive: true, ActiveInScene: true })
        {
            Log.Warning($"{owner.GetType().Name} is switched off and cannot start a routine.");
            routine.Stop();
            return routine;
        }
        routine.Step();
        if (!routine.HasEnded)
        {
            _waiting.Add(routine);
        }
        return routine;
    }

    public void Step(Wait.Kind now)
    {
        // Routines added during this pass lie past this count, so one that waits again is not
        // stepped twice in the same pass.
        var count = _waiting.Count;
        for (var i = 0; i < count; i++)
        {
            if (_waiting[i] is not { } routine)
            {
                continue;
            }
            if (!routine.Owner.Exists())
            {
                routine.Stop();
            }
            if (routine.HasEnded)
            {
                _waiting[i] = null;
            }
            else if (routine.IsDue(now))
            {
                // The slot is emptied, not removed, so that the indexes hold during the pass; a
                // routine that waits again joins the end, behind older waits.
                _waiting[i] = null;
                routine.Step();
                if (!routine.HasEnded)
                {
                    _waiting.Add(routine);
                }
            }
        }
        _waiting.RemoveAll(static routine => routine is null);
    }

    public void StopAll(Component owner)
    {
        foreach (var routine in _waiting)
        {
            if (routine?.Owner == owner)
            {
                routine.Stop();
            }
        }
    }

    public void StopNamed(Component owner, string name)
    {
        foreach (var routine in _waiting)
        {
            if (routine?.Owner == owner && routine.Name == name)
            {
                routine.Stop();
            }
        }
    }
}
