using System.Text.Json;
using Lumaren.Engine;

namespace Lumaren.Content;

/// <summary>The JSON files of a figure, joined into the one that the game reads; faults find their way back to file and line.</summary>
internal sealed class FigureFiles
{
    private static readonly JsonDocumentOptions s_options = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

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
            Parse(_skeleton).RootElement.WriteTo(writer);
            writer.WriteStartObject("skins");
            foreach (var file in unit.Files.Where(static file => file.Path.Contains("/skins/")))
            {
                foreach (var skin in Parse(file).RootElement.EnumerateObject())
                {
                    if (!_origins.TryAdd(("skins", skin.Name), file))
                    {
                        throw file.Error($"the skin \"{skin.Name}\" is there twice", FindLine(file.Text, [skin.Name]));
                    }
                    skin.WriteTo(writer);
                }
            }
            writer.WriteEndObject();
            writer.WriteStartObject("animations");
            foreach (var file in unit.Files.Where(static file => file.Path.Contains("/animations/")))
            {
                var role = Path.GetFileNameWithoutExtension(file.Path);
                _origins[("animations", role)] = file;
                writer.WritePropertyName(role);
                Parse(file).RootElement.WriteTo(writer);
            }
            writer.WriteEndObject();
            writer.WriteEndObject();
        }
        Json = bytes.ToArray();
    }

    public byte[] Json { get; }

    /// <summary>All faults as one error, a line for each.</summary>
    public ContentException Error(IReadOnlyList<FigureFault> faults)
    {
        var errors = faults.Select(Error).ToList();
        return errors.Count == 1
            ? errors[0]
            : Error(faults[0], $"{faults[0].Message}{string.Concat(errors.Skip(1).Select(static error => $"\n{error}"))}");
    }

    private static JsonDocument Parse(SourceFile file)
    {
        try
        {
            var json = JsonDocument.Parse(file.Text, s_options);
            return json.RootElement.ValueKind == JsonValueKind.Object ? json : throw file.Error("needs { names: values }");
        }
        catch (JsonException broken)
        {
            throw file.Error("this is no JSON: " + broken.Message.Split(" LineNumber")[0], (int)(broken.LineNumber ?? 0) + 1, (int)(broken.BytePositionInLine ?? 0) + 1);
        }
    }

    /// <summary>The line where these names stand, one within the other.</summary>
    private static int FindLine(string text, IEnumerable<string> names)
    {
        var at = 0;
        foreach (var name in names)
        {
            var next = text.IndexOf($"\"{name}\"", at, StringComparison.Ordinal);
            at = next < 0 ? at : next;
        }
        return text.AsSpan(0, at).Count('\n') + 1;
    }

    private ContentException Error(FigureFault fault) => Error(fault, fault.Message);

    private ContentException Error(FigureFault fault, string message)
    {
        var (file, names) = fault.Path switch
        {
            ["skins", var skin, ..] when _origins.TryGetValue(("skins", skin), out var origin) => (origin, fault.Path.Skip(1)),
            ["animations", var role, ..] when _origins.TryGetValue(("animations", role), out var origin) => (origin, fault.Path.Skip(2)),
            _ => (_skeleton, fault.Path.Skip(1)),
        };
        return file.Error(message, FindLine(file.Text, names));
    }
}
