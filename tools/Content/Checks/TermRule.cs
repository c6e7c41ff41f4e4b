using System.Text.RegularExpressions;

namespace Lumaren.Content;

/// <summary>The terms that code calls by name have an English text.</summary>
internal sealed partial class TermRule : IRule
{
    public IEnumerable<ContentException> Faults(Library library)
    {
        if (library.In("texts").FirstOrDefault(static file => file.Path == Language.English) is not { } english)
        {
            yield break;
        }
        var texts = Language.Read(english).Texts;
        foreach (var file in library.Code)
        {
            foreach (Match match in Term().Matches(file.Text))
            {
                if (!texts.ContainsKey(match.Groups[1].Value))
                {
                    yield return file.ErrorAt(match.Groups[1].Index, $"{english.Path} has no text for \"{match.Groups[1].Value}\"");
                }
            }
        }
    }

    [GeneratedRegex("""(?:\bTerm = |\bI18n\(|\bWords\.Find\()"([^"]+)"(?!\w)""")]
    private static partial Regex Term();
}
