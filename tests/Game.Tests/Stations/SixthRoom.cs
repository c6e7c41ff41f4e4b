namespace Lumaren.Game.Tests.Stations;

/// <summary>
/// A small ward of the sixth hospital, made of the third one's furniture: two robots stand where that has its counters, a machine
/// that asks for a tool where its chair is, and one that evaluates samples where cold packs lie.
/// </summary>
internal static class SixthRoom
{
    private static readonly Dictionary<string, string> s_stations = new() { ["13"] = "32", ["25"] = "33", ["2"] = "30", ["23"] = "31" };

    /// <summary>Places of the third hospital, and what is there instead.</summary>
    private static readonly (string Old, string New)[] s_marks =
    [
        ("checkup-patient", "patient-32"), ("checkup-after", "patient-32-after"),
        ("customer-4", "patient-33"), ("customer-3", "patient-33-after"),
        ("patient-2", "patient-30"), ("exit", "patient-30-enters"),
        ("pharmacist-6", "technician-rest"), ("pharmacist-3", "technician-work"),
        .. Enumerable.Range(1, 5).SelectMany(static stop => new[] { ($"doctor-19-{stop}", $"doctor-21-{stop}"), ($"doctor-20-{stop}", $"doctor-22-{stop}") }),
    ];

    public static Scenery Draw()
    {
        var room = Scenery.Load("hospital3");
        return new(
            [.. room.Pieces.Select(static piece => piece with { Data = Rename(piece.Data) })],
            [.. room.Marks.Select(Rename), .. s_marks.Select(mark => room.Marks.First(other => other.Name == mark.Old) with { Name = mark.New })],
            room.Lines);
    }

    /// <summary>Both robots share a row of upgrades.</summary>
    private static Dictionary<string, string> Rename(IReadOnlyDictionary<string, string> data)
    {
        var renamed = data.ToDictionary();
        if (data.TryGetValue("station", out var station) && s_stations.TryGetValue(station, out var other))
        {
            renamed["station"] = other;
            renamed.TryAdd("upgrade", "8");
        }
        return renamed;
    }

    private static Scenery.Mark Rename(Scenery.Mark mark) =>
        mark.Name.Split('-') is ["stand", var station] ? mark with { Name = "stand-" + s_stations.GetValueOrDefault(station, station) } : mark;
}
