namespace Lumaren.Content;

/// <summary>What players read: one file for each language, with a text for each term.</summary>
internal sealed class TextImporter : Importer
{
    public override string Folder => "texts";

    public override void Import(Unit unit)
    {
        var file = unit.Files.Single();
        unit.Results[file.Path] = JsonFile.Compact(file);
        _ = Language.Read(file);
    }
}
