/*
 * Checks how a locale name is put together from environment variables, or from a spoken language
 * and a region.
 */
namespace Lumaren.Desktop.Tests;

public sealed class SystemLocaleTests
{
    /// <summary>
    /// The name lookup hands the third value to whatever name is neither LC_ALL nor LC_MESSAGES.
    /// Empty values are passed over.
    /// </summary>
    [Theory]
    [InlineData("", "", "de_CH.UTF-8", "de-CH")]
    [InlineData("ja_JP.UTF-8", "en_GB", "de_CH.UTF-8", "ja-JP")]
    [InlineData("", "", "C.UTF-8", "")]
    [InlineData("", "", "sr_RS@latin", "sr-RS")]
    public void It_tells_language_and_region(string all, string messages, string language, string locale) =>
        Assert.Equal(locale, SystemLocale.Tidy(SystemLocale.ReadVariables(name => name switch { "LC_ALL" => all, "LC_MESSAGES" => messages, _ => language })));

    /// <summary>
    /// The script drops out: "zh-Hant-TW" with "zh-Hant_TW" gives "zh-TW".
    /// </summary>
    [Theory]
    [InlineData("en-GB", "de-CH", "en-CH")]
    [InlineData("pt-BR", "", "pt")]
    [InlineData("", "fr-FR", "fr-FR")]
    [InlineData("zh-Hant-TW", "zh-Hant_TW", "zh-TW")]
    public void The_language_may_be_that_of_another_region(string spoken, string place, string locale) =>
        Assert.Equal(locale, SystemLocale.Join(spoken, place));
}
