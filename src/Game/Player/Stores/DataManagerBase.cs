namespace Lumaren.Game;

/// <summary>
/// A store of progress: whole numbers, decimals and texts under a prefix. Every write is saved at once and told to the cloud
/// save; reading a missing value with a default stores the default.
/// </summary>
public class DataManagerBase
{
    private readonly StoredMap<int> _ints;
    private readonly StoredMap<float> _floats;
    private readonly StoredMap<string?> _strings;
    private readonly List<IRecords> _records = [];

    public DataManagerBase()
    {
        _ints = new(GetIntStorageKey);
        _floats = new(GetFloatStorageKey);
        _strings = new(GetStringStorageKey);
    }

    public DataManagerBase(string prefix) : this() => m_StorageKeyPrefix = prefix;

    public string? m_StorageKeyPrefix { get; private set; }

    /// <summary>Begins the names of the stored texts; most stores have a fixed one.</summary>
    public virtual string StorageKeyPrefix => m_StorageKeyPrefix ?? "";

    public virtual void SetPrefix(string prefix) => m_StorageKeyPrefix = prefix;

    public string? GetPrefix() => m_StorageKeyPrefix;

    public string GetIntStorageKey() => StorageKeyPrefix + "_i";

    public string GetFloatStorageKey() => StorageKeyPrefix + "_f";

    public string GetStringStorageKey() => StorageKeyPrefix + "_s";

    public int GetInt(string key) => _ints.Values.GetValueOrDefault(key);

    public int GetInt(string key, int fallback) => _ints.Get(key, fallback);

    public void SetInt(string key, int value) => _ints.Set(key, value);

    public float GetFloat(string key) => _floats.Values.GetValueOrDefault(key);

    public float GetFloat(string key, float fallback) => _floats.Get(key, fallback);

    public void SetFloat(string key, float value) => _floats.Set(key, value);

    public string GetString(string key) => _strings.Values.GetValueOrDefault(key) ?? "";

    public string GetString(string key, string fallback) => _strings.Get(key, fallback) ?? "";

    public void SetString(string key, string? value) => _strings.Set(key, value);

    /// <summary>A text that holds several values. One that cannot be read is kept aside, and the value begins anew.</summary>
    public T Read<T>(string key) where T : new()
    {
        var text = GetString(key);
        try
        {
            return text.Length == 0 ? new() : Json.Read<T>(text);
        }
        catch (Exception damage)
        {
            Log.Error($"\"{key}\" of \"{StorageKeyPrefix}\" cannot be read and begins anew", damage);
            SetString(key + "_damaged", text);
            SetString(key, "");
            return new();
        }
    }

    public bool HasKey(string key) =>
        _strings.Values.ContainsKey(key) || _floats.Values.ContainsKey(key) || _ints.Values.ContainsKey(key);

    /// <summary>Removes the key from every map that holds it.</summary>
    public void Delete(string key)
    {
        _ints.Delete(key);
        _floats.Delete(key);
        _strings.Delete(key);
    }

    /// <summary>Removes every key, also from the player's other devices.</summary>
    public void BeginAnew()
    {
        _ints.DeleteAll();
        _floats.DeleteAll();
        _strings.DeleteAll();
    }

    /// <summary>Everything that this store keeps, by the names under which it is stored and pushed.</summary>
    public IEnumerable<KeyValuePair<string, string>> ToCloud() =>
    [
        new(GetIntStorageKey(), IntValuesToJson()),
        new(GetStringStorageKey(), StringValuesToJson()),
        new(GetFloatStorageKey(), FloatValuesToJson()),
        .. _records.Select(static each => KeyValuePair.Create(each.Category, each.ToCloudJson())),
    ];

    /// <summary>Reads everything anew; an empty text stands for what is stored.</summary>
    public virtual void LoadAllDatas(string intJson = "", string floatJson = "", string stringJson = "")
    {
        _ints.Load(intJson);
        _floats.Load(floatJson);
        _strings.Load(stringJson);
        _records.ForEach(static each => each.Forget());
    }

    /// <summary>Empties the store, without a word to the cloud save.</summary>
    public virtual void DeleteAll()
    {
        _ints.Clear();
        _strings.Clear();
        _floats.Clear();
    }

    public string IntValuesToJson() => _ints.ToJson();

    public string FloatValuesToJson() => _floats.ToJson();

    public string StringValuesToJson() => _strings.ToJson();

    /// <summary>Keeps numbered records under the store's own name. They are pushed and restored with it.</summary>
    /// <param name="toCloud">What the cloud save holds of a record, if not the whole.</param>
    private protected RecordStore<T> KeepRecords<T>(Func<T, object>? toCloud = null) where T : class
    {
        var records = new RecordStore<T>(() => StorageKeyPrefix, toCloud ?? (static record => record));
        _records.Add(records);
        return records;
    }

    /// <summary>The records of a part count as the store's own.</summary>
    private protected T KeepRecordsOf<T>(T part) where T : DataManagerBase
    {
        _records.AddRange(part._records);
        return part;
    }

    /// <summary>Removes a text without a word to the cloud save: it should never have been there.</summary>
    protected string? TakeOut(string key)
    {
        if (!_strings.Values.Remove(key, out var text))
        {
            return null;
        }
        _strings.Save();
        return text;
    }
}
