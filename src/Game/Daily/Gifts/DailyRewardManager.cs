namespace Lumaren.Game;

/// <summary>
/// The gifts of the day: the first is free, each other one comes for an ad, until midnight. Their counters are kept here, and those
/// of the boxes that villagers carry.
/// </summary>
public static class DailyRewardManager
{
    /// <summary>The first gift of a day is one of these rows of the table, the others are of those behind.</summary>
    public const int FreeRows = 3;

    private const string Drawn = "daily_reward_id";

    public static ConfigBoxRewardData data => Boxes.AdsMap;

    /// <summary>The ladder of gifts, which can take their place.</summary>
    public static ConfigBoxRewardData data2 => Boxes.AdsMap2;

    /// <summary>The boxes that villagers carry.</summary>
    public static ConfigBoxRewardData data3 => Boxes.AdsMap3;

    /// <summary>When the gifts of today end; empty before the first.</summary>
    public static string Time
    {
        get => Store.GetString("daily_reward_time");
        private set => Store.SetString("daily_reward_time", value);
    }

    /// <summary>Until then the ladder rests; empty when it does not.</summary>
    public static string DelayTime
    {
        get => Store.GetString("DelayTime");
        set => Store.SetString("DelayTime", value);
    }

    /// <summary>Gifts taken today.</summary>
    public static int CurrentTimes => Store.GetInt("daily_reward_count");

    /// <summary>Steps of the ladder taken today.</summary>
    public static int CurrentTimes2 => Store.GetInt("daily_reward_count2");

    /// <summary>The ladder has given something by chance today.</summary>
    public static int FirstTime20
    {
        get => Store.GetInt("FirstTime20");
        set => Store.SetInt("FirstTime20", value);
    }

    /// <summary>Boxes of villagers opened today.</summary>
    public static int CountAdsRandom
    {
        get => Store.GetInt("AdsRandomCount");
        set => Store.SetInt("AdsRandomCount", value);
    }

    /// <summary>Those among them that were free.</summary>
    public static int FreeRandomAds
    {
        get => Store.GetInt("FreeRandomAds");
        set => Store.SetInt("FreeRandomAds", value);
    }

    /// <summary>Gifts a day.</summary>
    public static int MaxTimes => data.Free + (HasBought || !IsListed ? data.Num : Config.LimitAdsMap);

    /// <summary>The gifts are a ladder, on which each step is better than the one before.</summary>
    public static bool IsLadder => Config.TypeDailyAd != 0;

    public static IReadOnlyList<ConfigRewardData> Prizes => GameConfigManager.Instance.tableRewardConfig.AdsMap;

    private static DataCommon Store => DataManager.GetDataModel().common;

    private static TableGameConfig Config => GameConfigManager.Instance.tableGameConfig;

    private static TableConfigBoxReward Boxes => GameConfigManager.Instance.tableConfigBoxReward;

    private static bool HasBought => DataManager.GetDataModel().currency.TotalBuyIAP != 0;

    private static bool IsListed => ConnectDB.lstCountry.Contains(Store.GetString("country_code"));

    /// <summary>Gifts can be had today. Asked for the first time, they begin.</summary>
    public static bool CanShowButton()
    {
        // Tables that lack gifts have none to give.
        if (!GameUtils.CheckUnlockFeature((IsLadder ? data2 : data).LevelUnlock) || (IsLadder ? GameConfigManager.Instance.tableRewardAds.datas.Count == 0 : Prizes.Count <= FreeRows))
        {
            return false;
        }
        if (Time.Length == 0)
        {
            DataSyncUtils.ByItself(BeginDay);
        }
        return TimeUtils.IsAhead(Time);
    }

    /// <summary>The gifts show themselves once a day, but not on the day on which they are new.</summary>
    public static bool CanAutoShow()
    {
        if (!CanShowButton() || !GameUtils.CheckUnlockFeature(IsLadder ? Config.AutoShowDailyAdType2 : data.LevelUnlock + 1) || Store.GetInt("AutoShowDailyReward") != 0)
        {
            return false;
        }
        MarkShown();
        return true;
    }

    /// <summary>Whoever has seen them today is not called again.</summary>
    public static void MarkShown() => DataSyncUtils.ByItself(static () => Store.SetInt("AutoShowDailyReward", 1));

    /// <summary>Whoever has taken one needs no lesson about the free one.</summary>
    public static void MarkLearnt() => TutorialManage.SetTutorial("Unlock_DailyReward", 1);

    public static bool CanWatchAds() => CanShowButton() && CurrentTimes < MaxTimes;

    /// <summary>The next step of the ladder is free, or there is an ad for it.</summary>
    public static bool CanWatchDailyAds() => CanShowButton() && (CurrentTimes == 0 || Ads.IsReady);

    /// <summary>Seconds until today's gifts end.</summary>
    public static int GetTimeCountDown() => TimeUtils.CountTime(Time);

    /// <summary>Seconds until the ladder goes on.</summary>
    public static int GetTimeCountDownDelay() => TimeUtils.CountTime(DelayTime);

    /// <summary>Draws the next gift. The very first is always the same, and no gift comes twice a day as long as there are others.</summary>
    public static List<GameRewardItem> RandomReward()
    {
        const string FirstEver = "FirstTimeFreeDailyReward";
        var row = CurrentTimes == 0 ? Chance.Range(0, FreeRows) : DrawNew();
        if (CurrentTimes == 0 && Store.GetInt(FirstEver) == 0)
        {
            row = 0;
            Store.SetInt(FirstEver, 1);
        }
        Store.SetInt($"{Drawn}{CurrentTimes + 1}", row);
        return Prizes[row].With(GameUtils.RandomBoost(Prizes[row].Boost));
    }

    /// <summary>This row of the table has been drawn today.</summary>
    public static bool IsDrawn(int row) => DrawnToday.Contains(row);

    /// <summary>One more gift was taken.</summary>
    public static void SaveData()
    {
        Store.SetInt("daily_reward_count", CurrentTimes + 1);
        Store.SetInt("daily_reward_count2", CurrentTimes2 + 1);
    }

    /// <summary>With a new day all gifts are there again, until its end.</summary>
    public static void ResetData()
    {
        BeginDay();
        foreach (var counter in (ReadOnlySpan<string>)
        [
            "daily_reward_count", "daily_reward_count2", "AdsRandomCount", "FirstTime20", "FreeRandomAds",
        ])
        {
            Store.SetInt(counter, 0);
        }
        DelayTime = "";
    }

    private static IEnumerable<int> DrawnToday => Enumerable.Range(1, CurrentTimes).Select(static time => Store.GetInt($"{Drawn}{time}"));

    private static void BeginDay() => Time = DateTimeUtils.ToStringFormatExact(TimeUtils.GetTomorrowTimeStamp());

    private static int DrawNew()
    {
        var rows = Enumerable.Range(FreeRows, Prizes.Count - FreeRows).ToList();
        var others = rows.Except(DrawnToday).ToList();
        var from = others.Count > 0 ? others : rows;
        return from[Chance.Range(0, from.Count)];
    }
}
