/*
 * Builds a small figure out of a drawing, a skeleton, skins and an animation, and checks which
 * pictures come out, on which sheet they lie and how faults are told. Dummy writes the four files
 * and can spoil one of them by replacing a piece of its text. The tests then either open the
 * result as a store or read the errors of Make, and look up names and sheets in the content index
 * that the tool leaves in its output folder.
 */
namespace Lumaren.Content.Tests;

public class FigureTests
{
    private const string Folder = "content/figures/dummy/";

    private const string Parts = """
        <style>.red { fill: #FF0000 } .blue { fill: #0000FF }</style>
        <defs>
          <rect id="head" x="-10" y="-20" width="20" height="20" stroke="#000000"/>
          <rect id="hat" class="red" x="-10" y="-10" width="20" height="10"/>
          <rect id="unused" width="5" height="5"/>
        </defs>
        """;

    /// <summary>
    /// The comma after the last list is accepted by the reader; the tests that open this figure
    /// without errors depend on that.
    /// </summary>
    private const string Skeleton = """
        {
          "bones": { "root": {}, "neck": { "on": "root", "at": [0, -30] } },
          "front": ["head on neck", "hat on neck"],
        }
        """;

    /// <summary>
    /// The boy takes over the parts of the man, but at half the size from the neck on and with red
    /// exchanged for blue, so the same drawing is needed in a second look.
    /// </summary>
    private const string Skins = """
        {
          "man": { "role": "walker", "parts": { "head": "head.blue", "hat": "hat" } },
          "boy": { "like": "man", "sizes": { "neck": 0.5 }, "colours": { "red": "blue" } }
        }
        """;

    private const string Animations = """
        {
          "nod": {
            "length": 1,
            "keys": { "neck.angle": 5 } }
        }
        """;

    [Fact]
    public void Parts_that_somebody_wears_become_pictures_in_all_their_looks()
    {
        using var shop = Dummy();
        var store = shop.Open();

        // Outlines keep their width however small the part is shown.
        Assert.Equal(new Area(-13, -3, 26, 26), store.Picture("dummy/head.blue").Bounds);
        // At half the size the line must be 8 wide in the drawing to look like 4. Half of it lies
        // outside the box, so the left edge is -10 - 4 - 1 = -15, where the man's is -10 - 2 - 1 =
        // -13.
        Assert.Equal(new Area(-15, -5, 30, 30), store.Picture("dummy/head.blue 8 red=blue").Bounds);
        // Two parts in two looks make four pictures. The part "unused" is in the drawing but worn
        // by nobody, so it must be missing here.
        Assert.Equal(["dummy/hat", "dummy/hat 8 red=blue", "dummy/head.blue", "dummy/head.blue 8 red=blue"], Names(shop));
        Assert.NotNull(store.Read("figures/dummy.json"));
    }

    [Theory]
    [InlineData("", "", "girls", "everybody")]
    // All that the star shows lies beside her.
    [InlineData("girl", "", "girls", "girls")]
    // What an animation brings is seen on all who play it.
    [InlineData("", "\"parts\": { \"hat\": \"head.red\" },", "everybody", "everybody")]
    public void Beside_screens_people_have_finer_lines_and_lie_on_the_sheet_of_their_kind(string star, string brought, string sheetOfHead, string sheetOfHat)
    {
        using var shop = Dummy("skeleton.json", "\"front\"", $$"""
            "close-up": { "size": 3, "line": 6, "pixels": 4, "star": "{{star}}" }, "front"
            """);
        // This writes over the animation from Dummy, so it has to come before Open, which runs the
        // tool.
        shop.With(Folder + "animations/walker.json", Animations.Replace("\"length\"", brought + "\"length\""));
        shop.With(Folder + "skins/girls.json", """{ "girl": { "role": "walker", "parts": { "head": "head.red", "hat": "hat" } } }""");
        var store = shop.Open();

        // A line of 2 becomes 6 when the figure is shown three times as large; a clear pixel lies around it.
        Assert.Equal(new Area(-12, -2, 24, 24), store.Picture("dummy-close-up/head.red").Bounds);
        var units = ContentIndex.Read(File.ReadAllBytes(Path.Combine(shop.Output, ContentIndex.FileName))).Units;
        Assert.Equal("figures/dummy/" + sheetOfHead, SheetOf("dummy-close-up/head.red"));
        Assert.Equal("figures/dummy/" + sheetOfHat, SheetOf("dummy-close-up/hat"));

        string SheetOf(string name) => units.Single(unit => unit.Pictures.Any(picture => picture.Name == name)).Name;
    }

    [Theory]
    [InlineData("skeleton.json", "neck\": { \"on\": \"root\"", "neck\": { \"on\": \"rot\"", "(2,26): error: needs the name of a bone above it")]
    [InlineData("skins/all.json", "\"hat\": \"hat\"", "\"hat\": \"cap\"", "(2,62): error: figures/dummy/dummy.svg has no part \"cap\"")]
    [InlineData("skins/all.json", "head.blue", "head.pink", "(2,41): error: figures/dummy/dummy.svg has no class \"pink\" for \"head\"")]
    [InlineData("skins/all.json", "like\": \"man\"", "like\": \"dad\"", "(3,12): error: there is no \"dad\"")]
    [InlineData("animations/walker.json", "neck.angle", "knee.angle", "(4,15): error: there is no bone \"knee\"")]
    [InlineData("animations/walker.json", "5 } }", "5 }", "(5,2): error: ")]
    public void Faults_are_told_with_file_and_place(string file, string old, string other, string error)
    {
        using var shop = Dummy(file, old, other);

        // One mistake must give exactly one error, without others that merely follow from it.
        var line = Assert.Single(shop.Make());
        Assert.StartsWith(Folder + file + error, line);
        Assert.DoesNotContain('\n', line);
    }

    private static Workshop Dummy(string changed = "", string old = " ", string other = " ")
    {
        var shop = new Workshop();
        foreach (var (file, text) in new[]
        {
            ("dummy.svg", Workshop.Svg(Parts)), ("skeleton.json", Skeleton), ("skins/all.json", Skins), ("animations/walker.json", Animations),
        })
        {
            // Replace does nothing when the old text is not found. Without this check a later
            // change of the constants could leave a case testing a file that is not spoilt.
            Assert.True(file != changed || text.Contains(old));
            shop.With(Folder + file, file == changed ? text.Replace(old, other) : text);
        }
        return shop;
    }

    private static IEnumerable<string> Names(Workshop shop) =>
        ContentIndex.Read(File.ReadAllBytes(Path.Combine(shop.Output, ContentIndex.FileName)))
            .Units.SelectMany(static unit => unit.Pictures).Select(static picture => picture.Name).Order(StringComparer.Ordinal);
}
