namespace Lumaren.Game;

/// <summary>
/// Until when the player has something, kept in his progress together with when it began. What began while the clock was ahead
/// would last until that date comes; so it counts from now on as soon as the clock is right again.
/// </summary>
/// <param name="store">Where it is kept.</param>
/// <param name="key">Under which name.</param>
public readonly struct Lease(DataManagerBase store, string key)
{
    private readonly string _since = key + "_since";

    /// <summary>The stored end; empty when there is none.</summary>
    /// <param name="now">The present time, on the clock by which it runs.</param>
    public string End(DateTime now)
    {
        if (DateTimeUtils.TryParseExactFormat(store.GetString(_since), out var since) && since > now
            && DateTimeUtils.TryParseExactFormat(store.GetString(key), out var end))
        {
            var lease = this;
            DataSyncUtils.ByItself(() => lease.Begin(now, (int)Math.Min(int.MaxValue, (end - since).TotalSeconds)));
        }
        return store.GetString(key);
    }

    /// <summary>It lasts so many seconds from now on.</summary>
    public void Begin(DateTime now, int seconds)
    {
        store.SetString(_since, DateTimeUtils.ToStringFormatExact(now));
        store.SetString(key, DateTimeUtils.ToStringFormatExact(DateTimeUtils.After(now, seconds)));
    }

    /// <summary>It lasts longer: from its end while it runs, from now afterwards.</summary>
    public void Extend(DateTime now, int seconds)
    {
        if (DateTimeUtils.TryParseExactFormat(End(now), out var end) && end > now)
        {
            store.SetString(key, DateTimeUtils.ToStringFormatExact(DateTimeUtils.After(end, seconds)));
        }
        else
        {
            Begin(now, seconds);
        }
    }

    public void Clear() => store.SetString(key, "");
}
