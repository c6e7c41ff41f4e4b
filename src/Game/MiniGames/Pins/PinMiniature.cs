namespace Lumaren.Game;

/// <summary>A photo of a pin level: its pins, and what lies on them.</summary>
internal static class PinMiniature
{
    private const float Nearest = 0.34f;

    /// <summary>From a pin to what is seen above and below it, and beside its pearl.</summary>
    private static readonly Vector2 s_rim = new(50, 60);
    private const float Heap = 130;

    private const float ThingSize = 60;
    private const float Spread = 53;
    private const int Rows = 2;

    /// <summary>So much of a pin is no ground for anything.</summary>
    private const float OutsideWalls = 100;

    public static Box Of(int level)
    {
        var drawing = PinDrawing.Load(level);
        var scene = new Box("Miniature", (0, 0));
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
        return new LevelPhoto(
            SkyOf(drawing.Patient.Data["mood"]), [.. drawing.Pins.SelectMany(static pin => new[] { pin.From, pin.To })], s_rim, s_rim with { Y = Heap }, Nearest, scene);
    }

    private static Colour SkyOf(string mood) => Colour.Hex(mood switch
    {
        "night" => "7B6DB3",
        "rain" => "A9B6CF",
        "sun" => "A6DDE8",
        "forest" => "D3E8D8",
        _ => "BFE3F8",
    });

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
