/*
 * Takes the news that OnFrame draws from the channel and turns it into state or game events. Hear
 * deals with the connection itself and passes the rest to HearTeam only while _isSubscribed is
 * set, which happens once the server accepts the greeting. HearTeam goes by the name, reads the
 * JSON where it needs it and raises an event; names it does not know are dropped.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lumaren.Game;

// What the player hears from the team.
public sealed partial class GameSocketManager
{
    private void Hear(string name, string what)
    {
        switch (name)
        {
            case ChannelNews.Connect:
                // Being connected is not enough: _isOpen waits for the answer to this greeting,
                // and until then OnFrame allows 20 seconds of silence instead of 60.
                socialSocket!.Emit("user_connect_socket", GetConnectData());
                break;
            case "user_connect_socket_result":
                OnUserConnectSocketResult(what);
                break;
            case ChannelNews.Disconnect:
                // Only _isOpen falls. _isSubscribed stays, so team news is still passed on, while
                // IsHeardOrWarn turns the player away until a greeting succeeds again.
                _isOpen = false;
                Log.Info("Disconnected");
                break;
            case ChannelNews.Reconnect:
                Log.Info("Reconnected");
                break;
            case ChannelNews.ReconnectAttempt:
                Log.Info("ReconnectAttempt");
                break;
            case ChannelNews.ReconnectFailed:
                Log.Info("ReconnectFailed");
                break;
            default:
                if (_isSubscribed)
                {
                    HearTeam(name, what);
                }
                break;
        }
    }

    private void HearTeam(string name, string what)
    {
        switch (name)
        {
            case "team_accept_request_heart_result":
            case "team_accept_request_boost_result":
                OnAcceptRequestResult(SocketNewMsgResult.Parse(what));
                break;
            case "team_send_request_heart_result":
            case "team_send_request_boost_result":
                // The answer itself is not read; it prompts a question for the times, which come
                // back as "team_user_request_time_result".
                EmitGetUserRequestTime();
                break;
            case "team_chat_send_message_result":
                if (SocketNewMsgResult.Parse(what) is { msgData: { } line } said && said.IsSuccess())
                {
                    EventManager.RaiseNewMsgRecieveEvent(line);
                }
                break;
            case "team_get_current_message_result":
                if (SocketCurrentMsgResult.Parse(what) is { messageDatas: { } lines } current && current.IsSuccess())
                {
                    EventManager.RaiseGetChatCurrentMsgEvent(lines);
                }
                break;
            case "team_has_request_change_result":
                if (SocketNewMsgResult.Parse(what).msgData is { } changed)
                {
                    EventManager.RaiseNewMsgRecieveEvent(changed);
                }
                break;
            case "team_accept_request_join_result":
                EventManager.RaiseAcceptOrRejectEvent(true);
                break;
            case "team_reject_request_join_result":
                EventManager.RaiseAcceptOrRejectEvent(false);
                break;
            case "team_has_request_remove_result":
                OnTeamRequestRemoveResult(GameSocketResultBase.Parse(what).data);
                break;
            case "team_user_request_time_result":
                OnGetUserRequestTimeResult(GameSocketResultBase.Parse(what).data);
                break;
            case "team_edit_result":
                EventManager.RaiseOnTeamEditEvent();
                break;
        }
    }

    private void OnUserConnectSocketResult(string what)
    {
        var result = GameSocketResultBase.Parse(what);
        // An unreadable or missing status is left empty, which counts as failure, so _isOpen is
        // false and OnFrame opens a new channel after 20 seconds without news.
        _isOpen = result.IsSuccess();
        if (_isOpen)
        {
            _isSubscribed = true;
            // The server tells each of the player's devices how he has helped.
            SyncMemory.Give(() => TeamHelp.SettleAll(result.data));
            // Newcomers, farewells and changes may have been missed while there was no line.
            SocialDataManager.Instance.LoadTeamDatas(null, raiseEvent: true);
        }
    }

    private static void OnAcceptRequestResult(SocketNewMsgResult result)
    {
        if (result.msgData is not { } line)
        {
            return;
        }
        if (result.IsSuccess())
        {
            TeamHelp.Settle(line.request_id, line.Type);
        }
        else
        {
            // The event below is raised either way; this mark tells a refused line from a settled
            // one.
            line.msg_error = 1;
        }
        EventManager.RaiseAcceptItemEvent(line);
    }

    private static void OnTeamRequestRemoveResult(string data)
    {
        try
        {
            // Empty data raises no event and is not logged as an error, while "[4,7]" tells
            // listeners that requests 4 and 7 are gone.
            if (data is not ("" or "{}"))
            {
                EventManager.RaiseTeamHasRemoveEvent(Json.Read<List<int>>(data));
            }
        }
        catch (JsonException wrong)
        {
            Log.Error("The removed requests could not be read", wrong);
        }
    }

    /// <summary>The times lie one level deeper, as an object or as its text.</summary>
    private static void OnGetUserRequestTimeResult(string data)
    {
        try
        {
            // ToString gives a JSON string without its quotes and an object as JSON, so both forms
            // can be parsed again below; ToJsonString would keep the quotes.
            if (Json.Parse(data, static all => all["data"]?.ToString()) is { } inner)
            {
                Json.Parse(inner, TellTimes);
            }
        }
        catch (JsonException wrong)
        {
            Log.Error("The times of requests could not be read", wrong);
        }
    }

    private static void TellTimes(JsonNode times)
    {
        // Read first, as it stands in for either time that is missing: without "boost", the event
        // carries the same moment for boost and now. The device's clock serves only if the server
        // sends no time.
        var now = Read("time_server", Clock.UtcNow.UtcDateTime);
        EventManager.RaiseGetTimeRequestEvent(Read("boost", now), Read("heart", now), now);

        DateTime Read(string name, DateTime otherwise)
        {
            if (times[name]?.ToString() is not { Length: > 0 } text)
            {
                return otherwise;
            }
            DateTimeUtils.TryParseExactFormat(text, out var time);
            return time;
        }
    }
}
