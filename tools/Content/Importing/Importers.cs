namespace Lumaren.Content;

/// <summary>Every kind of content that the game has.</summary>
public static class Importers
{
    public static readonly IReadOnlyList<Importer> All =
    [
        new PictureImporter(),
        new FigureImporter(),
        new RoomImporter(),
    ];
}
