namespace Lumaren.Server.Village;

/// <summary>Chance that is the same whenever the same moment is looked at again.</summary>
internal static class Luck
{
    /// <summary>Seeds side by side would bring much the same numbers, and villagers speak at the same minute each day: so they are stirred.</summary>
    /// <param name="moment">A day, or a second.</param>
    /// <param name="team">Each team has luck of its own.</param>
    public static Random Of(long moment, int team)
    {
        var seed = unchecked((ulong)moment * 0x9E3779B97F4A7C15 + (ulong)team * 0xD1B54A32D192ED03);
        seed = unchecked((seed ^ (seed >> 30)) * 0xBF58476D1CE4E5B9);
        seed = unchecked((seed ^ (seed >> 27)) * 0x94D049BB133111EB);
        return new((int)(seed >> 33));
    }
}
