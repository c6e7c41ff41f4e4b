namespace Lumaren.Play.Sharing;

/// <summary>What the tool itself remembers of a player's deeds, to compare it with what the devices show in the end.</summary>
internal sealed class Story
{
    private readonly HashSet<string> _done = [];

    /// <summary>Deeds that only one of two saves had when the player said which one counts. He may have given them up.</summary>
    private readonly HashSet<string> _atStake = [];
    private readonly List<SightingKind> _seen = [];
    private readonly List<string> _faults = [];

    public int Deeds => _done.Count;

    /// <summary>From now on only one device has anything to say. Nobody needs to choose.</summary>
    public bool IsOneSided { get; set; }

    public int Count(SightingKind what) => _seen.Count(each => each == what);

    /// <summary>Listens to an evening.</summary>
    /// <returns>What was there at its end, if it had one.</returns>
    public Sighting? Hear(IEnumerable<Sighting> evening)
    {
        Sighting? last = null;
        foreach (var seen in evening)
        {
            lock (_done)
            {
                Write(seen);
            }
            last = seen;
        }
        return last is { What: SightingKind.End } ? last : null;
    }

    /// <summary>Compares what both devices show with what was done.</summary>
    /// <param name="one">The first device at the end.</param>
    /// <param name="other">The second one.</param>
    /// <param name="letters">What has been sent to the player.</param>
    public IEnumerable<string> Judge(Sighting one, Sighting other, int[] letters)
    {
        foreach (var fault in _faults)
        {
            yield return fault;
        }
        if (!one.Deeds.SequenceEqual(other.Deeds))
        {
            yield return $"one device has \"{string.Join(' ', one.Deeds)}\", the other \"{string.Join(' ', other.Deeds)}\"";
        }
        if (letters.Except(one.Letters).Concat(letters.Except(other.Letters)).ToArray() is { Length: > 0 } lost)
        {
            yield return $"the gifts of {string.Join(' ', lost)} have never come";
        }
        if (_done.Except(other.Deeds).Except(_atStake).ToArray() is { Length: > 0 } missing)
        {
            yield return $"nobody has given up {string.Join(' ', missing)}";
        }
    }

    public int GivenUp(Sighting end) => _done.Except(end.Deeds).Count();

    /// <summary>Whoever has won nothing yet is not asked.</summary>
    private static bool HasWon(string[] deeds) => deeds.Sum(Deed.LevelsOf) > 0;

    private void Write(Sighting seen)
    {
        _seen.Add(seen.What);
        if (seen.What is SightingKind.Deed or SightingKind.End)
        {
            _done.UnionWith(seen.Deeds);
            var (level, coins) = (1 + seen.Deeds.Sum(Deed.LevelsOf), seen.Deeds.Sum(Deed.PointsOf));
            if ((level, coins) != (seen.Level, seen.Points) || seen.Deeds.Distinct().Count() != seen.Deeds.Length)
            {
                _faults.Add($"a save is not whole: level {seen.Level} and {seen.Points} points after {string.Join(' ', seen.Deeds)}");
            }
        }
        if (seen.What is SightingKind.Deed or SightingKind.End && seen.Letters.Sum(Present.DollarsIn) != seen.Dollars)
        {
            _faults.Add($"{seen.Dollars} dollars have come by the letters {string.Join(' ', seen.Letters)}");
        }
        if (seen.What is SightingKind.Answered || seen.What is SightingKind.LoginChose or SightingKind.LoginWaits && !(HasWon(seen.Deeds) && HasWon(seen.Others!)))
        {
            _atStake.UnionWith(seen.Deeds.Except(seen.Others!));
            _atStake.UnionWith(seen.Others!.Except(seen.Deeds));
        }
        if (IsOneSided && seen.What is SightingKind.LoginChose or SightingKind.LoginWaits or SightingKind.PushAsked)
        {
            _faults.Add($"who has only looked stands against {string.Join(' ', seen.Others!)}");
        }
    }
}
