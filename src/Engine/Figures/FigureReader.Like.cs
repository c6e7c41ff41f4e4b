namespace Lumaren.Engine;

// Skins and animations that begin with what another one says.
public sealed partial class FigureReader
{
    /// <summary>An entry preceded by all those that it is "like", the first ones first.</summary>
    private List<FigureNode> Ancestry(FigureNode node)
    {
        var layers = new List<FigureNode> { node };
        while (node["like"].Text() is { Length: > 0 } name)
        {
            var next = _files.Beside(node, name);
            if (next.IsNothing || layers.Exists(layer => layer.IsAt(next)))
            {
                node["like"].Fault(next.IsNothing ? $"there is no \"{name}\"" : $"\"{name}\" is like itself");
                break;
            }
            node = next;
            layers.Insert(0, node);
        }
        return layers;
    }

    /// <summary>The named values of a field over all layers; those of later layers take the place of earlier ones.</summary>
    private static Dictionary<string, FigureNode> Merged(List<FigureNode> layers, string field)
    {
        var merged = new Dictionary<string, FigureNode>();
        foreach (var entry in layers.SelectMany(layer => layer[field].Entries()))
        {
            merged[entry.Name] = entry;
        }
        return merged;
    }

    /// <summary>A field as the last layer that has it says.</summary>
    private static FigureNode Last(List<FigureNode> layers, string field)
    {
        var last = layers[^1][field];
        for (var i = layers.Count - 2; i >= 0 && last.IsNothing; i--)
        {
            last = layers[i][field];
        }
        return last;
    }
}
