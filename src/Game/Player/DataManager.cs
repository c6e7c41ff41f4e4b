namespace Lumaren.Game;

/// <summary>Owns everything the player has reached, for as long as the game runs.</summary>
public sealed partial class DataManager : SingletonPersistent<DataManager>
{
    private readonly DataModel dataModel = new();

    public DataCurrency m_DataCurrency => dataModel.currency;

    public DataFashion m_DataFashion => dataModel.fashion;

    public DataSocial m_DataSocial => dataModel.social;

    public DataEventWeekLy m_DataEventWeekLy => dataModel.EventWeekLy;

    public DataWelcomeBack? m_DataWCB => dataModel.welcomeBack;

    public static DataManager GetInstance() => Instance;

    public static DataModel GetDataModel() => Instance.dataModel;

    public DataWorldmap GetDataWorldmap(int id)
    {
        if (!dataModel.dataWorldmapCurrency.TryGetValue(id, out var store))
        {
            dataModel.dataWorldmapCurrency.Add(id, store = new DataWorldmap(id));
        }
        return store;
    }

    public DataHospital GetDataHospital(int id)
    {
        if (!dataModel.hospital.TryGetValue(id, out var store))
        {
            dataModel.hospital.Add(id, store = new DataHospital(id));
        }
        return store;
    }

    /// <summary>The highest world map that has been asked for.</summary>
    public int GetNewestMap() => Math.Max(1, dataModel.dataWorldmapCurrency.Keys.DefaultIfEmpty(1).Max());

    /// <summary>A mark of the tutorial, 0 when it was never set.</summary>
    public int GetTutorial(string key) => dataModel.tutorial.GetInt(key, 0);

    public void SetTutorial(string key, int state) => DataSyncUtils.ByItself(() => dataModel.tutorial.SetInt(key, state));

    /// <summary>Begins to count the seconds that are played.</summary>
    public void RecordTimePlayed() =>
        this.InvokeRepeatingSafe(static () => Preferences.WriteAtLeisure(static () => DataSyncUtils.ByItself(Deeds.SecondPlayed)), Wait.RealSeconds(0), Wait.RealSeconds(1));
}
