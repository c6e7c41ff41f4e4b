/*
 * Sums up the progress on the device and the one in the server's copy in the same form, so that a
 * player can compare them before he keeps one. The local summary comes from the live stores, the
 * other from the copy's text alone, which leaves the stores untouched. Parts of the copy that
 * raise a JsonException count as empty.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lumaren.Game;

// How far the player has come here, and how far on the server.
public static partial class DataSyncUtils
{
    public static StorageData GetLocalStorageData()
    {
        var map = DataManager.Instance.GetNewestMap();
        var world = DataManager.Instance.GetDataWorldmap(map);
        return Summary(world, map, DataManager.GetDataModel().currency.CurrentGem, DataLoginUtils.DeviceName, LastDeed.Date);
    }

    /// <param name="copy">The server's copy.</param>
    /// <param name="about">What the server says of it.</param>
    public static StorageData GetServerStorageData(string copy, JsonObject? about)
    {
        // They only read: asked for what is not there, a store would write.
        var (gems, world) = (MapIn(copy, "currency_i"), MapIn(copy, "world1_i"));
        // The floors matter for a copy without "world1_i": level 0 becomes 1, and so does hospital
        // 0. Unless "is_deed" reads "1", the copy counts as an arrival, and ConfirmLogin then
        // shows the present time for the local side.
        return new StorageData
        {
            playerName = TextIn(TextIn(copy, "common_s"), "player_name"),
            deviceName = TextIn(about?["other_info"]?.ToString(), "device_name"),
            lastTimeSync = about?["last_time_sync"]?.ToString() ?? "",
            isArrival = about?["is_deed"]?.ToString() is not "1",
            playerGem = gems.GetValueOrDefault("player_gem"),
            mapId = 1,
            levelId = Math.Max(1, world.GetValueOrDefault("level")),
            coins = world.GetValueOrDefault("map_coin"),
            countUpgrade = world.GetValueOrDefault("CountUpgrade"),
            NewestHos = Math.Clamp(world.GetValueOrDefault("HospitalUnlocked"), 1, GameConstan.totalHos),
        };
    }

    private static StorageData Summary(DataWorldmap world, int map, int gems, string device, string time) => new()
    {
        playerName = PlayerProfile.Name,
        deviceName = device,
        lastTimeSync = time,
        playerGem = gems,
        mapId = map,
        levelId = world.Level,
        coins = world.CurrentCoin,
        countUpgrade = world.CountUpgrade,
        NewestHos = world.HospitalUnlocked,
    };

    private static Dictionary<string, int> MapIn(string copy, string category)
    {
        try
        {
            return Json.Read<Dictionary<string, int>>(TextIn(copy, category));
        }
        catch (JsonException)
        {
            // Lookups in an empty map give 0, so an unreadable "currency_i" shows 0 gems.
            return [];
        }
    }

    /// <summary>
    /// A category is JSON kept as text inside JSON. ToString gives a string without its quotes, so
    /// the result can be parsed again, as for "common_s" and then "player_name".
    /// </summary>
    private static string TextIn(string? json, string name)
    {
        try
        {
            return Json.Parse(json, all => all[name]?.ToString() ?? "");
        }
        catch (JsonException)
        {
            return "";
        }
    }
}
