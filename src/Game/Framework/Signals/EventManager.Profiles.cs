using System.Text.Json;

namespace Lumaren.Game;

// What other players call themselves now.
public static partial class EventManager
{
    /// <summary>Asks the server for the present profiles of those who have written these lines.</summary>
    public static void FreshUsersData(List<MessageData> datas)
    {
        var ids = Json.Write(datas.Select(static line => line.user_id).Distinct());
        APIServerManager.Instance.Ask<APIResultBase>(new Question("user_data_get_list_id", ("user_ids", ids)) { Name = "APIGetDataUser" }, reply =>
        {
            if (reply.IsSucessRequest())
            {
                ParseResulToObject(reply.data, datas);
            }
        });
    }

    /// <summary>Writes profiles into the lines of a chat, and tells those who show them.</summary>
    /// <param name="json">Profiles by the player's number.</param>
    public static void ParseResulToObject(string json, List<MessageData> datas)
    {
        try
        {
            GameSetting.DicProfile = Json.Read<Dictionary<int, ChangeProfileParam>>(json);
        }
        catch (JsonException wrong)
        {
            Log.Error("The profiles of a chat could not be read", wrong);
            return;
        }
        foreach (var line in datas)
        {
            if (GameSetting.DicProfile.TryGetValue(line.user_id, out var profile))
            {
                (line.avatar_id, line.avatar_frame, line.fullname, line.avatar_url) =
                    (profile.avatar_id, profile.avatar_frame, profile.fullname, profile.avatar_url ?? "");
            }
        }
        RaiseGetChatCurrentMsgEvent(datas);
    }
}
