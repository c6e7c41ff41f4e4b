/*
 * Puts the season's screens on show with made-up progress. The templates go through In, which
 * begins the season of a month and only then builds the screen; the samples get a popup and
 * prepare the data it stands on. Except for SampleQuests, which only fills the quest slots, they
 * all rely on Begin. It overwrites the stored month, the running event and the player's progress,
 * so the last call decides what SeasonPassManager tells everybody.
 */
namespace Lumaren.Game;

/// <summary>The screens of all twelve seasons, for whoever looks at them.</summary>
internal static class SeasonSamples
{
    private const int Months = 12;

    [Template("Gallery/VillageSeasonIntro", Last = Months, AreAlike = true)]
    internal static SceneObject Intro(int month) => In(month, SSPIntroController.Template);

    [Template("Gallery/VillageSeason", Last = Months, AreAlike = true)]
    internal static SceneObject Stairs(int month) => In(month, SeasonPassController.Template);

    [Template("Gallery/VillageGoldPass", Last = Months, AreAlike = true)]
    internal static SceneObject GoldPass(int month) => In(month, SSPGoldPassController.Template);

    [Sample("Prefabs/UI/Map/UISeasonPass")]
    internal static void Sample(SeasonPassController popup)
    {
        Begin(SeasonPassManager.IDBundle);
        popup.Rebuild();
    }

    [Sample("Prefabs/UI/Map/UISSPIntro")]
    internal static void Sample(SSPIntroController popup) => Begin(SeasonPassManager.IDBundle);

    [Sample("Prefabs/UI/Map/UISSPGoldPass")]
    internal static void Sample(SSPGoldPassController popup) => Begin(SeasonPassManager.IDBundle);

    [Template("Gallery/VillageQuests")]
    internal static SceneObject Quests() => In(SeasonPassManager.IDBundle, SeasonPassController.Template);

    [Sample("Gallery/VillageQuests")]
    internal static void SampleQuests(SeasonPassController popup)
    {
        var store = DataManager.GetDataModel().sspTask;
        // ID is the slot, from 1 to 3, and CurrentQuest a row in that slot's own list. Only the
        // third has its medals taken already, as ClaimState 1 says.
        store.SaveSSPState(new() { ID = 1, CurrentQuest = 2, Score = 15 });
        store.SaveSSPState(new() { ID = 2, CurrentQuest = 12, Score = 1 });
        store.SaveSSPState(new() { ID = 3, CurrentQuest = 8, Score = 35, ClaimState = 1 });
        popup.OnClickBtnTask();
    }

    [Sample("Prefabs/UI/Map/UISpeedUpPack")]
    [Sample("Prefabs/UI/Map/UISummerKickoffPack")]
    internal static void Sample(OfferController popup)
    {
        Begin(SeasonPassManager.IDBundle);
        popup.Refresh();
    }

    /// <summary>The season of a month, in which the player has come some way.</summary>
    internal static void Begin(int month)
    {
        var (player, now) = (DataManager.GetDataModel(), TimeUtils.GetStableServerTime());
        // The month comes first, since the tables, dropped below and loaded again when next asked
        // for, take their names from it.
        player.iap.SetInt("IDBundle", month);
        SeasonPassManager.Event.Set(203000 + month, now.AddDays(-9), now.AddDays(12).AddHours(4));
        (GameConfigManager.Instance.tableSSPReward, GameConfigManager.Instance.tableSeasonpassIAP) = (null, null);
        // Saved after Event.Set, because ID comes from the event. On level 7 with steps 0 to 5
        // taken, the free gifts of steps 6 and 7 still wait.
        player.seasonPass.SaveSSPState(new() { ID = SeasonPassManager.ID, Level = 7, Score = 14, ClaimStateFree = [0, 1, 2, 3, 4, 5], ShowIntro = 1 });
    }

    private static SceneObject In(int month, Func<SceneObject> screen)
    {
        Begin(month);
        return screen();
    }
}
