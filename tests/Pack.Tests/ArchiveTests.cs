/*
 * Writes the same two files as a zip and as a Debian package in memory, and reads both back to
 * compare names, order, rights and sizes. The zip is read by ZipArchive. The package is cut into
 * its members by Parts, and Names then unpacks a member and lists what its tar holds.
 */
using System.Formats.Tar;
using System.IO.Compression;
using System.Text;
using Lumaren.Pack.Writing;

namespace Lumaren.Pack.Tests;

/// <summary>What unpacking brings back.</summary>
public class ArchiveTests
{
    /// <summary>
    /// One file may run and one may not, and the umlauts show whether names outlive the packing.
    /// </summary>
    private static readonly PackedFile[] s_files = [new("Lumaren/Lumaren", [1, 2, 3], isProgram: true), new("Lumaren/game/Grüße.txt", "hello")];

    [Fact]
    public void A_zip_keeps_what_may_run()
    {
        using var file = new MemoryStream();
        Archive.WriteZip(file, s_files);

        // The stream needs no rewinding, since ZipArchive looks for the directory at the end by
        // itself.
        using var zip = new ZipArchive(file);
        // The upper 16 bits hold the Unix mode. In octal, 100755 is a plain file that may run and
        // 100644 one that may not.
        Assert.Equal(
            [("Lumaren/Lumaren", "100755", 3L), ("Lumaren/game/Grüße.txt", "100644", 5L)],
            zip.Entries.Select(static entry => (entry.FullName, Convert.ToString((entry.ExternalAttributes >> 16) & 0xFFFF, 8), entry.Length)));
    }

    [Fact]
    public void A_Debian_package_has_three_parts_and_folders_before_their_files()
    {
        using var file = new MemoryStream();
        DebianPackage.Write(file, "Package: lumaren\n", s_files);

        var parts = Parts(file.ToArray()).ToDictionary();
        Assert.Equal(["debian-binary", "control.tar.gz", "data.tar.gz"], parts.Keys);
        Assert.Equal("2.0\n", Encoding.ASCII.GetString(parts["debian-binary"]));
        Assert.Equal(["./control"], Names(parts["control.tar.gz"]));
        Assert.Equal(["./Lumaren/", "./Lumaren/Lumaren", "./Lumaren/game/", "./Lumaren/game/Grüße.txt"], Names(parts["data.tar.gz"]));
    }

    private static IEnumerable<(string Name, byte[] Data)> Parts(byte[] package)
    {
        for (var at = "!<arch>\n".Length; at < package.Length;)
        {
            // A header has 60 bytes: the name fills the first 16, and the size stands in decimal
            // digits from 48 to 57, padded with spaces.
            var line = Encoding.ASCII.GetString(package, at, 60);
            var length = int.Parse(line[48..58]);
            yield return (line[..16].TrimEnd(), package[(at + 60)..(at + 60 + length)]);
            // Members begin at even places, so data of 5 bytes takes 60 + 5 + 1 = 66 and data of 4
            // takes 64.
            at += 60 + length + (length % 2);
        }
    }

    private static List<string> Names(byte[] zipped)
    {
        using var tar = new TarReader(new GZipStream(new MemoryStream(zipped), CompressionMode.Decompress));
        var names = new List<string>();
        while (tar.GetNextEntry() is { } entry)
        {
            names.Add(entry.Name);
        }
        return names;
    }
}
