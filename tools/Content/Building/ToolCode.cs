using System.Runtime.CompilerServices;
using System.Security.Cryptography;

namespace Lumaren.Content;

/// <summary>
/// The code of this tool as a source of what it makes. An importer keeps its own code in the folder of its name, "Sounds" for
/// sounds/; a change there makes only its own content anew.
/// </summary>
internal static class ToolCode
{
    public static byte[] Version(Importer importer, IEnumerable<Importer> all)
    {
        var folder = Path.GetDirectoryName(Path.GetDirectoryName(ThisFile()))!;
        if (!Directory.Exists(folder))
        {
            return typeof(ToolCode).Module.ModuleVersionId.ToByteArray();
        }
        var foreign = all.Select(static other => other.Folder).Where(other => other != importer.Folder).ToHashSet(StringComparer.OrdinalIgnoreCase);
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var file in Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            if (!foreign.Contains(Path.GetRelativePath(folder, file).Split(Path.DirectorySeparatorChar)[0]))
            {
                hash.AppendData(File.ReadAllBytes(file));
            }
        }
        return hash.GetHashAndReset();
    }

    private static string ThisFile([CallerFilePath] string path = "") => path;
}
