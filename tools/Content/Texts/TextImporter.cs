namespace Lumaren.Content;

/// <summary>What players read: one file for each language, with a text for each term.</summary>
internal sealed class TextImporter : Importer
{
    public override string Folder => "texts";

    public override ILookup<string, string> Units(IReadOnlyList<string> paths) =>
        base.Units([.. paths.Where(static path => !path.EndsWith(TitleImporter.List, StringComparison.Ordinal))]);

    public override void Import(Unit unit)
    {
        var texts = Language.Read(unit.Find(".json") ?? throw unit.Files[0].Error("texts are .json files"));
        unit.Results[texts.File.Path] = JsonFile.Compact(texts.File);
    }
}
