using Lumaren.Play.Simulations;

namespace Lumaren.Play.Months;

/// <summary>
/// Somebody plays for a month: each day seven levels are won, in two sittings, each a new start of the game. The map is the real one;
/// levels end at once.
/// </summary>
/// <param name="Seed">The same seed gives the same month.</param>
/// <param name="Days">How long it is.</param>
/// <param name="Way">How he comes to more than levels pay.</param>
/// <param name="Levels">How his levels go, from the first on.</param>
internal sealed record Month(int Seed, int Days, Way Way, IReadOnlyList<LevelOdds> Levels) : IJob<MonthResult>
{
    private static readonly int[] s_sittings = [4, 3];
    private static readonly TimeSpan[] s_times = [TimeSpan.FromHours(8), TimeSpan.FromHours(19)];

    /// <summary>The lantern festival and the gingerbread fair of the built-in tables are both in it.</summary>
    private static readonly DateTimeOffset s_first = new(2026, 11, 20, 0, 0, 0, TimeSpan.Zero);

    public IEnumerable<MonthResult> Do() => [Live()];

    private static DataWorldmap Map => DataManager.Instance.GetDataWorldmap(1);

    private MonthResult Live()
    {
        var ledger = new Ledger();
        List<VisitRecord> visits = [];
        try
        {
            var (chance, progress) = (new Random(Seed), new PreferenceStore());
            for (var day = 0; day < Days; day++)
            {
                foreach (var (wins, time) in s_sittings.Zip(s_times))
                {
                    Sit(day, wins, s_first.AddDays(day) + time, progress, chance, ledger, visits);
                }
            }
            return new MonthResult(visits, ledger.Gains, ledger.FreeGems);
        }
        catch (Exception failure)
        {
            return new MonthResult(visits, ledger.Gains, ledger.FreeGems, $"Day {visits.LastOrDefault()?.Day}, level {visits.LastOrDefault()?.Level}: {failure}");
        }
    }

    private void Sit(int day, int wins, DateTimeOffset begin, PreferenceStore progress, Random chance, Ledger ledger, List<VisitRecord> visits)
    {
        var now = begin;
        using var game = HeadlessGame.Start(chance.Next(), progress, () => now);
        var ads = new QuickAds();
        Begin(ledger, ads, now);
        HeartController.RestoreHeart();
        Visit("start");
        TakeDailyThings(game, ledger);
        while (wins > 0 && Map.Level <= Levels.Count)
        {
            now = now.AddMinutes(3);
            TimeUtils.SyncServerTime(now.UtcDateTime);
            var (level, odds, before) = (Map.Level, Levels[Map.Level - 1], ads.Interruptions);
            var isWon = chance.NextDouble() * 100 < odds.Won;
            UIController.LoadLevel();
            GameSetting.Num_Levels = level;
            if (isWon)
            {
                Win(odds, ledger);
                wins--;
            }
            else
            {
                LevelEnd.Lose();
                Ads.Interrupt("GameLose", ConfigAdsInter.CheckShowAdsInterGamelose);
            }
            Visit(isWon ? "won" : "lost", ads.Interruptions > before);
        }

        void Visit(string came, bool hasAd = false)
        {
            var visit = new MapVisit(game, Way, ledger);
            visit.Open();
            visits.Add(new VisitRecord(day + 1, Map.Level, came, visit.Popups, hasAd, visit.StuckAt));
        }
    }

    /// <summary>What a start of the game reads before the map opens.</summary>
    private static void Begin(Ledger ledger, QuickAds ads, DateTimeOffset now)
    {
        (Analytics.Service, Ads.Service, IAPController.Service) = (ledger, ads, new VillageBank());
        IAPController.DoInit();
        DataController.SetBuiltInFlags();
        ConnectDB.LoadDataGame();
        ConnectDB.LoadDataAdsInterRemote();
        TimeUtils.SyncServerTime(now.UtcDateTime);
        // He knows how everything works.
        TutorialManage.LearnAll();
    }

    private void Win(LevelOdds odds, Ledger ledger)
    {
        GameSetting._CoinCusFinish = odds.Coins;
        GameSetting.collectedKey = Math.Max(0, odds.Stars - 1);
        var isDoubled = Way == Way.Ads && GameWinController.CanShowBtnWatchAds();
        LevelEnd.Win();
        GameSetting.isGameWin = true;
        if (isDoubled)
        {
            new AdRation("gamewin").Use();
            ledger.Add("Reward_AdsGamewin", odds.Coins * (GameConfigManager.Instance.tableConfigBoxReward.GameWin.Index - 1));
        }
        else if (!GameSetting.IsFirstLevelHos(Map.Level))
        {
            Ads.Interrupt("Gamewin", ConfigAdsInter.CheckShowAdsInterGamewin);
        }
    }

    /// <summary>Nobody forgets what is free.</summary>
    private void TakeDailyThings(HeadlessGame game, Ledger ledger)
    {
        var visit = new MapVisit(game, Way, ledger);
        if (DailyRewardManager.CanWatchAds() && (DailyRewardManager.CurrentTimes == 0 || Way == Way.Ads))
        {
            visit.Ask(static () => MapFeatures.Get("DailyReward").Open(typeShow: TYPE_POPUP.CLICK_OPEN));
        }
        for (var times = 0; times < 10 && GameUtils.CheckUnlockFeature(DailyRewardManager.data3.LevelUnlock) && RandomAdsController.Left > 0 && (DailyRewardManager.FreeRandomAds == 0 || Way == Way.Ads); times++)
        {
            visit.Ask(static () => UIController.Instance.OpenPopupWindows("Prefabs/UI/Map/UIAdsRandom"));
        }
        while (Way == Way.Ads && AdsFreeManager.CanshowAdsFreeGem())
        {
            AdsFreeManager.Give();
        }
        if (Way == Way.PlayMoney)
        {
            Bargains.Buy(visit);
        }
    }
}
