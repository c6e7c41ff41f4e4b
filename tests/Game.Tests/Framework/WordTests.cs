/*
 * Tests how terms become text, on a label and without one. The constructor enters two small
 * languages and puts the label into the world, then each test switches Words.Language and compares
 * what is shown.
 */
namespace Lumaren.Game.Tests.Framework;

public sealed class WordTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly Label _label = new();

    public WordTests()
    {
        // Later is missing from the German words on purpose, so that a test can see the English
        // one step in.
        Words.Add("en", new Dictionary<string, string> { ["Level"] = "Level {[0]} of {[1]}, {[0]}!", ["Close"] = "Close", ["Later"] = "Later" });
        Words.Add("de", new Dictionary<string, string> { ["Level"] = "Stufe {[0]} von {[1]}, {[0]}!", ["Close"] = "Schließen" });
        Words.Language = "en";
        World.Place(new Box("screen") { _label });
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_label_follows_the_language_with_the_values_it_was_given()
    {
        _label.SetTextI18n("Level", new Dictionary<string, string?> { ["0"] = "3", ["1"] = "40" });
        Assert.Equal("Level 3 of 40, 3!", _label.Text);
        Words.Language = "de";
        Assert.Equal("Stufe 3 von 40, 3!", _label.Text);
        _label.SetTextI18n("Close");
        // Passes only 0, yet 40 is expected again: the label keeps the values of earlier calls,
        // even across a term that uses none.
        _label.SetTextI18n("Level", new Dictionary<string, string?> { ["0"] = "4" });
        Assert.Equal("Stufe 4 von 40, 4!", _label.Text);
    }

    [Fact]
    public void What_is_no_term_is_shown_as_it_is_and_stays()
    {
        _label.SetTextI18n("Close");
        _label.SetTextI18n("Mira {[0]}", new Dictionary<string, string?> { ["0"] = "x" });
        Words.Language = "de";
        Assert.Equal("Mira {[0]}", _label.Text);
        _label.SetTextI18n("");
        Assert.Equal("", _label.Text);
        // Has no assertion: it passes if a missing label does not throw.
        I18nExtension.SetTextI18n(null, "Close");
    }

    [Fact]
    public void A_text_can_be_had_without_a_label()
    {
        // The value for 0 is itself a placeholder, and null fills as empty text, so both gaps end
        // up empty.
        var values = new Dictionary<string, string?> { ["0"] = "{[1]}", ["1"] = null };
        Assert.Equal("Level  of , !", I18nExtension.GetTextI18n("Level", values));
        Words.Language = "de";
        Assert.Equal("Later", I18nExtension.GetTextI18n("Later", values));
        Assert.Equal("Unknown {[0]}", I18nExtension.GetTextI18n("Unknown {[0]}", values));
    }
}
