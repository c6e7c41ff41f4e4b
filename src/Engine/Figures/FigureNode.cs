using System.Text.Json;

namespace Lumaren.Engine;

/// <summary>A value in a figure's files that knows where it stands, so that faults can say so.</summary>
internal readonly struct FigureNode(JsonElement json, string[] path, List<FigureFault> faults)
{
    public string Name => path[^1];

    /// <summary>The names that lead here.</summary>
    public string[] Steps => path;

    public bool IsText => json.ValueKind == JsonValueKind.String;

    public bool IsNumber => json.ValueKind == JsonValueKind.Number;

    public bool IsNothing => json.ValueKind is JsonValueKind.Undefined or JsonValueKind.Null;

    /// <summary>Reports a fault here and goes on.</summary>
    public void Fault(string message) => faults.Add(new FigureFault(path, message));

    /// <summary>The named values in here; none when it is missing.</summary>
    public IEnumerable<FigureNode> Entries()
    {
        if (json.ValueKind == JsonValueKind.Object)
        {
            foreach (var entry in json.EnumerateObject())
            {
                yield return new FigureNode(entry.Value, [.. path, entry.Name], faults);
            }
        }
        else if (!IsNothing)
        {
            Fault("needs { names: values }");
        }
    }

    /// <summary>The values of a list.</summary>
    public IEnumerable<FigureNode> Items()
    {
        if (json.ValueKind == JsonValueKind.Array)
        {
            foreach (var item in json.EnumerateArray())
            {
                yield return new FigureNode(item, path, faults);
            }
        }
        else if (!IsNothing)
        {
            Fault("needs a [ list ]");
        }
    }

    public FigureNode this[string name] => new(
        json.ValueKind == JsonValueKind.Object && json.TryGetProperty(name, out var value) ? value : default, [.. path, name], faults);

    /// <summary>The entry of this name beside another one; "nurse/idle" looks in the entry "nurse" beside its parent.</summary>
    public FigureNode Beside(FigureNode other, string name)
    {
        var names = name.Split('/');
        return other.Steps[..^Math.Min(names.Length, other.Steps.Length)].Concat(names).Aggregate(this, static (node, step) => node[step]);
    }

    public bool IsAt(FigureNode other) => path.SequenceEqual(other.Steps);

    /// <summary>Reports every name that is not one of these.</summary>
    public void Allow(params ReadOnlySpan<string> names)
    {
        foreach (var entry in Entries())
        {
            if (!names.Contains(entry.Name))
            {
                entry.Fault($"unknown name; known are {string.Join(", ", names!)}");
            }
        }
    }

    public float Number(float missing = 0)
    {
        if (json.ValueKind == JsonValueKind.Number)
        {
            return json.GetSingle();
        }
        if (!IsNothing)
        {
            Fault("needs a number");
        }
        return missing;
    }

    public string Text(string missing = "")
    {
        if (json.ValueKind == JsonValueKind.String)
        {
            return json.GetString()!;
        }
        if (!IsNothing)
        {
            Fault("needs a \"text\"");
        }
        return missing;
    }

    public bool Truth(bool missing = false)
    {
        if (json.ValueKind is JsonValueKind.True or JsonValueKind.False)
        {
            return json.GetBoolean();
        }
        if (!IsNothing)
        {
            Fault("needs true or false");
        }
        return missing;
    }

    /// <summary>A place written as in the drawing, [x, y] with y downwards.</summary>
    public Vector2 Point(Vector2 missing = default)
    {
        if (IsNothing)
        {
            return missing;
        }
        if (json.ValueKind == JsonValueKind.Array && json.GetArrayLength() == 2 && json[0].ValueKind == JsonValueKind.Number && json[1].ValueKind == JsonValueKind.Number)
        {
            return new Vector2(json[0].GetSingle(), -json[1].GetSingle());
        }
        Fault("needs [x, y]");
        return missing;
    }

    /// <summary>An angle written as in the drawing: degrees, clockwise.</summary>
    public float Angle(float missing = 0) => -Number(missing) * (MathF.PI / 180);
}
