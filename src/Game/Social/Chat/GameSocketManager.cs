using System.Text.Json;

namespace Lumaren.Game;

/// <summary>
/// Holds the line to the player's team. It opens after each login, says who is there, and tells the game what the others do.
/// </summary>
public sealed partial class GameSocketManager : SingletonPersistent<GameSocketManager>
{
    /// <summary>The server asks every 25 seconds whether somebody is there. After an unreadable answer a line may look open for ever.</summary>
    private const double LongestSilence = 60;

    /// <summary>
    /// A line that was cut while it opened, or whose greeting was refused, may wait for ever. One that is tried again and again says so.
    /// </summary>
    private const double LongestOpening = 20;

    private IChannel? socialSocket;
    private bool _isSubscribed;

    /// <summary>The server has greeted back.</summary>
    private bool _isOpen;
    private double _lastSign;

    public void InitSocket()
    {
        CloseSocket();
        socialSocket = Connection.Server?.OpenChannel(SyncMemory.Headers());
        _lastSign = Clock.RealTime;
    }

    public void CloseSocket()
    {
        socialSocket?.Dispose();
        (socialSocket, _isSubscribed, _isOpen) = (null, false, false);
    }

    /// <summary>Says farewell. The line stays open until the next one.</summary>
    public void DisconnectSocket()
    {
        if (SocialDataManager.IsInstanced && SocialDataManager.GetMyTeamData() is null)
        {
            return;
        }
        EmitSocket("user_disconnect_socket", new
        {
            login_type = DataLoginUtils.SyncLoginType,
            username = DataManager.GetDataModel().common.GetString("player_name", "Player#12345"),
            user_id = DataLoginUtils.SyncUserId,
            device_id = DataLoginUtils.GetDeviceID(),
        });
    }

    /// <summary>From now on nobody hears what comes, until the next line.</summary>
    public void ShutDownAllEvents() => _isSubscribed = false;

    /// <summary>Who is there. The server believes the device's secret alone.</summary>
    public static string GetConnectData() => Json.Write(new
    {
        login_type = DataLoginUtils.SyncLoginType,
        username = DataLoginUtils.SyncLoginType == 1 ? DataManager.Instance.m_DataSocial.fbId : DataLoginUtils.GetDeviceID(),
        user_id = DataLoginUtils.SyncUserId,
        device_id = DataLoginUtils.GetDeviceID(),
        client_type = DataLoginUtils.PlatformName(),
        client_version = GameVersion.Text,
    });

    protected override void OnStart()
    {
        EventManager.onBeforeChooseDataEvent += BeforeChooseDataEvent;
        EventManager.onAfterChooseDataEvent += InitSocket;
        EventManager.onBeforeLoginEvent += DisconnectSocket;
        EventManager.onAfterLoginEvent += OnAfterLoginEvent;
        EventManager.onTeamDataEvent += OnTeamDataEvent;
        // Whoever plays here next hears nothing of this team.
        EventManager.onLogoutEvent += CloseSocket;
    }

    protected override void OnFrame()
    {
        if (socialSocket is null)
        {
            return;
        }
        foreach (var news in socialSocket.Take())
        {
            _lastSign = Clock.RealTime;
            Hear(news.Name, news.What);
        }
        if (Clock.RealTime - _lastSign > (_isOpen ? LongestSilence : LongestOpening))
        {
            Log.Info("The team's line has gone silent and is opened again.");
            InitSocket();
        }
    }

    protected override void OnDestroy()
    {
        EventManager.onBeforeChooseDataEvent -= BeforeChooseDataEvent;
        EventManager.onAfterChooseDataEvent -= InitSocket;
        EventManager.onBeforeLoginEvent -= DisconnectSocket;
        EventManager.onAfterLoginEvent -= OnAfterLoginEvent;
        EventManager.onTeamDataEvent -= OnTeamDataEvent;
        EventManager.onLogoutEvent -= CloseSocket;
        CloseSocket();
    }

    private void BeforeChooseDataEvent()
    {
        DisconnectSocket();
        ShutDownAllEvents();
    }

    private void OnAfterLoginEvent(bool result, bool toCloud) => InitSocket();

    private void OnTeamDataEvent(TeamData? before, TeamData? now) => NeedJoinOrLeaveTopic();

    private static void NeedJoinOrLeaveTopic()
    {
        if (!SocialDataManager.IsInstanced)
        {
            return;
        }
        var (now, before) = (SocialDataManager.Instance.teamData, SocialDataManager.Instance.prevTeamData);
        if (now is { IsMine: true })
        {
            EmitTeamJoinTopic(now.id);
            // What was said while the line was away.
            EmitTeamGetCurrentMsg();
        }
        if (before is { IsMine: true } && before.id != now?.id)
        {
            EmitTeamLeaveTopic(before.id);
        }
    }

    private static void EmitSocket(string name, object what)
    {
        if (IsInstanced)
        {
            Instance.socialSocket?.Emit(name, JsonSerializer.Serialize(what));
        }
    }
}
