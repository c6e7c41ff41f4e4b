/*
 * Starts games under different system locales and looks at the language and region they settle on.
 * Handing one PreferenceStore to several starts makes the later ones a returning player's.
 */
namespace Lumaren.Game.Tests.Player;

public sealed class RegionTests
{
    [Theory]
    [InlineData("de-CH", "de", "CH")]
    [InlineData("ja", "ja", "")]
    [InlineData("zh-Hant-TW", "en", "TW")]
    [InlineData("pt-PT", "pt", "PT")]
    [InlineData("", "en", "")]
    public void A_new_game_speaks_like_its_system_and_knows_where_it_is(string locale, string language, string region)
    {
        using var game = HeadlessGame.Start(locale: locale);
        // The two are found separately: "zh-Hant-TW" falls back to English but keeps TW from its
        // last part.
        Assert.Equal((language, region), (Words.Language, SyncMemory.Headers()["Region"]));
    }

    [Fact]
    public void Whoever_has_played_before_keeps_his_language()
    {
        var progress = new PreferenceStore();
        HeadlessGame.Start(progress: progress, locale: "fr-FR").Dispose();
        using (HeadlessGame.Start(progress: progress, locale: "pl-PL"))
        {
            Assert.Equal("fr", Words.Language);
        }
        // The rest of the progress remains, so this does not count as a new game, and the language
        // becomes English instead of following the system.
        progress.Delete("Language");
        using (HeadlessGame.Start(progress: progress, locale: "pl-PL"))
        {
            Assert.Equal("en", Words.Language);
        }
    }
}
