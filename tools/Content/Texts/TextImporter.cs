namespace Lumaren.Content;

/// <summary>
/// What players read: one file for each language, with a text for each term. A list beside it, such as en.titles.txt, names the
/// terms that are lettered as pictures, one a line: "titles/en/Completed/Title".
/// </summary>
internal sealed class TextImporter : Importer
{
    public override string Folder => "texts";

    public override void Import(Unit unit)
    {
        var file = unit.Find(".json") ?? throw unit.Files[0].Error($"there is no {unit.Name}.json with the texts of these titles");
        unit.Results[file.Path] = JsonFile.Compact(file);
        var texts = Language.Read(file).Texts;
        if (unit.Find(".titles.txt") is { } titles)
        {
            unit.Pictures.AddRange(titles.Text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
                .Select(term => TitlePainter.Draw($"titles/{unit.Name}/{term}", texts.TryGetValue(term, out var text)
                    ? text
                    : throw titles.ErrorAt(term, $"{file.Path} has no text for \"{term}\""))));
        }
    }
}
