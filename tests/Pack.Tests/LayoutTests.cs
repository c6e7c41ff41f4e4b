/*
 * Lays out a make-believe published game for Windows, Linux, macOS and Debian, and checks where
 * the files end up and whether the program can find its code. Publish writes the game into a
 * temporary folder, a layout turns it into packed files, and Text reads one of them back. Files
 * that refer to others, such as the Mac's property list and the menu entry, are followed to what
 * they name, so both sides have to agree.
 */
using System.Text;
using System.Xml.Linq;
using Lumaren.Pack.Layouts;

namespace Lumaren.Pack.Tests;

/// <summary>Where players find the program, and the program its code.</summary>
public sealed class LayoutTests : IDisposable
{
    private static readonly PackedFile[] s_licences = [new("licences/Font.txt", "free")];
    /// <summary>
    /// xUnit makes a new object for each case, so each has a folder of its own, which Dispose
    /// removes.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("lumaren-pack-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData("win-x64", "Lumaren.exe", @"game\Lumaren.dll")]
    [InlineData("linux-x64", "Lumaren", "game/Lumaren.dll")]
    public void One_program_stands_above_all_the_rest(string system, string program, string code)
    {
        var game = Publish(system, program);

        var files = FolderLayout.Of(game, s_licences).ToArray();

        // The order is compared too, with the program first. The .pdb, the .xml and the server
        // that Publish also wrote must be gone.
        Assert.Equal([program, "game/Lumaren.dll", "game/content/index", "game/licences/Font.txt"], files.Select(static file => file.Path));
        Assert.True(files[0].IsProgram);
        // The new path takes the place of the old one within the same 1024 bytes, filled up with
        // zeros. "tail" must still stand at 1028, which is 4 for "head" and 1024 for the path.
        Assert.Equal($"head{code}".PadRight(1028, '\0') + "tail", Text(files[0]));
    }

    /// <summary>
    /// The first has no path to replace, the second has other text where zeros should follow, and
    /// the third has two paths, so that it is not clear which one counts.
    /// </summary>
    [Theory]
    [InlineData("no path at all")]
    [InlineData("Lumaren.dll\0 and something behind it")]
    [InlineData("Lumaren.dll\0 and again Lumaren.dll\0")]
    public void A_program_of_another_make_is_not_changed(string program) =>
        Assert.Throws<InvalidDataException>(() => Starter.Above(Encoding.UTF8.GetBytes(program.PadRight(3000, '\0')), "game/Lumaren.dll"));

    [Fact]
    public void A_Mac_finds_the_program_unchanged_and_its_icon()
    {
        var game = Publish("osx-arm64", "Lumaren");

        var files = MacLayout.Of(game, s_licences, "1.2.3", [1, 2, 3]).ToDictionary(static file => file.Path);

        // In a property list the value follows its key as the next element. Parse drops the blanks
        // between them, so NextNode is that value.
        var entries = XDocument.Parse(Text(files["Lumaren.app/Contents/Info.plist"])).Root!.Element("dict")!.Elements("key")
            .ToDictionary(static key => key.Value, static key => ((XElement)key.NextNode!).Value);
        Assert.Equal("1.2.3", entries["CFBundleShortVersionString"]);
        var program = files[$"Lumaren.app/Contents/MacOS/{entries["CFBundleExecutable"]}"];
        Assert.True(program.IsProgram);
        Assert.Equal(game.Program, Encoding.UTF8.GetBytes(Text(program)));
        // Both lengths count their own header: the picture has 8 + 3 = 11 bytes (0x0b), and the
        // whole file 8 + 11 = 19 (0x13).
        Assert.Equal("icns\0\0\0\u0013ic08\0\0\0\u000b\u0001\u0002\u0003", Text(files[$"Lumaren.app/Contents/Resources/{entries["CFBundleIconFile"]}.icns"]));
        Assert.Contains("Lumaren.app/Contents/MacOS/content/index", files.Keys);
    }

    [Fact]
    public void The_menu_starts_what_is_installed()
    {
        var files = DebianLayout.Of(FolderLayout.Of(Publish("linux-x64", "Lumaren"), s_licences), [1]).ToDictionary(static file => file.Path);

        var entry = Text(files["usr/share/applications/lumaren.desktop"]).Split('\n', StringSplitOptions.RemoveEmptyEntries);
        Assert.Equal("[Desktop Entry]", entry[0]);
        var values = entry.Skip(1).Select(static line => line.Split('=', 2)).ToDictionary(static line => line[0], static line => line[1]);
        // Exec is an absolute path, while paths in the package have no leading slash, so the first
        // character is cut off.
        Assert.True(files[values["Exec"][1..]].IsProgram);
        Assert.Contains($"usr/share/icons/hicolor/256x256/apps/{values["Icon"]}.png", files.Keys);
        Assert.Equal("false", values["Terminal"]);
    }

    private static string Text(PackedFile file)
    {
        using var reader = new StreamReader(file.Open());
        return reader.ReadToEnd();
    }

    /// <summary>
    /// Writes a game as publishing would leave it. The program holds the path of its code in a
    /// field of 1024 bytes between "head" and "tail", and the other files hold their own names.
    /// </summary>
    private PublishedGame Publish(string system, string program)
    {
        Directory.CreateDirectory(Path.Combine(_folder, "content"));
        File.WriteAllText(Path.Combine(_folder, program), "headLumaren.dll".PadRight(1028, '\0') + "tail");
        foreach (var file in new[] { "Lumaren.dll", "Lumaren.pdb", "Lumaren.xml", "Lumaren.Server", "content/index" })
        {
            File.WriteAllText(Path.Combine(_folder, file), file);
        }
        return new PublishedGame(_folder, system);
    }
}
