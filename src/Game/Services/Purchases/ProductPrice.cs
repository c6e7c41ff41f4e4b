using System.Globalization;

namespace Lumaren.Game;

/// <summary>What a product costs.</summary>
/// <param name="Amount">In its currency.</param>
/// <param name="Currency">The code of that, like "EUR"; none for play money.</param>
public sealed record ProductPrice(decimal Amount, string? Currency = null)
{
    /// <summary>The sign of the currency, or its code if it has none.</summary>
    public string Sign => Currency is null ? "" : IAPController.GetCurrencySymbol(Currency);

    /// <summary>Whole prices have at least two figures, others two behind the point: "₫05", "$1.99".</summary>
    public string Text => Currency is null ? Words.Number((long)Amount)
        : Sign + Amount.ToString(Amount == decimal.Truncate(Amount) ? "0,0" : "#,##0.00", CultureInfo.InvariantCulture);
}
