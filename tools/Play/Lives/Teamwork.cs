namespace Lumaren.Play.Lives;

/// <summary>What somebody does in a team on most evenings. What comes of it, the game hears a moment later.</summary>
internal static class Teamwork
{
    /// <summary>Joins one of the teams that the village offers.</summary>
    /// <param name="choice">Which of them.</param>
    public static void Join(int choice) => UIController.Instance.Ask<APIListResult<TeamData>>(new Question("team_offer_join"), reply =>
        UIController.Instance.Ask<APIResultBase>(new Question("team_join", ("team_id", reply.Rows[choice % reply.Rows.Count].id), ("confirmed", 1))));

    /// <summary>Gives to whoever asks, as far as the coins allow.</summary>
    /// <returns>What was given.</returns>
    public static IReadOnlyList<MESSAGE_TYPE> Help()
    {
        List<MESSAGE_TYPE> given = [];
        foreach (var line in SocialDataManager.listCurrentChatMessage.Where(static line => line.CanHelp).ToList())
        {
            if (line.Type == MESSAGE_TYPE.HEART)
            {
                GameSocketManager.AcceptRequestHeart(line.request_id);
                given.Add(line.Type);
            }
            else if (line.Type == MESSAGE_TYPE.BOOST && DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).CurrentCoin >= GameConfigManager.Instance.tableSocial.helpCoinAmount)
            {
                GameSocketManager.AcceptRequestBoost(line.request_id);
                given.Add(line.Type);
            }
        }
        return given;
    }
}
