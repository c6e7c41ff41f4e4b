using System.Text;

namespace Lumaren.Engine;

/// <summary>Writes files that are either the old or the new one, never half of it, whatever happens meanwhile.</summary>
public static class WholeFile
{
    public static void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var aside = $"{path}.{Environment.ProcessId}.new";
        using (var file = File.Create(aside))
        {
            file.Write(content);
        }
        Settle(aside, path);
    }

    /// <summary>Puts a finished file in the place of another, once it is safely on the disk.</summary>
    internal static void Settle(string aside, string path)
    {
        using (var file = new FileStream(aside, FileMode.Open, FileAccess.ReadWrite))
        {
            file.Flush(flushToDisk: true);
        }
        File.Move(aside, path, overwrite: true);
    }
}
