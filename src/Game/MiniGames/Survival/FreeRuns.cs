namespace Lumaren.Game;

/// <summary>Attempts at a run for survival that cost no gems.</summary>
/// <param name="Key">Under which the player's record counts them.</param>
/// <param name="Used">How many were won.</param>
/// <param name="Given">How many there are.</param>
public sealed record FreeRuns(string Key, int Used, int Given)
{
    public bool IsLeft => Used < Given;

    /// <summary>Those that the player's level gives in a hospital. When new ones come, older ones are gone.</summary>
    public static FreeRuns Of(ItemGameEndLess row)
    {
        var latest = row.LevelUnlock.FindLastIndex(static level => level <= GameData.OnGetLevel());
        if (latest < 0)
        {
            return new("", 0, 0);
        }
        var key = "NumFree" + GameSetting.GetExactFormat(row.Hos) + GameSetting.GetExactFormat(row.LevelUnlock[latest]);
        return new(key, DataManager.GetDataModel().tableEndLess.GetInt(key, 0), row.NumFree.ElementAtOrDefault(latest));
    }
}
