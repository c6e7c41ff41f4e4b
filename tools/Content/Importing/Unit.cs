namespace Lumaren.Content;

/// <summary>Files that are imported together, and what became of them.</summary>
/// <param name="Name">Their common name below the importer's folder: "people".</param>
public sealed record Unit(string Name, IReadOnlyList<SourceFile> Files)
{
    /// <summary>
    /// Pictures for the game, which finds them by their name. Those of one unit lie together on their own textures.
    /// </summary>
    public List<DrawnPicture> Pictures { get; } = [];

    /// <summary>Files for the game, which reads them by their path: "sounds/tap.wav".</summary>
    public Dictionary<string, byte[]> Results { get; } = [];

    /// <summary>The file with this ending, or null.</summary>
    public SourceFile? Find(string ending) =>
        Files.FirstOrDefault(file => file.Path.EndsWith(ending, StringComparison.OrdinalIgnoreCase));
}
