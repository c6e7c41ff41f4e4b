/*
 * Puts the fashion week into a fixed, half-played state, so that its screens look the same each
 * time they are shown. Begin writes that state into the player's data, and the templates and
 * samples call it before they make or rebuild a screen. The state is shared, so what a method
 * changes after Begin holds until Begin runs again.
 */
namespace Lumaren.Game;

/// <summary>The screens of the fashion week, for whoever looks at them.</summary>
internal static class FashionWeekSamples
{
    private const int January = 1;

    [Sample("Prefabs/UI/Map/UIFashionWeek")]
    internal static void Sample(FashionWeekController popup)
    {
        Begin();
        // The popup was made before Begin changed the week, so it has to be built again from the
        // new state.
        popup.Rebuild();
        var part = GameConfigManager.Instance.tableGameConfig.IDFashionT1;
        popup.nurse.Dress(part, part, part, part);
    }

    [Template("Gallery/VillageFashionIntro")]
    internal static SceneObject Intro()
    {
        Begin();
        // Has to follow Begin, which sets this mark to 1.
        DataManager.GetDataModel().fashionWeek.IntroFashionweek = 0;
        return FashionWeekController.Template();
    }

    [Template("Gallery/VillageFashionPages")]
    internal static SceneObject Pages()
    {
        Begin();
        return FashionWeekController.Template();
    }

    [Sample("Gallery/VillageFashionPages")]
    internal static void SamplePages(FashionWeekController popup) => popup.ShowPages();

    [Sample("Prefabs/UI/Map/UIFashionWeekIAP")]
    internal static void Sample(IAPFashionWeek popup)
    {
        Begin();
        popup.Rebuild();
    }

    [Sample("Prefabs/UI/Map/UIFashionWeekIAPEmerald")]
    internal static void Sample(IAPFashionWeekEmerald popup) => Begin();

    /// <summary>A week in which the player has come some way.</summary>
    private static void Begin()
    {
        var (player, now) = (DataManager.GetDataModel(), TimeUtils.GetStableServerTime());
        var week = player.fashionWeek;
        DataFashionWeek.Event.Set(203001, now.AddDays(-3), now.AddDays(3).AddHours(9));
        (week.IDFashionWeek, GameConfigManager.Instance.tableFashionWeekReward) = (January, null);
        (week.IntroFashionweek, week.HowToPlayFashionweek, week.SetFashionweekIAP, week.EmeraldRank, week.CollectEmerald) = (1, 1, 1, 5, 9);
        // The rank of 5 is set before these claims. With three gifts taken, the reached ones that
        // are left can still be claimed.
        foreach (var tier in DataFashionWeek.Tiers.Take(3))
        {
            week.Claim(tier);
        }
    }
}
