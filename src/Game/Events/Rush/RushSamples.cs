/*
 * Fills the rush screens with made-up data so that each state can be looked at: running, not yet
 * played, over, claimed and locked. The private Begin sets up the event, the player's record and
 * both boards through the manager's own methods, and must come before anything is drawn, since the
 * screens read the manager. It overwrites the level, the name and the rush record in the game's
 * data.
 */
namespace Lumaren.Game;

/// <summary>The rush, for whoever looks at its screens.</summary>
internal static class RushSamples
{
    /// <summary>
    /// The empty name stands for the player. At index 11 it makes him twelfth, and BoardOf leaves
    /// it out when he has not played.
    /// </summary>
    private static readonly string[] s_names = ["Corvin", "Mila", "Jonas", "Samira", "Pippa", "Ambrose", "Rosalind", "Bertrand", "Halvard", "Kaya", "Leyla", "", "Hank"];

    [Sample("Prefabs/UI/Map/UIEventEmergencyRush")]
    internal static void Sample(EventEmergencyRushController popup) => Show(popup, begun: 1.4);

    [Template("Gallery/VillageRushStart")]
    internal static SceneObject Start() => EventEmergencyRushController.Template();

    [Sample("Gallery/VillageRushStart")]
    internal static void SampleStart(EventEmergencyRushController popup)
    {
        Begin(begun: 0.2, isPlayed: false);
        popup.ShowHome();
    }

    [Template("Gallery/VillageRushBoard")]
    internal static SceneObject Board() => EventEmergencyRushController.Template();

    [Sample("Gallery/VillageRushBoard")]
    internal static void SampleBoard(EventEmergencyRushController popup)
    {
        Show(popup, begun: 1.4);
        popup.ShowLeaderBoard(isBest: true);
    }

    [Template("Gallery/VillageRushOver")]
    internal static SceneObject Over() => EventEmergencyRushController.Template();

    [Sample("Gallery/VillageRushOver")]
    internal static void SampleOver(EventEmergencyRushController popup)
    {
        Show(popup, begun: 3.2);
        popup.ShowLeaderBoard(isBest: true);
        // PrizeOf only looks the prize up and claims nothing. Place 12 lies behind 1, 3 and 10,
        // which makes it the fourth chest.
        popup.Run(popup.Open(EventEmergencyRushManager.PrizeOf(12, isBest: true)));
    }

    [Template("Gallery/VillageRushClaimed")]
    internal static SceneObject Claimed() => EventEmergencyRushController.Template();

    [Sample("Gallery/VillageRushClaimed")]
    internal static void SampleClaimed(EventEmergencyRushController popup)
    {
        Begin(begun: 3.2);
        // Both claims need the last boards, which is why the rush began 3.2 days ago and lasts 3.
        // After the first, ClaimDone is still 0 and HasPrize stays true, so the second goes
        // through as well.
        EventEmergencyRushManager.ClaimPrize(isBest: true);
        EventEmergencyRushManager.ClaimPrize(isBest: false);
        popup.ShowHome();
    }

    [Template("Gallery/VillageRushLockedWard")]
    internal static SceneObject LockedWard()
    {
        // The ward is set here, before the popup exists, because its picture and name come from
        // IDEvent.
        Begin(begun: 1, ward: 2);
        return EventEmergencyRushWarning.Template();
    }

    private static void Show(EventEmergencyRushController popup, double begun)
    {
        Begin(begun);
        popup.ShowHome();
    }

    /// <summary>A rush that began so many days ago, and in which the player is twelfth by now.</summary>
    private static void Begin(double begun, bool isPlayed = true, int ward = 1)
    {
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).Level = 30;
        PlayerProfile.Name = "Nurse Ada";
        var begin = TimeUtils.GetStableServerTime().AddDays(-begun);
        EventEmergencyRushManager.Begin(new()
        {
            id = 7,
            id_event = ward,
            time_from = DateTimeUtils.ToStringFormatExact(begin),
            time_to = DateTimeUtils.ToStringFormatExact(begin.AddDays(3)),
        });
        // Record is looked up by the event's ID, so the event is set to 7 before this is saved.
        // The places 21 and 17 are the old ones: Hear finds the player twelfth on both boards and
        // reports 9 and 5 places won.
        DataManager.GetDataModel().eventEmergencyRush.SaveEventEmergencyRushState(isPlayed
            ? new() { ID = 7, JoinEvent = 1, BestScore = 860, ScoreTotal = 3480, RankBestScore = 21, RankScoreTotal = 17 }
            : new() { ID = 7, JoinEvent = 1 });
        // Neighbours are half a step apart: the sums run from 3480 + 11 * 320 = 7000 down to 3160,
        // the best runs from 1256 down to 824.
        EventEmergencyRushManager.Hear(BoardOf(3480, 640, isPlayed), BoardOf(860, 72, isPlayed), EventEmergencyRushManager.Event.HasEnded);
    }

    /// <summary>Whoever is one place higher has so many points more.</summary>
    private static List<DataItemLeaderBoard> BoardOf(int own, int step, bool isPlayed) =>
    [
        .. s_names.Index().Where(row => isPlayed || row.Item.Length > 0).Select(row => new DataItemLeaderBoard
        {
            user_id = row.Item.Length == 0 ? DataLoginUtils.SyncUserId : -1 - row.Index,
            fullname = row.Item,
            avatar_id = row.Index + 1,
            score = own + (11 - row.Index) * step / 2,
        }),
    ];
}
