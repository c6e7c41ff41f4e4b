using System.Text.Json;

namespace Lumaren.Game;

// What comes from the server takes the place of the progress that is here: all of it, or nothing. What never was on the server
// stays with the device.
public static partial class DataSyncUtils
{
    /// <summary>How the player likes the game on this device. It stays whoever plays.</summary>
    private static readonly string[] s_habits = ["Language", "Open_Notification", "Open_Avatar", "CurrentVersion", "SyncMemory", "SyncServer"];

    /// <summary>Restores a copy.</summary>
    /// <returns>False if it could not be read whole; nothing has changed then.</returns>
    public static bool SaveData(string copy)
    {
        Dictionary<string, string> texts;
        try
        {
            texts = Json.Parse(copy, static all => all.AsObject()
                .Select(static each => (each.Key, Text: each.Value!.GetValue<string>()))
                .Where(static each => each.Key.Length > 0 && each.Text.Length > 0)
                .ToDictionary(static each => each.Key, static each => Convert(each.Key, each.Text)));
        }
        catch (JsonException damage)
        {
            Log.Error("The server's copy cannot be read, and what is here stays", damage);
            return false;
        }
        foreach (var (category, _) in Progress())
        {
            KeptText.Clear(category);
        }
        foreach (var (key, text) in texts)
        {
            Preferences.SetText(key, text);
        }
        ReloadGameDatas();
        return true;
    }

    /// <summary>Deletes everything that players do. What belongs to the device stays.</summary>
    public static void DeleteAllKeyWithIgnore()
    {
        var kept = dictIgnoredKey.Keys.Concat(s_habits).Where(Preferences.Has).Concat(Preferences.Keys.Where(ServerFiles.IsFromElsewhere))
            .Select(static key => (key, Preferences.GetText(key))).ToList();
        Preferences.DeleteAll();
        foreach (var (key, value) in kept)
        {
            Preferences.SetText(key, value);
        }
    }

    /// <summary>Reads the progress anew. What was seen and waited in the former one is forgotten.</summary>
    public static void ReloadGameDatas()
    {
        DataManager.GetDataModel().LoadAllDatas();
        PiggyBankManager.GemCurrent = -1;
        AchievementManager.Waiting.Clear();
        EventWeekLyManager.Forget();
        EventRacingManager.Event.Changed!();
        EventEmergencyRushManager.Event.Changed!();
    }

    /// <summary>Copies hold some records shorter than the stores do. Single values are read as their store will read them.</summary>
    private static string Convert(string key, string text)
    {
        if (key == "achievement")
        {
            return Json.Write(Records(text, numbers: 4, static n => new ModelAchievementData { ID = n[0], Score = n[1], Level = n[2], RecommentState = n[3] }));
        }
        if (key.StartsWith("decorate_", StringComparison.Ordinal))
        {
            return Json.Write(Records(text, numbers: 3, static n => new ModelDecorateData(n[0], n[1], n[2])));
        }
        _ = key[^Math.Min(2, key.Length)..] switch
        {
            "_i" => Json.Read<Dictionary<string, int>>(text).Count,
            "_f" => Json.Read<Dictionary<string, float>>(text).Count,
            "_s" => Json.Read<Dictionary<string, string?>>(text).Count,
            _ => Json.Parse(text, static all => all.AsObject().Count),
        };
        return text;
    }

    /// <summary>The same for <see cref="DataUpgrade"/>, whose records no copy holds yet.</summary>
    public static string GetUpgradeNewDataJson(string text) =>
        Json.Write(Records(text, numbers: 4, static n => new ModelUpgradeData(n[0], n[1], n[2], n[3])));

    /// <summary>Records that are too short are left out.</summary>
    private static Dictionary<int, T> Records<T>(string text, int numbers, Func<int[], T> make)
    {
        var records = new Dictionary<int, T>();
        foreach (var (id, entry) in Json.Read<Dictionary<int, JsonElement>>(text))
        {
            if (entry.ValueKind == JsonValueKind.Object)
            {
                records[id] = Json.Read<T>(entry.GetRawText());
            }
            else if (Json.Read<int[]>(entry.GetRawText()) is var values && values.Length >= numbers)
            {
                records[id] = make(values);
            }
        }
        return records;
    }
}
