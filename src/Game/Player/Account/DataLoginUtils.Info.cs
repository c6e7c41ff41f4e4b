/*
 * Writes as JSON what a login tells of device and progress: APILoginByDevice sends only the client
 * data, APILoginByFacebook the basic data too.
 */
using System.Runtime.InteropServices;

namespace Lumaren.Game;

// What the server is told of the device, and of the progress on it.
public static partial class DataLoginUtils
{
    public static string DeviceName => GameUtils.RemoveEmoji(Environment.MachineName);

    /// <summary>
    /// The country is never empty here, since PlayerCountry gives "United States" while none is
    /// stored.
    /// </summary>
    public static string ClientDataToJson() => Json.Write(new Dictionary<string, string>
    {
        ["language"] = Words.Language,
        ["os"] = RuntimeInformation.OSDescription,
        ["onesignal_token"] = Preferences.GetText("onesignal_token"),
        ["onesignal_user_id"] = Preferences.GetText("onesignal_user_id"),
        ["device_name"] = DeviceName,
        ["app_version"] = GameVersion.Text,
        ["country"] = PlayerCountry,
        ["city"] = "",
        ["time_zone"] = "",
        ["offset"] = "",
    });

    public static string BasicDataToJson()
    {
        var info = new Dictionary<string, object>
        {
            ["player_gem"] = DataManager.GetDataModel().currency.CurrentGem,
            ["last_time_sync"] = SyncLastTime,
        };
        // Maps count from 1 and the newest is included: if it is 2, the keys are coin_map1 and
        // coin_map2.
        for (var map = 1; map <= DataManager.Instance.GetNewestMap(); map++)
        {
            info["coin_map" + map] = DataManager.Instance.GetWorldmapCoin(map);
        }
        return Json.Write(info);
    }
}
