namespace Lumaren.Content;

/// <summary>Pages that the server shows in the player's browser. They are taken as they are.</summary>
internal sealed class PageImporter : Importer
{
    public override string Folder => "pages";

    public override void Import(Unit unit)
    {
        foreach (var page in unit.Files)
        {
            unit.Results[page.Path] = page.Bytes;
        }
    }
}
