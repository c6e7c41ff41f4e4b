namespace Lumaren.Engine;

/// <summary>
/// Everything of content/ that the running game reads: pictures by name, all else as files by path. Bundles of newer art can
/// lie over what is built in; what they lack is still there. What is missing or damaged is told in the log and replaced, and the
/// game goes on.
/// </summary>
public sealed class ContentStore
{
    private const string BuiltInLayer = "";

    private static readonly Lazy<ContentStore> s_builtIn = new(static () => new ContentStore(FindFolder()));
    private static readonly Lazy<ContentStore> s_shared = new(static () => new ContentStore(s_builtIn.Value._layers));

    private readonly Dictionary<string, Picture> _missing = [];
    private readonly Lock _lock = new();

    /// <summary>The latest first, what is built in last. Changed as a whole, since pictures are also read ahead on other threads.</summary>
    private volatile (string Name, ContentLayer Content)[] _layers;

    public ContentStore(string folder)
    {
        _layers = [];
        try
        {
            _layers = [(BuiltInLayer, new ContentLayer(folder))];
        }
        catch (Exception failure)
        {
            Log.Error($"The contents of {folder} cannot be read", failure);
        }
    }

    private ContentStore((string, ContentLayer)[] layers) => _layers = layers;

    /// <summary>The content of this game, which lies beside the program, without anything over it.</summary>
    public static ContentStore BuiltIn => s_builtIn.Value;

    /// <summary>The content of this game, with all bundles that lie over it.</summary>
    public static ContentStore Shared => s_shared.Value;

    /// <summary>Grows whenever a bundle comes or goes. Whoever keeps something that he has read from here reads it again then.</summary>
    public int Edition { get; private set; }

    /// <summary>Another version of the game has been installed meanwhile, and has taken away files of this one.</summary>
    public bool IsReplaced => _layers.Any(static layer => layer.Content.IsReplaced);

    /// <summary>Fails if this folder does not hold finished content, with all that its index names.</summary>
    public static void Check(string folder) => new ContentLayer(folder).Check();

    /// <summary>Lays a bundle over all that is there, in the place of an older one with this name. Fails if it is damaged, and changes nothing then.</summary>
    /// <param name="name">Tells it from other bundles.</param>
    /// <param name="folder">Finished content, as that of the game.</param>
    public void Lay(string name, string folder)
    {
        var bundle = new ContentLayer(folder);
        bundle.Check();
        lock (_lock)
        {
            _layers = [(name, bundle), .. _layers.Where(layer => layer.Name != name)];
            Edition++;
        }
    }

    /// <summary>Takes all bundles away.</summary>
    public void Bare()
    {
        lock (_lock)
        {
            if (_layers.Length > 1)
            {
                _layers = [.. _layers.Where(static layer => layer.Name == BuiltInLayer)];
                Edition++;
            }
        }
    }

    /// <summary>The picture of this name; if there is none, one that shows so.</summary>
    public Picture Picture(string name)
    {
        var picture = FindPicture(name) ?? Missing(name);
        foreach (var region in picture.Regions)
        {
            Pages.Get(region.Page).Prepare();
        }
        return picture;
    }

    public bool HasPicture(string name) => FindPicture(name) is not null;

    /// <summary>The paths of all files that begin like this: "tables/".</summary>
    public IEnumerable<string> Files(string start) =>
        _layers.SelectMany(static layer => layer.Content.Files.Keys).Where(path => path.StartsWith(start, StringComparison.Ordinal)).Distinct();

    /// <summary>The file of this path, "tables/levels.json"; null if it is missing or cannot be read.</summary>
    public byte[]? Read(string path) => Read(path, static file => file);

    /// <summary>Makes something of a file, or of the one below it if that is damaged; nothing without a sound one.</summary>
    public T? Read<T>(string path, Func<byte[], T> make)
    {
        var isThere = false;
        foreach (var (_, content) in _layers)
        {
            if (content.Files.TryGetValue(path, out var stored))
            {
                isThere = true;
                if (Make(path, Read(path, stored), make) is { } made)
                {
                    return made;
                }
            }
        }
        if (!isThere)
        {
            Log.Error($"There is no file \"{path}\".");
        }
        return default;
    }

    /// <summary>The same of every file with this path: that which is built in first, and then those of bundles.</summary>
    public IEnumerable<T> ReadAll<T>(string path, Func<byte[], T> make) =>
        Enumerable.Reverse(_layers).Where(layer => layer.Content.Files.ContainsKey(path)).Select(layer => Make(path, Read(path, layer.Content.Files[path]), make)).OfType<T>();

    private static byte[]? Read(string path, string stored)
    {
        try
        {
            return File.ReadAllBytes(stored);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error($"\"{path}\" cannot be read", failure);
            return null;
        }
    }

    private static T? Make<T>(string path, byte[]? file, Func<byte[], T> make)
    {
        try
        {
            return file is null ? default : make(file);
        }
        catch (Exception damage)
        {
            Log.Error($"\"{path}\" is damaged", damage);
            return default;
        }
    }

    /// <summary>Beside the program when it is published; while it is being made, in a folder above.</summary>
    private static string FindFolder()
    {
        const string Name = "content";
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            var content = Path.Combine(folder.FullName, Name);
            if (File.Exists(Path.Combine(content, ContentIndex.FileName)))
            {
                return content;
            }
        }
        return Path.Combine(AppContext.BaseDirectory, Name);
    }

    private Picture? FindPicture(string name)
    {
        foreach (var (_, content) in _layers)
        {
            if (content.Pictures.TryGetValue(name, out var picture))
            {
                return picture;
            }
        }
        return null;
    }

    private Picture Missing(string name)
    {
        lock (_lock)
        {
            if (!_missing.TryGetValue(name, out var picture))
            {
                Log.Error($"There is no picture \"{name}\".");
                _missing[name] = picture = Placeholder.Picture(name);
            }
            return picture;
        }
    }
}
