using Lumaren.Game.Tests.Player.Sync;
using Lumaren.Server;
using Lumaren.Server.Tests;
using Lumaren.Server.Tests.Teams;

namespace Lumaren.Game.Tests.Social;

/// <summary>The player's game, and a friend who plays elsewhere.</summary>
public sealed class TeamLineTests : IAsyncLifetime
{
    private static readonly string s_secret = new('f', 64);

    private GameServer _server = null!;
    private CloudDevice _device = null!;
    private TestDevice _friend = null!;
    private TestLine _line = null!;

    private HeadlessGame Game => _device.Game;

    private static SocialDataManager Team => SocialDataManager.Instance;

    public async Task InitializeAsync()
    {
        _server = await GameServer.Start(new() { Time = new HandClock() });
        _friend = new(_server.Address, "friend", s_secret);
        await _friend.LogIn();
        await _friend.Ask("team_create", form: ("team_name", "Owls"));
        _line = await TestLine.Open(_server.Address, s_secret);
        _device = new(_server.Address);
        _device.Start();
    }

    public async Task DisposeAsync()
    {
        _device.Dispose();
        _line.Dispose();
        _friend.Dispose();
        await _server.DisposeAsync();
    }

    [Fact]
    public async Task The_game_knows_its_team_hears_what_is_said_there_and_that_it_is_over()
    {
        Assert.False(Team.IsJoinTeam());
        Join();
        Assert.Equal(("Owls", 2, "Owls"), (Team.teamData!.name, Team.memberDatas!.Count, DataManager.Instance.m_DataSocial.teamName));

        GameSocketManager.SendChatMsg("Hello!");
        await _line.Say("team_chat_send_message", new { msg = "Hi!" });
        await _line.Hear("team_chat_send_message_result");
        await _line.Hear("team_chat_send_message_result");
        Game.Run(seconds: 0.5);
        Assert.Equal(["Hello!", "Hi!"], SocialDataManager.listCurrentChatMessage.Where(static line => line.Type == MESSAGE_TYPE.CHAT).Select(static line => line.msg).Order());
        Assert.True(SocialDataManager.HasNewMessage());

        var hasLeft = false;
        EventManager.onTeamLeave += () => hasLeft = true;
        await _friend.Ask("team_leave", form: ("user_id", Words.Digits(DataLoginUtils.SyncUserId)));
        Game.Run(seconds: 0.5);
        Assert.True(hasLeft);
        Assert.Equal((false, 0, 0), (Team.IsJoinTeam(), DataManager.Instance.m_DataSocial.TeamID, SocialDataManager.listCurrentChatMessage.Count));
    }

    [Fact]
    public async Task Help_is_paid_once_also_if_the_game_ends_before_it_hears_of_it()
    {
        Join();
        var reward = GameConfigManager.Instance.tableSocial.rewardHelpHeart;
        var coins = CloudDevice.World.CurrentCoin;
        await _line.Ask("team_send_request_heart", new { });
        Game.Run(seconds: 0.5);
        var request = SocialDataManager.listCurrentChatMessage[^1].request_id;
        Assert.Equal(1, SocialDataManager.GetMessageRequestCount());

        GameSocketManager.AcceptRequestHeart(request);
        Assert.Equal(coins, CloudDevice.World.CurrentCoin);
        await _line.Hear("team_has_request_change_result");
        _device.Start();
        Assert.Equal(coins + reward, CloudDevice.World.CurrentCoin);

        GameSocketManager.AcceptRequestHeart(request);
        Game.Run(seconds: 0.5);
        _device.Start();
        Assert.Equal(coins + reward, CloudDevice.World.CurrentCoin);
    }

    private void Join()
    {
        var hasJoined = false;
        Team.Ask<APIResultBase>(new Question("team_join", ("team_id", 1)), reply => hasJoined = reply.IsSucessRequest());
        Game.Run(seconds: 0.2);
        Assert.True(hasJoined);
        Team.LoadTeamDatas(null, raiseEvent: true);
        Game.Run(seconds: 0.2);
    }
}
