namespace Lumaren.Game;

/// <summary>The tables that the whole game reads, loaded once when it starts.</summary>
public sealed partial class GameConfigManager : SingletonPersistent<GameConfigManager>
{
    public TableGameConfig tableGameConfig = new();
    public TableAchievement tableAchievement = new();
    public TableMemory tableMemory = new();
    public TablePatient tablePatient = new();
    public Dictionary<int, List<HospitalItemData>> tableHospitals = [];
    public TableConfigBoxReward tableConfigBoxReward = new();
    public TableLevelUnlockFeature tableLevelUnlockFeature = new();
    public TableRewardConfig tableRewardConfig = new();
    public TableUnlockPatient tableUnlockPatient = new();
    public TableIDPatient tableIDPatient = new();
    public TableSeasonPass tableSeasonPass = new();
    public TableSeasonPassQuest tableSSPQuest = new();
    public TableConfigTypeDB tableConfigDB = new();
    public TableConfigAdsReward tableConfigAdsReward = new();

    /// <summary>The upgrades of the present hospital, loaded before a level.</summary>
    public UpgradeData upgradeData = new();

    /// <summary>The levels of the season, loaded when it is known which one runs.</summary>
    public TableSeasonPassReward? tableSSPReward;

    protected override void OnCreate()
    {
        base.OnCreate();
        LoadLocalConfig();
    }

    private void LoadLocalConfig()
    {
        tableGameConfig = TableGameConfig.LoadLocalCfg();
        tableAchievement = TableAchievement.LoadLocalCfg();
        tableMemory = TableMemory.LoadLocalCfg();
        tablePatient = TablePatient.LoadLocalCfg();
        tableHospitals = TableHospitals.LoadLocalCfg();
        tableConfigBoxReward = TableConfigBoxReward.LoadLocalCfg();
        tableLevelUnlockFeature = TableLevelUnlockFeature.LoadLocalCfg();
        tableRewardConfig = TableRewardConfig.LoadLocalCfg();
        tableUnlockPatient = TableUnlockPatient.LoadLocalCfg();
        tableIDPatient = TableIDPatient.LoadLocalCfg();
        tableSeasonPass = TableSeasonPass.LoadLocalCfg();
        tableSSPQuest = TableSeasonPassQuest.LoadLocalCfg();
        tableConfigDB = TableConfigTypeDB.LoadLocalCfg();
        tableConfigAdsReward = TableConfigAdsReward.LoadLocalCfg();
    }
}
