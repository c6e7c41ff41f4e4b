namespace Lumaren.Game;

/// <summary>Stands on the function that writes down a screen, and says by which path it is opened.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}
