/*
 * Follows a guest who signs in by the name "Ada", used on another device before, and checks which
 * of his things survive. Named prepares the other account, Race and the team calls give both sides
 * something to lose, and SignIn then chooses whose hospital counts. Afterwards the guest's device
 * goes by the number of the named account, so the tests compare teams, points, gifts and messages
 * under that number. Names and numbers are read afresh after the sign-in, since the guest's old
 * number no longer applies.
 */
using Lumaren.Server.Tests.Teams;

namespace Lumaren.Server.Tests.Accounts;

/// <summary>
/// A guest leads a team, has a letter with a gift, and has raced. Now he signs in by a name that he has on another computer already.
/// </summary>
public sealed class NewAccountTests : TeamServer
{
    /// <summary>A Friday at four, when a race runs.</summary>
    private static readonly DateTimeOffset s_race = new(2030, 3, 1, 16, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// The event's id is the date on which the race begins.
    /// </summary>
    private static readonly (string, string) s_event = ("event_id", "20300301");

    /// <param name="isLater">Somebody has signed in by the name before the guest began.</param>
    /// <param name="played">How his name has been used: not at all, in a hospital, in a race and in a team.</param>
    /// <param name="choice">Which hospital counts.</param>
    /// <param name="team">His team afterwards.</param>
    /// <param name="points">His points afterwards.</param>
    [Theory]
    [InlineData(false, "", "own", "Owls", 43)]
    [InlineData(false, "hospital", "own", "Owls", 43)]
    [InlineData(true, "hospital", "own", "Owls", 43)]
    [InlineData(false, "race", "own", "Owls", 53)]
    [InlineData(true, "race", "own", "Owls", 53)]
    [InlineData(false, "team", "own", "Larks", 43)]
    [InlineData(false, "hospital", "other", "", 0)]
    [InlineData(false, "race", "other", "", 10)]
    [InlineData(false, "team", "other", "Larks", 0)]
    public async Task What_belongs_to_a_hospital_goes_on_with_it(bool isLater, string played, string choice, string team, int points)
    {
        Clock.Now = s_race;
        // Whichever account is made first has the lower number. The result must not depend on
        // that, so the named one is made either here or after the guest's deeds.
        var elsewhere = isLater ? await Named(played) : null;
        var (guest, friend) = (await Player("g"), await Player("f"));
        // The last check looks for accounts by this name in the database.
        await Call(guest, "Gus");
        await Do(guest, "team_create", ("team_name", "Owls"));
        // With the friend in it, the team lives on if the guest leaves it.
        await Do(friend, "team_join", ("team_id", await TeamOf(guest)));
        await Race(guest, 43);
        using var line = await TestLine.Open(Server.Address, new string('g', 64));
        using var other = await TestLine.Open(Server.Address, new string('f', 64));
        await line.Say("team_chat_send_message", new { msg = "Hello" });
        await line.Ask("team_send_request_heart", new { });
        var request = (await other.Hear("team_has_request_change_result")).GetProperty("data").GetProperty("request_id").GetInt32();
        // The friend's help sends the guest the letter with the gift. It needs the number of the
        // request, which comes with the news to the team.
        await other.Ask("team_accept_request_heart", new { request_id = request });
        elsewhere ??= await Named(played);
        var gifts = await Gifts(guest);
        // Makes sure that the gift has arrived before the sign-in, or its survival would prove
        // nothing.
        Assert.Single(gifts, static id => id > 1_000_000_000);

        // Its answer is lost, and he asks again.
        var footing = (guest.Revision, guest.Pushes);
        await SignIn(guest, choice);
        (guest.Revision, guest.Pushes) = footing;
        await SignIn(guest, choice);
        // Waits until the team has been told of the change before it asks for the messages.
        await other.Hear("team_edit_result");
        var said = (await other.Ask("team_get_current_message", new { })).GetProperty("data").EnumerateArray().Where(static each => each.GetProperty("msg").GetString() == "Hello");
        // The message stays only if the guest stays in the Owls, and then bears his new number.
        Assert.Equal(team == "Owls" ? [await IdOf(guest)] : [], said.Select(static each => each.GetProperty("user_id").ToString()));
        // The rest has to be true of what is stored, not only of what the server has in memory.
        await Restart();
        await guest.LogIn();

        // The device now belongs to the named account. If that one already has a team, it stays
        // there even with the guest's own hospital: "team" and "own" give Larks, not Owls.
        Assert.Equal((await IdOf(elsewhere), team), (await IdOf(guest), (string?)(await Own(guest))["team_info"]?["name"] ?? ""));
        // While the race runs, the points of both are added for the own hospital: 43 + 10 = 53.
        // With the other hospital the guest's 43 are left behind and 10 remain.
        Assert.Equal(points, await PointsOf(guest));
        // The guest's letters come along with his hospital. With the other one there is only
        // letter 1.
        Assert.Equal(choice == "own" ? gifts.Order() : [1], (await Gifts(guest)).Order());
        var owls = (await Own(friend))["team_info"]!;
        // If the guest stays, he leads by his new number and there are two members. If he goes,
        // the friend is left alone and becomes the leader.
        Assert.Equal(team == "Owls" ? (await IdOf(guest), 2) : (await IdOf(friend), 1), (owls["owner_id"]!.ToString(), (int)owls["member"]!));
        // What gives way stays by a second name, with all that was its own.
        Assert.Equal(choice == "own" ? [] : ["ada 2"], Server.Database!.Read("SELECT names.id FROM accounts LEFT JOIN names ON account = accounts.id WHERE full_name = 'Gus'", static row => row.GetString(0)));
    }

    /// <param name="played">How his name has been used.</param>
    /// <param name="points">His points afterwards.</param>
    [Theory]
    [InlineData("hospital", 43)]
    [InlineData("race", 10)]
    public async Task Points_are_not_added_up_when_the_race_is_over(string played, int points)
    {
        Clock.Now = s_race;
        await Named(played);
        var guest = await Player("g");
        await Race(guest, 43);
        // Four days later the race is over. Points move to a name that has none, so 43 stay 43,
        // but a name that has raced keeps its own 10.
        Clock.Now += TimeSpan.FromDays(4);
        await SignIn(guest, "own");
        Assert.Equal(points, await PointsOf(guest));
    }

    [Fact]
    public async Task Whoever_waits_to_be_let_in_still_waits_by_his_new_number()
    {
        var (guest, friend) = (await Player("g"), await Player("f"));
        await Named("hospital");
        // This type of team lets nobody in at once, so joining leaves a request.
        await Do(friend, "team_create", ("team_name", "Owls"), ("team_type", "1"));
        await Do(guest, "team_join", ("team_id", await TeamOf(friend)));
        using var leader = await TestLine.Open(Server.Address, new string('f', 64));
        await SignIn(guest, "own");
        // The request under the old number is withdrawn first, and the same one then comes under
        // the new number. A leader who kept the old number would accept somebody who is gone.
        await leader.Hear("team_has_request_remove_result");
        var knock = (await leader.Hear("team_has_request_change_result")).GetProperty("data").GetProperty("user_id").ToString();
        // The request is not merely shown anew: accepting it by the new number works and brings
        // the guest in.
        Assert.Equal("0", await Do(friend, "team_request_accept", ("user_id_request", knock)));
        Assert.Equal(await TeamOf(friend), await TeamOf(guest));
    }

    /// <param name="choice">Which hospital counts.</param>
    [Theory]
    [InlineData("own")]
    [InlineData("other")]
    public async Task Whoever_leads_as_a_guest_leads_by_his_name_if_that_is_in_the_same_team(string choice)
    {
        var (guest, friend, elsewhere) = (await Player("g"), await Player("f"), await Named("hospital"));
        await Do(guest, "team_create", ("team_name", "Owls"));
        // The friend joins a day before the named account, so he has been in the team longer.
        // Leadership must still go to the guest's new number and not to him.
        foreach (var member in (TestDevice[])[friend, elsewhere])
        {
            await Do(member, "team_join", ("team_id", await TeamOf(guest)));
            Clock.Now += TimeSpan.FromDays(1);
        }
        await SignIn(guest, choice);
        var team = (await Own(friend))["team_info"]!;
        // Three devices have joined, but the guest and the named account are now one member, so
        // two are left.
        Assert.Equal((await IdOf(elsewhere), 2), (team["owner_id"]!.ToString(), (int)team["member"]!));
    }

    /// <summary>The other hospital counts for whoever has nothing here. Whoever wants to keep his own says so as soon as he is asked.</summary>
    private static async Task SignIn(TestDevice guest, string choice)
    {
        if (choice == "other")
        {
            await guest.GiveWay("Ada", "secret");
        }
        else if (await guest.Join("Ada", "secret") is var answer && (string?)answer["msg"] == "choose")
        {
            // The server asks back only if both sides have a hospital. The guest then names the
            // revision from that answer and asks again, which shows that he knows what he
            // replaces.
            guest.Revision = "other-1.1 " + answer["data"]!["revision"];
            Assert.Equal("0", (string?)(await guest.Join("Ada", "secret"))["status"]);
        }
    }

    /// <summary>
    /// Gives the device "n" the name "Ada" and the past that the case asks for. With an empty text
    /// it only logs in and has no hospital, otherwise it begins at level 20.
    /// </summary>
    private async Task<TestDevice> Named(string played)
    {
        var device = played.Length == 0 ? Device("n") : await Player("n", level: 20);
        await device.LogIn();
        await device.Join("Ada", "secret", found: true);
        if (played == "race")
        {
            await Race(device, 10);
        }
        if (played == "team")
        {
            await Do(device, "team_create", ("team_name", "Larks"));
        }
        return device;
    }

    /// <summary>
    /// Joins the race and then reports points. The list holds only a score of 1, so the check shows
    /// that the sum is what counts.
    /// </summary>
    private static async Task Race(TestDevice device, int points)
    {
        await device.Ask("user_join_event_racing", true, s_event);
        var answer = await device.Ask("event_racing_add_multi", true, ("list_score", """{"event_id":20300301,"score":1}"""), ("sum", $"{points}"));
        Assert.Equal(points, (int)answer["data"]!["sum"]!);
    }

    /// <summary>
    /// Gives 0 for whoever is not on the board. Rows whose number is not positive are left out, and
    /// a player who stood there twice would make SingleOrDefault throw.
    /// </summary>
    private static async Task<int> PointsOf(TestDevice device)
    {
        var id = await IdOf(device);
        var people = (await device.Ask("event_racing_get_leaderboard", true, s_event))["data"]!.AsArray().Where(static row => (int)row!["user_id"]! > 0);
        return (int?)people.SingleOrDefault(row => row!["user_id"]!.ToString() == id)?["score"] ?? 0;
    }

    /// <summary>
    /// The numbers of the letters in the mailbox, in the server's order, which is why callers sort
    /// them before comparing.
    /// </summary>
    private static async Task<int[]> Gifts(TestDevice device) =>
        [.. (await device.Ask("email_user_get"))["data"]!.AsArray().Select(static mail => (int)mail!["id"]!)];
}
