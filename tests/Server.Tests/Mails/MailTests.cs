/*
 * Looks at the mail box of a running server from the outside, through the requests of test
 * devices. A test logs a device in, sets Clock by hand and asks for the letters again, since the
 * box depends on the time and on what the device has pushed. Ids is more than a look: asking also
 * brings the letters that are due, so it has to come before Claim. Send and Type take the other
 * way in and run the commands on a second Database in the same folder while the server is up.
 * xunit makes a new instance for each case, so no two share a folder, a server or a clock.
 */
using System.Text;
using System.Text.Json.Nodes;
using Lumaren.Server.Accounts;
using Lumaren.Server.Mails;
using Lumaren.Server.Storage;

namespace Lumaren.Server.Tests.Mails;

public sealed class MailTests : RunningServer
{
    private const int Welcome = 1;
    private const int SunnyBay = 2;
    /// <summary>
    /// The last two digits are no month: this letter is dated in May below, and the one that ends
    /// in 05 in January.
    /// </summary>
    private const int NursesDay2026 = 202608;
    private const int NewYear2027 = 202705;

    [Fact]
    public async Task The_server_writes_to_newcomers_on_holidays_and_to_whoever_reaches_another_hospital()
    {
        var device = Device("a");
        await device.LogIn();
        Assert.Equal(Welcome, Assert.Single(await Ids(device)));

        Clock.Now = new(2026, 5, 14, 9, 0, 0, TimeSpan.Zero);
        // The value of "ch" is itself JSON in a string, hence the escaped quotes. Level 41 brings
        // the letter of the second hospital, the date that of the holiday, and one request finds
        // both.
        await device.Push("""{ "world1_i": { "ch": "{\"level\": 41 }" } }""");
        var inMay = await Ids(device);
        Assert.Equal([Welcome, SunnyBay, NursesDay2026], inMay.Order());
        // The day itself was before the player looked.
        Assert.Equal("14 May 2026", (string?)(await device.Ask("email_user_get"))["data"]!.AsArray().Single(static mail => (int)mail!["id"]! == NursesDay2026)!["time_send"]);

        // Twelve days later the unclaimed holiday letter has ended, while the other two stay.
        Clock.Now = new(2026, 5, 26, 9, 0, 0, TimeSpan.Zero);
        var later = await Ids(device);
        Assert.Equal([Welcome, SunnyBay], later.Order());
    }

    [Theory]
    [InlineData(-8)]
    [InlineData(9)]
    public async Task The_letter_for_the_new_year_comes_with_it(int ahead)
    {
        Clock.Ahead = ahead;
        // Midnight on the local clock, told in UTC: with 9 hours ahead it is 15:00 on 31 December
        // 2026, with -8 it is 08:00 on 1 January 2027. A server that went by UTC would be wrong in
        // both cases.
        var midnight = new DateTimeOffset(2027, 1, 1, 0, 0, 0, TimeSpan.Zero).AddHours(-ahead);
        var device = Device("a");
        await device.LogIn();
        Clock.Now = midnight.AddMinutes(-5);
        Assert.DoesNotContain(NewYear2027, await Ids(device));
        Clock.Now = midnight.AddMinutes(5);
        Assert.Equal("1 Jan 2027", (string?)(await device.Ask("email_user_get"))["data"]!.AsArray().Single(static mail => (int)mail!["id"]! == NewYear2027)!["time_send"]);
    }

    /// <summary>
    /// There are no texts for "tlh", so both the title and the form of the date fall back to
    /// English.
    /// </summary>
    [Theory]
    [InlineData("en", "How lovely that you’re here!", "1 Mar 2026")]
    [InlineData("de", "Schön, dass du da bist!", "01.03.2026")]
    [InlineData("tlh", "How lovely that you’re here!", "1 Mar 2026")]
    public async Task Letters_speak_the_language_of_the_player(string language, string title, string date)
    {
        var device = Device("a");
        await device.LogIn();
        // Set only after the login, so the words must follow the language of the request that asks
        // for the letters.
        device.Language = language;
        var letter = (await device.Ask("email_user_get"))["data"]![0]!;
        Assert.Equal((title, date), ((string?)letter["title"], (string?)letter["time_send"]));
    }

    [Fact]
    public void Every_letter_of_the_server_has_its_words_in_every_language_and_a_gift()
    {
        var texts = new Translations(ContentStore.Shared);
        var occasions = Json.Read<Dictionary<int, Occasion>>(Encoding.UTF8.GetString(ContentStore.Shared.Read("tables/Mail.json")!)).Values;
        foreach (var occasion in occasions)
        {
            Assert.NotEmpty(occasion.ListID);
            // The two lists belong together by position, one reward for each id.
            Assert.Equal(occasion.ListID.Count, occasion.ListReward.Count);
            foreach (var term in (string[])[occasion.Name, occasion.Name + "_text", occasion.SentBy])
            {
                // A term without words would come back as itself. The two checks after it catch a
                // language that falls back to English, so a translation that is spelled like the
                // English text fails here too.
                Assert.NotEqual(term, texts.Say("en", term));
                Assert.NotEqual(texts.Say("en", term), texts.Say("de", term));
                Assert.NotEqual(texts.Say("en", term), texts.Say("ja", term));
            }
        }
    }

    [Fact]
    public async Task Whoever_has_asked_for_a_gift_in_time_may_ask_again_and_nobody_else_may()
    {
        var (device, other) = (Device("a"), Device("b"));
        await device.LogIn();
        await other.LogIn();
        Clock.Now = new(2026, 5, 14, 9, 0, 0, TimeSpan.Zero);
        await Ids(device);
        // The other device has not asked for its letters since the holiday came, so the letter is
        // not in its box and the claim is refused.
        Assert.Equal("1", await Claim(other, NursesDay2026));
        await Ids(other);
        Assert.Equal("0", await Claim(device, NursesDay2026));

        // Now it is 13 July and the letter has ended. The restart proves that the claim is in the
        // file and not just in memory.
        Clock.Now = Clock.Now.AddDays(60);
        await Restart();
        Assert.Equal("0", await Claim(device, NursesDay2026));
        Assert.Equal("1", await Claim(other, NursesDay2026));
        // The claimed letter outlives its end, as no push has shown its gift in the progress yet.
        // The other device had the letter but did not claim it, and loses it.
        Assert.Contains(NursesDay2026, await Ids(device));
        Assert.DoesNotContain(NursesDay2026, await Ids(other));
    }

    [Fact]
    public async Task Ended_letters_go_when_another_comes_once_their_gift_is_in_the_progress()
    {
        var device = Device("a");
        await device.LogIn();
        Clock.Now = new(2026, 5, 14, 9, 0, 0, TimeSpan.Zero);
        await Ids(device);
        await Claim(device, NursesDay2026);
        await Claim(device, Welcome);
        Clock.Now = Clock.Now.AddDays(60);

        // This push brings a new letter, but under "mail_i" it names the gift of letter 1 alone.
        // The ended holiday letter therefore has to stay.
        await device.Push("""{ "world1_i": { "ch": "{\"level\": 41 }" }, "mail_i": { "ch": "{\"1\": 1 }" } }""");
        Assert.Equal([Welcome, SunnyBay, NursesDay2026], (await Ids(device)).Order());
        // Now the gift is in the progress, but no new letter comes, so nothing is cleared yet. The
        // space between the closing braces is needed: two in a row would end an interpolation in
        // this kind of string.
        await device.Push($$"""{ "mail_i": "{\"ch\":{\"{{NursesDay2026}}\": 1 } }" }""");
        Assert.Equal([Welcome, SunnyBay, NursesDay2026], (await Ids(device)).Order());
        Clock.Now = new(2026, 12, 24, 9, 0, 0, TimeSpan.Zero);
        // The December letters have higher ids, so the two lowest are the ones that stay. The
        // welcome was claimed and reported as well and is still there, so a gift that was taken is
        // not enough to remove a letter.
        Assert.Equal([Welcome, SunnyBay], (await Ids(device)).Order().Take(2));
        Assert.DoesNotContain(NursesDay2026, await Ids(device));
    }

    [Fact]
    public async Task A_box_that_somebody_floods_keeps_the_newest_letters_and_those_without_an_end()
    {
        const int Thanks = 999_999;
        var device = Device("a");
        await device.LogIn();
        var gift = new Letter(1, "Social", "Mail/help_coins", "Mail/help_coins_text", """[{"type":1,"quantity":1}]""");
        // The oldest letter of all and the one with the lowest id, so it would go first if age
        // alone counted. Having null as its end is what keeps it.
        var thanks = new Mail(Thanks, gift, Clock.Now.AddDays(-90), null);
        // Account 1 is the first one in a fresh file. The dates rise with the ids, one second
        // apart, so the newest is 1_000_000 + 1499.
        new MailTable(Server.Database!, Clock).Put(1, [thanks, .. Enumerable.Range(0, 1500).Select(number => new Mail(1_000_000 + number, gift, Clock.Now.AddSeconds(number), Clock.Now.AddDays(7)))]);
        var ids = await Ids(device);
        // About 500 of the 1502 letters have to go. The range leaves room for letters that are
        // kept beyond the thousand newest.
        Assert.InRange(ids.Length, 1000, 1010);
        Assert.Equal([1_001_499, 1_001_498, 1_001_497], ids.Take(3));
        Assert.Contains(Thanks, ids);
    }

    [Fact]
    public async Task A_letter_that_was_read_is_no_longer_new()
    {
        var device = Device("a");
        await device.LogIn();
        Assert.Equal(1, (int)(await device.Ask("email_user_check_has_mail"))["data"]!["has_email"]!);
        await device.Ask("email_user_read", true, ("email_id", "1"));
        Assert.Equal(0, (int)(await device.Ask("email_user_check_has_mail"))["data"]!["has_email"]!);
        Assert.Equal(1, (int)(await device.Ask("email_user_get"))["data"]![0]!["is_read"]!);
    }

    /// <summary>
    /// Code 0 means sent and 2 that the letter itself was refused. In the last case "ö" is a single
    /// byte that is not valid UTF-8, although the same text passes in the case before.
    /// </summary>
    [Theory]
    [InlineData("""{ "sent_by": "We", "title": "Sorry", "content": "It rained.", "gift": [{ "type": 2, "quantity": 5 }] }""", 0)]
    [InlineData("""{ "sent_by": "We", "title": "News", "content": "It rained." }""", 0)]
    [InlineData("""{ "type": 3, "sent_by": "We", "title": "Back", "content": "All is well.", "gift": { "reward": [{ "type": 2, "quantity": 5 }], "map": [{ "level": 7 }] } }""", 0)]
    [InlineData("""{ "type": 3, "sent_by": "We", "title": "Nobody could take this", "content": "x", "gift": { "map": [{ "level": 7 }] } }""", 2)]
    [InlineData("""{ "type": 4, "sent_by": "We", "title": "Nobody would see this", "content": "x", "gift": [{ "type": 2, "quantity": 5 }] }""", 2)]
    [InlineData("""{ "sent_by": "We", "title": "Nothing", "content": "x", "gift": [{ "type": 2, "quantity": 0 }] }""", 2)]
    [InlineData("""{ "sent_by": "We", "content": "Without a title" }""", 2)]
    [InlineData("""{ "sent_by": "We", "title": "Cut""", 2)]
    [InlineData("""{ "sent_by": "We", "title": "No gift would come", "content": "x", "gifts": [{ "type": 2, "quantity": 5 }] }""", 2)]
    [InlineData("""{ "sent_by": "We", "title": "Gone before it comes", "content": "x", "days": -3 }""", 2)]
    [InlineData("""{ "sent_by": "We", "title": "Schöne Grüße", "content": "x", "days": 1 }""", 0)]
    [InlineData("""{ "sent_by": "We", "title": "Schöne Grüße", "content": "x", "days": 1 }""", 2, "iso-8859-1")]
    public async Task By_hand_only_letters_are_sent_that_players_can_read_and_take(string letter, int code, string encoding = "utf-8")
    {
        var device = Device("a");
        await device.LogIn();
        var file = Path.Combine(Folder, "letter.json");
        await File.WriteAllBytesAsync(file, Encoding.GetEncoding(encoding).GetBytes(letter));
        Assert.Equal(code, Send("all", file));
        // The welcome is there in any case, so a refused letter must leave exactly one.
        Assert.Equal(code == 0 ? 2 : 1, (await Ids(device)).Length);
        // An unknown account gives 1 even where the letter is bad as well, so the receiver is
        // checked before the letter.
        Assert.Equal(1, Send("99", file));
        Assert.Equal((0, 1), (Type("tester", "1", "on"), Type("tester", "99", "on")));
    }

    private int Send(string to, string file) => Type("mail", to, file);

    /// <summary>As somebody would do it beside the running server.</summary>
    private int Type(params string[] words)
    {
        using var database = new Database(Folder);
        return Commands.Run(new AccountTable(database, Clock), new MailTable(database, Clock), words);
    }

    private static async Task<int[]> Ids(TestDevice device) =>
        [.. ((JsonArray)(await device.Ask("email_user_get"))["data"]!).Select(static mail => (int)mail!["id"]!)];

    /// <summary>
    /// Gives "0" if the gift is granted and "1" if it is refused.
    /// </summary>
    private static async Task<string?> Claim(TestDevice device, int id) =>
        (string?)(await device.Ask("email_user_claim_gift", true, ("email_id", $"{id}")))["status"];
}
