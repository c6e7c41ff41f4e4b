namespace Lumaren.Game;

/// <summary>
/// The cabinet in which a pin level hangs. It grows around walls, baskets and bins, whatever the drawing has, and stands behind
/// all of them; only its beam lies before them, and hides where things drop in. Nothing touches it.
/// </summary>
internal static class PinCabinet
{
    private const int Behind = -70;
    private const int InFront = 24;

    // In art pixels, from the middle of the window.
    private const float Top = 450;
    private const float BeamHeight = 50;
    private const float BeamMiddle = 444;
    private const float CapMiddle = 466;

    /// <summary>Where the roof begins, and how high it is.</summary>
    public const float Eaves = BeamMiddle - BeamHeight / 2;
    public const float RoofHeight = 82;

    /// <summary>From the ground, on which baskets stand, down to its foot.</summary>
    private const float Foot = 38;

    /// <summary>From the middle of a wall or a bowl to the outer side of the post beside it.</summary>
    private const float BesideWall = 84;
    private const float BesideBowl = 142;

    private static readonly (float Width, float Height) s_cap = (96, 68);

    /// <summary>What stands behind everything.</summary>
    public static WorldCanvas Back(PinDrawing drawing) => new("Cabinet", (0, 0), order: Behind) { new Group(), Body(drawing) };

    /// <summary>The beam above it, under what the weather of the country asks for.</summary>
    public static WorldCanvas Beam(PinDrawing drawing) => new("Beam", (0, 0), order: InFront) { new Group(), Roof(drawing) };

    public static Box Body(PinDrawing drawing)
    {
        var (left, right) = Sides(drawing);
        var (middle, width) = ((left + right) / 2, right - left);
        var bottom = Bowls(drawing).Min(static bowl => bowl.Position.Y) / Picture.UnitsPerPixel - Foot;
        return new Box("Body", (0, 0))
        {
            new Box("Ground", (width * 1.2f, 48), (middle, bottom - 8)) { new Image("pins/cabinet-ground") },
            new Box("Back", (width, Top - bottom), (middle, (Top + bottom) / 2)) { new Frame("pins/cabinet", (364, 396)) },
        };
    }

    public static Box Roof(PinDrawing drawing)
    {
        var (left, right) = Sides(drawing);
        var roof = new Box("Roof", (0, 0))
        {
            new Box("Wood", (right - left + 16, BeamHeight), ((left + right) / 2, BeamMiddle)) { new Frame("pins/cabinet-beam", (316, BeamHeight)) },
        };
        var weather = drawing.Patient.Data.ContainsKey("snow") ? "snow" : drawing.Patient.Data["mood"];
        var count = (int)MathF.Round((right - left) / s_cap.Width);
        var step = (right - left + 8) / count;
        for (var i = 0; i < count; i++)
        {
            roof.Add(new Box("Cap", (step, s_cap.Height), (left - 4 + (i + 0.5f) * step, CapMiddle)) { new Image($"pins/cap-{weather}") { DrawnFor = new(s_cap.Width, s_cap.Height) } });
        }
        return roof;
    }

    /// <summary>How far it reaches, in art pixels.</summary>
    public static (float Left, float Right) Sides(PinDrawing drawing)
    {
        var beside = drawing.Walls.SelectMany(static wall => new[] { (wall.From.X, BesideWall), (wall.To.X, BesideWall) })
            .Concat(Bowls(drawing).Select(static bowl => (bowl.Position.X, BesideBowl)))
            .Select(static each => (Place: each.X / Picture.UnitsPerPixel, Room: each.Item2)).ToArray();
        return (beside.Min(static each => each.Place - each.Room), beside.Max(static each => each.Place + each.Room));
    }

    private static IEnumerable<Scenery.Mark> Bowls(PinDrawing drawing) => drawing.Marks("basket").Concat(drawing.Marks("bin"));
}
