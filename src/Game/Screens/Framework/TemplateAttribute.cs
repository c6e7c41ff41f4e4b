namespace Lumaren.Game;

/// <summary>
/// Stands on the function that writes down a screen, and says by which path it is opened. Levels of a mini-game share a function:
/// it takes their number, with which the path ends.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path { get; } = path;

    /// <summary>The first and the last number, for a function that takes one.</summary>
    public int First { get; init; } = 1;

    public int Last { get; init; }

    /// <summary>They differ in pictures only, so that one of them stands for all.</summary>
    public bool AreAlike { get; init; }
}
