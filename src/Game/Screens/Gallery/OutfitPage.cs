/*
 * Builds two gallery pages of nurses, one of whole outfits and one of mixed parts. Both make a
 * list of part numbers, four for each nurse, and hand it to Page, which dresses the figures and
 * lays them out in a grid. The length of ConnectDB._LoadName limits the numbers in both.
 */
namespace Lumaren.Game;

/// <summary>The nurse's outfits from both sides with a full tray: each as it belongs together, and thirty in which nothing does.</summary>
internal static class OutfitPage
{
    private const int FullTray = 4;
    private const int Mixes = 30;

    [Template("Gallery/Outfits")]
    internal static SceneObject Outfits() => Page(columns: 11, zoom: 0.72f, [.. Enumerable.Range(0, Count).Select(static id => (id, id, id, id))]);

    [Template("Gallery/OutfitMixes")]
    internal static SceneObject Mixed() => Page(columns: 10, zoom: 0.77f, [.. Enumerable.Range(0, Mixes).Select(Mix)]);

    private static int Count => ConnectDB._LoadName.Count;

    /// <summary>Every part appears three times, each time with others.</summary>
    private static (int Hair, int Body, int Shoes, int Accessory) Mix(int number)
    {
        // The offsets grow with the round, so hair that returns meets other parts. With 10
        // outfits, number 13 is in round 2 and gives (3, 5, 9, 8).
        var round = number / Count + 1;
        return (number % Count, (number + round) % Count, (number + 3 * round) % Count, (number + 2 * round + 1) % Count);
    }

    private static Box Page(int columns, float zoom, IReadOnlyList<(int Hair, int Body, int Shoes, int Accessory)> outfits)
    {
        // Thirty mixes at zoom 0.77 make six rows of about 164, which fit into the height of 1000.
        var cell = (1760f / columns, 213 * zoom);
        var page = new Box("Outfits", (1778, 1000)) { new Grid(cell) { Columns = columns, Align = Anchor.Centre } };
        foreach (var row in outfits.Chunk(columns))
        {
            // The whole chunk goes in for one side first, so in full rows both views of a nurse
            // share a column.
            foreach (var side in (ReadOnlySpan<string>)["idle", "serve-away"])
            {
                foreach (var (hair, body, shoes, accessory) in row)
                {
                    var nurse = new Figure("people", "nurse");
                    NurseFashions.UpdateCharacterSkin(nurse, hair, body, shoes, accessory, FullTray);
                    nurse.Play(1, "carry");
                    page.Add(new FigureBox(nurse, side, cell, (20 * zoom, -100 * zoom), zoom));
                }
            }
        }
        return page;
    }
}
