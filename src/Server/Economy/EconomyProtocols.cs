/*
 * Offers one call for gems and one for coins, and passes the numbers of each to the economy as a
 * single Change.
 */
using Lumaren.Server.Protocols;

namespace Lumaren.Server.Economy;

/// <summary>How the server hears of what players earn and spend.</summary>
internal sealed class EconomyProtocols(IEconomy economy)
{
    public IEnumerable<Protocol> All =>
    [
        new("save-gems-new", ["levels", "location", "earned", "bought", "spent", "balance"], call => Add(call, "gems")),
        new("save-coins-new", ["levels", "location", "earned", "bought", "bought_gem", "spent", "balance"], call => Add(call, "coins")),
    ];

    /// <summary>
    /// The account comes from the call itself, not from a field. Only the currency is fixed by the
    /// protocol.
    /// </summary>
    private Answer Add(Call call, string currency)
    {
        economy.Add(call.Account, currency, new(
            call.Number("earned"), call.Number("bought"), call.Number("bought_gem"), call.Number("spent"), call.Number("balance")));
        return Answer.Yes();
    }
}
