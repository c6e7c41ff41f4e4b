/*
 * Puts the race into a chosen stage and fills its screens, so that they can be viewed without a
 * server. Every sample calls Begin first, which writes to the same settings, stored player data
 * and EventRacingManager state the game uses, and only then refreshes its popup. The stage follows
 * from begun, in days: -0.5 is announced, 1.4 is running, 3.5 is over.
 */
namespace Lumaren.Game;

/// <summary>The race, for whoever looks at its screens.</summary>
internal static class RaceSamples
{
    /// <summary>
    /// The empty name marks the player. It stands at index 6, which makes him seventh.
    /// </summary>
    private static readonly string[] s_names = ["Corvin", "Mila", "Adanna", "Samira", "Pippa", "Ambrose", "", "Rosalind", "Bertrand", "Halvard", "Kaya", "Leyla"];

    [Sample("Prefabs/UI/Map/UIEventRacing")]
    internal static void Sample(EventRacingController popup) => Show(popup, kind: 1, begun: 1.4);

    [Template("Gallery/VillageRaceAnnounced")]
    internal static SceneObject Announced() => EventRacingController.Template();

    [Sample("Gallery/VillageRaceAnnounced")]
    internal static void SampleAnnounced(EventRacingController popup) => Show(popup, kind: 2, begun: -0.5);

    [Template("Gallery/VillageRaceOver")]
    internal static SceneObject Over() => EventRacingController.Template();

    [Sample("Gallery/VillageRaceOver")]
    internal static void SampleOver(EventRacingController popup) => Show(popup, kind: 2, begun: 3.5);

    [Template("Gallery/VillageRaceClaimed")]
    internal static SceneObject Claimed() => EventRacingController.Template();

    [Sample("Gallery/VillageRaceClaimed")]
    internal static void SampleClaimed(EventRacingController popup)
    {
        // Has to come before the next assignment, because Begin sets its own score and milestone
        // count.
        Begin(kind: 1, begun: 3.5);
        (EventRacingManager.ClaimBoxRankTop, EventRacingManager.ClaimState, EventRacingManager.ScoreERCurrent) = (1, EventRacingManager.Milestones, EventRacingManager.Goals[^1]);
        popup.Tick();
        popup.ShowLeaderBoard();
    }

    [Sample("Prefabs/UI/Map/UIEventRacingIntro")]
    internal static void Sample(EventRacingIntroController popup)
    {
        Begin(kind: 1, begun: -0.5);
        popup.ShowKind();
    }

    [Sample("Prefabs/UI/Map/UIWarningEventRacing")]
    internal static void Sample(EventRacingWarning popup)
    {
        Begin(kind: 1, begun: 1);
        // The points are handed over directly; Begin only decides which icon stands beside them.
        popup.Show(17);
    }

    private static void Show(EventRacingController popup, int kind, double begun)
    {
        Begin(kind, begun);
        popup.Tick();
        popup.ShowLeaderBoard();
    }

    /// <summary>A race that began so many days ago, and in which the player is seventh.</summary>
    internal static void Begin(int kind, double begun)
    {
        GameSetting.Open_event_Racing = 1;
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).Level = 30;
        // A negative begun puts the start in the future. With -0.5 the race starts in half a day
        // and has been announced for half a day.
        var begin = TimeUtils.GetStableServerTime().AddDays(-begun);
        // The id is made of kind and begun, so stages do not share a record: kind 1 at 1.4 gives
        // 1014, kind 2 at -0.5 gives 1995.
        EventRacingManager.Begin(new()
        {
            id = 1000 * kind + (int)(10 * begun),
            id_event = kind,
            time_show_from = DateTimeUtils.ToStringFormatExact(begin.AddDays(-1)),
            time_from = DateTimeUtils.ToStringFormatExact(begin),
            time_to = DateTimeUtils.ToStringFormatExact(begin.AddDays(3)),
            time_show_to = DateTimeUtils.ToStringFormatExact(begin.AddDays(10)),
        });
        (EventRacingManager.JoinEvent, EventRacingManager.FirstTimeShowIntro, EventRacingManager.ClaimState) = (1, 1, 2);
        (EventRacingManager.ScoreERCurrent, EventRacingManager.ScoreOld) = (142, 110);
        // Filled after EventRacingManager.Begin, since a change of race empties the list. Scores
        // fall by 18 from 258, so the player's 142 fits between 168 at index 5 and 132 at index 7.
        // The others get negative ids, from -1 downwards, and only he has the real one.
        EventRacingManager.ListItemLeaderBoard = [.. s_names.Select(static (name, index) => new DataItemLeaderBoard
        {
            user_id = name.Length == 0 ? DataLoginUtils.SyncUserId : -1 - index,
            fullname = name,
            avatar_id = index + 1,
            score = name.Length == 0 ? 142 : 258 - 18 * index,
        })];
    }
}
