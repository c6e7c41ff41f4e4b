/*
 * Checks WordFilterManager.Replace from two sides: hand-written pairs fix what it must hide or
 * leave alone, and the game's own texts in each listed language must come back unchanged. Both
 * tests start a HeadlessGame before they call the filter and dispose of it when they end.
 */
using System.Text.Json;

namespace Lumaren.Game.Tests.Social;

public sealed class WordFilterTests
{
    [Theory]
    [InlineData("shit happens", "**** happens")]
    [InlineData("S H I T!", "* * * *!")]
    [InlineData("s.h.i.t", "*******")]
    [InlineData("5h1t, ѕhit, shiiiiit", "****, ****, ********")]
    [InlineData("ｓｈｉｔ、Ｓｈ１ｔだ！", "****、****だ！")]
    [InlineData("s\u200Dhi\u034F\u0301t\uDB40\uDD00, sh!\u00ADt, shit\u0301ake", "*********, *****, shit\u0301ake")]
    [InlineData("So eine Scheiße.", "So eine *******.")]
    [InlineData("Que merda, KURWA, cabron!", "Que *****, *****, ******!")]
    [InlineData("Kill yourself! Suicide-toi, zabij się, se mata", "**** ********! ***********, ***** ***, ** ****")]
    [InlineData("kill   yourself", "****   ********")]
    [InlineData("Porcodio, P O R C O  D I O", "********, * * * * *  * * *")]
    [InlineData("Ich bring dich um acht heim. Bring dich um!", "Ich bring dich um acht heim. ***** **** **!")]
    [InlineData("Ich bring dich um ", "Ich bring dich um ")]
    [InlineData("On pique-nique, ta mère vient ? Du râpé, Kike ?", "On pique-nique, ta mère vient ? Du râpé, Kike ?")]
    [InlineData("このバカ！", "この**！")]
    [InlineData("ばかり見ている", "ばかり見ている")]
    [InlineData("Shitake, Scunthorpe, cockpit, he'll pass", "Shitake, Scunthorpe, cockpit, he'll pass")]
    [InlineData("Level 455, 5417 points", "Level 455, 5417 points")]
    [InlineData("Free gems: gems-4-you.com/now or WWW.gems.it!", "Free gems: ****************** or ************")]
    [InlineData("chat.gg/owls", "************")]
    [InlineData("Jörg.K+1@web.de, @mia.lena", "***************, *********")]
    [InlineData("I'm @home. ok? @home... 2 cakes@1.50, 3@2.5kg @_@ @.@ @o.o", "I'm @home. ok? @home... 2 cakes@1.50, 3@2.5kg @_@ @.@ @o.o")]
    [InlineData("Good evening.It is late... Ciao.Io sono qui.", "Good evening.It is late... Ciao.Io sono qui.")]
    [InlineData("WHO HAS A LIFE FOR ME PLEASE", "who has a life for me please")]
    [InlineData("HAPPY BIRTHDAY, Mia!!!!!!!!!!", "HAPPY BIRTHDAY, Mia!!!!!")]
    public void It_hides_whole_words_however_they_are_written(string text, string clean)
    {
        using var game = HeadlessGame.Start();
        Assert.Equal(clean, WordFilterManager.Replace(text));
    }

    [Fact]
    public void It_has_nothing_against_the_words_of_this_game()
    {
        using var game = HeadlessGame.Start();
        foreach (var language in TableLanguage.LoadLocalCfg().Select(static row => row.Name))
        {
            var texts = ContentStore.Shared.Read($"texts/{language}.json", static file => JsonSerializer.Deserialize<Dictionary<string, string>>(file))!;
            // Compares the whole text, so lowered capitals or shortened marks fail here just as
            // stars do.
            Assert.DoesNotContain(texts.Values, static text => WordFilterManager.Replace(text) != text);
        }
    }
}
