namespace Lumaren.Game;

/// <summary>
/// Stands beside a template on a function that fills its screen with examples, for pictures of it:
/// <code>[Sample("Prefabs/UIWarning")] internal static void Sample(UIWarning popup) => popup.SetData("Settings/Confirm");</code>
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SampleAttribute(string path) : Attribute
{
    public string Path { get; } = path;

    /// <summary>How long it takes until there is everything to see.</summary>
    public float Seconds { get; init; } = Samples.UsualSeconds;
}
