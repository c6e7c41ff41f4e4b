using System.Text;

namespace Lumaren.Content.Tests;

/// <summary>A content/ folder of its own for one test, and what the tool makes of it.</summary>
internal sealed class Workshop : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("lumaren-content-").FullName;

    public string Output => Path.Combine(_folder, "made");

    public IReadOnlyList<string> Imported { get; private set; } = [];

    public static string Svg(string inner, string attributes = "viewBox=\"0 0 100 100\"") =>
        $"<svg xmlns=\"http://www.w3.org/2000/svg\" {attributes}>{inner}</svg>";

    /// <summary>Writes a file; the path begins beside content/.</summary>
    public Workshop With(string path, string text, Encoding? encoding = null)
    {
        var file = Path.Combine(_folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text, encoding ?? new UTF8Encoding());
        return this;
    }

    /// <summary>Runs the tool and returns its errors.</summary>
    public IReadOnlyList<string> Make()
    {
        var build = new ContentBuild(Path.Combine(_folder, "content"), Output, Importers.All);
        var errors = build.Run();
        Imported = build.Imported;
        return errors;
    }

    /// <summary>What the game would load; the content must be without errors.</summary>
    public ContentStore Open()
    {
        Assert.Empty(Make());
        return new ContentStore(Output);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
