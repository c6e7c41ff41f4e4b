/*
 * Builds a bundle in a temporary folder and checks that ArtShelf gives a state, a link and a
 * number only for one that holds the index file and is not too large.
 */
using System.IO.Compression;
using Lumaren.Server.Files;

namespace Lumaren.Server.Tests.Files;

public sealed class ArtShelfTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("lumaren-").FullName;

    [Theory]
    [InlineData(ContentIndex.FileName, true)]
    [InlineData(ContentIndex.FileName, false, ContentIndex.LargestBundle)]
    [InlineData("holiday.jpg", false)]
    [InlineData(null, false)]
    public void Games_hear_only_of_bundles_with_art_that_they_take(string? content, bool isNamed, int size = 0)
    {
        var file = Path.Combine(_folder, "hos4.zip");
        File.WriteAllText(file, "This is no zip.");
        if (content is not null)
        {
            // Create mode refuses a file that exists already.
            File.Delete(file);
            using var zip = ZipFile.Open(file, ZipArchiveMode.Create);
            // Stored uncompressed, the zeros alone reach the limit and the zip's own records push
            // the file above it; compressed they would shrink to very little.
            using var entry = zip.CreateEntry(content, CompressionLevel.NoCompression).Open();
            entry.Write(new byte[size]);
        }
        var art = new ArtShelf(_folder);
        Assert.Equal((isNamed, isNamed), (art.StateOf("hos4") is not null, art.LinkOf("hos4").Length > 0));
        Assert.Equal(isNamed, art.NumberOf("hos4") != 0);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
