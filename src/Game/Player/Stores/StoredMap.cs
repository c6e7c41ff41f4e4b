namespace Lumaren.Game;

/// <summary>
/// One kind of value of a store: read from its stored text when first asked for, written back whole with each change, and
/// each change told to the cloud save.
/// </summary>
internal sealed class StoredMap<T>(Func<string> category)
{
    private Dictionary<string, T>? _values;

    public Dictionary<string, T> Values => _values ?? Load("");

    /// <summary>A value; a missing one is stored as this.</summary>
    public T Get(string key, T fallback)
    {
        if (!Values.TryGetValue(key, out var value))
        {
            Set(key, value = fallback, byPlayer: false);
        }
        return value;
    }

    public void Set(string key, T value, bool byPlayer = true)
    {
        // Writing the same again is nobody's doing.
        var isNew = !Values.TryGetValue(key, out var old) || !EqualityComparer<T>.Default.Equals(old, value);
        Values[key] = value;
        Save();
        DataSyncUtils.AddChangedKey(category(), key, value, byPlayer && isNew);
    }

    public void Delete(string key)
    {
        if (Values.Remove(key))
        {
            Save();
            DataSyncUtils.AddDeletedKey(category(), key);
        }
    }

    /// <summary>Deletes all of them, in the cloud save too.</summary>
    public void DeleteAll() => Values.Keys.ToList().ForEach(Delete);

    public void Save() => KeptText.Write(category(), Values);

    /// <summary>Replaces the values by those of a text; an empty one stands for what is stored.</summary>
    public Dictionary<string, T> Load(string json)
    {
        try
        {
            _values = json.Length > 0 ? Json.Read<Dictionary<string, T>>(json) : KeptText.Read<Dictionary<string, T>>(category());
        }
        catch (Exception failure)
        {
            DataUtils.LogException(failure);
            _values = null;
        }
        return _values ??= [];
    }

    public string ToJson() => Json.Write(Values);

    /// <summary>Forgets all values here and in the stored text.</summary>
    public void Clear()
    {
        KeptText.Clear(category());
        _values = null;
    }
}
