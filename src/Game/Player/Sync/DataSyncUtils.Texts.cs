namespace Lumaren.Game;

// What goes to the server: everything, or what has changed.
public static partial class DataSyncUtils
{
    private const int Hospitals = 4;

    /// <summary>Records that are stored as one text.</summary>
    private static readonly string[] s_records = ["achievement", "season_pass", "ssp_task", "event_racing", "Happiness", "EventEmergencyRush"];

    /// <summary>What has changed, as text.</summary>
    public static string ToJsonLite() => Json.Write(dictDataSync.ToDictionary(static each => each.Key, static each => Json.Write(each.Value)));

    /// <summary>Everything, as text.</summary>
    public static string ToJson()
    {
        var all = new Dictionary<string, Dictionary<string, string>>();
        var manager = DataManager.Instance;
        DataHospital[] hospitals = [.. Enumerable.Range(1, Hospitals).Select(manager.GetDataHospital)];
        foreach (var store in (IEnumerable<DataManagerBase>)[.. DataManager.GetDataModel().listDatas, manager.GetDataWorldmap(1), .. hospitals])
        {
            Add(store.GetIntStorageKey(), store.IntValuesToJson());
            Add(store.GetStringStorageKey(), store.StringValuesToJson());
            Add(store.GetFloatStorageKey(), store.FloatValuesToJson());
        }
        foreach (var decorations in (IEnumerable<DataDecorateSync>)[manager.GetDataWorldmap(1).dataDecorate, .. hospitals.Select(static each => each.dataDecorate)])
        {
            Add(decorations.GetStorageKey(), decorations.DecorateDataToJson());
        }
        foreach (var key in s_records)
        {
            Add(key, Preferences.GetText(key));
        }
        return Json.Write(all);

        void Add(string category, string text) => all[category] = new() { ["ch"] = text };
    }
}
