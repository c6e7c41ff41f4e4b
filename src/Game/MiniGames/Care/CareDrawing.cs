namespace Lumaren.Game;

/// <summary>A care level as content/rooms shows it: who is treated, where, and with what.</summary>
public sealed class CareDrawing
{
    public const int Levels = 14;

    private const float BetweenTools = 1.75f;

    private CareDrawing(Scenery plan)
    {
        Patient = plan.Marks.First(static mark => mark.Name == "patient");
        Face = plan.Marks.First(static mark => mark.Name == "face");
        Spots = [.. plan.Marks.Where(static mark => mark.Name.StartsWith("spot-", StringComparison.Ordinal)).Select(CareSpot.Of)];
        Tools = [.. Spots.SelectMany(static spot => spot.Tools).OfType<string>().Distinct()];
    }

    public Scenery.Mark Patient { get; }

    /// <summary>The pictures of the patient, up to their names.</summary>
    public string Sheet => $"care-{Patient.Data["who"]}/";

    /// <summary>Where his mood is seen.</summary>
    public Scenery.Mark Face { get; }

    /// <summary>In the order in which they are treated.</summary>
    public IReadOnlyList<CareSpot> Spots { get; }

    /// <summary>All that lie on the tray, from left to right.</summary>
    public IReadOnlyList<string> Tools { get; }

    /// <summary>The script that the taps follow; 0 where tools are dragged.</summary>
    public int Script => (int)Patient.Number("script", 0);

    /// <summary>All that is seen of the patient at first: its picture, its place and its size.</summary>
    public IEnumerable<(Picture Picture, Vector2 Place, float Size)> Seen()
    {
        yield return (Pictures.Get(Sheet + "patient"), Patient.Position, 1);
        yield return (Pictures.Get(Sheet + "poorly"), Face.Position, Face.Number("size", 1));
        foreach (var spot in Spots)
        {
            if (spot.Looks[0] is { } look)
            {
                yield return (Pictures.Get("care/" + look.Name), spot.Place, look.Size);
            }
        }
    }

    public static CareDrawing Load(int level) => new(Scenery.Load("care" + GameSetting.GetExactFormat(level)));

    /// <summary>Where a tool lies while nobody needs it.</summary>
    public Vector2 Rest(string tool)
    {
        // Long ones are held at their end.
        var middle = Pictures.Get("care/" + tool).Bounds.Centre * Picture.UnitsPerPixel;
        return new Vector2((Tools.Index().First(each => each.Item == tool).Index - (Tools.Count - 1) / 2f) * BetweenTools, CareTray.Height) - middle * CareWork.Resting;
    }
}
