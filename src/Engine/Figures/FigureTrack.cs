namespace Lumaren.Engine;

/// <summary>One animation being played.</summary>
internal struct FigureTrack
{
    public FigureAnimation? Animation;
    public float Time;
    public float Speed;
    public bool Loop;

    /// <summary>Notices up to this time were told; below 0 at the beginning, so that those at 0 are heard too.</summary>
    public float Told;

    public bool Ended;

    /// <summary>Seconds since it ended.</summary>
    public float Rested;

    /// <summary>What is seen now, and at which of its times.</summary>
    public readonly (FigureAnimation? Animation, float Time) Seen =>
        Ended && Animation?.Rest is { } rest ? (rest, Rested % rest.Length) : (Animation, Time);
}
