namespace Lumaren.Game;

/// <summary>The rush, for whoever looks at its screens.</summary>
internal static class RushSamples
{
    private static readonly string[] s_names = ["Corvin", "Mila", "Jonas", "Samira", "Pippa", "Ambrose", "Rosalind", "Bertrand", "Halvard", "Kaya", "Leyla", "", "Hank"];

    [Sample("Prefabs/UI/Map/UIEventEmergencyRush")]
    internal static void Sample(EventEmergencyRushController popup)
    {
        Begin();
        popup.ShowHome();
    }

    [Template("Gallery/VillageRushBoard")]
    internal static SceneObject Board() => EventEmergencyRushController.Template();

    [Sample("Gallery/VillageRushBoard")]
    internal static void SampleBoard(EventEmergencyRushController popup)
    {
        Begin();
        popup.ShowLeaderBoard(isBest: true);
    }

    private static void Begin()
    {
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).Level = 30;
        var now = TimeUtils.GetStableServerTime();
        EventEmergencyRushManager.Begin(new()
        {
            id = 7,
            id_event = 1,
            time_from = DateTimeUtils.ToStringFormatExact(now.AddDays(-1.4)),
            time_to = DateTimeUtils.ToStringFormatExact(now.AddDays(1.6)),
        });
        DataManager.GetDataModel().eventEmergencyRush.SaveEventEmergencyRushState(
            new() { ID = 7, JoinEvent = 1, BestScore = 860, ScoreTotal = 3480, RankBestScore = 12, RankScoreTotal = 12 });
        List<DataItemLeaderBoard> rows = [.. s_names.Select(static (name, index) => new DataItemLeaderBoard
        {
            user_id = name.Length == 0 ? DataLoginUtils.SyncUserId : -1 - index,
            fullname = name,
            avatar_id = index + 1,
            score = 1240 - (index == 11 ? 380 : 34 * index),
        })];
        (EventEmergencyRushManager.ListItemLeaderBoardBest, EventEmergencyRushManager.ListItemLeaderBoardTotal) = (rows, rows);
    }
}
