namespace Lumaren.Engine;

/// <summary>A running routine: keep it to stop it or to see whether it has ended.</summary>
public sealed class Routine
{
    private readonly IEnumerator<Wait> _steps;
    private double _until;
    private long _lastFrame;

    internal Routine(Component owner, IEnumerator<Wait> steps, string? name)
    {
        Owner = owner;
        Name = name;
        _steps = steps;
    }

    /// <summary>It ran to its end, was stopped, or its owner was switched off.</summary>
    public bool HasEnded { get; private set; }

    internal Component Owner { get; }

    internal string? Name { get; }

    internal Wait Waiting { get; private set; }

    /// <summary>Ends the routine where it stands.</summary>
    public void Stop()
    {
        if (!HasEnded)
        {
            HasEnded = true;
            _steps.Dispose();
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
        try
        {
            if (!_steps.MoveNext())
            {
                HasEnded = true;
                return;
            }
        }
        catch (Exception failure) when (!World.Current.Options.Strict)
        {
            HasEnded = true;
            Log.Error($"A routine of {Owner.GetType().Name} on {Owner.Carrier} failed", failure);
            return;
        }
        Waiting = _steps.Current;
        _until = Waiting.Length + (Waiting.For == Wait.Kind.RealTime ? Clock.RealTime : Clock.GameTime);
    }
}
