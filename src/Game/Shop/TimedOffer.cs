namespace Lumaren.Game;

/// <summary>
/// A pack that is sold for some time only. Its manager has the rules; here the map, the shop and all other screens learn the
/// same of every offer: whether it stands, what is in it, how long it lasts, and how it is sold.
/// </summary>
/// <param name="Name">What code and reports call it.</param>
public sealed record TimedOffer(string Name)
{
    /// <summary>What it sells now. A shop that has lost its row has no such offer.</summary>
    public required Func<StoreItemData?> Item { get; init; }

    /// <summary>Whether it stands. Asking may begin it.</summary>
    public required Func<bool> CanShowButton { get; init; }

    /// <summary>Seconds until it ends, negative without an end.</summary>
    public required Func<int> SecondsLeft { get; init; }

    /// <summary>Notes that it has been sold.</summary>
    public required Action SaveData { get; init; }

    /// <summary>What the reports of the purse call it.</summary>
    public string ChangeType { get; init; } = Name;

    /// <summary>What the map writes on its button, like "-40%".</summary>
    public string Badge => Item() is { Sale: > 0 and var sale } ? $"-{sale}%" : "";

    /// <summary>Sells it. Whatever screen does so, the offer is over then.</summary>
    /// <param name="item">What is sold, as the screen has shown it.</param>
    /// <param name="typeShow">Whether the player has opened that screen.</param>
    /// <param name="closed">Called when the player has seen what he got.</param>
    public StorePurchase Sell(StoreItemData item, TYPE_POPUP typeShow, Action? closed = null) =>
        new(item, Name, ChangeType, "Buy_" + ChangeType) { TypeShow = typeShow, Bought = SaveData, Closed = closed };
}
