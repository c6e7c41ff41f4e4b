using Lumaren.Server.Files;
using Lumaren.Server.Mails;

namespace Lumaren.Server.Village;

/// <summary>
/// What villagers have to say, by occasion and temper. Lines travel as the names of their texts, so that everybody reads them in
/// the language of his game.
/// </summary>
internal sealed class VillageLines(Translations texts, Wards wards, ContentStore content)
{
    /// <summary>The festivals by their numbers, as lines about them are called.</summary>
    private static readonly string[] s_festivals = ["lanterns", "gingerbread"];

    /// <summary>All that this villager could say now; nothing if it would not be true.</summary>
    /// <param name="occasion">"morning", for example.</param>
    /// <param name="id">His row in the table.</param>
    /// <param name="who">How he talks, and where he lives.</param>
    /// <param name="now">The time where he lives.</param>
    /// <param name="about">Whom it is about; empty if it is about nobody.</param>
    public IEnumerable<string> For(string occasion, int id, Villager who, DateTime now, string about)
    {
        var (before, won) = occasion is "hard" or "ward" ? (VillagerProgress.Wins(id, who, now.Date), VillagerProgress.Wins(id, who, now)) : (0, 0);
        return occasion switch
        {
            "festival" => Festivals.On(content, now) is { } festival && s_festivals.ElementAtOrDefault(festival - 1) is { } name
                ? Known($"Village/{name}_{who.Temper}", "").Concat(Known($"Village/{name}_any", "")) : [],
            "weather" or VillageDay.News => Known($"Village/{occasion}{who.Place}_any", ""),
            "hard" when won <= before || won > wards.LastLevel => [],
            "hard" => Known($"Village/hard_{who.Temper}", Words.Digits(won)),
            "ward" when won <= before || wards.Of(won + 1) == wards.Of(before + 1) => [],
            _ => Known($"Village/{occasion}_{who.Temper}", about),
        };
    }

    /// <summary>The name of a line's text, without what it is about.</summary>
    public static string TermOf(string line) => line.Split('\n')[0];

    /// <summary>What it was said for, "morning".</summary>
    public static string OccasionOf(string line) => TermOf(line) is var term && term.LastIndexOf('_') is > 0 and var end ? term[(term.IndexOf('/', StringComparison.Ordinal) + 1)..end] : "";

    private IEnumerable<string> Known(string start, string about)
    {
        for (var number = 1; texts.Knows(start + Words.Digits(number)); number++)
        {
            yield return start + Words.Digits(number) + (about.Length > 0 ? "\n" + about : "");
        }
    }
}
