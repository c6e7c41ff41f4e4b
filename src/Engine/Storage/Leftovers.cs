using System.Text.RegularExpressions;

namespace Lumaren.Engine;

/// <summary>Clears away what a game left behind that ended while it wrote: files and folders that never came to their place.</summary>
internal static partial class Leftovers
{
    public static void Clear(string folder)
    {
        foreach (var entry in new DirectoryInfo(folder).EnumerateFileSystemInfos())
        {
            if (Name().IsMatch(entry.Name))
            {
                Delete(entry);
            }
        }
    }

    private static void Delete(FileSystemInfo entry)
    {
        try
        {
            if (entry is DirectoryInfo folder)
            {
                folder.Delete(recursive: true);
            }
            else
            {
                entry.Delete();
            }
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{entry.FullName} is of no use, but cannot be deleted: {failure.Message}");
        }
    }

    /// <summary>The number is that of the process, so that files of the player's own with such an ending are safe.</summary>
    [GeneratedRegex(@"\.\d+\.new$|^preferences\.db\.good\d+$")]
    private static partial Regex Name();
}
