/*
 * Checks how labels are laid out and drawn. Layout tests put a Label in a Box, place it with
 * World.Place and read PlaceOf or ContentSize, while drawing tests put the box under a
 * ScreenCanvas, draw the inherited _world into a DrawBatch and examine its vertices. A letter is
 * recognised there as a group of four vertices, so counts and colours are read in steps of four.
 */
namespace Lumaren.Engine.Tests;

public sealed class TextTests : EngineTests
{
    /// <summary>
    /// The bars in the expected text mark line ends. A space or hyphen stays on the line it ends,
    /// an empty line still counts, and a word with no place to break is cut. A Japanese opening
    /// bracket moves down with what it encloses, and a full stop takes the letter before it along
    /// rather than begin a line.
    /// </summary>
    [Theory]
    [InlineData("The ward slept well. Here is your thank-you!", 270, "The ward slept well. |Here is your thank-|you!")]
    [InlineData("one\n\ntwo", 300, "one\n|\n|two")]
    [InlineData("Extraordinarily", 100, "Extraor|dinarily")]
    [InlineData("あいうえおか「き」", 200, "あいうえおか|「き」")]
    [InlineData("あいうえおかき。", 196, "あいうえおか|き。")]
    public void Lines_break_where_a_reader_expects_it(string text, float width, string expected)
    {
        var label = new Label(text) { Weight = Weight.Body, Wrap = true };
        World.Place(new Box("Text", size: (width, 300)) { label });
        // Letters with the same Y form one line. GroupBy keeps groups in the order of their first
        // letter, so the lines come out in reading order, with spaces and line feeds included.
        var lines = Enumerable.Range(0, text.Length).GroupBy(index => label.PlaceOf(index).Y, index => text[index]);
        Assert.Equal(expected, string.Join('|', lines.Select(line => string.Concat(line))));
        // Three lines, as in "one\n|\n|two", must measure 3 * 35 = 105.
        Assert.Equal(expected.Split('|').Length * 35, label.ContentSize.Y);
        Assert.InRange(label.ContentSize.X, 0, width + 0.1f);
    }

    [Theory]
    [InlineData("Your patients will wait for you.", 360, "Your patients |will wait for you.")]
    [InlineData("A Krankenversicherung", 290, "A |Krankenversicherung")]
    [InlineData("Short", 400, "Short")]
    [InlineData("ファーンウッド療養所", 210, "ファーンウッド|療養所")]
    [InlineData("患者さんたちが待っていますよ。", 400, "患者さんたちが|待っていますよ。")]
    public void Even_lines_leave_no_word_alone_and_none_in_pieces(string text, float width, string expected)
    {
        var label = new Label(text) { Weight = Weight.Body, Wrap = true, EvenLines = true };
        World.Place(new Box("Text", size: (width, 300)) { label });
        var lines = Enumerable.Range(0, text.Length).GroupBy(index => label.PlaceOf(index).Y, index => text[index]);
        Assert.Equal(expected, string.Join('|', lines.Select(line => string.Concat(line))));
    }

    [Fact]
    public void A_text_that_is_too_long_is_set_smaller_until_it_fits()
    {
        var label = new Label("A very long name for a button") { Size = 36, LeastSize = 10 };
        World.Place(new Box("Button", size: (196, 84)) { label });
        // The lower bound matters too: the text may shrink only as far as needed, so it still
        // nearly fills the width of 196.
        Assert.InRange(label.ContentSize.X, 185, 196.1f);
        label.Text = "Play";
        // A short text gets the full size back, so shrinking must start from Size again and not
        // from the last result.
        Assert.Equal(45, label.ContentSize.Y);
    }

    /// <summary>
    /// A no-break space widens like a usual one between words, so "4 d 6 h" has three gaps. Before
    /// a punctuation mark or between the digits of one number it adds nothing.
    /// </summary>
    [Theory]
    [InlineData("Jak iść w\u00A0górę", 3)]
    [InlineData("4\u00A0d 6\u00A0h", 3)]
    [InlineData("Bravo\u00A0!", 0)]
    [InlineData("12\u00A0480", 0)]
    public void Words_are_as_far_apart_where_no_line_may_break(string text, int gaps)
    {
        var (usual, wide) = (new Label(text), new Label(text) { WordGap = 6 });
        World.Place(new Box { usual });
        World.Place(new Box { wide });
        Assert.Equal(usual.ContentSize.X + 6 * gaps, wide.ContentSize.X, 0.01f);
    }

    [Fact]
    public void Letters_that_lean_to_each_other_stand_closer()
    {
        // The invisible joiner keeps T and o from being a pair, so the second label shows the
        // width without kerning.
        var (together, apart) = (new Label("To"), new Label("T\u200Do"));
        World.Place(new Box { together });
        World.Place(new Box { apart });
        Assert.InRange(apart.ContentSize.X - together.ContentSize.X, 1, 3);
    }

    [Fact]
    public void Words_may_have_a_colour_of_their_own()
    {
        // The "<3" is no tag and must be drawn as it stands. Spaces yield no vertices, which
        // leaves five letters: a, b, c, < and 3.
        var label = new Label("a <color=#E8486F>b</color> c <3") { Markup = true };
        World.Place(new ScreenCanvas("Test") { new Box("Price") { label } });
        var batch = new DrawBatch();
        _world.Draw(batch);
        var colours = Enumerable.Range(0, batch.Vertices.Length / 4).Select(letter => batch.VertexArray[letter * 4].Colour);
        Assert.Equal([Colour.White, Colour.Hex("E8486F"), Colour.White, Colour.White, Colour.White], colours);
    }

    [Fact]
    public void Measures_do_not_depend_on_the_window_and_counters_do_not_tremble()
    {
        var (ones, others) = (new Label("1,111") { EvenFigures = true }, new Label("2,468") { EvenFigures = true });
        World.Place(new ScreenCanvas("Test") { new Box("a") { ones }, new Box("b") { others } });
        var size = ones.ContentSize;
        Assert.Equal(size.X, others.ContentSize.X, 0.01f);
        _world.Resize(640, 360);
        _world.Draw(new DrawBatch());
        Assert.Equal(size, ones.ContentSize);
    }

    [Fact]
    public void A_text_that_has_waited_to_pop_in_is_as_fine_at_once_as_at_rest()
    {
        var card = new Box("Card") { new Label("H") { Size = 40 } };
        World.Place(new ScreenCanvas("Test") { card });
        // This must be measured before the letter is drawn at rest, or the finer picture might
        // already be there.
        var waited = HeightOfLetter(card, 0, 0.9f);
        Assert.Equal(HeightOfLetter(card, 1, 1), waited);
    }

    [Fact]
    public void Every_letter_is_drawn_somehow_and_full_pages_make_room()
    {
        // The last three characters are a joiner, a variation selector and half of a surrogate
        // pair. Only the lone half is drawn, as the seventeenth letter.
        var label = new Label("Zoë Жанна あだ 😀 مرحبا \u200D\uFE0F\uD83D") { Outline = 4 };
        World.Place(new ScreenCanvas("Test") { new Box("Name") { label } });
        var batch = new DrawBatch();
        for (var size = 200; size < 212; size++)
        {
            label.Size = size;
            _world.Draw(batch);
            _world.Draw(batch);
            // Two quads for each of the 17 letters that can be seen.
            Assert.Equal(34, batch.Vertices.Length / 4);
        }
        Assert.InRange(batch.Calls.Select(call => call.Page).Distinct().Count(), 1, 6);
    }

    /// <summary>How much of its page a letter takes that was seen at one size for a while, and now at another.</summary>
    private float HeightOfLetter(Box card, float before, float now)
    {
        var batch = new DrawBatch();
        // Nine draws at the first scale and one at the second, so the result shows what a single
        // frame after the change achieves.
        for (var frames = 0; frames < 10; frames++)
        {
            card.LocalScale = new(frames < 9 ? before : now);
            _world.Draw(batch);
        }
        return MathF.Abs(batch.Vertices[0].Uv.Y - batch.Vertices[2].Uv.Y);
    }
}
