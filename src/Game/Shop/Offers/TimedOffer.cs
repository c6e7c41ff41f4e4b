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

    /// <summary>Whether its screen may open by itself now. Asking uses up the occasion.</summary>
    public required Func<bool> CanAutoShowPopup { get; init; }

    /// <summary>Seconds until it ends, negative without an end.</summary>
    public required Func<int> SecondsLeft { get; init; }

    /// <summary>Notes that it has been sold.</summary>
    public required Action SaveData { get; init; }

    /// <summary>What reports call the screen that sells it.</summary>
    public string Placement { get; init; } = Name;

    /// <summary>What the reports of the purse call it.</summary>
    public string ChangeType { get; init; } = Name;

    public string? Detail { get; init; }

    /// <summary>What it saves, like "-40%".</summary>
    public string Badge => StoreItemData.Saves(Item()?.Sale ?? 0);

    /// <summary>Whether it stands and has not opened by itself yet. Now it has.</summary>
    /// <param name="showed">Where the player's progress notes it.</param>
    public bool OpensOnce(string showed)
    {
        var store = DataManager.GetDataModel().iap;
        if (!CanShowButton() || store.GetInt(showed) != 0)
        {
            return false;
        }
        store.SetInt(showed, 1);
        return true;
    }

    /// <summary>The purchase of what a screen has shown. Whatever screen sells it, the offer is over then.</summary>
    public StorePurchase Sell(StoreItemData item, TYPE_POPUP typeShow) => new(item, Placement, ChangeType, Detail ?? "Buy_" + ChangeType) { TypeShow = typeShow, Bought = SaveData };
}
