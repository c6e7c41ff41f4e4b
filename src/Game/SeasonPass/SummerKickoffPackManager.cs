namespace Lumaren.Game;

/// <summary>June's two packs, the second after the first. Whoever has both gets a whole outfit as a gift.</summary>
public static class SummerKickoffPackManager
{
    private const int June = 6;

    public static readonly TimedOffer Offer = new("SummerKickoffPack")
    {
        Title = "Product/HelloSummer",
        Item = static () => Packs.FirstOrDefault(),
        Choice = static () => Packs,
        Instead = static close => new SummerPacks(close),
        CanShowButton = CanShowButton,
        CanAutoShowPopup = static () => false,
        Event = SeasonPassManager.Event,
        SecondsLeft = static () => SeasonPassManager.Event.SecondsLeft,
        // It stands beside the outfit.
        HasEnd = static () => false,
        AdLeadsOn = false,
        SaveData = static item => Store.SetInt(MarkOf(Packs.IndexOf(item)), 1),
    };

    public static List<StoreItemData> Packs => GameConfigManager.Instance.tableStore.HelloSummer;

    /// <summary>The parts of the outfit that comes on top.</summary>
    public static List<GameRewardItem> Outfit =>
    [
        .. (GameConfigManager.Instance.tableFashionConfigReward.GetValueOrDefault(SeasonPassManager.data.RewardSkin)?.List_id ?? [])
            .Take(FashionKind.All.Count).Select(static (part, kind) => GameRewardItem.CreateNew(REWARD_TYPE.HEAD + kind, part, kind)),
    ];

    /// <summary>Both packs are bought, and the outfit waits.</summary>
    public static bool CanClaimOutfit => IsBought(0) && IsBought(1) && !HasOutfit;

    private static DataIAP Store => DataManager.GetDataModel().iap;

    private static bool HasOutfit => Outfit.All(static part => DataManager.GetDataModel().fashion.GetFashionData(part.quantity, part.idPartFashion + 1).Unlock == 1);

    /// <summary>They stand on the map all June, until the player has the outfit.</summary>
    public static bool CanShowButton() =>
        SeasonPassManager.CanShowButton() && SeasonPassManager.IDBundle == June && Packs.Count >= 2 && !HasOutfit;

    /// <summary>This season's pack is sold.</summary>
    public static bool IsBought(int pack) => Store.GetInt(MarkOf(pack)) == 1;

    /// <summary>Hands over the outfit, once.</summary>
    public static List<GameRewardItem> TakeOutfit()
    {
        var outfit = CanClaimOutfit ? Outfit : [];
        GameUtils.SaveListGameRewardItem(outfit, "SummerKickoffPack", TYPE_ECONOMY.EARN, "Free_SummerKickoffPack", raiseEvents: false);
        return outfit;
    }

    private static string MarkOf(int pack) => $"{Words.Digits(SeasonPassManager.ID)}SKP_purchased{Words.Digits(pack + 1)}";
}
