using System.Text.RegularExpressions;

namespace Lumaren.Game;

/// <summary>Finds answers by the player's own words, in any language.</summary>
public static partial class HelpIndex
{
    private const int MostAnswers = 4;

    /// <summary>Words are compared by how they begin, as their ends change: heart, hearts.</summary>
    private const int Beginning = 5;

    /// <summary>Words that stand in more than this share of all answers, like "the", say nothing.</summary>
    private const float Everywhere = 0.35f;

    /// <summary>The answers that fit best, the best first. Rare words count more than frequent ones.</summary>
    public static List<HelpEntry> Find(IReadOnlyList<HelpEntry> book, string question)
    {
        var texts = book.Select(static entry => (Entry: entry, Asked: Plain(entry.AskedAs), Text: Plain($"{entry.AskedAs} {entry.AnsweredAs}"))).ToList();
        var worth = new Dictionary<HelpEntry, float>();
        foreach (var word in WordsIn(Plain(question)).Distinct())
        {
            var with = texts.FindAll(each => each.Text.Contains(word, StringComparison.Ordinal));
            if (with.Count > texts.Count * Everywhere)
            {
                continue;
            }
            foreach (var (entry, asked, _) in with)
            {
                worth[entry] = worth.GetValueOrDefault(entry) + (asked.Contains(word, StringComparison.Ordinal) ? 2f : 1f) / with.Count;
            }
        }
        var best = worth.Values.DefaultIfEmpty().Max();
        return [.. worth.Where(each => each.Value > best / 4).OrderByDescending(static each => each.Value).Take(MostAnswers).Select(static each => each.Key)];
    }

    /// <summary>Many write without accents: "cle" finds "clé". Children write "こいん" for "コイン".</summary>
    private static string Plain(string text) => string.Concat(text.ToLowerInvariant().Replace("œ", "oe", StringComparison.Ordinal)
        .Select(static letter => letter is >= 'ァ' and <= 'ヶ' ? (char)(letter - 'ァ' + 'ぁ') : char.IsLetter(letter) ? LookAlikes.FirstOf(letter) : letter));

    /// <summary>Where no blanks stand between words, two letters are one.</summary>
    private static IEnumerable<string> WordsIn(string text)
    {
        foreach (Match match in Word().Matches(text))
        {
            var word = match.Value;
            if (word[0] < '\u3040')
            {
                yield return word[..Math.Min(word.Length, Beginning)];
                continue;
            }
            for (var i = 0; i + 1 < word.Length; i++)
            {
                yield return word[i..(i + 2)];
            }
        }
    }

    [GeneratedRegex(@"[\u3040-\u9fff]{2,}|[\p{L}\d-[\u3040-\u9fff]]{3,}")]
    private static partial Regex Word();
}
