using Lumaren.Server;
using Lumaren.Server.Accounts;
using Lumaren.Server.Calendar;
using Lumaren.Server.Tests;

namespace Lumaren.Sync.Tests;

/// <summary>A guest leads a team and has raced. Then he gets another number on the server.</summary>
public sealed class GuestTests : OnlineTests, IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
    private readonly HandClock _clock = new();

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <param name="level">How far he has come on another computer, where he has signed in before.</param>
    /// <param name="answer">What he says if he is asked; nothing if he is not.</param>
    /// <param name="isLost">The server's yes does not arrive. He is told so, wins three points, and is asked again.</param>
    /// <param name="isLeader">He still leads his team.</param>
    /// <param name="points">What the board has of him when he has won three more.</param>
    [Theory]
    [InlineData(1, "", false, true, 46)]
    [InlineData(60, "KeepLocal", false, true, 46)]
    [InlineData(60, "KeepLocal", true, true, 49)]
    [InlineData(60, "KeepServer", false, false, 3)]
    public async Task Team_and_points_follow_the_hospital_that_goes_on_by_a_name(int level, string answer, bool isLost, bool isLeader, int points)
    {
        await Start();
        Begin();
        using (var elsewhere = new CloudDevice(_server.Address) { Date = _device.Date })
        {
            _device.Stop();
            (_device, var home) = (elsewhere, _device);
            _device.Start();
            CloudDevice.World.Level = level;
            SignIn(isNew: true);
            _device.Stop();
            _device = home;
        }
        _device.Start();
        SignIn(isNew: false);
        if (isLost)
        {
            _device.Server.LosesAnswerTo = "user_login_by_cloud_username";
            Game.Tap(answer);
            Game.Run(seconds: 2);
            Game.Tap("Common/OK");
            Game.Run(seconds: 2);
            Win(3);
        }
        if (answer.Length > 0)
        {
            Game.Tap(answer);
            Game.Run(seconds: 12);
        }
        await Start();
        _device.Start();
        Assert.Equal((false, 1), (IsAsked, DataLoginUtils.SyncLoginType));
        Win(3);
        Assert.Equal((isLeader, points), (SocialDataManager.Instance.teamData?.owner_id == DataLoginUtils.SyncUserId, PointsOnBoard()));
    }

    /// <summary>The server's file is gone, and its good copy is from a time before the guest came. Somebody else was there before him today.</summary>
    [Fact]
    public async Task Points_go_along_if_the_server_gives_the_player_another_number()
    {
        await Start();
        File.Copy(Path.Combine(_folder, "server.db.good"), Path.Combine(_folder, "before"));
        Begin();
        var number = DataLoginUtils.SyncUserId;
        _device.Stop();
        await _server.DisposeAsync();
        foreach (var file in Directory.GetFiles(_folder, "server.db*"))
        {
            File.Delete(file);
        }
        File.Move(Path.Combine(_folder, "before"), Path.Combine(_folder, "server.db.good"));
        await Start();
        using (var other = new TestDevice(_server.Address, "other", new('o', 64)))
        {
            await other.LogIn();
        }
        _device.Start();
        Assert.NotEqual(number, DataLoginUtils.SyncUserId);
        Win(3);
        Assert.Equal(46, PointsOnBoard());
    }

    /// <summary>After a new password he is a guest for a moment.</summary>
    [Fact]
    public async Task Whoever_has_to_sign_in_anew_finds_team_and_points()
    {
        await Start();
        Begin();
        SignIn(isNew: true);
        new AccountTable(_server.Database!, _clock).SetPassword("Ada", "other");
        _device.Start();
        Assert.Equal(0, DataLoginUtils.SyncLoginType);
        Win(3);
        Assert.Equal(46, PointsOnBoard());
        SignIn(isNew: false, password: "other");
        Assert.Equal((true, 46), (SocialDataManager.Instance.teamData?.owner_id == DataLoginUtils.SyncUserId, PointsOnBoard()));
    }

    /// <summary>The server begins, or goes on.</summary>
    private async Task Start()
    {
        await _server.DisposeAsync();
        _server = await GameServer.Start(new() { Time = _clock, Folder = _folder, HasVillage = true });
        _device.Server = new(_server.Address);
    }

    private void Begin()
    {
        _clock.Now = new(VillageCalendar.LastRace(_clock.Now.UtcDateTime).Begin.AddHours(5), TimeSpan.Zero);
        _device.Date = () => _clock.Now.AddSeconds(Clock.RealTime);
        _device.Start();
        CloudDevice.World.Level = 70;
        Game.Run(seconds: 6);
        _device.Start();
        SocialDataManager.Instance.Ask<APIResultBase>(new Question("team_create", ("team_name", "Owls")), static _ => { });
        Win(43);
        Assert.Equal(43, PointsOnBoard());
    }

    private void Win(int points)
    {
        EventRacingManager.JoinGroup(showNoticeWarning: false, null);
        Game.Run(seconds: 1);
        EventRacingManager.AddScore(EventRacingManager.IDEvent, points);
        EventRacingManager.PushScore();
        Game.Run(seconds: 30);
    }

    private int PointsOnBoard()
    {
        EventRacingManager.GetLeaderBoard();
        Game.Run(seconds: 1);
        return EventRacingManager.ListItemLeaderBoard.Single(static row => row.IsOwn).score;
    }
}
