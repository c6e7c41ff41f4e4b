/*
 * Checks the help book, which answers typed questions from a table instead of passing them to a
 * person. HelpIndex.Find ranks the entries of the book for a question in the current language, and
 * the tests of it need no window. The others go through SupportChat, which opens the book over the
 * map, and read what HelpBook shows. An answer arrives after some game time, so they let the game
 * run between asking and looking.
 */
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Support;

public sealed class HelpTests : IDisposable
{
    private readonly MapFixture _map = new(level: 9);

    /// <summary>
    /// The service has to be in place before DoInit, which starts the chat with it.
    /// </summary>
    public HelpTests()
    {
        SupportChat.Service = new HelpBook.Service();
        SupportChat.DoInit();
        _map.Game.Run(seconds: 1);
    }

    public void Dispose() => _map.Dispose();

    /// <summary>
    /// The questions leave out accents, use other forms of a word or write Japanese in hiragana, as
    /// players do. A null expects no answer at all, for words that say nothing about a subject.
    /// </summary>
    [Theory]
    [InlineData("en", "my heart is gone, when do I get lives?", "lives")]
    [InlineData("en", "I forgot the password!!", "password")]
    [InlineData("de", "Wie kann ich mein Konto löschen", "deleting")]
    [InlineData("de", "Woher bekomme ich einen Edelstein?", "gems")]
    [InlineData("fr", "que faire de mes cles ?", "keys")]
    [InlineData("es", "olvide mi contrasena", "password")]
    [InlineData("it", "dove trovo le gemme", "gems")]
    [InlineData("pt", "como apago minha conta", "deleting")]
    [InlineData("pl", "zapomnialem hasla", "password")]
    [InlineData("ja", "パスワードを忘れた", "password")]
    [InlineData("ja", "村を飾りたい", "village")]
    [InlineData("ja", "ぱすわーど", "password")]
    [InlineData("ja", "こいんがほしい", "coins")]
    [InlineData("en", "can two people play here?", "sharing")]
    [InlineData("en", "can I play on another device", "devices")]
    [InlineData("de", "Wir sind mehrere an einem Gerät", "sharing")]
    [InlineData("fr", "plusieurs personnes sur un appareil", "sharing")]
    [InlineData("ja", "何人かで遊びたい", "sharing")]
    [InlineData("en", "my progress is gone", "gone")]
    [InlineData("en", "my sister deleted my hospital", "gone")]
    [InlineData("de", "Meine Schwester hat meinen Spielstand gelöscht", "gone")]
    [InlineData("fr", "ma soeur a efface ma partie", "gone")]
    [InlineData("es", "mi hermano borro mi partida", "gone")]
    [InlineData("it", "mia sorella ha cancellato i miei progressi", "gone")]
    [InlineData("pt", "meu irmao apagou meu progresso", "gone")]
    [InlineData("pl", "brat usunal moje postepy", "gone")]
    [InlineData("ja", "進みぐあいが消えた", "gone")]
    [InlineData("en", "the and what", null)]
    [InlineData("en", "xyzzy :-)", null)]
    public void Own_words_lead_to_the_answer(string language, string question, string? answer)
    {
        // Language is shared state that the search depends on, so it is set before the book is
        // read and searched.
        Words.Language = language;
        Assert.Equal(answer, HelpIndex.Find(TableReader.Read<List<HelpEntry>>("HelpBook"), question).FirstOrDefault()?.Question);
    }

    [Fact]
    public void Each_question_of_the_book_finds_its_own_answer_in_every_language()
    {
        var book = TableReader.Read<List<HelpEntry>>("HelpBook");
        foreach (var language in TableLanguage.LoadLocalCfg())
        {
            Words.Language = language.Name;
            // Collects every entry that is not its own best match, so a failure lists language and
            // question together. An entry loses its place when a new one uses the same words.
            Assert.Empty(book.Where(entry => HelpIndex.Find(book, entry.AskedAs).FirstOrDefault() != entry).Select(entry => $"{language.Name}: {entry.AskedAs}"));
        }
    }

    [Fact]
    public void An_answer_waits_for_whoever_has_left_the_book()
    {
        SupportChat.Open();
        _map.Game.Run(seconds: 1);
        Ask("password");
        // Leaves before the answer is there; it then comes in while the book is closed and is kept
        // as a new message.
        _map.Game.Press(Key.Back);
        _map.Game.Run(seconds: 2);
        Assert.Equal((false, true), (HelpBook.Instance.Exists(), SupportChat.hasNewMessage));

        // After an outage it still waits.
        SupportChat.DoInit();
        // Starting the chat a second time must not drop an answer that nobody has read.
        Assert.True(SupportChat.hasNewMessage);
        SupportChat.Open();
        _map.Game.Run(seconds: 1);
        Assert.False(SupportChat.hasNewMessage);
        // Opening the book shows the waiting answer under the question as it was typed, and that
        // counts as reading it.
        Assert.Equal(("password", Words.Find("Help/Found")), (HelpBook.Instance!.txtHeading.Text, HelpBook.Instance.txtAnswer.Text));

        _map.Game.Tap("Help/password");
        Assert.Equal(Words.Find("Help/password_answer"), HelpBook.Instance.txtAnswer.Text);
        _map.Game.Tap("Help/All");
        _map.Game.Tap("Line");
        Ask("xyzzy");
        _map.Game.Run(seconds: 2);
        Assert.Equal(Words.Find("Help/Nothing"), HelpBook.Instance.txtAnswer.Text);
        _map.Game.Press(Key.Back);
        _map.Game.Run(seconds: 1);

        var gems = TableReader.Read<List<HelpEntry>>("HelpBook").Single(static entry => entry.Question == "gems");
        // Opens the closed book directly at one entry, found by its ID and not by a search.
        SupportChat.ShowAnswer(gems.ID);
        _map.Game.Run(seconds: 1);
        Assert.Equal(gems.AnsweredAs, HelpBook.Instance!.txtAnswer.Text);
    }

    [Fact]
    public void Whoever_finds_nothing_writes_other_words_at_once()
    {
        SupportChat.Open();
        _map.Game.Run(seconds: 1);
        // The second question follows in the same open book, with no tap on the input in between,
        // so the field must accept text again after a failed search.
        foreach (var (words, answer) in new[] { ("xyzzy", "Help/Nothing"), ("password", "Help/Found") })
        {
            _map.Game.Write(words);
            _map.Game.Press(Key.Enter);
            _map.Game.Run(seconds: 2);
            // Compares the key of the text and not the words, so it holds in any language.
            Assert.Equal(answer, HelpBook.Instance!.txtAnswer.Term);
        }
    }

    [Fact]
    public void Without_a_server_the_button_says_what_is_missing()
    {
        Connection.IsThere = false;
        SupportChat.Open();
        // The book must not open at all; the warning appears over the map instead.
        Assert.Equal((false, true), (HelpBook.Instance.Exists(), MapFixture.IsOpen("Map/UIWarning")));
    }

    /// <summary>
    /// The limit for the highest tag lies at 32 and includes it: 31.99 still gives the middle one.
    /// </summary>
    [Theory]
    [InlineData(0, 0, "FREE")]
    [InlineData(31.99f, 3, "PURCHASER")]
    [InlineData(32, 3, "VIP_USER")]
    public void Whoever_helps_knows_who_has_bought_something(float price, int times, string tag)
    {
        var purse = DataManager.GetDataModel().currency;
        (purse.TotalPurchases, purse.TotalBuyIAP) = (price, times);
        Assert.Equal(tag, SupportUser.Now.Tag);
    }

    /// <summary>
    /// Types and sends, but lets no time pass, so the caller decides whether to wait for the answer
    /// or to leave first.
    /// </summary>
    private void Ask(string question)
    {
        _map.Game.Write(question);
        _map.Game.Tap("Help/Ask");
    }
}
