using System.Globalization;

namespace Lumaren.Game;

/// <summary>
/// Newer art that was downloaded. It lies over what is built in, and belongs to the version of the game that has fetched it:
/// the next one brings newer art itself. Each state of a bundle has a folder of its own, "hos4.2", so that nothing is ever
/// written over that the game still reads.
/// </summary>
public static class ArtBundles
{
    private const string Name = "Bundles";

    /// <summary>What the game shows of each bundle.</summary>
    private static Dictionary<string, int> Shown { get; set; } = [];

    /// <summary>Where those of this version and server lie.</summary>
    internal static string Folder => ServerFiles.PathOf(Path.Combine(Name, GameVersion.Text));

    /// <summary>Whether the art is there in the state that the server has named. What it names no state of is built in.</summary>
    /// <param name="name">The bundle, "hos4".</param>
    /// <param name="key">Under this name the state is remembered that was downloaded.</param>
    /// <param name="state">The one that the server has.</param>
    public static bool IsCurrent(string name, string key, string state) =>
        state.Length == 0 || ServerFiles.StateOf(key) == state && StateOf(name, Folder) > 0;

    /// <summary>Unpacks a bundle beside the one that is there. If it is damaged, nothing changes.</summary>
    /// <param name="name">The bundle.</param>
    /// <param name="archive">The zip file that was downloaded.</param>
    /// <param name="folder">That of all bundles; named by the caller, since this runs beside the game.</param>
    internal static void Keep(string name, byte[] archive, string folder)
    {
        var aside = WholeFile.Aside(Path.Combine(folder, name));
        ZipFolder.Delete(aside);
        try
        {
            ZipFolder.Unpack(archive, aside);
            ContentStore.Check(aside);
            WholeFile.SettleFolder(aside, PathOf(name, StateOf(name, folder) + 1, folder));
        }
        finally
        {
            ZipFolder.Delete(aside);
        }
    }

    /// <summary>
    /// Lets the game show the latest state of a bundle from now on, if there is one. One that has lost files goes, so that it is
    /// fetched again.
    /// </summary>
    public static void Open(string name)
    {
        if (StateOf(name, Folder) is > 0 and var state && Shown.GetValueOrDefault(name) != state)
        {
            var folder = PathOf(name, state, Folder);
            try
            {
                ContentStore.Shared.Lay(name, folder);
                Shown[name] = state;
            }
            catch (Exception damage)
            {
                Log.Error($"The art of {name} cannot be read; that which is built in is shown", damage);
                Clear(folder);
            }
        }
    }

    /// <summary>Begins with all that this version has, and clears away what no game needs any more.</summary>
    public static void OpenAll()
    {
        ContentStore.Shared.Bare();
        Shown.Clear();
        var all = Path.Combine(GameFolders.Data, Name);
        if (!Directory.Exists(all))
        {
            return;
        }
        foreach (var old in Directory.GetDirectories(all).Where(static folder => ServerFiles.PlainName(Path.GetFileName(folder)) != GameVersion.Text))
        {
            Clear(old);
        }
        if (!Directory.Exists(Folder))
        {
            return;
        }
        foreach (var bundle in Directory.GetDirectories(Folder).GroupBy(static folder => Path.GetFileNameWithoutExtension(folder)).ToList())
        {
            var latest = PathOf(bundle.Key, StateOf(bundle.Key, Folder), Folder);
            foreach (var old in bundle.Where(folder => folder != latest))
            {
                Clear(old);
            }
            Open(bundle.Key);
        }
    }

    private static string PathOf(string name, int state, string folder) => Path.Combine(folder, name + "." + state.ToString(CultureInfo.InvariantCulture));

    /// <summary>The number of the latest state that is there; 0 without any.</summary>
    private static int StateOf(string name, string folder) => !Directory.Exists(folder) ? 0 : Directory.GetDirectories(folder, name + ".*")
        .Select(path => int.TryParse(Path.GetFileName(path)[(name.Length + 1)..], NumberStyles.None, CultureInfo.InvariantCulture, out var state) ? state : 0)
        .DefaultIfEmpty().Max();

    private static void Clear(string folder)
    {
        try
        {
            ZipFolder.Delete(folder);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{folder} is of no use, but cannot be deleted: {failure.Message}");
        }
    }
}
