/*
 * Builds what goes from the player to the team's server. The methods wrap their values in an
 * anonymous object, and EmitSocket writes that as JSON, so the member names are the keys the
 * server receives. Nothing waits for an answer here: answers arrive later in HearTeam. EmitSocket
 * drops a message silently when there is no channel, so the help buttons call IsHeardOrWarn first.
 */
namespace Lumaren.Game;

// What the player says to the team.
public sealed partial class GameSocketManager
{
    private const string Line = "team_chat_send_message";

    private static int Team => SocialDataManager.GetMyTeamData()?.id ?? 0;

    private static DataCommon Profile => DataManager.GetDataModel().common;

    private static string PictureUrl => DataManager.Instance.m_DataSocial.fbAvatarUrl;

    /// <summary>The team can hear the player now. If not, he is told, and nothing looks as if it had been said or given.</summary>
    public static bool IsHeardOrWarn()
    {
        var isHeard = Connection.IsThereOrWarn();
        // The greeting is looked at only if the connection stands, so a missing connection does
        // not bring the second warning as well.
        if (isHeard && !(IsInstanced && Instance._isOpen))
        {
            UIController.Instance.ShowWarning(WARNING_TYPE.SERVER_ERROR);
            isHeard = false;
        }
        return isHeard;
    }

    /// <summary>The line stands in the chat as soon as it comes back from the server.</summary>
    public static void SendChatMsg(string text) => EmitSocket(Line, new
    {
        team_id = Team,
        request_type = (int)MESSAGE_TYPE.CHAT,
        user_id = DataLoginUtils.SyncUserId,
        fullname = DataLoginUtils.SyncFullName,
        avatar_id = Profile.GetInt("player_avatar_id", 1),
        avatar_url = PictureUrl,
        msg = text,
    });

    /// <summary>
    /// Goes under the same name and request_type as a text; sticker_id and sticker_cate set it
    /// apart, and msg carries the sticker's number as digits.
    /// </summary>
    public static void SendStickerMsg(int sticker, int category) => EmitSocket(Line, new
    {
        team_id = Team,
        request_type = (int)MESSAGE_TYPE.CHAT,
        user_id = DataLoginUtils.SyncUserId,
        fullname = DataLoginUtils.SyncFullName,
        avatar_id = Profile.GetInt("player_avatar_id", 1),
        avatar_url = PictureUrl,
        sticker_id = sticker,
        sticker_cate = category,
        msg = Words.Digits(sticker),
    });

    public static void SendRequestHearts() => EmitSocket("team_send_request_heart", new { team_id = Team });

    public static void SendRequestBoost(int boost) => EmitSocket("team_send_request_boost", new { team_id = Team, boost_id = boost });

    public static void AcceptRequestHeart(int request) => EmitSocket("team_accept_request_heart", new { team_id = Team, request_id = request });

    public static void AcceptRequestBoost(int request) => EmitSocket("team_accept_request_boost", new { team_id = Team, request_id = request });

    public static void EmitTeamGetCurrentMsg() => EmitSocket("team_get_current_message", new { team_id = Team, user_id = DataLoginUtils.SyncUserId });

    public static void EmitGetUserRequestTime() => EmitSocket("team_user_request_time", new { team_id = Team });

    private static void EmitTeamJoinTopic(int team) => EmitSocket("team_join_topic", new { team_id = team });

    /// <summary>
    /// Takes the team's number as an argument because Team gives just the present one: after a move
    /// from team 5 to team 8, it is 5 that must be left.
    /// </summary>
    private static void EmitTeamLeaveTopic(int team) => EmitSocket("team_leave_topic", new { team_id = team });
}
