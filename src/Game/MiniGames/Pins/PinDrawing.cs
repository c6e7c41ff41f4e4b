using System.Globalization;

namespace Lumaren.Game;

/// <summary>A pin level as content/rooms shows it: lines are walls, pins and toggles, circles are where things begin and land.</summary>
public sealed class PinDrawing
{
    private readonly Scenery _plan;

    private PinDrawing(Scenery plan)
    {
        _plan = plan;
        Patient = plan.Marks.First(static mark => mark.Name == "patient");
    }

    /// <summary>He sits in his hut, and what the level looks like stands with him.</summary>
    public Scenery.Mark Patient { get; }

    public IReadOnlyList<Scenery.Line> Walls => Lines("wall");

    /// <summary>From the pearl to the tip.</summary>
    public IReadOnlyList<Scenery.Line> Pins => Lines("pin");

    /// <summary>What lies behind the things on photos of the level, drawn from corner to corner.</summary>
    public IReadOnlyList<Scenery.Line> Caves => Lines("cave");

    public Colour WallColour => PinWalls.ColourOf(Patient.Data.GetValueOrDefault("walls", "rock"));

    public static PinDrawing Load(int level) => new(Scenery.Load("pins" + level.ToString(CultureInfo.InvariantCulture)));

    /// <summary>All circles whose name begins like this: "real", "bin".</summary>
    public IReadOnlyList<Scenery.Mark> Marks(string kind) => [.. _plan.Marks.Where(mark => Is(mark.Name, kind))];

    /// <summary>The pictures that the drawing names for something, divided by blanks.</summary>
    public string[] Pictures(string what) => Patient.Data.GetValueOrDefault(what, "").Split(' ', StringSplitOptions.RemoveEmptyEntries);

    private IReadOnlyList<Scenery.Line> Lines(string kind) => [.. _plan.Lines.Where(line => Is(line.Name, kind))];

    private static bool Is(string name, string kind) => name.Split('-')[0] == kind;
}
