/*
 * Reads the finished packages for both kinds of Mac and checks that the program may run, that its
 * code is for the right processor, and that signatures fit. Open finds a package by the end of its
 * name, Read unpacks an entry, and MacProgram judges the bytes. ContentOf then compares the game's
 * content with that of the Windows package.
 */
using System.IO.Compression;
using System.Xml.Linq;

namespace Lumaren.Pack.Tests;

/// <summary>Nobody here has a Mac, so the finished packages are at least read as one would read them.</summary>
public sealed class MacPackageTests
{
    private const string Program = "Lumaren.app/Contents/MacOS/";
    private const string Others = "Lumaren/game/";

    /// <summary>Intel's processors also start what was never signed.</summary>
    [PackedTheory]
    [InlineData("apple", 0x0100000C, false)]
    [InlineData("intel", 0x01000007, true)]
    public void A_Mac_may_run_all_that_is_there_and_finds_the_same_content_as_others(string processor, uint number, bool startsUnsigned)
    {
        using var package = Open($"macos-{processor}");
        var files = package.Entries.ToDictionary(static entry => entry.FullName);
        var information = XDocument.Parse(new StreamReader(files["Lumaren.app/Contents/Info.plist"].Open()).ReadToEnd());
        var name = ((XElement)information.Descendants("key").Single(static key => key.Value == "CFBundleExecutable").NextNode!).Value;
        // 0x1ED is 755 in octal: whoever owns the file may write it, and everybody may read and
        // run it.
        Assert.Equal(0x1ED, (files[Program + name].ExternalAttributes >> 16) & 0x1FF);

        // Files that are no programs give nothing and drop out. One for another processor throws,
        // which fails the test as well.
        var programs = files.Values.Select(file => (file.Name, Program: MacProgram.Read(Read(file), number))).Where(static file => file.Program is not null).ToArray();
        // Without these known names the next check would also pass if no program had been
        // recognised at all.
        Assert.Superset(new HashSet<string> { name, "libcoreclr.dylib", "libSDL2-2.0.0.dylib" }, programs.Select(static file => file.Name).ToHashSet());
        // A signature that does not fit fails on both processors. A missing one gives null, and
        // then startsUnsigned decides.
        Assert.Empty(programs.Where(file => !(file.Program!.FitsSignature ?? startsUnsigned)).Select(static file => file.Name));

        using var other = Open("windows");
        Assert.Equal(ContentOf(other, Others), ContentOf(package, Program));
    }

    /// <summary>
    /// Maps each path below the folder to its checksum. The folder itself is cut off, so that
    /// packages with different layouts can be compared.
    /// </summary>
    private static Dictionary<string, uint> ContentOf(ZipArchive package, string folder)
    {
        var content = package.Entries.Where(file => file.FullName.StartsWith(folder + "content/", StringComparison.Ordinal))
            .ToDictionary(file => file.FullName[folder.Length..], static file => file.Crc32);
        // Two empty lists would be equal and prove nothing.
        Assert.NotEmpty(content);
        return content;
    }

    /// <summary>
    /// Throws if there is no such package or more than one, so packages left from an earlier build
    /// have to be cleared away.
    /// </summary>
    internal static ZipArchive Open(string system) =>
        ZipFile.OpenRead(Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "../../../packages"), $"*-{system}.zip").Single());

    private static byte[] Read(ZipArchiveEntry file)
    {
        using var data = new MemoryStream();
        using var from = file.Open();
        from.CopyTo(data);
        return data.ToArray();
    }
}
