/*
 * Plays the team's live line between the game and a real server: chat, removal, a change of
 * server, logout, a lost line and the payment for help. The friend acts through Friend and Line,
 * and the game takes in what was sent only while Game.Run lets time pass. Waiting on Line.Hear
 * first makes sure that the server has dealt with a message before the game goes on. Device.Start
 * begins the game anew on the same device.
 */
using Lumaren.Game.Tests.Player.Sync;
using Lumaren.Server;
using Lumaren.Server.Teams;
using Lumaren.Server.Tests;

namespace Lumaren.Game.Tests.Social;

public sealed class TeamLineTests : TeamGame
{
    [Fact]
    public async Task The_game_knows_its_team_hears_what_is_said_there_and_that_it_is_over()
    {
        Assert.False(Team.IsJoinTeam());
        Join();
        Assert.Equal(("Owls", 2, "Owls"), (Team.teamData!.name, Team.memberDatas!.Count, DataManager.Instance.m_DataSocial.teamName));

        GameSocketManager.SendChatMsg("Hello!");
        await Line.Say("team_chat_send_message", new { msg = "Hi!" });
        // One for each message, the game's and the friend's own. Only after both is it certain
        // that the server has passed them on.
        await Line.Hear("team_chat_send_message_result");
        await Line.Hear("team_chat_send_message_result");
        Game.Run(seconds: 0.5);
        // Sorted, because the two messages may arrive in either order. Lines that are not chat are
        // left out.
        Assert.Equal(["Hello!", "Hi!"], SocialDataManager.listCurrentChatMessage.Where(static line => line.Type == MESSAGE_TYPE.CHAT).Select(static line => line.msg).Order());
        Assert.True(SocialDataManager.HasNewMessage());

        var hasLeft = false;
        EventManager.onTeamLeave += () => hasLeft = true;
        // The friend leads the team, so leaving with another player's number removes that player.
        await Friend.Ask("team_leave", form: ("user_id", Words.Digits(DataLoginUtils.SyncUserId)));
        Game.Run(seconds: 0.5);
        Assert.True(hasLeft);
        Assert.Equal((false, 0, 0), (Team.IsJoinTeam(), DataManager.Instance.m_DataSocial.TeamID, SocialDataManager.listCurrentChatMessage.Count));
    }

    [Fact]
    public async Task A_visit_to_another_server_ends_no_team_at_home()
    {
        Join();
        await using var elsewhere = await GameServer.Start(new() { Time = new HandClock() });
        var home = Device.Server;
        Device.Server = new(elsewhere.Address, "elsewhere");
        Device.Start();
        // The other server knows of no team. That counts as a good answer, but not as a removal,
        // so no notice opens.
        Assert.Equal((true, 0, false), (Team.fetchDataSucess, DataManager.Instance.m_DataSocial.TeamID, NoticeSocial.Instance.Exists()));

        (Device.Server, home.IsAway) = (home, true);
        // Home cannot be reached during this start, so number and name must come from what the
        // game itself has kept.
        Device.Start();
        Assert.Equal((1, "Owls"), (DataManager.Instance.m_DataSocial.TeamID, DataManager.Instance.m_DataSocial.teamName));
    }

    [Fact]
    public async Task What_happens_to_the_team_is_known_after_a_lost_line_and_whatever_answer_comes_late()
    {
        Join();
        // The question is put before the friend renames the team, and its answer let go only
        // after. The late answer must not bring "Owls" back.
        Device.Server.Holds = "team_me";
        Team.LoadTeamDatas(null, raiseEvent: false);
        Game.Run(seconds: 0.2);
        await Friend.Ask("team_edit", form: ("team_name", "Larks"));
        Game.Run(seconds: 0.2);
        Device.Server.Release();
        Game.Run(seconds: 0.2);
        Assert.Equal("Larks", Team.teamData!.name);

        // While the line is deaf the game cannot hear of the removal and still believes in its
        // team. Once the line is back it has to find out by itself, with no call from the test.
        Device.Server.IsDeaf = true;
        await Friend.Ask("team_leave", form: ("user_id", Words.Digits(DataLoginUtils.SyncUserId)));
        Game.Run(seconds: 0.5);
        Assert.True(Team.IsJoinTeam());
        Device.Server.IsDeaf = false;
        Game.Run(seconds: 0.5);
        Assert.False(Team.IsJoinTeam());
    }

    [Fact]
    public async Task Whoever_plays_here_after_a_logout_hears_nothing_of_the_team_before()
    {
        Join();
        // Holds the next login back, which leaves a gap after the logout. The message is said in
        // that gap, where the game must no longer be listening as the former player.
        Device.Server.Holds = "user_login_by_device_id";
        APIServerManager.Instance.DoDeleteData();
        Game.Run(seconds: 0.5);
        await Line.Say("team_chat_send_message", new { msg = "secret" });
        await Line.Hear("team_chat_send_message_result");
        Game.Run(seconds: 0.5);
        Assert.Empty(SocialDataManager.listChatNewMessage);
        Device.Server.Release();
        Game.Run(seconds: 0.5);
        Assert.Equal((false, 0), (Team.IsJoinTeam(), SocialDataManager.listCurrentChatMessage.Count));
    }

    [Fact]
    public async Task The_team_is_heard_again_after_a_sign_in_that_nobody_has_answered()
    {
        Join();
        APIServerManager.Social = new Stranger();
        Device.Server.LosesAnswerTo = "user_login_by_cloud_username";
        APIServerManager.Instance.LoginByFacebook();
        Game.Run(seconds: 1);
        // Shows that an answer really was lost, without which the rest would prove nothing.
        Assert.Null(Device.Server.LosesAnswerTo);
        await Line.Say("team_chat_send_message", new { msg = "Still there?" });
        await Line.Hear("team_chat_send_message_result");
        Game.Run(seconds: 0.5);
        Assert.Equal("Still there?", SocialDataManager.listCurrentChatMessage[^1].msg);
    }

    [Fact]
    public async Task Help_is_paid_once_also_if_the_game_ends_before_it_hears_of_it()
    {
        Join();
        var reward = GameConfigManager.Instance.tableSocial.rewardHelpHeart;
        var coins = CloudDevice.World.CurrentCoin;
        await Line.Ask("team_send_request_heart", new { });
        Game.Run(seconds: 0.5);
        // The friend's request is the newest line in the chat.
        var request = SocialDataManager.listCurrentChatMessage[^1].request_id;
        Assert.Equal(1, SocialDataManager.GetMessageRequestCount());

        GameSocketManager.AcceptRequestHeart(request);
        // No game time has passed since the help was given, so nothing is paid yet. The server is
        // heard to have taken the help, and the game then starts anew without having been told:
        // the start has to make up for the payment.
        Assert.Equal(coins, CloudDevice.World.CurrentCoin);
        await Line.Hear("team_has_request_change_result");
        Device.Start();
        Assert.Equal(coins + reward, CloudDevice.World.CurrentCoin);

        // Helping with the same request again must add nothing, neither at once nor after another
        // start.
        GameSocketManager.AcceptRequestHeart(request);
        Game.Run(seconds: 0.5);
        Device.Start();
        Assert.Equal(coins + reward, CloudDevice.World.CurrentCoin);
    }

    [Fact]
    public void Whoever_helps_everybody_for_days_is_paid_once()
    {
        // 1323 helps, to be paid in a single start.
        const int Helps = 49 * 9 * 3;
        var coins = CloudDevice.World.CurrentCoin;
        // Writes the helps straight into the server's table, past the game. The numbers run from
        // 1000000000 to 1000001322, a row for each help, all in the player's name.
        Server.Database!.Run(
            """
            WITH RECURSIVE requests (id) AS (SELECT 1000000000 UNION ALL SELECT id + 1 FROM requests WHERE id < 999999999 + $1)
            INSERT INTO helps (line, kind, player, time) SELECT id, $2, $3, $4 FROM requests
            """,
            Helps, (int)LineKind.Lives, DataLoginUtils.SyncUserId, new HandClock().Now.ToUnixTimeSeconds());
        Device.Start();
        coins += Helps * GameConfigManager.Instance.tableSocial.rewardHelpHeart;
        Assert.Equal(coins, CloudDevice.World.CurrentCoin);
        // What was paid comes back with the save.
        Device.LoseSave();
        Device.Start();
        Assert.Equal(coins, CloudDevice.World.CurrentCoin);
    }

    /// <summary>
    /// A sign-in that succeeds at once, calling back before SignIn returns.
    /// </summary>
    private sealed class Stranger : ISocialLogin
    {
        public void SignIn(Action<SocialProfile?> done) => done(new("none", "Ada", "none"));
    }
}
