namespace Lumaren.Game;

/// <summary>Where a task of the board leads. A task without a way, or one that cannot be done now, is never drawn.</summary>
/// <param name="Go">Opens what the task is about. It hears how to come back to the board.</param>
/// <param name="CanGo">Whether the task can be done now; always without it.</param>
internal sealed record HappinessWay(Action<Action> Go, Func<bool>? CanGo = null)
{
    private const int Personal = 1;
    private const int OnMap = 2;
    private const int InLevels = 3;

    private static readonly string[] s_offers = ["StarterPack", "SpecialOffer", "GreatDeals", "NewBeginning", "NoAds"];

    private static readonly HappinessWay s_play = new(static _ => MapButtonController.Instance?.ClickBtnPlay());

    private static readonly HappinessWay s_hospitals = new(static back => MapButtonController.Instance?.ClickBtnMap(back));

    /// <summary>From there the player does not come back to the board.</summary>
    private static readonly HappinessWay s_gifts = new(
        static _ => MapFeatures.Get("DailyReward").Open(),
        static () => Ads.IsReady && MapFeatures.Get("DailyReward") is { IsThere: true, HasNews: { } isLeft } && isLeft());

    private static readonly HappinessWay s_decorate = new(
        static back => UIController.Instance.InitUIAchievement(AchievementController.Decorations, back),
        static () => DecorateManager.Open.Any());

    private static readonly Dictionary<(int Slot, int Task), HappinessWay> s_all = new()
    {
        [(OnMap, 1)] = s_decorate,
        // The others take an ad, which not everybody watches.
        [(OnMap, 2)] = new(s_gifts.Go, static () => DailyRewardManager.CurrentTimes == 0 && MapFeatures.Get("DailyReward").IsThere),
        [(OnMap, 3)] = new(SeeOffer, static () => MapFeatures.Get("GreatDeals").IsThere),
        [(OnMap, 4)] = new(SeeNoAds, static () => MapFeatures.Get("NoAds").IsThere),
        [(OnMap, 5)] = new(VisitShop),
        [(OnMap, 6)] = s_play,
        [(OnMap, 7)] = s_hospitals,
        [(OnMap, 8)] = s_decorate,
        [(InLevels, 1)] = new(static back => (HasEndless ? s_play : s_hospitals).Go(back), static () => HasEndless),
        [(InLevels, 2)] = new(EarnMedals, SeasonPassManager.CanShowButton),
        [(InLevels, 3)] = new(Upgrade, static () => UpgradeAdvice.Order(UpgradeData.LoadLocalCfg(GameSetting.IDHospital)).Count > 1),
        [(InLevels, 4)] = s_play,
        [(InLevels, 5)] = new(static back => UIController.Instance.InitUIAchievement(AchievementController.Awards, back), AchievementManager.CanClaimAchievement),
        [(InLevels, 6)] = s_gifts,
        [(InLevels, 7)] = s_play,
        [(InLevels, 8)] = new(static back => MapFeatures.Get("MysteriousGift").Open(back), static () => Ads.IsReady && GameSetting.Open_Ads_AutoShow_MySyster != 0),
        [(InLevels, 9)] = s_play,
    };

    /// <summary>All levels of this hospital are won. Whoever has gone on to a newer one finds them in those before.</summary>
    private static bool HasEndless => GameData.OnGetLevel() > GameSetting.TotalLevelHos(GameSetting.IDHospital);

    public static bool IsOpen(int slot, int task) => slot == Personal || s_all.TryGetValue((slot, task), out var way) && way.CanGo?.Invoke() != false;

    public static void Follow(int slot, int task, Action back) => s_all.GetValueOrDefault((slot, task))?.Go(back);

    private static void SeeOffer(Action back)
    {
        Deeds.OfferSeen();
        See(s_offers, back);
    }

    private static void SeeNoAds(Action back)
    {
        Deeds.QuietOffered();
        See(["NoAds"], back);
    }

    /// <summary>The best of these offers that stands. Whoever has bought them all finds other good things in the shop.</summary>
    private static void See(string[] offers, Action back)
    {
        if (Array.Find(offers, static offer => MapFeatures.Get(offer).IsThere) is { } offer)
        {
            MapFeatures.Get(offer).Open(back);
        }
        else
        {
            VisitShop(back);
        }
    }

    private static void VisitShop(Action back)
    {
        UIController.Instance.InitUIStore(null, onHideCallBack: back);
        Deeds.ShopVisited();
    }

    /// <summary>Levels bring medals only to whoever knows the season.</summary>
    private static void EarnMedals(Action back)
    {
        if (SeasonPassManager.CanShowIntro())
        {
            MapFeatures.Get("SeasonPass").Open(back);
        }
        else
        {
            s_play.Go(back);
        }
    }

    private static void Upgrade(Action back)
    {
        UIController.LoadLevel();
        UIController.Instance.InitUIUpgrade(back);
    }
}
