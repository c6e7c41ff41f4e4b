namespace Lumaren.Game;

/// <summary>The tables that the whole game reads, loaded once when it starts.</summary>
public sealed class GameConfigManager : SingletonPersistent<GameConfigManager>
{
    /// <summary>What the first screens need has been read.</summary>
    public static bool loadConfigCompleted;

    public TableGameConfig tableGameConfig = new();
    public TableAvatar tableAvatar = new();
    public TableDailyBonus tableDailyBonus = new();
    public StoreTypeTable tableStoreType = new();
    public TableStore tableStore = new();
    public TableAchievement tableAchievement = new();
    public TableMemory tableMemory = new();
    public TablePatient tablePatient = new();
    public TablePiggyBank tablePiggyBank = new();
    public Dictionary<int, List<HospitalItemData>> tableHospitals = [];
    public FashionData tableFashions = new();
    public TableConfigBoxReward tableConfigBoxReward = new();
    public TableLevelUnlockFeature tableLevelUnlockFeature = new();
    public TableDontGiveUp tableDontGiveUp = new();
    public TableRewardConfig tableRewardConfig = new();
    public TableUnlockPatient tableUnlockPatient = new();
    public TableIDPatient tableIDPatient = new();
    public TableSeasonPass tableSeasonPass = new();
    public TableSeasonPassQuest tableSSPQuest = new();
    public Dictionary<int, FashionConfigRewardData> tableFashionConfigReward = [];
    public TableGreatDealsABTest tableGreatDealsABTest = new();
    public TableItemMiniGame tableLevelMinigame = new();
    public TableItemMiniGameRun tableLevelMinigameRun = new();
    public TableGameDraw tableGameDraw = new();
    public TableGamePullPin tableGamePullPin = new();
    public TableGameMinigameEndLess tableGameMinigameEndLess = new();
    public TableRewardRate tableRewardRate = new();
    public TableItemWCB tableItemWCB = new();
    public TableItemGoalTaskWCB tableItemGoalTaskWCB = new();
    public TableRewardWCB tableRewardWCB = new();
    public TableItemEndless tableEndless = new();
    public TableIAPEndless tableIAPEndless = new();
    public TableEventRacingGoal tableEventRacingGoal = new();
    public TableEventRacingReward tableEventRacingReward = new();
    public TableHappinessTask tableHappinessTask = new();
    public TableHappinessConfig tableHappinessConfig = new();
    public TableRewardLevel tableRewardLevel = new();
    public TableRewardDontGiveUp tableRewardDontGiveUp = new();
    public TableOfferHoliday tableOfferHoliday = new();
    public TableFashionWeek tableFashionWeek = new();
    public TableFashionWeekReward tableFashionWeekReward = new();
    public TableFashionWeekIAP tableFashionWeekIAP = new();
    public TableFashionWeekIAPEmerald tableFashionWeekIAPEmerald = new();
    public TableEventEmergencyRushReward tableEventEmergencyRushReward = new();
    public TablePickOneOffer tableRewardPickOneOffer = new();
    public TableRewardAds tableRewardAds = new();
    public TableRewardAdsRandom tableRewardAdsRandom = new();
    public TableSocial tableSocial = new();
    public TableRewardAdsMap tableRewardAdsmap = new();

    /// <summary>The weekly mission, once there is one.</summary>
    public TablWeekLyData? tableWeekly;

    public TableConfigTypeDB tableConfigDB = new();
    public TableConfigAdsReward tableConfigAdsReward = new();

    /// <summary>The upgrades of the present hospital, loaded before a level.</summary>
    public UpgradeData upgradeData = new();

    /// <summary>The levels of the season, loaded when it is known which one runs.</summary>
    public TableSeasonPassReward? tableSSPReward;

    /// <summary>What the season sells, loaded when it is known which one runs.</summary>
    public TableSeasonPassIAP? tableSeasonpassIAP;

    protected override void OnCreate()
    {
        base.OnCreate();
        LoadLocalConfig();
    }

    /// <summary>All cores read them together; only the shops need to know the groups of players first.</summary>
    public void LoadLocalConfig()
    {
        tableStoreType = StoreTypeTable.LoadLocalCfg();
        Parallel.Invoke(
            () => tableGameConfig = TableGameConfig.LoadLocalCfg(),
            () => tableAvatar = TableAvatar.LoadLocalCfg(),
            () => tableDailyBonus = TableDailyBonus.LoadLocalCfg(),
            () => tableStore = TableStore.LoadLocalCfg(),
            () => tableAchievement = TableAchievement.LoadLocalCfg(),
            () => tableMemory = TableMemory.LoadLocalCfg(),
            () => tablePatient = TablePatient.LoadLocalCfg(),
            () => tablePiggyBank = TablePiggyBank.LoadLocalCfg(),
            () => tableHospitals = TableHospitals.LoadLocalCfg(),
            () => tableFashions = TableFashions.LoadLocalCfg(),
            () => tableConfigBoxReward = TableConfigBoxReward.LoadLocalCfg(),
            () => tableLevelUnlockFeature = TableLevelUnlockFeature.LoadLocalCfg(),
            () => tableDontGiveUp = TableDontGiveUp.LoadLocalCfg(),
            () => tableRewardConfig = TableRewardConfig.LoadLocalCfg(),
            () => tableUnlockPatient = TableUnlockPatient.LoadLocalCfg(),
            () => tableIDPatient = TableIDPatient.LoadLocalCfg(),
            () => tableSeasonPass = TableSeasonPass.LoadLocalCfg(),
            () => tableSSPQuest = TableSeasonPassQuest.LoadLocalCfg(),
            () => tableFashionConfigReward = TableFashionConfigReward.LoadLocalCfg(),
            () => tableGreatDealsABTest = TableGreatDealsABTest.LoadLocalCfg(),
            () => tableLevelMinigame = TableItemMiniGame.LoadLocalCfg(),
            () => tableLevelMinigameRun = TableItemMiniGameRun.LoadLocalCfg(),
            () => tableGameDraw = TableGameDraw.LoadLocalCfg(),
            () => tableGamePullPin = TableGamePullPin.LoadLocalCfg(),
            () => tableGameMinigameEndLess = TableGameMinigameEndLess.LoadLocalCfg(),
            () => tableRewardRate = TableRewardRate.LoadLocalCfg(),
            () => tableItemWCB = TableItemWCB.LoadLocalCfg(),
            () => tableItemGoalTaskWCB = TableItemGoalTaskWCB.LoadLocalCfg(),
            () => tableRewardWCB = TableRewardWCB.LoadLocalCfg(),
            () => tableEndless = TableItemEndless.LoadLocalCfg(),
            () => tableIAPEndless = TableIAPEndless.LoadLocalCfg(),
            () => tableEventRacingGoal = TableEventRacingGoal.LoadLocalCfg(),
            () => tableEventRacingReward = TableEventRacingReward.LoadLocalCfg(),
            () => tableHappinessTask = TableHappinessTask.LoadLocalCfg(),
            () => tableHappinessConfig = TableHappinessConfig.LoadLocalCfg(),
            () => tableRewardLevel = TableRewardLevel.LoadLocalCfg(),
            () => tableRewardDontGiveUp = TableRewardDontGiveUp.LoadLocalCfg(),
            () => tableOfferHoliday = TableOfferHoliday.LoadLocalCfg(),
            () => tableFashionWeek = TableFashionWeek.LoadLocalCfg(),
            () => tableFashionWeekReward = TableFashionWeekReward.LoadLocalCfg(),
            () => tableFashionWeekIAP = TableFashionWeekIAP.LoadLocalCfg(),
            () => tableFashionWeekIAPEmerald = TableFashionWeekIAPEmerald.LoadLocalCfg(),
            () => tableEventEmergencyRushReward = TableEventEmergencyRushReward.LoadLocalCfg(),
            () => tableRewardPickOneOffer = TablePickOneOffer.LoadLocalCfg(),
            () => tableRewardAds = TableRewardAds.LoadLocalCfg(),
            () => tableRewardAdsRandom = TableRewardAdsRandom.LoadLocalCfg(),
            () => tableSocial = TableSocial.LoadLocalCfg(),
            () => tableRewardAdsmap = TableRewardAdsMap.LoadLocalCfg(),
            () => tableWeekly = EventWeekLyManager.ID_Mission == 0 ? null : TablWeekLyData.LoadLocalCfg(),
            () => tableConfigDB = TableConfigTypeDB.LoadLocalCfg(),
            () => tableConfigAdsReward = TableConfigAdsReward.LoadLocalCfg());
        loadConfigCompleted = true;
    }
}
