namespace Lumaren.Game;

/// <summary>The mission of the week, for whoever looks at its screens.</summary>
internal static class MissionSamples
{
    private const int CleanBeds = 7;

    [Sample("Prefabs/UI/Map/UIEventWeekLy")]
    internal static void Sample(EventWeekLyController popup)
    {
        Begin(CleanBeds, points: 155);
        popup.CheckShowItem();
    }

    [Template("Gallery/VillageMissionDone")]
    internal static SceneObject Done()
    {
        Begin(1, points: 10_000);
        return EventWeekLyController.Template();
    }

    [Template("Gallery/VillageMissionLevel")]
    internal static SceneObject Level() => SellectLevel.Template();

    [Sample("Gallery/VillageMissionLevel")]
    internal static void Sample(SellectLevel popup)
    {
        SellectLevel.Sample(popup);
        Begin(CleanBeds, points: 155);
        popup.CheckShowEventWeekLy();
    }

    [Sample("Prefabs/UI/Map/UIEventWeeklyInfo")]
    internal static void Sample(EventWeeklyInfoController popup)
    {
        Begin(CleanBeds, points: 0);
        popup.Show(CleanBeds);
    }

    /// <summary>A week in which the player has come some way.</summary>
    internal static void Begin(int mission, int points)
    {
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).Level = 30;
        var now = TimeUtils.GetStableServerTime();
        EventWeekLyManager.Begin(new()
        {
            id = mission,
            id_event = mission,
            status = 1,
            time_from = DateTimeUtils.ToStringFormatExact(now.AddDays(-2)),
            time_to = DateTimeUtils.ToStringFormatExact(now.AddDays(4).AddHours(6).AddMinutes(1)),
        });
        EventWeekLyManager.AutoShowEvent();
        EventWeekLyManager.AddScore(mission, points);
        EventWeekLyManager.TakeGifts();
    }
}
