namespace Lumaren.Engine;

/// <summary>A running routine: keep it to stop it or to see whether it has ended.</summary>
public sealed class Routine
{
    /// <summary>Gone once it has ended, as all else here: whoever keeps the routine would keep the scene in which it ran.</summary>
    private IEnumerator<Wait>? _steps;
    private double _until;
    private long _lastFrame;
    private bool _isStepping;

    internal Routine(Component owner, IEnumerator<Wait> steps, string? name)
    {
        Owner = owner;
        Name = name;
        _steps = steps;
    }

    /// <summary>It ran to its end, was stopped, or its owner was switched off.</summary>
    public bool HasEnded => _steps is null;

    internal Component? Owner { get; private set; }

    internal string? Name { get; }

    internal Wait Waiting { get; private set; }

    /// <summary>Ends the routine where it stands. A step that stops its own routine still runs to its end.</summary>
    public void Stop()
    {
        var steps = _steps;
        LetGo();
        if (!_isStepping)
        {
            steps?.Dispose();
        }
    }

    internal bool IsDue(Wait.Kind now)
    {
        var kind = Waiting.For;
        var asked = kind is Wait.Kind.EndOfFrame or Wait.Kind.Physics ? kind : Wait.Kind.Frame;
        return asked == now
            && (now != Wait.Kind.Frame || _lastFrame < Clock.Frame)
            && Waiting.IsOver(_until);
    }

    /// <summary>Runs to the next wait.</summary>
    internal void Step()
    {
        _lastFrame = Clock.Frame;
        var (owner, steps) = (Owner!, _steps!);
        _isStepping = true;
        try
        {
            if (!steps.MoveNext())
            {
                LetGo();
            }
        }
        catch (Exception failure) when (!World.Current.Options.Strict)
        {
            LetGo();
            Log.Error($"A routine of {owner.GetType().Name} on {owner.Carrier} failed", failure);
        }
        _isStepping = false;
        if (HasEnded)
        {
            steps.Dispose();
            return;
        }
        Waiting = steps.Current;
        _until = Waiting.Length + (Waiting.For == Wait.Kind.RealTime ? Clock.SeenTime : Clock.GameTime);
    }

    private void LetGo() => (_steps, Owner, Waiting) = (null, null, default);
}
