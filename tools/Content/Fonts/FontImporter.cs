namespace Lumaren.Content;

/// <summary>The licences of the fonts go into the game as they are; the fonts themselves are part of the engine.</summary>
internal sealed class FontImporter : Importer
{
    public override string Folder => "fonts";

    public override void Import(Unit unit)
    {
        foreach (var file in unit.Files.Where(static file => file.Path.EndsWith(".txt", StringComparison.Ordinal)))
        {
            unit.Results[file.Path] = file.Bytes;
        }
    }
}
