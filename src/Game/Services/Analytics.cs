using System.Globalization;

namespace Lumaren.Game;

/// <summary>Reports of the game's economy. Without a service they go nowhere; a report never fails towards its caller.</summary>
public static partial class Analytics
{
    public static IAnalytics? Service { get; set; }

    /// <summary>What the service has set for this player, by name; nothing without a service.</summary>
    public static Task<IReadOnlyDictionary<string, string>> GetRemoteConfig() =>
        Service?.GetRemoteConfig() ?? Task.FromResult<IReadOnlyDictionary<string, string>>(new Dictionary<string, string>());

    /// <summary>Something that has no report of its own: steps of the start, buttons.</summary>
    public static void CustomEventTracking(string eventName, params ReadOnlySpan<(string Name, string Value)> parameters) =>
        Send(eventName, parameters);

    /// <summary>Something was gained.</summary>
    public static void TrackEarnSource(string sourceType, string sourceId, string itemId, int value) =>
        Send("earn_resource", ("source_type", sourceType), ("source_id", sourceId), ("item_id", itemId), ("value", Text(value)));

    /// <summary>Something was spent.</summary>
    public static void TrackSpentSource(string source, string sourceId, string itemId, int value) =>
        Send("spent_resource", ("source", source), ("source_id", sourceId), ("item_id", itemId), ("value", Text(value)));

    public static void TrackCoinChange(string changeType, TYPE_ECONOMY type, string detail, int value)
    {
        TrackEconomy(isCoins: true, GameSetting.Num_Levels, value, type, changeType);
        TrackChange("CoinChange", changeType, type, detail, value);
    }

    public static void TrackGemChange(string changeType, TYPE_ECONOMY type, string detail, int value)
    {
        if (value != 0)
        {
            TrackChange("GemChange", changeType, type, detail, value);
            TrackEconomy(isCoins: false, GameSetting.Num_Levels, value, type, changeType);
        }
    }

    public static void TrackBoostChange(string changeType, string detail, TYPE_ECONOMY type, string boostName, int value) =>
        Send("BoostChange", ("ChangeType", changeType), ("Detail", detail), ("Type", type.ToString()),
            ("BoostName", boostName), ("ValueChange", Text(value)));

    public static void TrackTypeDatabase(string name, int type) => Send("TypeDatabase", (name, Text(type)));

    /// <summary>Something was bought for the wardrobe, or put on.</summary>
    public static void TrackFashion(params ReadOnlySpan<(string Name, string Value)> parameters) => Send("Fashion", parameters);

    /// <summary>Something happened to the patient who came as this one in the level.</summary>
    public static void TrackPatient(string eventName, int index, params ReadOnlySpan<(string Name, string Value)> more) =>
        Send(eventName, [("Cus_Index", Text(index)), .. more]);

    public static void TrackShowPopup(string popupName, GROUP_POPUP group) =>
        Send("ShowPopup", ("PopupName", popupName), ("Group", group.ToString()));

    /// <summary>A screen that sells for money has opened.</summary>
    public static void TrackOfferShown(string popup, TYPE_POPUP type, string location) =>
        Send("IAPPopupShow", ("Popup", popup), ("Type", type.ToString()), ("Location", location));

    /// <summary>A question to the server: that it was asked, and how it went.</summary>
    public static void TrackConnectServer(string nameEvent, State_ConnectServer state) => Send(nameEvent, ("State", state.ToString()));

    private static void TrackChange(string eventName, string changeType, TYPE_ECONOMY type, string detail, int value)
    {
        if (value != 0)
        {
            Send(eventName, ("ChangeType", changeType), ("Type", type.ToString()), ("Detail", detail), ("ValueChange", Text(value)));
        }
    }

    private static void Send(string eventName, params ReadOnlySpan<(string Name, string Value)> parameters)
    {
        if (Service is not { } service)
        {
            return;
        }
        try
        {
            var all = new Dictionary<string, string>
            {
                ["Level"] = Text(GameData.OnGetLevel()),
                ["Gym_Id"] = Text(GameSetting.IDHospital),
                ["WorldMap"] = Text(GameSetting.IDWorldMap),
            };
            foreach (var (name, value) in parameters)
            {
                all[name] = value;
            }
            service.Send(eventName, all);
        }
        catch (Exception failure)
        {
            Log.Error($"The report {eventName} was not sent", failure);
        }
    }

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
