using System.Runtime.CompilerServices;
using System.Security.Cryptography;

namespace Lumaren.Content;

/// <summary>The code of this tool as a source of what it makes: when it changes, its content is made anew.</summary>
internal static class ToolCode
{
    public static byte[] Version(Importer importer)
    {
        var tool = Path.GetDirectoryName(Path.GetDirectoryName(ThisFile()))!;
        if (!Directory.Exists(tool))
        {
            return typeof(ToolCode).Module.ModuleVersionId.ToByteArray();
        }
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        var files = importer.Code.Select(path => Path.Combine(tool, path))
            .SelectMany(static path => File.Exists(path) ? [path] : Directory.GetFiles(path, "*.cs"));
        foreach (var file in files.Order(StringComparer.Ordinal))
        {
            hash.AppendData(File.ReadAllBytes(file));
        }
        return hash.GetHashAndReset();
    }

    private static string ThisFile([CallerFilePath] string path = "") => path;
}
