using System.Text;

namespace Lumaren.Engine;

/// <summary>Writes files that are either the old or the new one, never half of it, whatever happens meanwhile.</summary>
public static class WholeFile
{
    public static void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var aside = Aside(path);
        try
        {
            using (var file = File.Create(aside))
            {
                file.Write(content);
            }
            Settle(aside, path);
        }
        catch (IOException)
        {
            File.Delete(aside);
            throw;
        }
    }

    /// <summary>Where a file, or a folder, is made before it takes the place of another. If the game ends meanwhile, the next one clears it away.</summary>
    public static string Aside(string path) => $"{path}.{Environment.ProcessId}.new";

    /// <summary>Gives a finished folder its place, once all in it is safely on the disk.</summary>
    public static void SettleFolder(string aside, string folder)
    {
        foreach (var file in Directory.GetFiles(aside, "*", SearchOption.AllDirectories))
        {
            BringToDisk(file);
        }
        Directory.Move(aside, folder);
    }

    internal static void Copy(string from, string to)
    {
        var aside = Aside(to);
        File.Copy(from, aside, overwrite: true);
        Settle(aside, to);
    }

    /// <summary>Puts a finished file in the place of another, once it is safely on the disk.</summary>
    public static void Settle(string aside, string path)
    {
        BringToDisk(aside);
        File.Move(aside, path, overwrite: true);
    }

    private static void BringToDisk(string path)
    {
        using var file = new FileStream(path, FileMode.Open, FileAccess.ReadWrite);
        file.Flush(flushToDisk: true);
    }
}
