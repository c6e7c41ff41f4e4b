namespace Lumaren.Game;

// Each month has its own season: tables, pictures and clothes.
public static partial class SeasonPassManager
{
    /// <summary>The month whose tables and pictures the season has.</summary>
    public static int IDBundle => Store.GetInt("IDBundle") is >= 1 and <= 12 and var month ? month : MonthHere;

    private static int MonthHere => TimeUtils.StableLocalTime.Month;

    /// <summary>The number of what this season gives to wear.</summary>
    public static int IDFashion
    {
        get
        {
            var config = GameConfigManager.Instance.tableGameConfig;
            return IDBundle switch
            {
                1 => config.IDFashionT1,
                2 => config.IDFashionT2,
                3 => config.IDFashionT3,
                4 => config.IDFashionT4,
                5 => config.IDFashionT5,
                6 => config.IDFashionT6,
                7 => config.IDFashionT7,
                8 => config.IDFashionT8,
                9 => config.IDFashionT9,
                10 => config.IDFashionT10,
                11 => config.IDFashionT11,
                _ => config.IDFashionT12,
            };
        }
    }

    /// <summary>Asks the server which season runs.</summary>
    public static void GetDataSSP() => EventConfig.Ask<SeasonPassConfig>(new Question("event_getall_config_ssp"), Event, Begin, GoOn);

    /// <summary>A picture of this season: its "banner", "medal", "icon", "button", or the "frame" that it gives.</summary>
    public static Picture LoadObject(string name) => Pictures.Get(NameOf(name));

    public static string NameOf(string picture) => $"season-{Words.Digits(IDBundle)}/{picture}-{Words.Digits(IDBundle)}";

    private static void Begin(SeasonPassConfig config)
    {
        if (config.HasBegun)
        {
            // Another one is seen as soon as its art is there.
            ShowSeasonPass &= config.id == ID;
            Event.Set(config.id, config.time_from, config.time_to);
            DataSyncUtils.ByItself(() =>
            {
                Store.SetInt("IDBundle", config.id_bundle);
                Store.SetInt("IDSeasonPass", config.id_ssp);
            });
            if (config.MissingArt("seasonpass", "SeasonPassDownload") is { } art)
            {
                DownloadBundle.Instance.Queue(art);
                return;
            }
            GoOn();
        }
    }

    /// <summary>The season that was heard of last goes on, also when the server cannot be reached, or has not sent its art.</summary>
    internal static void GoOn()
    {
        LoadTables();
        ShowSeasonPass = true;
        MapButtonController.Instance?.ShowFeatures();
    }

    private static (TableSeasonPassReward Steps, TableSeasonPassIAP Passes) LoadTables()
    {
        TableSeasonPassReward.TABLE_NAME = "SeasonPass_rewardT" + Words.Digits(IDBundle);
        TableSeasonPassIAP.TABLE_NAME = "IAP_SSP" + Words.Digits(IDBundle);
        var config = GameConfigManager.Instance;
        return (config.tableSSPReward = TableSeasonPassReward.LoadLocalCfg(), config.tableSeasonpassIAP = TableSeasonPassIAP.LoadLocalCfg());
    }
}
