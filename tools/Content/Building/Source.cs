namespace Lumaren.Content;

/// <summary>Files that wait for their importer.</summary>
/// <param name="Key">Changes with the files, and with the code that imports them.</param>
internal sealed record Source(Importer Importer, Unit Unit, string Key)
{
    /// <summary>"pictures/ui".</summary>
    public string Name => $"{Importer.Folder}/{Unit.Name}";
}
