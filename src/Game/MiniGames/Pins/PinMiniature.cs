namespace Lumaren.Game;

/// <summary>A pin level as small as a stamp: its walls and pins, what lies on them, and the basket.</summary>
internal static class PinMiniature
{
    private const float Size = 0.135f;

    /// <summary>The middle of the walls in their drawing, in art pixels.</summary>
    private static readonly Vector2 s_middle = new(-400, 10);

    // Things are drawn a little larger than they are, or they would be dots.
    private const float ThingSize = 84;
    private const float Spread = 58;
    private const int Columns = 3;
    private const int Rows = 2;

    public static Box Of(int level)
    {
        var drawing = PinDrawing.Load(level);
        var box = new Box("Miniature", (0, 0), at: (-s_middle.X * Size, -s_middle.Y * Size));
        foreach (var cave in drawing.Caves)
        {
            box.Add(PinLayout.CaveBox(cave));
        }
        foreach (var pin in drawing.Pins)
        {
            box.Add(PinLayout.Look(pin));
        }
        AddHeaps(box, drawing, "real", drawing.Pictures("items"));
        AddHeaps(box, drawing, "fake", drawing.Pictures("others"));
        box.Add(new PinWalls(drawing.Walls, drawing.WallColour));
        foreach (var goal in drawing.Marks("basket"))
        {
            var place = goal.Position / Picture.UnitsPerPixel;
            box.Add(new Icon("pins/basket", at: (place.X, place.Y)));
        }
        return box.Times(Size);
    }

    /// <summary>Whatever drops in comes to rest on the first pin below.</summary>
    private static void AddHeaps(Box box, PinDrawing drawing, string kind, string[] looks)
    {
        foreach (var pin in drawing.Marks(kind).Select(mark => PinBelow(drawing, mark.Position)).OfType<Scenery.Line>().Distinct())
        {
            var (left, right) = (Math.Min(pin.From.X, pin.To.X), Math.Max(pin.From.X, pin.To.X));
            for (var i = 0; i < Columns * Rows && looks.Length > 0; i++)
            {
                var place = new Vector2((left + right) / 2, pin.To.Y) / Picture.UnitsPerPixel + new Vector2(Spread * (i % Columns - 1), Spread * (0.6f + i / Columns));
                box.Add(new Icon("pins/" + looks[i % looks.Length], ThingSize, at: (place.X, place.Y)));
            }
        }
    }

    private static Scenery.Line? PinBelow(PinDrawing drawing, Vector2 place) => drawing.Pins
        .Where(pin => pin.To.Y < place.Y && place.X > Math.Min(pin.From.X, pin.To.X) && place.X < Math.Max(pin.From.X, pin.To.X))
        .MaxBy(static pin => pin.To.Y);
}
