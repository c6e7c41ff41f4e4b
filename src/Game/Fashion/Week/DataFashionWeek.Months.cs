namespace Lumaren.Game;

// Each month has its own week: gifts, packs, and a boost that earns more than the others.
public sealed partial class DataFashionWeek
{
    /// <summary>Every week has so many gifts.</summary>
    public const int Length = 15;

    /// <summary>What the month of this device features, and what earns emeralds in it. Tables may have lost it.</summary>
    public static FashionWeek? Month => GameConfigManager.Instance.tableFashionWeek.datas.ElementAtOrDefault(TimeUtils.StableLocalTime.Month);

    /// <summary>The player has been told of this month's week. Until it begins, the last one is still the one that he knows.</summary>
    public static bool KnowsThisMonth => Store.IDFashionWeek == TimeUtils.StableLocalTime.Month && Store.IntroFashionweek == 1;

    /// <summary>The gifts of the week.</summary>
    public static List<FashionWeekData> Tiers => (GameConfigManager.Instance.tableFashionWeekReward ?? LoadTiers()).datas;

    /// <summary>What the week sells. Tables may have lost it.</summary>
    public static ItemDataFashionWeek? Packs => GameConfigManager.Instance.tableFashionWeekIAP.datas.ElementAtOrDefault(Store.IDFashionWeek);

    /// <summary>The emeralds that this player can buy.</summary>
    public static ItemDataFashionWeekEmerald? Emeralds =>
        GameConfigManager.Instance.tableFashionWeekIAPEmerald.datas.ElementAtOrDefault(GameConfigManager.Instance.tableStoreType.TierOf(GameSetting.TotalBuyIAP) - 1);

    /// <summary>Which of the twelve weeks it is.</summary>
    public int IDFashionWeek { get => GetInt("IDFashionWeek"); set => SetInt("IDFashionWeek", value); }

    /// <summary>Asks the server which week runs.</summary>
    public static void GetDataFashionWeek() => EventConfig.Ask<FashionWeekConfig>(new Question("event_getall_config_fs"), Event, Begin, GoOn);

    private static void Begin(FashionWeekConfig config)
    {
        if (config.HasBegun)
        {
            // Another one is seen as soon as its art is there.
            ShowFashinWeek &= config.id == Event.ID;
            Event.Set(config.id, config.time_from, config.time_to);
            DataSyncUtils.ByItself(() => Store.IDFashionWeek = config.id_fsw);
            if (config.MissingArt("fashionweek", "FashionWeekDownLoad") is { } art)
            {
                DownloadBundleFashionWeek.Instance.Queue(art);
                return;
            }
            GoOn();
        }
    }

    /// <summary>The week that was heard of last goes on, also when the server cannot be reached.</summary>
    internal static void GoOn()
    {
        LoadTiers();
        ShowFashinWeek = true;
        MapButtonController.Instance?.ShowFeatures();
    }

    private static TableFashionWeekReward LoadTiers()
    {
        TableFashionWeekReward.TABLE_NAME = "FashionWeekReward" + Words.Digits(Math.Max(1, Store.IDFashionWeek));
        return GameConfigManager.Instance.tableFashionWeekReward = TableFashionWeekReward.LoadLocalCfg();
    }
}
