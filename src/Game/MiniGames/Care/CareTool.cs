namespace Lumaren.Game;

/// <summary>How a tool works.</summary>
public sealed class CareTool
{
    public string Sound = "";

    /// <summary>The places that it visits on its spot, in art pixels: x, y, x, y ...</summary>
    public List<float> Way = [];

    /// <summary>Whatever it removes goes with it.</summary>
    public bool Takes;

    public static CareTool Of(string name) => TableReader.Read<Dictionary<string, CareTool>>("CareTools")[name];
}
