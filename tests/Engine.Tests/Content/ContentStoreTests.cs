/*
 * Checks that a ContentStore finds pictures and files by name, that a bundle can be laid over the
 * folder and taken off again, and that missing or damaged files end in a log line instead of a
 * failure. The constructor fills a new temporary folder with an index, one packed page and one
 * table, and the tests change files there before or after they make their store. Lines from the
 * static Log.Written gather in _log, so Dispose has to take the listener off as well as delete the
 * folder.
 */
using System.Text;

namespace Lumaren.Engine.Tests;

public sealed class ContentStoreTests : IDisposable
{
    private const int Size = 8;
    private readonly string _folder = Directory.CreateTempSubdirectory("lumaren-store-").FullName;
    private readonly List<string> _log = [];

    public ContentStoreTests()
    {
        var whole = new Area(0, 0, Size, Size);
        // The unit names lost.json but the constructor does not write that file, which gives a
        // name that the index knows and that still cannot be read.
        var unit = new ContentUnit(
            "pictures/ui", "1", [new("tables/a.json", "a.json"), new("tables/lost.json", "lost.json")], [new("ui.page", Size, Size)],
            [new("ui/coin", whole, default, [new Region(0, whole, new Area(0, 0, 1, 1))])]);
        File.WriteAllBytes(Path.Combine(_folder, ContentIndex.FileName), new ContentIndex([unit]).ToBytes());
        File.WriteAllBytes(Path.Combine(_folder, "ui.page"), PageFile.Pack([.. Enumerable.Repeat((byte)77, Size * Size * 4)], Size, Size));
        File.WriteAllText(Path.Combine(_folder, "a.json"), "[]");
        Log.Written += Hear;
    }

    [Fact]
    public void Pictures_and_files_are_found_by_name()
    {
        var store = new ContentStore(_folder);

        Assert.All(PixelsOf(store, "ui/coin"), static value => Assert.Equal(77, value));
        Assert.Equal("[]"u8, store.Read("tables/a.json")!);
        Assert.Empty(_log);
    }

    [Fact]
    public void A_bundle_lies_over_what_there_is_and_what_it_lacks_is_still_there()
    {
        var bundle = Directory.CreateDirectory(Path.Combine(_folder, "bundle")).FullName;
        var place = new Area(0, 0, 3, 3);
        var unit = new ContentUnit(
            "new", "1", [new("tables/a.json", "a.json")], [new("new.page", Size, Size)], [new("ui/gem", place, default, [new Region(0, place, new Area(0, 0, 1, 1))])]);
        File.WriteAllBytes(Path.Combine(bundle, ContentIndex.FileName), new ContentIndex([unit]).ToBytes());
        File.WriteAllBytes(Path.Combine(bundle, "new.page"), PageFile.Pack(new byte[Size * Size * 4], Size, Size));
        File.WriteAllText(Path.Combine(bundle, "a.json"), "[1]");
        var store = new ContentStore(_folder);
        var edition = store.Edition;

        store.Lay("news", bundle);
        Assert.True(store.Edition > edition);
        Assert.Equal((true, 3), (store.HasPicture("ui/coin"), store.Picture("ui/gem").Bounds.Width));
        Assert.Equal("[1]"u8, store.Read("tables/a.json")!);
        // ReadAll gives the lowest layer first, the folder's "[]" and then the bundle's "[1]",
        // while Read gives the topmost one.
        Assert.Equal(["[]", "[1]"], store.ReadAll("tables/a.json", static file => Encoding.UTF8.GetString(file)));
        // A folder that is not there throws, and the bundle laid before under the same name stays
        // in force.
        Assert.ThrowsAny<IOException>(() => store.Lay("news", Path.Combine(_folder, "nowhere")));
        Assert.Equal("[1]"u8, store.Read("tables/a.json")!);

        // The converter accepts only two bytes, so the three of "[1]" make it throw and the store
        // goes on to the "[]" beneath.
        Assert.Equal("[]", store.Read("tables/a.json", static file => file.Length == 2 ? "[]" : throw new InvalidDataException()));
        File.Delete(Path.Combine(bundle, "a.json"));
        Assert.Equal("[]"u8, store.Read("tables/a.json")!);

        store.Bare();
        Assert.Equal("[]"u8, store.Read("tables/a.json")!);
        Assert.False(store.HasPicture("ui/gem"));
    }

    [Fact]
    public void A_missing_name_is_told_once_and_shown()
    {
        var store = new ContentStore(_folder);

        Assert.Same(store.Picture("ui/none"), store.Picture("ui/none"));
        Assert.NotEmpty(PixelsOf(store, "ui/none"));
        Assert.Null(store.Read("tables/lost.json"));
        // Three requests for ui/none make one line, and lost.json makes the other.
        Assert.Equal(2, _log.Count);
    }

    [Theory]
    [InlineData(ContentIndex.FileName)]
    [InlineData("ui.page")]
    public void Damaged_files_are_told_and_the_game_goes_on(string name)
    {
        var path = Path.Combine(_folder, name);
        var good = File.ReadAllBytes(path);
        // Each variant is made from the intact bytes read before, so the damages do not add up
        // from round to round.
        byte[][] damaged = [[], good[..^3], [.. good[..2], 0xFF, 0xFF, .. good[4..]], [0xFF, 0xFF, 0xFF, 0x7F, 1], [.. good.Select(static value => (byte)~value)]];
        foreach (var bytes in damaged)
        {
            File.WriteAllBytes(path, bytes);
            _log.Clear();
            Assert.NotEmpty(PixelsOf(new ContentStore(_folder), "ui/coin"));
            Assert.NotEmpty(_log);
        }
    }

    /// <summary>A build beside the game leaves the old files there for a while.</summary>
    [Theory]
    [InlineData(false, false, false)]
    [InlineData(true, false, false)]
    [InlineData(false, true, false)]
    [InlineData(true, true, true)]
    public void A_game_is_replaced_when_another_one_has_taken_its_files(bool hasNewIndex, bool isFileGone, bool isReplaced)
    {
        // With lost.json written, no file of the unit is absent at the start, and ui.page alone
        // decides whether one is gone.
        File.WriteAllText(Path.Combine(_folder, "lost.json"), "[]");
        var store = new ContentStore(_folder);
        if (hasNewIndex)
        {
            // Only the time of the index changes, not its bytes. A new time alone or a lost page
            // alone does not count as replaced; both together do.
            File.SetLastWriteTimeUtc(Path.Combine(_folder, ContentIndex.FileName), DateTime.UnixEpoch);
        }
        if (isFileGone)
        {
            File.Delete(Path.Combine(_folder, "ui.page"));
        }
        Assert.Equal(isReplaced, store.IsReplaced);
    }

    public void Dispose()
    {
        Log.Written -= Hear;
        Directory.Delete(_folder, recursive: true);
    }

    private static byte[] PixelsOf(ContentStore store, string picture) => Pages.Get(store.Picture(picture).Regions[0].Page).Pixels;

    private void Hear(string level, string text) => _log.Add(text);
}
