/*
 * Joins skeleton.json and the files below skins/ and animations/ into one JSON object with the
 * members skeleton, skins and animations. The constructor does the whole join and notes which file
 * each skin and animation came from. Error uses these notes afterwards to lead the path of a fault
 * in the joined JSON back to a file and a place in its text, with skeleton.json as the fallback.
 */
using System.Text.Json;

namespace Lumaren.Content;

/// <summary>The JSON files of a figure, joined into the one that the game reads; faults find their way back to file and line.</summary>
internal sealed class FigureFiles
{
    /// <summary>For the first two names on the way to a value the file that has it.</summary>
    private readonly Dictionary<(string, string), SourceFile> _origins = [];
    private readonly SourceFile _skeleton;

    public FigureFiles(Unit unit)
    {
        _skeleton = unit.Find("skeleton.json") ?? throw unit.Files[0].Error($"the figure \"{unit.Name}\" has no skeleton.json");
        using var bytes = new MemoryStream();
        using (var writer = new Utf8JsonWriter(bytes))
        {
            writer.WriteStartObject();
            writer.WritePropertyName("skeleton");
            Parse(_skeleton).WriteTo(writer);
            writer.WriteStartObject("skins");
            foreach (var file in unit.Files.Where(static file => file.Path.Contains("/skins/")))
            {
                foreach (var skin in Parse(file).EnumerateObject())
                {
                    // JsonFile.Compact already refuses a name that is twice in one file, so this
                    // catches a skin that two files describe. The error stands in the later one.
                    if (!_origins.TryAdd(("skins", skin.Name), file))
                    {
                        throw file.ErrorAt($"\"{skin.Name}\"", $"the skin \"{skin.Name}\" is there twice");
                    }
                    skin.WriteTo(writer);
                }
            }
            writer.WriteEndObject();
            writer.WriteStartObject("animations");
            foreach (var file in unit.Files.Where(static file => file.Path.Contains("/animations/")))
            {
                // A skin file holds several skins by name, but an animation file is one animation
                // named after the file: ".../animations/idle.json" becomes "idle".
                var role = Path.GetFileNameWithoutExtension(file.Path);
                _origins[("animations", role)] = file;
                writer.WritePropertyName(role);
                Parse(file).WriteTo(writer);
            }
            writer.WriteEndObject();
            writer.WriteEndObject();
        }
        // The writer has to be disposed by now, as it holds back bytes until it is flushed.
        Json = bytes.ToArray();
    }

    public byte[] Json { get; }

    /// <summary>The file that describes a skin.</summary>
    public SourceFile FileOf(string skin) => _origins[("skins", skin)];

    /// <summary>All faults as one error, a line for each.</summary>
    public ContentException Error(IReadOnlyList<FigureFault> faults)
    {
        // Needs at least one fault. With several, the first gives the place, and the others follow
        // in its message as full lines with places of their own.
        var errors = faults.Select(Error).ToList();
        return errors.Count == 1
            ? errors[0]
            : Error(faults[0], $"{faults[0].Message}{string.Concat(errors.Skip(1).Select(static error => $"\n{error}"))}");
    }

    private static JsonElement Parse(SourceFile file)
    {
        // The clone outlives the document, which is disposed on return.
        using var json = JsonDocument.Parse(JsonFile.Compact(file));
        return json.RootElement.ValueKind == JsonValueKind.Object ? json.RootElement.Clone() : throw file.Error("needs { names: values }");
    }

    /// <summary>Where these names stand in the text, one within the other.</summary>
    private static int Find(string text, IEnumerable<string> names) =>
        names.Aggregate(0, (at, name) => text.IndexOf($"\"{name}\"", at, StringComparison.Ordinal) is >= 0 and var next ? next : at);

    private ContentException Error(FigureFault fault) => Error(fault, fault.Message);

    private ContentException Error(FigureFault fault, string message)
    {
        // Only names that stand in the file itself are sought. For "skins", "nurse", "head" these
        // are "nurse" and "head"; for "animations", "idle", "head" just "head", as "idle" is the
        // file's name.
        var (file, names) = fault.Path switch
        {
            ["skins", var skin, ..] when _origins.TryGetValue(("skins", skin), out var origin) => (origin, fault.Path.Skip(1)),
            ["animations", var role, ..] when _origins.TryGetValue(("animations", role), out var origin) => (origin, fault.Path.Skip(2)),
            _ => (_skeleton, fault.Path.Skip(1)),
        };
        return file.ErrorAt(Find(file.Text, names), message);
    }
}
