using System.Text.RegularExpressions;

namespace Lumaren.Content;

/// <summary>
/// The terms that code calls by name have an English text. Terms stand in groups, "Pause/Title", so every literal that begins
/// with a group is taken for one; it may also be the beginning of several, "Tips/Tip" of "Tips/Tip1".
/// </summary>
internal sealed partial class TermRule : IRule
{
    public IEnumerable<ContentException> Faults(Library library)
    {
        if (library.In("texts").FirstOrDefault(static file => file.Path == Language.English) is not { } english)
        {
            yield break;
        }
        var texts = Language.Read(english).Texts;
        var groups = texts.Keys.Select(Group).ToHashSet();
        foreach (var file in library.Code)
        {
            foreach (Match match in Term().Matches(file.Text))
            {
                var term = match.Groups["term"].Value;
                if ((match.Groups["call"].Success || groups.Contains(Group(term)))
                    && !texts.Keys.Any(known => known.StartsWith(term, StringComparison.Ordinal)))
                {
                    yield return file.ErrorAt(match.Groups["term"].Index, $"{english.Path} has no text for \"{term}\"");
                }
            }
        }
    }

    private static string Group(string term) => term[..(term.IndexOf('/') + 1)];

    /// <summary>Literals with a slash, and whatever is called a term; comments do not count.</summary>
    [GeneratedRegex(
        """(?<!^\s*//.*)(?:(?<call>\bTerm = |\bWords\.Find\()"(?<term>[^"]+)"|(?<!\$)"(?<term>[A-Z][\w ]*/[^"\n]+)")(?!\w)""",
        RegexOptions.Multiline)]
    private static partial Regex Term();
}
