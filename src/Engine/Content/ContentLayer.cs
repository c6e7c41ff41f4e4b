namespace Lumaren.Engine;

/// <summary>The content of one folder: that of the game, or of a bundle that lies over it.</summary>
internal sealed class ContentLayer
{
    /// <summary>No page is longer: every graphics card takes that, and the content tool packs up to there.</summary>
    private const int LongestSide = 4096;

    private readonly string _folder;
    private readonly string _index;
    private readonly DateTime _written;
    private readonly List<PageFile> _pages = [];
    private readonly Dictionary<string, Picture> _pictures = [];
    private readonly Dictionary<string, string> _files = [];

    /// <summary>Reads what its index names. Fails if that is damaged, leads out of the folder, or is too large for a graphics card.</summary>
    public ContentLayer(string folder)
    {
        _folder = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder));
        _index = Path.Combine(_folder, ContentIndex.FileName);
        _written = File.GetLastWriteTimeUtc(_index);
        foreach (var unit in ContentIndex.Read(File.ReadAllBytes(_index)).Units)
        {
            Add(unit);
        }
    }

    public IReadOnlyDictionary<string, Picture> Pictures => _pictures;

    /// <summary>Where each file lies, by the path under which the game asks for it.</summary>
    public IReadOnlyDictionary<string, string> Files => _files;

    /// <summary>There is another index by now, and something that this one names is gone. A build leaves it there for a while.</summary>
    public bool IsReplaced => File.GetLastWriteTimeUtc(_index) != _written
        && !(_files.Values.All(File.Exists) && _pages.TrueForAll(static page => page.Exists));

    /// <summary>Fails if anything that the index names has lost its file, or a part of it.</summary>
    public void Check()
    {
        _pages.ForEach(static page => page.Check());
        if (_files.Values.FirstOrDefault(static path => new FileInfo(path) is not { Exists: true, Length: > 0 }) is { } lost)
        {
            throw new InvalidDataException($"{lost} is missing or empty.");
        }
    }

    private void Add(ContentUnit unit)
    {
        var isBackground = unit.Name.StartsWith("rooms/", StringComparison.Ordinal) || unit.Pictures.Any(picture => IsFineBackground(picture, unit.Pages));
        var files = unit.Pages.Select(FileOf).ToArray();
        _pages.AddRange(files);
        var pages = files.Select(file => new Page(file, isBackground).Number).ToArray();
        foreach (var picture in unit.Pictures)
        {
            var regions = picture.Regions.Select(region => region with { Page = pages[region.Page] }).ToArray();
            _pictures[picture.Name] = picture with { Regions = regions };
        }
        foreach (var file in unit.Files)
        {
            _files[file.Path] = PathOf(file.Stored);
        }
    }

    private PageFile FileOf(ContentUnit.StoredPage page) => page is { Width: > 0 and <= LongestSide, Height: > 0 and <= LongestSide }
        ? new(PathOf(page.Stored), page.Width, page.Height)
        : throw new InvalidDataException($"\"{page.Stored}\" has {page.Width} x {page.Height} pixels.");

    private string PathOf(string stored) => Path.GetFullPath(Path.Combine(_folder, stored)) is var path && path.StartsWith(_folder + Path.DirectorySeparatorChar, StringComparison.Ordinal)
        ? path
        : throw new InvalidDataException($"\"{stored}\" lies outside of {_folder}.");

    /// <summary>It fills a window, and has two pixels for each art pixel.</summary>
    private static bool IsFineBackground(Picture picture, IReadOnlyList<ContentUnit.StoredPage> pages)
    {
        const float WidthOfWindow = 1600;
        return picture.Bounds.Width > WidthOfWindow
            && picture.Regions.Any(region => region.Uv.Width * pages[region.Page].Width > 1.9f * region.Place.Width);
    }
}
