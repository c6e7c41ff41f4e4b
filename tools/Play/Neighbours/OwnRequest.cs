namespace Lumaren.Play.Neighbours;

/// <summary>Something that a player has asked his team for.</summary>
/// <param name="Asked">When.</param>
/// <param name="Helps">When he has seen that somebody had helped, once for each help.</param>
internal sealed record OwnRequest(DateTime Asked, List<DateTime> Helps)
{
    private const int Morning = 7;
    private const int Nine = 9;

    /// <summary>Nobody is up.</summary>
    public bool IsAtNight => Asked.Hour < Morning;

    /// <summary>Minutes until so many had helped; not a number if they never did.</summary>
    public double MinutesUntil(int helps) => Helps.Count < helps ? double.NaN : (Helps[helps - 1] - Asked).TotalMinutes;

    /// <summary>It was asked at night, and all had helped when the player came back at nine.</summary>
    public bool IsFullByNine(int helps) => Helps.Count >= helps && Helps[helps - 1] < Asked.Date.AddHours(Nine + 0.1);
}
