namespace Lumaren.Game;

/// <summary>A pin level as small as a stamp: its walls and pins, and the basket.</summary>
internal static class PinMiniature
{
    private const float Size = 0.135f;

    /// <summary>The middle of the walls in their drawing, in art pixels.</summary>
    private static readonly Vector2 s_middle = new(-400, 10);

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
        box.Add(new PinWalls(drawing.Walls, drawing.WallColour));
        foreach (var goal in drawing.Marks("basket"))
        {
            var place = goal.Position / Picture.UnitsPerPixel;
            box.Add(new Icon("pins/basket", at: (place.X, place.Y)));
        }
        return box.Times(Size);
    }
}
