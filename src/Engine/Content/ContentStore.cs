namespace Lumaren.Engine;

/// <summary>
/// Everything of content/ that the running game reads: pictures by name, all else as files by path. What is missing or
/// damaged is told in the log and replaced, and the game goes on.
/// </summary>
public sealed class ContentStore
{
    private static readonly Lazy<ContentStore> s_shared = new(static () => new ContentStore(FindFolder()));

    private readonly string _folder;
    private readonly Dictionary<string, Picture> _pictures = [];
    private readonly Dictionary<string, string> _files = [];
    private readonly Lock _lock = new();

    public ContentStore(string folder)
    {
        _folder = folder;
        try
        {
            foreach (var unit in ContentIndex.Read(File.ReadAllBytes(Path.Combine(folder, ContentIndex.FileName))).Units)
            {
                Add(unit);
            }
        }
        catch (Exception failure)
        {
            Log.Error($"The contents of {folder} cannot be read", failure);
        }
    }

    /// <summary>The content of this game, which lies beside the program.</summary>
    public static ContentStore Shared => s_shared.Value;

    /// <summary>The picture of this name; if there is none, one that shows so.</summary>
    public Picture Picture(string name)
    {
        lock (_lock)
        {
            if (!_pictures.TryGetValue(name, out var picture))
            {
                Log.Error($"There is no picture \"{name}\".");
                _pictures[name] = picture = Placeholder.Picture(name);
            }
            foreach (var region in picture.Regions)
            {
                Pages.Get(region.Page).Prepare();
            }
            return picture;
        }
    }

    public bool HasPicture(string name)
    {
        lock (_lock)
        {
            return _pictures.ContainsKey(name);
        }
    }

    /// <summary>The paths of all files that begin like this: "tables/".</summary>
    public IEnumerable<string> Files(string start) => _files.Keys.Where(path => path.StartsWith(start, StringComparison.Ordinal));

    /// <summary>The file of this path, "tables/levels.json"; null if it is missing or cannot be read.</summary>
    public byte[]? Read(string path)
    {
        if (!_files.TryGetValue(path, out var stored))
        {
            Log.Error($"There is no file \"{path}\".");
            return null;
        }
        try
        {
            return File.ReadAllBytes(Path.Combine(_folder, stored));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error($"\"{path}\" cannot be read", failure);
            return null;
        }
    }

    /// <summary>Makes something of a file; nothing if that is missing or damaged.</summary>
    public T? Read<T>(string path, Func<byte[], T> make)
    {
        try
        {
            return Read(path) is { } bytes ? make(bytes) : default;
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

    private void Add(ContentUnit unit)
    {
        var isBackground = unit.Name.StartsWith("rooms/", StringComparison.Ordinal) || unit.Pictures.Any(picture => IsFineBackground(picture, unit.Pages));
        var pages = unit.Pages
            .Select(page => new Page(new PageFile(Path.Combine(_folder, page.Stored), page.Width, page.Height), isBackground).Number)
            .ToArray();
        foreach (var picture in unit.Pictures)
        {
            var regions = picture.Regions.Select(region => region with { Page = pages[region.Page] }).ToArray();
            _pictures[picture.Name] = picture with { Regions = regions };
        }
        foreach (var file in unit.Files)
        {
            _files[file.Path] = file.Stored;
        }
    }

    /// <summary>It fills a window, and has two pixels for each art pixel.</summary>
    private static bool IsFineBackground(Picture picture, IReadOnlyList<ContentUnit.StoredPage> pages)
    {
        const float WidthOfWindow = 1600;
        return picture.Bounds.Width > WidthOfWindow
            && picture.Regions.Any(region => region.Uv.Width * pages[region.Page].Width > 1.9f * region.Place.Width);
    }
}
