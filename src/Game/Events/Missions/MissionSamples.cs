/*
 * Puts a made-up weekly mission into EventWeekLyManager and shows its screens with it. The samples
 * call Begin, which sets the mission's dates and a score, and then have the popup refresh itself;
 * Done makes the same call and returns a finished scene. The mission stays in the static manager,
 * so Begin has to run before a screen reads it.
 */
namespace Lumaren.Game;

/// <summary>The mission of the week, for whoever looks at its screens.</summary>
internal static class MissionSamples
{
    private const int CleanBeds = 7;

    [Sample("Prefabs/UI/Map/UIEventWeekLy")]
    internal static void Sample(EventWeekLyController popup)
    {
        Begin(CleanBeds, steps: 2);
        popup.CheckShowItem();
    }

    [Template("Gallery/VillageMissionDone")]
    internal static SceneObject Done()
    {
        // Take stops at the end of the steps and ElementAtOrDefault finds none there, so the score
        // is the sum of all goals with no half added.
        Begin(1, steps: int.MaxValue);
        return EventWeekLyController.Template();
    }

    [Template("Gallery/VillageMissionLevel")]
    internal static SceneObject Level() => SellectLevel.Template();

    [Sample("Gallery/VillageMissionLevel")]
    internal static void Sample(SellectLevel popup)
    {
        SellectLevel.Sample(popup);
        Begin(CleanBeds, steps: 2);
        popup.CheckShowEventWeekLy();
    }

    [Sample("Prefabs/UI/Map/UIEventWeeklyInfo")]
    internal static void Sample(EventWeeklyInfoController popup)
    {
        Begin(CleanBeds, steps: 0);
        popup.Show(CleanBeds);
    }

    /// <summary>A week in which the player has reached so many steps, and is half-way to the next.</summary>
    internal static void Begin(int mission, int steps)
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
        // With goals of 10, 20 and 30, two steps give 10 + 20 + 30 / 2 = 45, and zero steps give
        // 10 / 2 = 5.
        EventWeekLyManager.AddScore(mission, EventWeekLyManager.Steps.Take(steps).Sum(static step => step.Goal) + (EventWeekLyManager.Steps.ElementAtOrDefault(steps)?.Goal ?? 0) / 2);
        EventWeekLyManager.TakeGifts();
    }
}
