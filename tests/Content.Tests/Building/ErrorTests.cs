/*
 * Feeds broken sources to the build and compares the errors that it returns. Workshop.Make gives
 * one string for each fault, in the form path(line,column): error: words. The tests compare only
 * how it begins, so the rest of a message may change freely. Packing a folder with Bundle.Pack
 * reports in the same manner, but names the folder without a place.
 */
using System.Text;

namespace Lumaren.Content.Tests;

public class ErrorTests
{
    /// <summary>
    /// Lines and columns count from 1. In "&lt;svg&gt;\n&lt;g&gt;&lt;/svg&gt;" the fault is at
    /// (2,6), the "s" of the closing tag in the second line. Faults of an element point to its
    /// name, those of an attribute to the attribute, and a doubled id or key to its second use. A
    /// picture is called after data-picture or, where that is empty, after the id: so
    /// data-picture='b' and id='b' clash as "a/b".
    /// </summary>
    [Theory]
    [InlineData("pictures/a.svg", "<svg>\n<g></svg>", "(2,6): error: The 'g' start tag")]
    [InlineData("pictures/a.svg", "<html/>", "(1,2): error: this is <html>, not <svg>")]
    [InlineData("pictures/a.svg", "<svg>\n <use href='#gone'/></svg>", "(2,7): error: nothing has the id \"gone\"")]
    [InlineData("pictures/a.svg", "<svg>\n <path fill='url(#gone)'/></svg>", "(2,8): error: nothing has the id \"gone\"")]
    [InlineData("pictures/a.svg", "<svg><g id='b'/>\n<g id='b'/></svg>", "(2,4): error: the id \"b\" is there twice")]
    [InlineData("pictures/a.svg", "<svg xmlns='http://www.w3.org/2000/svg'>\n<g id='b' data-picture=''/></svg>", "(2,2): error: the picture \"a/b\" is empty")]
    [InlineData("pictures/a.svg", "<svg>\n<g data-picture='b'/><g id='b' data-picture=''/></svg>", "(2,23): error: the picture \"a/b\" is there twice")]
    [InlineData("pictures/a.svg", "<svg>\n<g id='b' data-picture='' data-nin='1'/></svg>", "(2,27): error: unknown field data-nin")]
    [InlineData("pictures/a.svg", "<svg>\n<g id='b' data-picture='' data-nine='1 2 x 4'/></svg>", "(2,27): error: \"x\" is not a number")]
    [InlineData("pictures/a.svg", "<svg xmlns='http://www.w3.org/2000/svg'>\n<rect id='b' data-picture='' data-nine='1 1 1 1' width='3000' height='9'/></svg>", "(2,2): error: the picture \"a/b\" is larger than a page")]
    [InlineData("pictures/a.svg", "<svg>\n<g id='b' data-picture=''><text>Hi</text></g></svg>", "(2,2): error: letters in \"a/b\" would")]
    [InlineData("rooms/a.svg", "<svg viewBox='0 0 9 9'><g id='marks'>\n<path id='way'/></g></svg>", "(2,2): error: marks are circles and lines, not <path>")]
    [InlineData("rooms/a.svg", "<svg viewBox='0 0 9 9'><g id='furniture'>\n<rect/></g></svg>", "(2,2): error: this <rect> needs an id")]
    [InlineData("tables/a.json", "{\n  \"b\": 1,\n  \"c\" 2 }", "(3,7): error: '2' is invalid after a property name")]
    [InlineData("tables/a.json", "{\n  \"b\": [{ \"c\": 1, \"c\": 2 }] }", "(2,19): error: \"c\" is there twice")]
    [InlineData("tables/a.json", "7", "(1,1): error: a table is an object or an array")]
    [InlineData("texts/en.json", "{\n  \"b\": 1 }", "(2,9): error: ")]
    public void A_broken_file_is_told_in_one_line_with_its_place(string path, string text, string error)
    {
        using var shop = new Workshop().With($"content/{path}", text);

        // One fault must give one error: a source that fails early may not bring further
        // complaints with it.
        var line = Assert.Single(shop.Make());

        Assert.StartsWith($"content/{path}{error}", line);
        Assert.DoesNotContain('\n', line);
    }

    /// <summary>Games would wait for its art and get none.</summary>
    [Fact]
    public void A_folder_without_art_makes_no_bundle()
    {
        // The circle has no data-picture, and its file lies neither in pictures/ nor in rooms/.
        using var shop = new Workshop().With("winter/hospital4.svg", Workshop.Svg("<circle r='9'/>"));
        var (folder, bundle) = (Path.Combine(shop.Output, "../winter"), Path.Combine(shop.Output, "../hos4.zip"));

        Assert.StartsWith($"{folder}: error: there is nothing to pack", Assert.Single(Bundle.Pack(folder, bundle)));
        Assert.False(File.Exists(bundle));
    }

    /// <summary>Older editors save in other encodings, and "Grüße" would become "Gr??e".</summary>
    [Theory]
    [InlineData("content/texts/en.json", "{\n \"b\": \"Grüße\" }")]
    [InlineData("content/tables/a.json", "[\n\"Grüße\"]")]
    [InlineData("content/pictures/a.svg", "<svg>\n<!-- Grüße --></svg>")]
    [InlineData("content/pages/a.html", "\nGrüße")]
    [InlineData("src/a.cs", "\n// Grüße")]
    public void A_file_that_is_not_UTF8_is_told_with_its_line(string path, string text)
    {
        // In Latin-1 "ü" is the single byte FC, which UTF-8 does not have. For texts/en.json the
        // last With replaces the "{}" written before it.
        using var shop = new Workshop().With("content/tables/Language.json", """{ "1": { "Name": "en" } }""").With("content/texts/en.json", "{}").With(path, text, Encoding.Latin1);

        Assert.StartsWith($"{path}(2,1): error: has letters that are not UTF-8", Assert.Single(shop.Make()));
    }
}
