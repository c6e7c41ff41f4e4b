using System.Globalization;

namespace Lumaren.Game;

/// <summary>Numbered records that are stored together as one text: achievements, decorations, upgrades.</summary>
internal sealed class RecordStore<T>(Func<string> category, Func<T, object> toCloud) : IRecords where T : class
{
    private Dictionary<int, T>? _records;

    public string Category => category();

    public Dictionary<int, T> All => _records ??= KeptText.Read<Dictionary<int, T>>(category()) ?? [];

    /// <summary>Stores a record under its number and tells the cloud save.</summary>
    public void Set(int id, T record)
    {
        All[id] = record;
        KeptText.Write(category(), All);
        DataSyncUtils.AddChangedKey(category(), id.ToString(CultureInfo.InvariantCulture), toCloud(record));
    }

    /// <summary>Deletes all records, also on the player's other devices.</summary>
    public void Clear()
    {
        foreach (var id in All.Keys)
        {
            DataSyncUtils.AddDeletedKey(category(), id.ToString(CultureInfo.InvariantCulture));
        }
        KeptText.Clear(category());
        Forget();
    }

    public void Forget() => _records = null;

    public string ToCloudJson() => Json.Write(All.ToDictionary(static pair => pair.Key, pair => toCloud(pair.Value)));
}
