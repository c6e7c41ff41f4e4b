/*
 * Checks how the texts of the game come out in its languages. Each test sets Words.Language, which
 * the formatters and Words.Find then follow without being handed a language. One test compares
 * written times, numbers and dates with fixed texts, the other goes through the languages of the
 * language table and looks at words that the player has to type.
 */
namespace Lumaren.Game.Tests.Framework;

public sealed class LanguageTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    public void Dispose() => _game.Dispose();

    /// <summary>Blanks between number and unit hold them together, but there is no narrow one in the fonts.</summary>
    [Theory]
    [InlineData("en", "1d 2h", "45m", "1.5h", "12,480", "-40%", "24 Dec 2026 18:05")]
    [InlineData("de", "1\u00a0T 2\u00a0h", "45\u00a0min", "1,5\u00a0h", "12.480", "-40\u00a0%", "24.12.2026 18:05")]
    [InlineData("ja", "1日2時間", "45分", "1.5時間", "12,480", "-40%", "2026/12/24 18:05")]
    [InlineData("fr", "1\u00a0j 2\u00a0h", "45\u00a0min", "1,5\u00a0h", "12\u00a0480", "-40\u00a0%", "24/12/2026 18:05")]
    [InlineData("it", "1g 2h", "45m", "1,5h", "12.480", "-40%", "24/12/2026 18:05")]
    [InlineData("pl", "1\u00a0d 2\u00a0h", "45\u00a0min", "1,5\u00a0h", "12\u00a0480", "-40%", "24.12.2026 18:05")]
    public void Times_dates_and_numbers_stand_as_each_language_writes_them(
        string language, string wait, string rest, string reward, string coins, string sale, string date)
    {
        Words.Language = language;
        // 93,600 seconds are 26 hours, hence 1 day and 2 hours; both formatters must agree on it.
        Assert.Equal((wait, wait), (GameUtils.GetTimeStringUIMap(93_600), GameUtils.GetShortTimeString(93_600)));
        // 2700 seconds are 45 minutes and 5400 are one and a half hours. The 9 seconds of the date
        // are left out.
        Assert.Equal((rest, reward, coins, sale, date),
            (GameUtils.GetShortTimeString(2700), GameUtils.GetRewardQuantityFormat(REWARD_TYPE.NOADS_INF, 5400), GameUtils.GetRewardQuantityFormat(REWARD_TYPE.COIN, 12_480),
            StoreItemData.Saves(40), DateTimeUtils.Tell(new(2026, 12, 24, 18, 5, 9))));
    }

    /// <summary>Whoever has to write a word to delete an account, or to hand a team over, finds its letters on any keyboard.</summary>
    [Theory]
    [InlineData("Settings/Confirm", "Account/Write")]
    [InlineData("Social/Yes", "Social/Assign_target")]
    public void Words_to_be_written_have_plain_letters(string word, string request)
    {
        foreach (var language in TableLanguage.LoadLocalCfg())
        {
            Words.Language = language.Name;
            // Matches fails on null as well, so a word that a language lacks is reported here.
            Assert.Matches("^[A-Za-z ]{2,}$", Words.Find(word));
            // The comparison is ordinal, so the request has to show the word in the same upper and
            // lower case.
            Assert.Contains(Words.Find(word)!, Words.Find(request), StringComparison.Ordinal);
        }
    }
}
