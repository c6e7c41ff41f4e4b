/*
 * Holds one shared instance of each importer; a build given this list reads its units, and lists
 * them in its index, in this order.
 */
namespace Lumaren.Content;

/// <summary>Every kind of content that the game has.</summary>
public static class Importers
{
    public static readonly IReadOnlyList<Importer> All =
    [
        new FigureImporter(),
        new CloseUpImporter(),
        new FontImporter(),
        new PageImporter(),
        new PictureImporter(),
        new RoomImporter(),
        new SoundImporter(),
        new TableImporter(),
        new TextImporter(),
        new TitleImporter(),
    ];
}
