/*
 * Gathers the licence texts that are packed with the game. Collect reads the asset list that
 * restoring the project leaves behind, picks the packages that end up in the game, and turns each
 * package folder into one text through Of. Font licences and one embedded text are added to these.
 * Of prefers the texts in the package itself and falls back on a text embedded in this program; if
 * there is none, packing stops with an error.
 */
using System.Text.Json;
using System.Xml.Linq;

namespace Lumaren.Pack;

/// <summary>The licences of all fonts and libraries in the game, which go wherever it goes.</summary>
internal static class LicenceTexts
{
    /// <summary>
    /// Beginnings of file names in capitals: Of raises each name before it compares, so
    /// "License.txt" counts too.
    /// </summary>
    private static readonly string[] s_ownTexts = ["LICENSE", "THIRD-PARTY-NOTICES"];

    // Their packages name none that can be read here.
    private static readonly Dictionary<string, string> s_known = new()
    {
        ["K4os.Compression.LZ4"] = "MIT",
        ["StbTrueTypeSharp"] = "MIT",
        ["Unlicense OR MIT"] = "MIT",
    };

    /// <summary>Reads them where the build found the libraries, which its list tells.</summary>
    public static IEnumerable<PackedFile> Collect(string fonts, string libraries)
    {
        // The queries below read from this document only when they are enumerated, so that must
        // happen before the method returns.
        using var restored = JsonDocument.Parse(File.ReadAllBytes(libraries));
        var root = restored.RootElement;
        var store = root.GetProperty("packageFolders").EnumerateObject().First().Name;
        var used =
            from library in root.GetProperty("libraries").EnumerateObject()
            where library.Value.GetProperty("type").GetString() == "package" && IsInTheGame(library.Value)
            select Of(Path.Combine(store, library.Value.GetProperty("path").GetString()!));
        // The .NET runtime is listed as a download, not among the libraries. Its version is a
        // range such as "[1.2.3, 1.2.3]", of which the first part names the folder; the store
        // writes package names in small letters.
        var runtimes =
            from framework in root.GetProperty("project").GetProperty("frameworks").EnumerateObject()
            from pack in framework.Value.GetProperty("downloadDependencies").EnumerateArray()
            let name = pack.GetProperty("name").GetString()!
            where name.Contains(".App.Runtime.", StringComparison.Ordinal)
            let version = pack.GetProperty("version").GetString()!.Trim('[', ']').Split(',')[0]
            select Of(Path.Combine(store, name.ToLowerInvariant(), version));
        var letters = Directory.EnumerateFiles(fonts, "*LICENSE.txt")
            .Select(static file => new PackedFile($"licences/{Path.GetFileName(file)}", File.ReadAllBytes(file)));
        // The sound library's package has the licences of its parts, but not its own.
        var sound = new PackedFile("licences/OpenAL-Soft.txt", static () => typeof(LicenceTexts).Assembly.GetManifestResourceStream("OpenAL-Soft")!);
        // Building the list runs the queries while the document is still open.
        return [.. letters, .. used, sound, .. runtimes];
    }

    /// <summary>Other packages only help to build it.</summary>
    private static bool IsInTheGame(JsonElement library) =>
        library.GetProperty("files").EnumerateArray().Select(static file => file.GetString()!)
            .Any(static file => file.StartsWith("lib/", StringComparison.Ordinal) || file.StartsWith("runtimes/", StringComparison.Ordinal));

    /// <summary>One library's name, owner and licence.</summary>
    public static PackedFile Of(string package)
    {
        var about = XDocument.Load(Directory.EnumerateFiles(package, "*.nuspec").Single()).Root!.Elements().First();
        // Compares local names only, because the XML namespace differs between nuspec files.
        string? Read(string name) => about.Elements().FirstOrDefault(element => element.Name.LocalName == name)?.Value;
        var name = Read("id")!;
        return new PackedFile($"licences/{name}.txt", $"{name} {Read("version")}\n{Read("copyright") ?? $"Copyright (c) {Read("authors")}"}\n\n{Licence()}");

        string Licence()
        {
            // The order keeps the joined text the same on every run.
            var own = Directory.EnumerateFiles(package).Where(static file => s_ownTexts.Any(Path.GetFileName(file).ToUpperInvariant().StartsWith))
                .Order(StringComparer.Ordinal).Select(File.ReadAllText).ToArray();
            if (own.Length > 0)
            {
                return string.Join('\n', own);
            }
            // The table is asked twice: here by package name, then below by licence, so that
            // "Unlicense OR MIT" leads to the text "MIT". A licence that is not in the table is
            // itself the name of the embedded text.
            var kind = s_known.GetValueOrDefault(name) ?? Read("license") ?? "";
            using var known = typeof(LicenceTexts).Assembly.GetManifestResourceStream(s_known.GetValueOrDefault(kind, kind))
                ?? throw new InvalidDataException($"{name} has the licence \"{kind}\", whose text is missing in tools/Pack/Licences.");
            using var reader = new StreamReader(known);
            return reader.ReadToEnd();
        }
    }
}
