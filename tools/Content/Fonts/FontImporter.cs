namespace Lumaren.Content;

/// <summary>Fonts and their licences go into the game as they are.</summary>
internal sealed class FontImporter : Importer
{
    public override string Folder => "fonts";

    public override void Import(Unit unit)
    {
        foreach (var file in unit.Files)
        {
            unit.Results[file.Path] = file.Bytes;
        }
    }
}
