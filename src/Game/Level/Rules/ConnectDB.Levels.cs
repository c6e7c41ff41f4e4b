namespace Lumaren.Game;

// The level that is about to be played, from its tables into the game's settings.
public static partial class ConnectDB
{
    public static Dictionary<int, TableGameplay> _tableGameplay = [];
    public static Dictionary<int, TableinfoCus> TableinfoCus = [];
    public static Dictionary<int, TableCusOrder> _tableCusOrder = [];

    /// <summary>Gets everything ready for a level. The player may only want to see its goals.</summary>
    public static void LoadInfoLevel(int level) => DataSyncUtils.ByItself(() => ReadLevel(level));

    private static void ReadLevel(int level)
    {
        GoalRules.ChooseGoals();
        var hospital = GameSetting.IDHospital;
        var kind = GameSetting.ModeGameplay == PlayKind.Level ? "_" : "EndLess_";
        _tableGameplay = TableReader.Read<Dictionary<int, TableGameplay>>($"GamePlay{kind}{hospital}");
        _tableCusOrder = TableReader.Read<Dictionary<int, TableCusOrder>>(
            $"CusOrder{kind}{hospital}", static (rows, _) => rows.Values.All(static row => row.CusOrder.Count > 0));
        TableinfoCus = TableReader.Read<Dictionary<int, TableinfoCus>>($"TimeCus{kind}{hospital}");
        TutorialManage.TutorialGamePlay = TableReader.Read<List<DataTutorialGamePlay>>("Tutorials" + hospital);
        SetDataGameplay(level);
        SetDataCus(level);
        SetDataLoadCus(level);
        LoadHospitalValues(hospital);
    }

    /// <summary>Goals, weather and pace. A level that is tried again after a loss keeps the goals it had.</summary>
    public static void SetDataGameplay(int level)
    {
        if (!_tableGameplay.TryGetValue(level, out var row))
        {
            return;
        }
        GameSetting.Rules = GameSetting.LevelRow = row with { };
        if (GameSetting.ModeGameplay == PlayKind.Level)
        {
            GoalRules.ApplyGoals(row);
        }
    }

    /// <summary>How patients arrive. After a run of losses they come more slowly and wait longer.</summary>
    public static void SetDataCus(int level)
    {
        if (!TableinfoCus.TryGetValue(level, out var row))
        {
            return;
        }
        GameSetting.ArrivalRow = row with { };
        if (GameSetting.ModeGameplay == PlayKind.Level)
        {
            GoalRules.EaseArrivals();
        }
    }

    /// <summary>What the patients ask for.</summary>
    public static void SetDataLoadCus(int level)
    {
        if (_tableCusOrder.TryGetValue(level, out var row))
        {
            GameSetting.OrderRow = row with { };
        }
    }

    /// <summary>What opens at which level of a hospital, and what can be bought there.</summary>
    public static void LoadOffers(int hospital)
    {
        LoadInfoItem(hospital);
        DataSyncUtils.ByItself(() => LoadInfoDoctor(hospital));
        GameConfigManager.Instance.upgradeData = UpgradeData.LoadLocalCfg(hospital);
    }

    /// <summary>Which items open at which level.</summary>
    public static void LoadInfoItem(int idHospital)
    {
        GameSetting._LoadInfoItem = [];
        foreach (var row in TableReader.Read<Dictionary<int, List<TableLevelUnlock>>>("LevelUnlock_Hosp" + idHospital)[1])
        {
            GameSetting._LoadInfoItem.Add(
                GameSetting._LoadInfoItem.Count, new GameSetting.LoadInfoItem(row.ID, row.Name, row.Lv_unlock, row.ID_Order));
        }
    }

    private static void LoadHospitalValues(int hospital)
    {
        GameConfigManager.Instance.tableHospitals = TableHospitals.LoadLocalCfg();
        var row = GameConfigManager.Instance.tableHospitals[GameSetting.IDWorldMap][hospital - 1];
        GameSetting.CoinBed = (int)row.CoinBed;
        GameSetting.SpeedMove = row.SpeedDoctor;
        GameSetting.SpeedDoctorNPC = (int)row.SpeedDoctorNPC;
        GameSetting.CoinCusFinishBed = (int)row.CoinCusFinishBed;
    }
}
