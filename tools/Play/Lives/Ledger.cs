using System.Globalization;

namespace Lumaren.Play.Lives;

/// <summary>Hears what the game reports of the player's purse, and adds it up in coins at the shop's prices.</summary>
internal sealed class Ledger : IAnalytics
{
    private readonly Dictionary<string, double> _gains = [];

    public IReadOnlyDictionary<string, double> Gains => _gains;

    /// <summary>Hears at once what has come, from where, and how much of it.</summary>
    public Action<string, REWARD_TYPE, int> Gained { get; set; } = static (_, _, _) => { };

    /// <summary>Gems that were neither bought nor paid by ads.</summary>
    public int FreeGems { get; private set; }

    /// <summary>Coins that the shop gives for a gem.</summary>
    public static double CoinsOfGem => 1 / ProductValue.InGems(REWARD_TYPE.COIN, 1000) * 1000;

    /// <summary>What a reward is worth.</summary>
    public static double InCoins(REWARD_TYPE type, int quantity) => type == REWARD_TYPE.COIN ? quantity : ProductValue.InGems(type, quantity) * CoinsOfGem;

    public void Send(string eventName, IReadOnlyDictionary<string, string> parameters)
    {
        if (eventName is not ("CoinChange" or "GemChange" or "BoostChange") || int.Parse(parameters["ValueChange"], CultureInfo.InvariantCulture) is not (> 0 and var value))
        {
            return;
        }
        var reward = eventName switch
        {
            "CoinChange" => REWARD_TYPE.COIN,
            "GemChange" => REWARD_TYPE.GEM,
            _ when Enum.TryParse<BOOST_TYPE>(parameters["BoostName"], out var boost) => GameUtils.ConvertBoostTypeToRewardType(boost),
            _ => Enum.Parse<REWARD_TYPE>(parameters["BoostName"]),
        };
        var source = parameters["Type"] == "BOUGHT" ? "Bought"
            : eventName == "BoostChange" ? parameters["Detail"] : parameters["ChangeType"];
        Add(source, InCoins(reward, value));
        Gained(source, reward, value);
        if (reward == REWARD_TYPE.GEM && source != "Bought" && !IsForAds(source))
        {
            FreeGems += value;
        }
    }

    /// <summary>Something that the game does not report.</summary>
    public void Add(string source, double coins)
    {
        var place = $"{GameSetting.IDHospital} {source}";
        _gains[place] = _gains.GetValueOrDefault(place) + coins;
    }

    /// <summary>The game does not report lives.</summary>
    public void AddLives(string source, IEnumerable<GameRewardItem> gifts) => Add(source, gifts
        .Where(static gift => gift.type == (int)REWARD_TYPE.INFINITY_HEART).Sum(static gift => InCoins(REWARD_TYPE.INFINITY_HEART, gift.quantity)));

    public static bool IsForAds(string source) => source.Contains("Ads", StringComparison.OrdinalIgnoreCase);

    public Task<IReadOnlyDictionary<string, string>> GetRemoteConfig() => Task.FromResult<IReadOnlyDictionary<string, string>>(new Dictionary<string, string>());
}
