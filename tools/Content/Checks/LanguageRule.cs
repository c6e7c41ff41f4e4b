/*
 * Compares each language file with the English one, term by term, and yields faults as it finds
 * them. Before that, Unknown takes the names offered in tables/Language.json and looks for each in
 * the texts, the chat filter and the server's pages. Both halves only report; nothing is changed.
 */
using System.Text.RegularExpressions;

namespace Lumaren.Content;

/// <summary>
/// Every language has the terms of English and no others, and its texts name the same parameters. Whoever chooses it finds it on
/// the pages of the server, too, and in the filter for the chat.
/// </summary>
internal sealed partial class LanguageRule : IRule
{
    /// <summary>
    /// Limits the terms named in one fault: with seven missing, five are named and "and 2 more"
    /// follows.
    /// </summary>
    private const int Shown = 5;

    public IEnumerable<ContentException> Faults(Library library)
    {
        var languages = library.In("texts")
            .Where(static file => file.Path.EndsWith(".json", StringComparison.Ordinal))
            .Select(Language.Read).ToList();
        // Without an English file there is nothing to compare with, so the rule ends without a
        // fault, and Unknown is not asked either.
        if (languages.Find(static language => language.File.Path == Language.English) is not { } english)
        {
            yield break;
        }
        foreach (var fault in Unknown(library, [.. languages.Select(static language => Path.GetFileNameWithoutExtension(language.File.Path))]))
        {
            yield return fault;
        }
        // English passes through here too and agrees with itself.
        foreach (var language in languages)
        {
            var missing = english.Texts.Keys.Where(term => !language.Texts.ContainsKey(term)).ToList();
            if (missing.Count > 0)
            {
                var terms = string.Join(", ", missing.Take(Shown).Select(static term => $"\"{term}\""));
                var more = missing.Count > Shown ? $" and {missing.Count - Shown} more" : "";
                yield return language.File.Error($"has no text for {terms}{more}");
            }
            foreach (var term in language.Texts.Keys.Except(english.Texts.Keys))
            {
                yield return language.File.ErrorAt($"\"{term}\"", $"{english.File.Path} has no text for \"{term}\"");
            }
            // Missing terms are already reported above, so parameters are compared only where both
            // languages have the term.
            foreach (var term in english.Texts.Keys.Except(missing))
            {
                var parameters = english.Parameters(term);
                if (!language.Parameters(term).SequenceEqual(parameters))
                {
                    yield return language.File.ErrorAt(
                        $"\"{term}\"", $"\"{term}\" must name the same parameters as in English: {string.Join(" ", parameters)}");
                }
            }
        }
    }

    /// <summary>Places that do not know a language which players can choose.</summary>
    private static IEnumerable<ContentException> Unknown(Library library, IReadOnlyList<string> written)
    {
        var offered = library.Files.Where(static file => file.Path == "tables/Language.json")
            .SelectMany(static file => Name().Matches(file.Text)).Select(static match => match.Groups[1].Value).ToList();
        foreach (var file in library.Files)
        {
            // What is missing depends on the file: a text file of that name, a key in the filter,
            // or an id in a page. For other files the last arm is false, so they give no fault.
            var missing = offered.Where(name => file.Path switch
            {
                "tables/Language.json" => !written.Contains(name),
                "tables/Word_filter.json" => !file.Text.Contains($"\"{name}\":", StringComparison.Ordinal),
                _ => file.Path.StartsWith("pages/", StringComparison.Ordinal) && !file.Text.Contains($"id=\"{name}\"", StringComparison.Ordinal),
            }).ToList();
            if (missing.Count > 0)
            {
                yield return file.Error($"has no words in {string.Join(", ", missing)}");
            }
        }
    }

    /// <summary>
    /// Works on the raw text, so a name counts only with exactly one space after the colon and only
    /// letters, digits or underscores inside the quotes.
    /// </summary>
    [GeneratedRegex("\"Name\": \"(\\w+)\"")]
    private static partial Regex Name();
}
