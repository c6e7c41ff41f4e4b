namespace Lumaren.Game;

/// <summary>A photo of a pin level: its cabinet before the country in which it stands, its pins, and what lies on them.</summary>
internal static class PinMiniature
{
    private const float Nearest = 0.34f;

    /// <summary>Art pixels that are seen below the lowest pin, and beside the cabinet.</summary>
    private const float Below = 60;
    private const float Beside = 24;

    /// <summary>From the highest pin up to the roof, which comes down as far as the things on it allow.</summary>
    private const float Heap = 126;

    /// <summary>More than there is to see.</summary>
    private const float Far = 2000;

    private const float ThingSize = 60;
    private const float Spread = 53;
    private const int Rows = 2;

    /// <summary>So much of a pin is no ground for anything.</summary>
    private const float OutsideWalls = 100;

    public static Box Of(int level)
    {
        var drawing = PinDrawing.Load(level);
        var ends = drawing.Pins.SelectMany(static pin => new[] { pin.From, pin.To }).ToArray();
        var eaves = ends.Max(static end => end.Y) / Picture.UnitsPerPixel + Heap;
        var scene = new Box("Scene", (0, 0), at: (0, Far / 2 - eaves)) { PinCabinet.Body(drawing) };
        foreach (var cave in drawing.Caves)
        {
            scene.Add(PinLayout.CaveBox(cave));
        }
        foreach (var pin in drawing.Pins)
        {
            scene.Add(PinLayout.Look(pin));
        }
        AddHeaps(scene, drawing, "real", drawing.Pictures("items"));
        AddHeaps(scene, drawing, "fake", drawing.Pictures("others"));
        foreach (var popper in drawing.Marks("popper"))
        {
            scene.Add(Thing("popper", popper.Position / Picture.UnitsPerPixel));
        }
        scene.Add(new PinWalls(drawing.Walls, drawing.WallColour));
        var roof = PinCabinet.Roof(drawing);
        roof.At = new(0, eaves - PinCabinet.Eaves);
        var whole = new Box("Miniature", (0, 0)) { new Box("UnderRoof", (Far, Far), at: (0, eaves - Far / 2)) { new Clipping(), scene }, roof };
        var (left, right) = PinCabinet.Sides(drawing);
        return new LevelPhoto(
            new Image($"minigames/land-{drawing.Patient.Data["mood"]}"),
            [.. ends, new Vector2(left, eaves) * Picture.UnitsPerPixel, new Vector2(right, eaves) * Picture.UnitsPerPixel],
            new(Beside, Below), new(Beside, PinCabinet.RoofHeight), Nearest, whole);
    }

    /// <summary>Whatever drops in comes to rest on the first pin below, and lies there from wall to wall.</summary>
    private static void AddHeaps(Box scene, PinDrawing drawing, string kind, string[] looks)
    {
        foreach (var heap in drawing.Marks(kind).GroupBy(mark => PinBelow(drawing, mark.Position)))
        {
            if (heap.Key is not { } pin || looks.Length == 0)
            {
                continue;
            }
            var middle = new Vector2(heap.Average(static mark => mark.Position.X), pin.To.Y) / Picture.UnitsPerPixel;
            var columns = (int)((Vector2.Distance(pin.From, pin.To) / Picture.UnitsPerPixel - OutsideWalls) / Spread);
            for (var i = 0; i < columns * Rows; i++)
            {
                var (row, column) = (i / columns, i % columns);
                scene.Add(Thing(looks[(row + i) % looks.Length], middle + Spread * new Vector2(column - (columns - 1) / 2f, row + 0.65f)));
            }
        }
    }

    private static Icon Thing(string look, Vector2 place) => new("pins/" + look, ThingSize, at: (place.X, place.Y));

    private static Scenery.Line? PinBelow(PinDrawing drawing, Vector2 place) => drawing.Pins
        .Where(pin => pin.To.Y < place.Y && place.X > Math.Min(pin.From.X, pin.To.X) && place.X < Math.Max(pin.From.X, pin.To.X))
        .MaxBy(static pin => pin.To.Y);
}
