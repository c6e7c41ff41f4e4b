namespace Lumaren.Desktop.Tests;

public sealed class LastWordsTests
{
    [Theory]
    [InlineData(true, "No room. More about it: lumaren.log")]
    [InlineData(false, "without its folder \"content\"")]
    public void Whoever_has_no_game_is_told_why_in_a_sentence(bool hasTexts, string reason)
    {
        using var world = new World();
        if (!hasTexts)
        {
            Words.Add("en", new Dictionary<string, string>());
        }
        Assert.Contains(reason, LastWords.For(new IOException("No room."), "lumaren.log"));
    }
}
