/*
 * Checks that a content build redoes only what has changed and keeps good output when a source
 * breaks. A Workshop holds a small project: With writes a source, Make builds and returns the
 * errors, and Imported names what the last Make took up. The tests bring a first state into the
 * game, change a source and look at the result in the output folder or through a ContentStore.
 */
namespace Lumaren.Content.Tests;

public class ContentBuildTests
{
    private const string Coin = """<g id="coin" data-picture=""><circle r="10"/></g>""";

    [Fact]
    public void Only_what_changed_is_made_again()
    {
        using var shop = new Workshop().With("content/pictures/ui.svg", Workshop.Svg(Coin)).With("content/pictures/map.svg", Workshop.Svg("<circle r='30'/>"))
            .With("content/tables/levels.json", """{ "first": 1 }""");
        Assert.Empty(shop.Make());
        Assert.Equal(["pictures/map", "pictures/ui", "tables/levels"], shop.Imported.Order());
        var files = Directory.GetFiles(shop.Output, "*", SearchOption.AllDirectories).ToDictionary(static file => file, File.GetLastWriteTimeUtc);

        Assert.Empty(shop.Make());
        Assert.Empty(shop.Imported);
        // Equal write times show that the second build wrote none of these files again, not even
        // with the same bytes.
        Assert.All(files, static file => Assert.Equal(file.Value, File.GetLastWriteTimeUtc(file.Key)));

        Assert.Empty(shop.With("content/tables/levels.json", """{ "first": 2 }""").Make());
        Assert.Equal(["tables/levels"], shop.Imported);
        // Tables are stored without their spaces, so the bytes differ from the source.
        Assert.Equal("""{"first":2}"""u8, new ContentStore(shop.Output).Read("tables/levels.json")!);
    }

    [Fact]
    public void A_broken_file_keeps_its_last_good_form_and_holds_up_no_other()
    {
        using var shop = new Workshop().With("content/tables/a.json", "[1]").With("content/tables/b.json", "[1]");
        Assert.Empty(shop.Make());

        Assert.Single(shop.With("content/tables/a.json", "[2").With("content/tables/b.json", "[2]").Make());

        var store = new ContentStore(shop.Output);
        Assert.Equal("[1]"u8, store.Read("tables/a.json")!);
        Assert.Equal("[2]"u8, store.Read("tables/b.json")!);
        // Nothing has changed since, yet "a" is tried and reported again because it failed; "b"
        // was built and rests.
        Assert.Single(shop.Make());
        Assert.Equal(["tables/a"], shop.Imported);
    }

    [Fact]
    public void A_running_game_keeps_its_files_when_content_changes()
    {
        using var shop = new Workshop().With("content/tables/a.json", "[1]");
        var running = shop.Open();

        shop.With("content/tables/a.json", "[2]").Make();

        // This first read comes after the change and must still give the old bytes.
        Assert.Equal("[1]"u8, running.Read("tables/a.json")!);
    }

    [Fact]
    public void What_is_deleted_leaves_the_game()
    {
        using var shop = new Workshop().With("content/tables/a.json", "[1]").With("content/tables/b.json", "[1]");
        Assert.Empty(shop.Make());
        File.Delete(Path.Combine(shop.Output, "../content/tables/a.json"));

        Assert.Equal(["tables/b.json"], shop.Open().Files("tables/"));
        shop.Make();
        Assert.Single(Directory.GetFiles(Path.Combine(shop.Output, "tables")));
    }
}
