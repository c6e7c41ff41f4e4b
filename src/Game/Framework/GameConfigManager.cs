using System.Reflection;
using System.Runtime.CompilerServices;

namespace Lumaren.Game;

/// <summary>
/// The tables that the whole game reads. Each is read once: when it is first asked for, at the latest soon after the first
/// picture.
/// </summary>
public sealed class GameConfigManager : SingletonPersistent<GameConfigManager>
{
    private readonly Dictionary<string, object> _tables = [];

    /// <summary>All tables have been read.</summary>
    public static bool loadConfigCompleted;

    public TableGameConfig tableGameConfig => Read(TableGameConfig.LoadLocalCfg);

    /// <summary>The signs of the currencies in which stores name their prices, by their codes.</summary>
    public Dictionary<string, string> tableCurrency => Read(static () => TableReader.Read<Dictionary<string, string>>("Currencies"));

    public TableAvatar tableAvatar => Read(TableAvatar.LoadLocalCfg);
    public TableDailyBonus tableDailyBonus => Read(TableDailyBonus.LoadLocalCfg);
    public StoreTypeTable tableStoreType => Read(StoreTypeTable.LoadLocalCfg);
    public TableStore tableStore { get => Read(TableStore.LoadLocalCfg); set => Keep(value); }
    public TableAchievement tableAchievement => Read(TableAchievement.LoadLocalCfg);
    public TableMemory tableMemory => Read(TableMemory.LoadLocalCfg);
    public TablePatient tablePatient => Read(TablePatient.LoadLocalCfg);
    public TablePiggyBank tablePiggyBank => Read(TablePiggyBank.LoadLocalCfg);
    public Dictionary<int, List<HospitalItemData>> tableHospitals { get => Read(TableHospitals.LoadLocalCfg); set => Keep(value); }
    public FashionData tableFashions => Read(TableFashions.LoadLocalCfg);
    public TableConfigBoxReward tableConfigBoxReward => Read(TableConfigBoxReward.LoadLocalCfg);
    public TableLevelUnlockFeature tableLevelUnlockFeature => Read(TableLevelUnlockFeature.LoadLocalCfg);
    public TableDontGiveUp tableDontGiveUp => Read(TableDontGiveUp.LoadLocalCfg);
    public TableRewardConfig tableRewardConfig => Read(TableRewardConfig.LoadLocalCfg);
    public TableUnlockPatient tableUnlockPatient => Read(TableUnlockPatient.LoadLocalCfg);
    public TableIDPatient tableIDPatient => Read(TableIDPatient.LoadLocalCfg);
    public TableSeasonPass tableSeasonPass => Read(TableSeasonPass.LoadLocalCfg);
    public TableSeasonPassQuest tableSSPQuest => Read(TableSeasonPassQuest.LoadLocalCfg);
    public Dictionary<int, FashionConfigRewardData> tableFashionConfigReward => Read(TableFashionConfigReward.LoadLocalCfg);
    public TableGreatDealsABTest tableGreatDealsABTest => Read(TableGreatDealsABTest.LoadLocalCfg);
    public TableItemMiniGame tableLevelMinigame => Read(TableItemMiniGame.LoadLocalCfg);
    public TableItemMiniGameRun tableLevelMinigameRun => Read(TableItemMiniGameRun.LoadLocalCfg);
    public TableGameDraw tableGameDraw => Read(TableGameDraw.LoadLocalCfg);
    public TableGamePullPin tableGamePullPin => Read(TableGamePullPin.LoadLocalCfg);
    public TableGameMinigameEndLess tableGameMinigameEndLess => Read(TableGameMinigameEndLess.LoadLocalCfg);
    public TableRewardRate tableRewardRate => Read(TableRewardRate.LoadLocalCfg);
    public TableItemWCB tableItemWCB => Read(TableItemWCB.LoadLocalCfg);
    public TableItemGoalTaskWCB tableItemGoalTaskWCB => Read(TableItemGoalTaskWCB.LoadLocalCfg);
    public TableRewardWCB tableRewardWCB => Read(TableRewardWCB.LoadLocalCfg);
    public TableItemEndless tableEndless => Read(TableItemEndless.LoadLocalCfg);
    public TableIAPEndless tableIAPEndless => Read(TableIAPEndless.LoadLocalCfg);
    public TableEventRacingGoal tableEventRacingGoal => Read(TableEventRacingGoal.LoadLocalCfg);
    public TableEventRacingReward tableEventRacingReward => Read(TableEventRacingReward.LoadLocalCfg);
    public TableHappinessTask tableHappinessTask => Read(TableHappinessTask.LoadLocalCfg);
    public TableHappinessConfig tableHappinessConfig => Read(TableHappinessConfig.LoadLocalCfg);
    public TableRewardLevel tableRewardLevel => Read(TableRewardLevel.LoadLocalCfg);
    public TableRewardDontGiveUp tableRewardDontGiveUp => Read(TableRewardDontGiveUp.LoadLocalCfg);
    public TableOfferHoliday tableOfferHoliday => Read(TableOfferHoliday.LoadLocalCfg);
    public TableFashionWeek tableFashionWeek => Read(TableFashionWeek.LoadLocalCfg);
    public TableFashionWeekIAP tableFashionWeekIAP => Read(TableFashionWeekIAP.LoadLocalCfg);
    public TableFashionWeekIAPEmerald tableFashionWeekIAPEmerald => Read(TableFashionWeekIAPEmerald.LoadLocalCfg);
    public TableEventEmergencyRushReward tableEventEmergencyRushReward => Read(TableEventEmergencyRushReward.LoadLocalCfg);
    public TablePickOneOffer tableRewardPickOneOffer => Read(TablePickOneOffer.LoadLocalCfg);
    public TableRewardAds tableRewardAds => Read(TableRewardAds.LoadLocalCfg);
    public TableRewardAdsRandom tableRewardAdsRandom => Read(TableRewardAdsRandom.LoadLocalCfg);
    public TableSocial tableSocial => Read(TableSocial.LoadLocalCfg);
    public TableRewardAdsMap tableRewardAdsmap => Read(TableRewardAdsMap.LoadLocalCfg);

    /// <summary>The weekly mission, once there is one.</summary>
    public TablWeekLyData? tableWeekly;

    public TableConfigTypeDB tableConfigDB { get => Read(TableConfigTypeDB.LoadLocalCfg); set => Keep(value); }
    public TableConfigAdsReward tableConfigAdsReward => Read(TableConfigAdsReward.LoadLocalCfg);

    /// <summary>The upgrades of the present hospital, loaded before a level.</summary>
    public UpgradeData upgradeData = new();

    /// <summary>The levels of the season, loaded when it is known which one runs.</summary>
    public TableSeasonPassReward? tableSSPReward;

    /// <summary>The gifts of the fashion week, loaded when it is known which one runs.</summary>
    public TableFashionWeekReward? tableFashionWeekReward;

    /// <summary>What the season sells, loaded when it is known which one runs.</summary>
    public TableSeasonPassIAP? tableSeasonpassIAP;

    protected override void OnCreate()
    {
        base.OnCreate();
        LoadLocalConfig();
    }

    /// <summary>Reads all tables anew.</summary>
    public void LoadLocalConfig()
    {
        _tables.Clear();
        // These are read when somebody asks for them, which may have been before newer ones came.
        (tableSSPReward, tableSeasonpassIAP, tableFashionWeekReward) = (null, null, null);
        ConnectDB.dictAdsInterRemote = [];
        tableWeekly = EventWeekLyManager.ID_Mission == 0 ? null : TablWeekLyData.LoadLocalCfg();
        var reading = ReadAll();
        if (World.Current.Options.Background)
        {
            Run(reading);
            return;
        }
        while (reading.MoveNext())
        {
            // Without a window there is no picture to wait for.
        }
    }

    /// <summary>
    /// The first picture does not wait for tables that it does not need: they follow, one a frame. No other thread reads them,
    /// as some depend on the player's progress.
    /// </summary>
    private IEnumerator<Wait> ReadAll()
    {
        yield return Wait.RealSeconds(0.1f);
        foreach (var table in typeof(GameConfigManager).GetProperties(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
        {
            table.GetValue(this);
            yield return Wait.Frame;
        }
        loadConfigCompleted = true;
    }

    private T Read<T>(Func<T> load, [CallerMemberName] string table = "") where T : class
    {
        if (!_tables.TryGetValue(table, out var rows))
        {
            _tables[table] = rows = load();
        }
        return (T)rows;
    }

    private void Keep(object rows, [CallerMemberName] string table = "") => _tables[table] = rows;
}
