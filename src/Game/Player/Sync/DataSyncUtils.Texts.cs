namespace Lumaren.Game;

// What goes to the server: everything, or what has changed.
public static partial class DataSyncUtils
{
    private const int Hospitals = 4;

    /// <summary>What has changed, as text.</summary>
    public static string ToJsonLite() => Json.Write(dictDataSync.ToDictionary(static each => each.Key, static each => Json.Write(each.Value)));

    /// <summary>Everything, as text.</summary>
    public static string ToJson() =>
        Json.Write(Progress().ToDictionary(static each => each.Key, static each => new Dictionary<string, string> { ["ch"] = each.Value }));

    /// <summary>All that belongs to the player's progress, by category. Whatever a store keeps is there by itself.</summary>
    private static IEnumerable<KeyValuePair<string, string>> Progress()
    {
        var manager = DataManager.Instance;
        return ((IEnumerable<DataManagerBase>)[.. DataManager.GetDataModel().listDatas, manager.GetDataWorldmap(1), .. Enumerable.Range(1, Hospitals).Select(manager.GetDataHospital)])
            .Distinct().SelectMany(static store => store.ToCloud());
    }
}
