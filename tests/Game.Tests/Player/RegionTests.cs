namespace Lumaren.Game.Tests.Player;

public sealed class RegionTests
{
    [Theory]
    [InlineData("de-CH", "de", "CH")]
    [InlineData("ja", "ja", "")]
    [InlineData("zh-Hant-TW", "en", "TW")]
    [InlineData("", "en", "")]
    public void A_new_game_speaks_like_its_system_and_knows_where_it_is(string locale, string language, string region)
    {
        using var game = HeadlessGame.Start(locale: locale);
        Assert.Equal((language, region), (Words.Language, SyncMemory.Headers()["Region"]));
    }
}
