namespace Lumaren.Engine;

// Lets time pass. The pose is only worked out when somebody looks.
public sealed partial class Figure
{
    /// <summary>Lets time pass, and tells what happens in it.</summary>
    /// <param name="seconds">The time.</param>
    /// <param name="moved">How far the figure itself moved in it, in art pixels; what swings feels it.</param>
    public void Advance(float seconds, Vector2 moved = default)
    {
        seconds *= Speed;
        _unseen += seconds;
        _age += seconds;
        _moved += Mirrored ? new Vector2(-moved.X, moved.Y) : moved;
        for (var track = 0; track < TrackCount; track++)
        {
            if (_tracks[track].Ended)
            {
                _tracks[track].Rested += seconds;
            }
            else if (_tracks[track].Animation is { } animation)
            {
                Advance(ref _tracks[track], animation, seconds);
            }
        }
    }

    private void Advance(ref FigureTrack track, FigureAnimation animation, float seconds)
    {
        track.Time += seconds * track.Speed;
        while (track.Time >= animation.Length)
        {
            if (!track.Loop)
            {
                track.Time = animation.Length;
                track.Ended = true;
                if (animation.Rest is not null)
                {
                    Fade();
                }
            }
            if (!Tell(ref track, animation, animation.Length) || track.Ended)
            {
                return;
            }
            track.Time -= animation.Length;
            track.Told = -1;
        }
        Tell(ref track, animation, track.Time);
    }

    /// <summary>Tells all that happens up to a time. False when a listener changed what is played.</summary>
    private bool Tell(ref FigureTrack track, FigureAnimation animation, float until)
    {
        foreach (var (time, word) in animation.Notices)
        {
            if (time > track.Told && time <= until)
            {
                track.Told = time;
                Noticed?.Invoke(word);
                if (track.Animation != animation || track.Told != time)
                {
                    return false;
                }
            }
        }
        track.Told = until;
        if (until < animation.Length)
        {
            return true;
        }
        Completed?.Invoke(animation.Name);
        return track.Animation == animation && track.Told == until;
    }
}
