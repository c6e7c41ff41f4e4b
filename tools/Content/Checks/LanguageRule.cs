namespace Lumaren.Content;

/// <summary>Every language has the terms of English, and its texts name the same parameters.</summary>
internal sealed class LanguageRule : IRule
{
    private const int Shown = 5;

    public IEnumerable<ContentException> Faults(Library library)
    {
        var languages = library.In("texts")
            .Where(static file => file.Path.EndsWith(".json", StringComparison.Ordinal))
            .Select(Language.Read).ToList();
        if (languages.Find(static language => language.File.Path == Language.English) is not { } english)
        {
            yield break;
        }
        foreach (var language in languages)
        {
            var missing = english.Texts.Keys.Where(term => !language.Texts.ContainsKey(term)).ToList();
            if (missing.Count > 0)
            {
                var terms = string.Join(", ", missing.Take(Shown).Select(static term => $"\"{term}\""));
                var more = missing.Count > Shown ? $" and {missing.Count - Shown} more" : "";
                yield return language.File.Error($"has no text for {terms}{more}");
            }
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
}
