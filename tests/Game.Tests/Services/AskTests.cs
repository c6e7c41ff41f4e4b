/*
 * Checks how a question to the server is written, what the log shows of it, and which of its two
 * callbacks is called. The tests start the device, ask through UIController and run the game so
 * that the answer can arrive. The device's server can hold an answer back, be away, or send a
 * given text instead.
 */
using Lumaren.Game.Tests.Player.Sync;

namespace Lumaren.Game.Tests.Services;

/// <summary>What a feature asks of the server comes back to the player who has asked, and to nobody else.</summary>
public sealed class AskTests : OnlineTests
{
    private const string Letters = "email_user_get";

    [Fact]
    public void A_question_says_who_asks_and_what()
    {
        _device.Start();
        // The name is made from the address, with each word capitalised behind "API". In the form,
        // who asks comes first. An unescaped "&" would begin a new field, so it becomes %26, and
        // the space becomes %20.
        var question = new Question("team_get_info", ("team_id", 12), ("name", "Ärzte & Co"));
        Assert.Equal(("APITeamGetInfo", "/apix/team_get_info"), (question.Name, question.Address));
        Assert.Equal("user_id=1&username=&login_type=0&team_id=12&name=%C3%84rzte%20%26%20Co", question.ToForm());
    }

    /// <summary>Desktops keep what games print for weeks.</summary>
    [Fact]
    public void The_log_tells_what_is_asked_but_nothing_that_the_player_has_written()
    {
        _device.Start();
        var lines = new List<string>();
        // One word goes into every field, so a single search finds it wherever it leaks.
        PlayerProfile.Name = DataLoginUtils.SyncUserName = DataManager.Instance.m_DataSocial.fbId = "Lina";
        var team = new TeamForm { TeamName = { Text = "Lina" }, Description = { Text = "Lina's friends" } };
        Log.Written += Hear;
        GameUtils.SendProfile();
        foreach (var question in (APIBase[])[new APISignIn("Lina", "Lina", found: true), new APILoginByFacebook(), team.Ask("team_create", ""), new Question("team_search", ("name", "Lina"), ("page", 3))])
        {
            UIController.Instance.Ask<APIResultBase>(question);
        }
        // Log.Written is static, so it would otherwise go on calling this test's handler.
        Log.Written -= Hear;
        // One line from SendProfile and four from the loop; without lines the last check would
        // prove nothing.
        Assert.Equal(5, lines.Count);
        Assert.Equal("api protocol /apix/team_search | data user_id=1&login_type=0&page=3", lines[^1]);
        Assert.DoesNotContain("Lina", string.Concat(lines));

        void Hear(string level, string text) => lines.Add(text);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_who_has_asked_hears_the_answer(bool isSomebodyElse)
    {
        _device.Start();
        var heard = new List<string>();
        _device.Server.Holds = Letters;
        UIController.Instance.Ask<APIGetListEmailResult>(new Question(Letters), reply => heard.Add(reply.status), () => heard.Add("nothing"));
        Game.Run(seconds: 1);
        // The player changes while the answer is held back. Then neither callback of the first
        // question is called, so only the second question's "nothing" is heard.
        DataLoginUtils.SyncUserId += isSomebodyElse ? 1 : 0;
        _device.Server.Release();
        Game.Run(seconds: 1);
        _device.Server.IsAway = true;
        UIController.Instance.Ask<APIGetListEmailResult>(new Question(Letters), reply => heard.Add(reply.status), () => heard.Add("nothing"));
        Game.Run(seconds: 1);
        Assert.Equal(isSomebodyElse ? ["nothing"] : ["0", "nothing"], heard);
    }

    [Theory]
    [InlineData("""{ "status": "1", "data": {}, "msg": "full" }""", "1")]
    [InlineData("<html>Please log in</html>", "nothing")]
    [InlineData("""{ "please": "log in" }""", "nothing")]
    [InlineData("", "nothing")]
    public void Only_the_server_itself_says_no(string answer, string heard)
    {
        _device.Start();
        _device.Server.Nonsense = answer;
        var said = "";
        // A refusal with a status is still a reply. A web page, JSON without a status and an empty
        // answer all count as no answer.
        UIController.Instance.Ask<APIResultBase>(new Question(Letters), reply => said = reply.status, () => said = "nothing");
        Game.Run(seconds: 1);
        Assert.Equal(heard, said);
    }
}
