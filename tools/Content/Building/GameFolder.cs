namespace Lumaren.Content;

/// <summary>
/// The folder that the game loads. Every file carries the key of its source in its name, so nothing that an index names is
/// ever written over: a run may be broken off at any moment, and a running game is not disturbed.
/// </summary>
internal sealed class GameFolder(string folder)
{
    public ContentIndex ReadIndex()
    {
        try
        {
            return ContentIndex.Read(File.ReadAllBytes(Path.Combine(folder, ContentIndex.FileName)));
        }
        catch (Exception missing) when (missing is IOException or InvalidDataException)
        {
            return new([]);
        }
    }

    public void Write(ContentIndex index) => Write(ContentIndex.FileName, index.ToBytes());

    /// <summary>Stores a file and returns its name: "tables/levels.json" becomes "tables/levels.3f9a1c.json".</summary>
    public string Write(string path, string key, byte[] bytes)
    {
        var stored = Path.ChangeExtension(path, key + Path.GetExtension(path));
        Write(stored, bytes);
        return stored;
    }

    public void RemoveAllBut(IEnumerable<ContentUnit> units)
    {
        var used = units
            .SelectMany(static unit => unit.StoredPaths)
            .Append(ContentIndex.FileName)
            .Select(path => Path.GetFullPath(Path.Combine(folder, path)))
            .ToHashSet();
        foreach (var file in Directory.GetFiles(Path.GetFullPath(folder), "*", SearchOption.AllDirectories))
        {
            if (!used.Contains(file))
            {
                File.Delete(file);
            }
        }
    }

    private void Write(string path, byte[] bytes) => WholeFile.Write(Path.Combine(folder, path), bytes);
}
