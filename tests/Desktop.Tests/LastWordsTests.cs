/*
 * Checks the sentences LastWords makes for somebody who gets no game or gives an unknown name,
 * each test with a World of its own.
 */
namespace Lumaren.Desktop.Tests;

public sealed class LastWordsTests
{
    [Theory]
    [InlineData(true, "No room. More about it: lumaren.log")]
    [InlineData(false, "without its folder \"content\"")]
    public void Whoever_has_no_game_is_told_why_in_a_sentence(bool hasTexts, string reason)
    {
        using var world = new World();
        // With an empty English table, the reason expected is no longer the exception's own
        // message but the missing folder.
        if (!hasTexts)
        {
            Words.Add("en", new Dictionary<string, string>());
        }
        Assert.Contains(reason, LastWords.For(new IOException("No room."), "lumaren.log"));
    }

    [Fact]
    public void Whoever_writes_a_name_that_nobody_has_reads_those_that_there_are()
    {
        using var world = new World();
        Assert.EndsWith(": Eva. No password has changed.", LastWords.ForUnknown("Eva", []));
        Assert.EndsWith("\n\nNames on this device: ada, ben müller", LastWords.ForUnknown("Eva", ["ada", "ben müller"]));
    }
}
