namespace Lumaren.Play.Teams;

/// <summary>A team as one of its members sees it; the server's file can be seen in the same way.</summary>
/// <param name="Team">Its number, name, sign and motto; empty without a team.</param>
/// <param name="Leader">Who leads it.</param>
/// <param name="Members">Who is in it.</param>
/// <param name="Lines">The chat, each line with its number and what it says.</param>
internal sealed record TeamView(string Team, long Leader, long[] Members, string[] Lines)
{
    /// <summary>Nobody's team.</summary>
    public static readonly TeamView None = new("", 0, [], []);

    /// <summary>The coins that the player has.</summary>
    public int Coins { get; init; }

    /// <summary>The letters whose gifts he has taken.</summary>
    public int[] Letters { get; init; } = [];

    public static string Describe(int id, string name, int logo, string motto, bool asksLeader, int level) =>
        $"{id} \"{name}\", sign {logo}, \"{motto}\", {(asksLeader ? "closed" : "open")} from level {level}";

    public static string Describe(int line, int kind, long player, string text, IEnumerable<long> helpers) =>
        $"{line}: {kind} of {player} \"{text}\" {string.Join(' ', helpers)}".TrimEnd();
}
