/*
 * Arranges a published game as a macOS application bundle. Of puts the program and its files in
 * Contents/MacOS, licences and icon in Contents/Resources, and the property list from Information
 * beside them. The names in that list must agree with the paths in Of: CFBundleExecutable with the
 * program, CFBundleIconFile with Lumaren.icns.
 */
using System.Xml.Linq;

namespace Lumaren.Pack.Layouts;

/// <summary>For macOS: a folder that shows itself as one program. Its signature holds only as long as the program stays as it was made.</summary>
internal static class MacLayout
{
    /// <summary>
    /// The program goes in byte for byte, not through Starter.Above as in FolderLayout, so the
    /// game's files have to lie right beside it.
    /// </summary>
    public static IEnumerable<PackedFile> Of(PublishedGame game, IEnumerable<PackedFile> licences, string version, byte[] emblem) =>
    [
        new PackedFile("Lumaren.app/Contents/Info.plist", Information(version)),
        new PackedFile("Lumaren.app/Contents/Resources/Lumaren.icns", IconFile.ForMac(emblem)),
        new PackedFile($"Lumaren.app/Contents/MacOS/{game.ProgramName}", game.Program, isProgram: true),
        .. game.Files.Select(static file => file.Below("Lumaren.app/Contents/MacOS")),
        .. licences.Select(static file => file.Below("Lumaren.app/Contents/Resources")),
    ];

    /// <summary>What macOS wants to know of a program before it starts it.</summary>
    public static string Information(string version)
    {
        (string Key, object Value)[] entries =
        [
            ("CFBundleName", "Lumaren"),
            ("CFBundleDisplayName", "Lumaren"),
            ("CFBundleIdentifier", "game.lumaren"),
            ("CFBundleExecutable", "Lumaren"),
            ("CFBundleIconFile", "Lumaren"),
            ("CFBundlePackageType", "APPL"),
            ("CFBundleInfoDictionaryVersion", "6.0"),
            ("CFBundleShortVersionString", version),
            ("CFBundleVersion", version),
            ("LSApplicationCategoryType", "public.app-category.simulation-games"),
            ("LSMinimumSystemVersion", "14.0"),
            ("NSHighResolutionCapable", true),
        ];
        // A dict pairs its children by position, so each entry gives a key and then its value at
        // once. True becomes an empty true element, anything else a string.
        var list = new XElement("plist", new XAttribute("version", "1.0"), new XElement("dict", entries.SelectMany(static entry => new[]
        {
            new XElement("key", entry.Key),
            entry.Value is bool answer ? new XElement(answer ? "true" : "false") : new XElement("string", entry.Value),
        })));
        // An XElement turned into text carries neither declaration nor document type, so both are
        // written here.
        return $"""
            <?xml version="1.0" encoding="UTF-8"?>
            <!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
            {list}

            """;
    }
}
