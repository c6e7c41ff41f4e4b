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
        var question = new Question("team_get_info", ("team_id", 12), ("name", "Ärzte & Co"));
        Assert.Equal(("APITeamGetInfo", "/apix/team_get_info"), (question.Name, question.Address));
        Assert.Equal("user_id=1&username=&login_type=0&team_id=12&name=%C3%84rzte%20%26%20Co", question.ToForm());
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
        UIController.Instance.Ask<APIResultBase>(new Question(Letters), reply => said = reply.status, () => said = "nothing");
        Game.Run(seconds: 1);
        Assert.Equal(heard, said);
    }
}
