/*
 * Builds the small figure that the figure tests share from pieces of JSON text. Make joins
 * skeleton, skins and the caller's animations into a playable Figure, while FaultsWith spoils one
 * spot of a complete text and returns what the reader objects to. PointOf and Seen ask Look for
 * the current pieces, so they show the pose as it is after the last Play or Advance.
 */
using System.Text.Json;

namespace Lumaren.Engine.Tests;

/// <summary>A small figure: a pole that stands on two legs, with an arm that holds a flag.</summary>
internal static class Dummy
{
    /// <summary>
    /// Places count from the bone named in "on", with y downwards: the arm lies at 10, -40 - 30 =
    /// -70. PointOf counts y upwards and gives 10, 70.
    /// </summary>
    private const string Skeleton = """
        "skeleton": {
          "bones": {
            "root": { "at": [0, 0] },
            "hips": { "on": "root", "at": [0, -40] },
            "thigh": { "on": "hips", "at": [5, 0] },
            "shin": { "on": "thigh", "at": [0, 20] },
            "foot": { "on": "shin", "at": [0, 0], "pivot": [0, 15] },
            "arm": { "on": "hips", "at": [10, -30], "back": [-8, -30] },
            "flag": { "on": "arm", "at": [0, 20], "swing": { "speed": 2, "calm": 0.3 } },
            "tray": { "on": "hips", "at": [-20, -20], "with": "carry" }
          },
          "legs": [["thigh", "shin", "foot"]],
          "front": ["pole on hips", "arm", "flag", "foot", "tray"],
          "back": ["flag", "arm", "pole"]
        }
        """;

    private const string Skins = """
        "skins": {
          "plain": { "role": "scout", "parts": { "pole": "pole.red", "arm": "stick", "flag": "cloth", "foot": "boot", "tray": "board" } },
          "tall": { "joints": { "hips": [0, -60], "arm": [12, -30] }, "parts": { "pole": "long-pole" } }
        }
        """;

    /// <summary>
    /// Later skins lie over earlier ones. The faults found here are dropped; FaultsWith is the way
    /// to see them.
    /// </summary>
    public static Figure Make(string animations, params string[] skins) =>
        new(Read($$"""{ {{Skeleton}}, {{Skins}}, "animations": { "scout": { {{animations}} } } }""", []), skins is [] ? ["plain"] : skins);

    /// <summary>Reads a figure in which one text is replaced, and gives what is wrong with it.</summary>
    public static List<string> FaultsWith(string old, string other)
    {
        const string Animations = """
            "animations": { "scout": { "wave": { "length": 1, "keys": { "arm.angle": [[0, 5], [0.5, 10]] }, "parts": { "flag": "cloth" } } } }
            """;
        var json = $"{{ {Skeleton}, {Skins}, {Animations} }}";
        // Replace returns the text unchanged when nothing matches, so a search text that has gone
        // stale must fail here.
        Assert.Contains(old, json);
        var faults = new List<FigureFault>();
        Read(json.Replace(old, other), faults);
        return [.. faults.Select(static fault => fault.ToString())];
    }

    /// <summary>Where the drawing of a part has its origin, in the measures of the game.</summary>
    public static Vector2 PointOf(this Figure figure, string part, Vector2 point = default)
    {
        foreach (var piece in figure.Look())
        {
            if (figure.Model.Parts[piece.Part].ShortName == part)
            {
                return Vector2.Transform(point, piece.Place);
            }
        }
        throw new InvalidOperationException($"{part} is not seen.");
    }

    public static List<string> Seen(this Figure figure)
    {
        var parts = new List<string>();
        foreach (var piece in figure.Look())
        {
            parts.Add(figure.Model.Parts[piece.Part].ShortName);
        }
        return parts;
    }

    private static FigureModel Read(string json, List<FigureFault> faults)
    {
        // The document is disposed on return, after which its elements can no longer be read, so
        // the model must not hold on to them.
        using var document = JsonDocument.Parse(json);
        var model = FigureReader.Read("dummy", document.RootElement, faults);
        return model;
    }
}
