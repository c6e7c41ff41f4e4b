namespace Lumaren.Game;

/// <summary>Tells the server what has come and gone of a currency.</summary>
public sealed class APISaveEconomy : APIBase
{
    private readonly bool _isCoins;

    /// <param name="isCoins">Coins, or else gems.</param>
    /// <param name="level">The level that was played last.</param>
    /// <param name="location">Where it came from or went.</param>
    /// <param name="type">In which way.</param>
    /// <param name="value">How much; below zero when it was spent.</param>
    public APISaveEconomy(bool isCoins, int level, string location, TYPE_ECONOMY type, int value)
    {
        _isCoins = isCoins;
        AddField("levels", Words.Digits(level));
        AddField("location", location);
        Add("earned", type is TYPE_ECONOMY.EARN or TYPE_ECONOMY.ADS);
        Add("bought", type == TYPE_ECONOMY.BOUGHT);
        if (isCoins)
        {
            Add("bought_gem", type == TYPE_ECONOMY.BOUGHTGEM);
        }
        Add("spent", type == TYPE_ECONOMY.SPENT);
        Add("balance", type == TYPE_ECONOMY.BALANCE);

        void Add(string field, bool isIt) => AddField(field, Words.Digits(isIt ? value : 0));
    }

    public override string protocol => _isCoins ? "save-coins-new" : "save-gems-new";
}
