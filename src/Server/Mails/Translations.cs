using System.Text;

namespace Lumaren.Server.Mails;

/// <summary>The texts of the game, in the language of whoever reads them.</summary>
internal sealed class Translations(ContentStore content)
{
    private const string Usual = "en";

    private readonly Lazy<Dictionary<string, Dictionary<string, string>>> _all = new(() => content.Files("texts/")
        .ToDictionary(
            static path => Path.GetFileNameWithoutExtension(path),
            path => Json.Read<Dictionary<string, string>>(Encoding.UTF8.GetString(content.ReadOnce(path) ?? "{}"u8))));

    /// <summary>English is the first.</summary>
    public IEnumerable<string> Languages => _all.Value.Keys.OrderByDescending(static language => language == Usual).ThenBy(static language => language, StringComparer.Ordinal);

    public bool Knows(string term) => _all.Value.GetValueOrDefault(Usual)?.ContainsKey(term) is true;

    /// <summary>What a term says; whatever is none stays as it is.</summary>
    public string Say(string language, string text) =>
        _all.Value.GetValueOrDefault(language)?.GetValueOrDefault(text) ?? _all.Value.GetValueOrDefault(Usual)?.GetValueOrDefault(text) ?? text;
}
