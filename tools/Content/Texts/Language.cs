using System.Text.Json;
using System.Text.RegularExpressions;

namespace Lumaren.Content;

/// <summary>The texts of one language by their terms.</summary>
internal sealed partial record Language(SourceFile File, IReadOnlyDictionary<string, string> Texts)
{
    /// <summary>The language in which texts are written first.</summary>
    public const string English = "texts/en.json";

    public static Language Read(SourceFile file)
    {
        try
        {
            return new(file, Json.Read<Dictionary<string, string>>(file.Text));
        }
        catch (JsonException broken)
        {
            throw JsonFile.Error(file, broken);
        }
    }

    /// <summary>The parameters that the text of a term names, such as "{[0]}".</summary>
    public IReadOnlyList<string> Parameters(string term) =>
        [.. Parameter().Matches(Texts[term]).Select(static match => match.Value).Distinct().Order(StringComparer.Ordinal)];

    [GeneratedRegex(@"\{\[.*?\]\}")]
    private static partial Regex Parameter();
}
