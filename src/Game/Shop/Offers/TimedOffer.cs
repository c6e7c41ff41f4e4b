namespace Lumaren.Game;

/// <summary>
/// A pack that is sold for some time only. Its manager has the rules; here the map, the shop and all other screens learn the
/// same of every offer: whether it stands, what is in it, how long it lasts, and how it is sold. Whoever asks has only looked.
/// </summary>
/// <param name="Name">What code and reports call it. The scene in which it stands, in content/pictures/scenes, has this name too.</param>
public sealed record TimedOffer(string Name)
{
    /// <summary>The term of its name, which most of them share with their pack.</summary>
    public string Title { get => field ?? Item()?.Title ?? ""; init; }

    /// <summary>What the shop sells of it now. A shop that has lost its row has no such offer.</summary>
    public required Func<StoreItemData?> Item { get; init; }

    /// <summary>The packs on its own screen, if there may be several.</summary>
    public Func<IReadOnlyList<StoreItemData>>? Choice { get; init; }

    /// <summary>What its screen shows in place of packs, if anything. It hears how to close the screen.</summary>
    public Func<Action, Box?>? Instead { get; init; }

    /// <summary>Whether it stands. Asking may begin it.</summary>
    public required Func<bool> CanShowButton { get; init => field = DataSyncUtils.Looking(value); }

    /// <summary>Whether its screen may open by itself now. Asking uses up the occasion.</summary>
    public required Func<bool> CanAutoShowPopup { get; init => field = DataSyncUtils.Looking(value); }

    /// <summary>Seconds until it ends, negative when it is over or never ends.</summary>
    public required Func<int> SecondsLeft { get; init; }

    /// <summary>It ends some time, and screens say when.</summary>
    public Func<bool> HasEnd { get; init; } = static () => true;

    /// <summary>What it belongs to, if that runs for some days.</summary>
    public LiveEvent? Event { get; init; }

    /// <summary>Its screen closes as it ends. The others stay and say that it is over: whoever was about to buy still can, but no price calls for it.</summary>
    public bool ClosesAtEnd { get; init; }

    /// <summary>Whoever has looked at it and closed it is offered free gems for an ad.</summary>
    public bool AdLeadsOn { get; init; } = true;

    /// <summary>Its screen opens.</summary>
    public Action? Opening { get; init; }

    /// <summary>Notes that one of its packs has been sold.</summary>
    public required Action<StoreItemData> SaveData { private get; init; }

    /// <summary>What reports call the purchase.</summary>
    public Func<StoreItemData, StorePurchase> Purchase { get; init; } = item => new(item, Name, Name, "Buy_" + Name);

    /// <summary>The packs on its own screen.</summary>
    public IReadOnlyList<StoreItemData> Packs => Choice?.Invoke() ?? (Item() is { } item ? [item] : []);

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

    /// <summary>The purchase of what a screen has shown. Whatever screen sells it, the offer hears of it.</summary>
    /// <param name="item">What is sold.</param>
    /// <param name="typeShow">Whether the player has opened the screen.</param>
    /// <param name="bought">What the screen itself does then.</param>
    public StorePurchase Sell(StoreItemData item, TYPE_POPUP typeShow, Action? bought = null) =>
        NotedBy(Purchase(item) with { TypeShow = typeShow, Bought = bought });

    /// <summary>The same for a purchase that the reports know by another name.</summary>
    public StorePurchase NotedBy(StorePurchase purchase) => purchase with
    {
        Bought = () =>
        {
            SaveData(purchase.Item);
            purchase.Bought?.Invoke();
        },
    };
}
