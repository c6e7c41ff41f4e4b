using System.Globalization;

namespace Lumaren.Game;

/// <summary>What whoever helps has to know of a player.</summary>
/// <param name="Id">The number of his account.</param>
/// <param name="Name">How he calls himself.</param>
/// <param name="Tag">Whether he has bought anything.</param>
/// <param name="Details">The game and the device, by name.</param>
public sealed record SupportUser(string Id, string Name, string Tag, IReadOnlyDictionary<string, string> Details)
{
    private const float Generous = 32;

    public static SupportUser Now
    {
        get
        {
            var (purse, id) = (DataManager.GetDataModel().currency, Words.Digits(DataLoginUtils.SyncUserId));
            return new(id, DataLoginUtils.SyncFullName, TagOf(purse), new Dictionary<string, string>
            {
                ["user_id"] = id,
                ["device_id"] = DataLoginUtils.GetDeviceID(),
                ["os"] = Environment.OSVersion.Platform.ToString(),
                ["device_name"] = Environment.MachineName,
                ["version"] = GameVersion.Text,
                ["gem"] = purse.CurrentGem.ToString(CultureInfo.InvariantCulture),
                ["money_spent"] = purse.TotalPurchases.ToString(CultureInfo.InvariantCulture),
                ["buy_inapp"] = purse.TotalBuyIAP.ToString(CultureInfo.InvariantCulture),
            });
        }
    }

    private static string TagOf(DataCurrency purse) => purse.TotalPurchases >= Generous ? "VIP_USER" : purse.TotalBuyIAP > 0 ? "PURCHASER" : "FREE";
}
