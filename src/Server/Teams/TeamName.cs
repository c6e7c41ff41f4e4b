using System.Text;

namespace Lumaren.Server.Teams;

/// <summary>What a team may be called: something that can be read, and told apart from the others.</summary>
internal static class TeamName
{
    private const int Longest = 12;

    /// <summary>The name as it is shown; nothing if nobody could read it.</summary>
    public static string? Read(string text)
    {
        var name = Text.OneLine(text, Longest);
        return name.EnumerateRunes().Any(Rune.IsLetterOrDigit) ? name : null;
    }

    /// <summary>Two names that look alike have the same.</summary>
    public static string LooksOf(string name) => LookAlikes.Of(name);
}
