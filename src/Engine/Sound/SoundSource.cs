namespace Lumaren.Engine;

/// <summary>
/// The one place from which a sound of some name is heard. It knows what should be heard and lets time pass, whether there are
/// speakers or not; a window looks at all sources each frame and plays them.
/// </summary>
public sealed class SoundSource
{
    internal SoundSource(string name, float length) => (Name, Length) = (name, length);

    public string Name { get; }

    /// <summary>Seconds of the whole sound.</summary>
    public float Length { get; }

    /// <summary>From 0 to 1.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Begins again at its end.</summary>
    public bool Loops { get; set; }

    /// <summary>Started and not yet at its end, even while it is paused.</summary>
    public bool IsOn { get; private set; }

    public bool IsPaused { get; private set; }

    public bool IsPlaying => IsOn && !IsPaused;

    /// <summary>Seconds since its beginning.</summary>
    public float Time { get; private set; }

    /// <summary>Grows each time it is started, so that a window hears when it starts over.</summary>
    public int Starts { get; private set; }

    /// <summary>Starts from the beginning, also when it is still playing.</summary>
    public void Play() => (IsOn, IsPaused, Time, Starts) = (true, false, 0, Starts + 1);

    public void Stop() => (IsOn, IsPaused, Time) = (false, false, 0);

    public void Pause() => IsPaused = IsOn;

    public void Resume() => IsPaused = false;

    internal void Advance(float seconds)
    {
        if (!IsPlaying)
        {
            return;
        }
        Time += seconds;
        if (Time < Length)
        {
            return;
        }
        if (Loops && Length > 0)
        {
            Time %= Length;
        }
        else
        {
            Stop();
        }
    }
}
