namespace Lumaren.Game;

/// <summary>All stores of the player's progress.</summary>
public sealed class DataModel
{
    public DataModel() => listDatas =
    [
        Devices, social, common, currency, fashion, dailyBonus, tableDevices, tableBoost, tableEndLess, iap, achievement,
        tutorial, seasonPass, sspTask, eventRacing, EventWeekLy, happiness, fashionWeek, eventEmergencyRush, mail,
    ];

    public DataCommon common { get; } = new();

    public DataCurrency currency { get; } = new();

    public DataFashion fashion { get; } = new();

    public DataSocial social { get; } = new();

    public DataDailyBonus dailyBonus { get; } = new();

    public TableDevices tableDevices { get; } = new();

    public TableBoost tableBoost { get; } = new();

    public DataIAP iap { get; } = new();

    public DataAchievement achievement { get; } = new();

    /// <summary>The hospitals' stores, made when they are first asked for.</summary>
    public Dictionary<int, DataHospital> hospital { get; } = [];

    /// <summary>The world maps' stores, made when they are first asked for.</summary>
    public Dictionary<int, DataWorldmap> dataWorldmapCurrency { get; } = [];

    /// <summary>The stores in the order in which the cloud save walks them.</summary>
    public IReadOnlyList<DataManagerBase> listDatas { get; }

    public DataManagerBase tutorial { get; } = new("tutorial");

    /// <summary>The same store by its older name.</summary>
    public DataManagerBase Devices => tableDevices;

    public DataEventWeekLy EventWeekLy { get; } = new();

    public TableEndLess tableEndLess { get; } = new();

    public DataSeasonPass seasonPass { get; } = new();

    public DataSSPTask sspTask { get; } = new();

    public DataEventRacing eventRacing { get; } = new();

    public DataHappinessTask happiness { get; } = new();

    public DataFashionWeek fashionWeek { get; } = new();

    public DataEventEmergencyRush eventEmergencyRush { get; } = new();

    public DataMail mail { get; } = new();

    /// <summary>The quest for players who came back. Nobody gives it a store yet, so it sleeps.</summary>
    public DataWelcomeBack? welcomeBack { get; set; }

    /// <summary>Reads everything anew after a restore from the cloud.</summary>
    public void LoadAllDatas()
    {
        hospital.Clear();
        dataWorldmapCurrency.Clear();
        foreach (var store in listDatas)
        {
            store.LoadAllDatas();
        }
    }
}
