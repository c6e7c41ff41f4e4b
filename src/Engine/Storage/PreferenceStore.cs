using System.Globalization;

namespace Lumaren.Engine;

/// <summary>Small values by key. This one keeps them in memory; a game that is played keeps them on disk.</summary>
public class PreferenceStore
{
    private readonly Dictionary<string, string> _values = [];
    private readonly HashSet<string> _changed = [];
    private bool _isCollecting;
    private bool _canWait;

    /// <summary>Whether what is set now outlives the game as it should. What is meant to be forgotten counts as kept.</summary>
    public virtual bool IsKept => true;

    /// <summary>Nobody has played yet.</summary>
    public bool IsUnused => _values.Count == 0;

    public IReadOnlyCollection<string> Keys => _values.Keys;

    /// <summary>Something has changed since the last save that must not be lost when the power fails.</summary>
    protected bool IsPressing { get; private set; }

    public int GetInt(string key, int fallback) =>
        int.TryParse(Find(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : fallback;

    public float GetFloat(string key, float fallback) =>
        float.TryParse(Find(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : fallback;

    public string GetText(string key, string fallback) => Find(key) ?? fallback;

    /// <summary>Sets a value. One that stays the same is not written again.</summary>
    public void Set(string key, string value)
    {
        if (Find(key) != value)
        {
            _values[key] = value;
            Change(key);
        }
    }

    public bool Has(string key) => _values.ContainsKey(key);

    public void Delete(string key)
    {
        if (_values.Remove(key))
        {
            Change(key);
        }
    }

    public void DeleteAll()
    {
        string[] keys = [.. _values.Keys];
        _values.Clear();
        Change(keys);
    }

    /// <summary>What this writes may be lost when the power fails, though not when the game is killed.</summary>
    public void WriteAtLeisure(Action write)
    {
        _canWait = true;
        try
        {
            write();
        }
        finally
        {
            _canWait = false;
        }
    }

    /// <summary>
    /// What changes from now on is saved together, by <see cref="SaveCollected"/>: a game that ends in between has spent its keys
    /// and got the gift, or neither.
    /// </summary>
    internal void Collect() => _isCollecting = true;

    internal void SaveCollected()
    {
        _isCollecting = false;
        if (_changed.Count > 0)
        {
            Save([.. _changed]);
            _changed.Clear();
            IsPressing = false;
        }
    }

    protected string? Find(string key) => _values.GetValueOrDefault(key);

    /// <summary>Takes over what was saved before.</summary>
    protected void Remember(string key, string value) => _values[key] = value;

    /// <summary>Drops what was taken over: it has turned out to be damaged.</summary>
    protected void Forget() => _values.Clear();

    /// <summary>Keeps the present values of these keys beyond the life of this process. What has none was deleted.</summary>
    protected virtual void Save(params ReadOnlySpan<string> keys) { }

    private void Change(params ReadOnlySpan<string> keys)
    {
        IsPressing |= !_canWait;
        if (!_isCollecting)
        {
            Save(keys);
            IsPressing = false;
            return;
        }
        foreach (var key in keys)
        {
            _changed.Add(key);
        }
    }
}
