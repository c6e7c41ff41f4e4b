/*
 * Tests how Words and Label turn terms into texts of the chosen language. Each test runs in a
 * world from Start, which adds a small English and a small Japanese table. The _preferences
 * outlive that world, so a second one can find the language chosen in the first.
 */
namespace Lumaren.Engine.Tests;

public sealed class WordsTests : IDisposable
{
    private readonly PreferenceStore _preferences = new();
    private World _world;

    public WordsTests() => _world = Start();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_label_follows_the_language_and_keeps_its_values()
    {
        var label = new Label("Level");
        label.SetValue("0", "12");
        Assert.Equal("Level 12, yes 12", label.Text);
        Words.Language = "ja";
        Assert.Equal("レベル12", label.Text);
        label.Term = "Days";
        Assert.Equal("12日", label.Text);
        // A language without a table is ignored, and the one before it stays.
        Words.Language = "klingon";
        Assert.Equal("ja", Words.Language);

        // A text set directly cuts the label loose from its term, so the change to English below
        // no longer touches it.
        label.Text = "Ada";
        Words.Language = "en";
        Assert.Equal("Ada", label.Text);
    }

    [Fact]
    public void A_term_without_a_text_shows_itself_and_is_known_all_the_same()
    {
        Words.Language = "ja";
        Assert.True(Words.Knows("Only/English"));
        // Knows is content with the English entry, while Find looks in the chosen language, which
        // lacks one.
        Assert.Null(Words.Find("Only/English"));
        Assert.Equal("Only/English", new Label("Only/English").Text);
        Assert.False(Words.Knows("only/english"));
        Assert.False(Words.Knows(null));
    }

    [Fact]
    public void The_language_is_remembered()
    {
        Words.Language = "ja";
        _world.Dispose();
        _world = Start();
        Assert.Equal("ja", Words.Language);
    }

    private World Start()
    {
        var world = new World(new WorldOptions { Strict = true, Preferences = _preferences });
        Words.Add("en", new Dictionary<string, string>
        {
            ["Level"] = "Level {[0]}, yes {[0]}",
            ["Days"] = "{[0]} days",
            ["Only/English"] = "Hello",
        });
        Words.Add("ja", new Dictionary<string, string> { ["Level"] = "レベル{[0]}", ["Days"] = "{[0]}日" });
        return world;
    }
}
