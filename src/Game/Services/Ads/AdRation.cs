namespace Lumaren.Game;

/// <summary>Ads for something that can be had again and again: only so many a day, and not one right after the other.</summary>
/// <param name="name">What they are for, as the player's data knows it.</param>
public sealed class AdRation(string name)
{
    private readonly string _watched = name + "_ads_count";
    private readonly string _last = name + "_ads_next_time";

    private static DataManagerBase Store => DataManager.GetDataModel().common;

    /// <summary>Whether one more can be watched now.</summary>
    /// <param name="most">How many there are a day.</param>
    /// <param name="pause">Seconds from one to the next.</param>
    public bool IsDue(int most, float pause)
    {
        DateTimeUtils.TryParseExactFormat(Store.GetString(_last), out var last);
        return Store.GetInt(_watched) < most && (TimeUtils.GetStableServerTime() - last).TotalSeconds >= pause;
    }

    /// <summary>One has been watched.</summary>
    public void Use()
    {
        Store.SetInt(_watched, Store.GetInt(_watched) + 1);
        Store.SetString(_last, DateTimeUtils.ToStringFormatExact(TimeUtils.GetStableServerTime()));
    }
}
