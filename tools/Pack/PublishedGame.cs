using System.Diagnostics;

namespace Lumaren.Pack;

/// <summary>The game as it is compiled for one system, with its content, before it is laid out for players.</summary>
internal sealed class PublishedGame(string folder, string system)
{
    private static readonly string[] s_leftOut =
        [".pdb", ".xml", "Lumaren.Server", "Lumaren.Server.exe", "Lumaren.Server.deps.json", "Lumaren.Server.runtimeconfig.json"];

    /// <summary>As .NET names it, for example "osx-arm64".</summary>
    public string System => system;

    public string ProgramName => system.StartsWith("win-", StringComparison.Ordinal) ? "Lumaren.exe" : "Lumaren";

    /// <summary>What starts the game.</summary>
    public byte[] Program => File.ReadAllBytes(Path.Combine(folder, ProgramName));

    /// <summary>Everything else that it needs. The server runs inside the game: its own program stays here.</summary>
    public IEnumerable<PackedFile> Files =>
        from file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
        let path = Path.GetRelativePath(folder, file).Replace('\\', '/')
        where path != ProgramName && !s_leftOut.Contains(path) && !s_leftOut.Contains(Path.GetExtension(path))
        select new PackedFile(path, () => File.OpenRead(file), IsProgram: path == "createdump");

    public static PublishedGame Make(string system, string folder)
    {
        // What an earlier version had must not come along, nor half of what was written when the disk was full: .NET keeps both.
        foreach (var earlier in (string[])[folder, $"artifacts/obj/Desktop/release_{system}"])
        {
            if (Directory.Exists(earlier))
            {
                Directory.Delete(earlier, recursive: true);
            }
        }
        using var publishing = Process.Start("dotnet",
            ["publish", "src/Desktop", "-c", "Release", "-r", system, "-p:Packing=true", "-o", folder, "-v", "quiet", "-nologo"]);
        publishing.WaitForExit();
        return publishing.ExitCode == 0
            ? new PublishedGame(folder, system)
            : throw new InvalidOperationException($"The game cannot be compiled for {system}.");
    }
}
