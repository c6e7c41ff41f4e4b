namespace Lumaren.Content;

/// <summary>All content together with the code that uses it, for rules that look across files.</summary>
/// <param name="Files">The files of content/.</param>
/// <param name="Code">The source files of the game.</param>
internal sealed record Library(ContentIndex Index, IReadOnlyList<SourceFile> Files, IReadOnlyList<SourceFile> Code)
{
    /// <summary>The files of one folder of content/.</summary>
    public IEnumerable<SourceFile> In(string folder) =>
        Files.Where(file => file.Path.StartsWith(folder + "/", StringComparison.Ordinal));
}
