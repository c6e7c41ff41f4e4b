/*
 * Keeps teams and players by id in two static dictionaries, which the list requests fill from the
 * server's replies and the single lookups only read. A caller therefore asks for a list first and
 * looks up an id once the reply is in. Logout empties both through Forget.
 */
using System.Globalization;

namespace Lumaren.Game;

// Teams and players that the game has met.
public sealed partial class SocialDataManager
{
    public static Dictionary<int, TeamData> dictTeamDatas { get; private set; } = [];

    public static Dictionary<int, MemberData> dictMemberDatas { get; private set; } = [];

    /// <summary>
    /// Calls back at once or not at all: an unknown id neither asks the server nor tells the
    /// caller.
    /// </summary>
    public void GetTeamData(int id, Action<TeamData> callBack)
    {
        if (dictTeamDatas.TryGetValue(id, out var team))
        {
            callBack(team);
        }
    }

    public void GetUserData(int id, Action<MemberData> callBack)
    {
        if (dictMemberDatas.TryGetValue(id, out var member))
        {
            callBack(member);
        }
    }

    /// <summary>Asks for those teams that are not known yet; the others leave the list.</summary>
    public void GetTeamDataList(List<int> ids)
    {
        // This shortens the caller's own list.
        ids.RemoveAll(dictTeamDatas.ContainsKey);
        if (ids.Count > 0)
        {
            this.Ask<APIListResult<TeamData>>(new Question("team_info_get_list", ("team_ids", ListOf(ids))), static reply =>
                reply.Rows.ForEach(static team => dictTeamDatas[team.id] = team));
        }
    }

    public void GetMemberDataList(List<int> ids)
    {
        ids.RemoveAll(dictMemberDatas.ContainsKey);
        if (ids.Count > 0)
        {
            this.Ask<APIListResult<MemberData>>(new Question("user_info_get_list", ("user_ids", ListOf(ids))), static reply =>
                reply.Rows.ForEach(static member => dictMemberDatas[member.id] = member));
        }
    }

    public void ReloadMyProfileData()
    {
        // Without an entry for the player nothing is added; an existing one is changed in place.
        if (dictMemberDatas.TryGetValue(DataLoginUtils.SyncUserId, out var me))
        {
            me.avatar_id = DataManager.GetDataModel().common.GetInt("player_avatar_id", 1);
            me.name = DataLoginUtils.SyncFullName;
            me.avatar_url = DataManager.Instance.m_DataSocial.fbAvatarUrl;
        }
    }

    /// <summary>
    /// Ids 3 and 7 become "[3,7]".
    /// </summary>
    private static string ListOf(List<int> ids) => $"[{string.Join(',', ids.Select(static id => id.ToString(CultureInfo.InvariantCulture)))}]";

    private static void Forget()
    {
        (dictTeamDatas, dictMemberDatas) = ([], []);
        s_hasToTell = false;
        Preferences.Delete(LastSeen);
        ResetChatCurrentMsg();
        ResetChatNewMessage();
        // Raised last, so that listeners find the lists empty: HasUnread then compares -1 with -1
        // and is false.
        EventManager.RaiseOnChatUpdateRedDot();
    }
}
