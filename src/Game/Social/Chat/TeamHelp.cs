using System.Text.Json;

namespace Lumaren.Game;

/// <summary>
/// What the player pays and gets for helping. Coins move once, and only for help that the server has booked: its number lies in
/// the same save as the coins, so a game that was killed in between settles it at the next start.
/// </summary>
internal static class TeamHelp
{
    /// <summary>The server remembers a few days, in which nobody helps so often.</summary>
    private const int Remembered = 2000;

    /// <summary>Each server numbers them anew.</summary>
    private static string Key => ServerFiles.NameOf("settledHelps");

    private static DataSocial Store => DataManager.Instance.m_DataSocial;

    /// <param name="data">What the server has said when the line was opened.</param>
    public static void SettleAll(string data)
    {
        try
        {
            Json.Parse(data.Length == 0 ? "{}" : data, static all =>
            {
                foreach (var help in all["helped"]?.AsArray() ?? [])
                {
                    Settle((int)help!["request_id"]!, (MESSAGE_TYPE)(int)help["request_type"]!);
                }
            });
        }
        catch (JsonException wrong)
        {
            Log.Error("The player's help could not be read", wrong);
        }
    }

    public static void Settle(int request, MESSAGE_TYPE type)
    {
        var number = Words.Digits(request);
        var settled = Store.GetString(Key, "").Split(',', StringSplitOptions.RemoveEmptyEntries);
        if (settled.Contains(number))
        {
            return;
        }
        Store.SetString(Key, string.Join(',', settled.TakeLast(Remembered - 1).Append(number)));
        Pay(type);
    }

    private static void Pay(MESSAGE_TYPE type)
    {
        var table = GameConfigManager.Instance.tableSocial;
        if (type == MESSAGE_TYPE.HEART)
        {
            DataManager.Instance.AddWorldmapCoin(1, table.rewardHelpHeart, "HelpHeart", "Reward_HelpHeart", TYPE_ECONOMY.EARN, raiseEvents: true);
        }
        else
        {
            // Whoever has helped twice before the first coins went gives what is left.
            var purse = DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);
            purse.MinusCoin(Math.Clamp(purse.CurrentCoin, 0, table.helpCoinAmount), raiseEvents: true);
        }
    }
}
