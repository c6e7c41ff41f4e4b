using System.Text;

namespace Lumaren.Content;

/// <summary>
/// Titles that are lettered as pictures: "titles/en/Completed/Title". A list beside the texts, such as en.titles.txt, names their
/// terms, one a line.
/// </summary>
internal sealed class TitleImporter : Importer, IParticular
{
    public const string List = ".titles.txt";

    public override string Folder => "texts";

    public override ILookup<string, string> Units(IReadOnlyList<string> paths) => paths
        .Where(static path => path.EndsWith(List, StringComparison.Ordinal))
        .SelectMany(path => new[] { path, path.Replace(List, ".json", StringComparison.Ordinal) }.Intersect(paths), static (list, path) => (list, path))
        .ToLookup(static item => item.list[..^4], static item => item.path);

    /// <summary>Texts are written every day, and titles take long to draw: only their own words count.</summary>
    public byte[]? Matter(Unit unit)
    {
        try
        {
            return Encoding.UTF8.GetBytes(string.Join('\n', Titles(unit)));
        }
        catch (ContentException)
        {
            return null;
        }
    }

    public override void Import(Unit unit)
    {
        var language = Path.GetFileNameWithoutExtension(unit.Name);
        unit.Pictures.AddRange(Titles(unit).Select(title => TitlePainter.Draw($"titles/{language}/{title.Term}", title.Text
            ?? throw unit.Find(List)!.ErrorAt(title.Term, $"texts/{language}.json has no text for \"{title.Term}\""))));
    }

    private static IEnumerable<(string Term, string? Text)> Titles(Unit unit)
    {
        var titles = unit.Find(List)!;
        var texts = Language.Read(unit.Find(".json") ?? throw titles.Error("there is no file with the texts of these titles")).Texts;
        return titles.Text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            .Select(term => (term, texts.GetValueOrDefault(term)));
    }
}
