/*
 * Checks the pictures that are lettered from texts: a list names the keys that become titles, and
 * the texts of the same language give the words. One test measures the finished pictures, the
 * other reads the error for a key that has no text.
 */
namespace Lumaren.Content.Tests;

public class TitleTests
{
    [Fact]
    public void Titles_are_lettered_in_their_language_and_long_ones_are_smaller()
    {
        using var shop = new Workshop()
            .With("content/texts/en.json", """{ "Win": "Hi!", "Map/Open": "A hospital opens its doors!" }""")
            .With("content/texts/ja.json", """{ "Win": "新しい病院！", "Map/Open": "オープン" }""")
            .With("content/texts/en.titles.txt", "Win\n\nMap/Open\n")
            .With("content/texts/ja.titles.txt", "Win");
        var store = shop.Open();

        var (small, large) = (store.Picture("titles/en/Win").Bounds, store.Picture("titles/en/Map/Open").Bounds);
        Assert.InRange(large.Width, 700, 780);
        // The long title has to fit into about the same width as others may use, so its letters
        // shrink and it becomes lower than the short one.
        Assert.True(large.Height < small.Height);
        Assert.InRange(small.Left + small.Width / 2, -4, 4);
        Assert.InRange(store.Picture("titles/ja/Win").Bounds.Width, 500, 780);
    }

    [Fact]
    public void A_title_without_a_text_is_told_with_its_line()
    {
        using var shop = new Workshop()
            .With("content/texts/en.json", """{ "Win": "Hi!" }""")
            .With("content/texts/en.titles.txt", "Win\nLose");

        Assert.Equal(["content/texts/en.titles.txt(2,1): error: texts/en.json has no text for \"Lose\""], shop.Make());
    }
}
