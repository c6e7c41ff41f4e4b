using System.Reflection;

namespace Lumaren.Desktop;

/// <summary>The libraries of the packed game. They are compiled as one piece, so each fits only those of its own version.</summary>
internal static class PackedLibraries
{
    /// <summary>
    /// Loads those that nothing has needed yet. Somebody may lay a newer version over the open game, which would end without a word
    /// as soon as it took a library of that one.
    /// </summary>
    public static void LoadRest()
    {
        if (!File.Exists(Path.Combine(AppContext.BaseDirectory, "Lumaren.r2r.dll")))
        {
            return;
        }
        foreach (var path in ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator))
        {
            _ = Assembly.Load(Path.GetFileNameWithoutExtension(path));
        }
    }
}
