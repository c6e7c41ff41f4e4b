namespace Lumaren.Game;

/// <summary>
/// The great deals, for players who have never bought anything: three steps one after the other, each with packs of its own, and
/// a break after the last one.
/// </summary>
public static class GreatDealsManager
{
    /// <summary>Noted when one of the first packs without ads was bought: its owner sees the last step.</summary>
    internal const string HasQuiet = "NoAdsPackageNo_ads";

    private const string IDPack = "IDPackGreatDeal";
    private const string ShowLost = "GreatDeals_showLost";

    /// <summary>Whether the player has come to them by the map's button.</summary>
    private const string Visited = "IconNoticeGreatDeals";

    /// <summary>From this level on a lost one may call them.</summary>
    private const int FirstLost = 5;

    private static readonly OfferTime[] s_times = [new("GreatDeals_time"), new("GreatDeals_time2"), new("GreatDeals_time3")];

    /// <summary>From then on they may begin anew.</summary>
    public static readonly OfferTime TimeResetGreatDeal = new("TimeResetGreatDeal");

    public static readonly TimedOffer Offer = new("GreatDeals")
    {
        Title = "Product/GreatDeals",
        Item = static () => Row is { TypeUI: not 0 } row && Find(row.IDPackShop) is { } item ? item : data,
        Choice = Packs,
        CanShowButton = CanShowButton,
        CanAutoShowPopup = CanAutoShowPopup,
        SecondsLeft = GetTimeCountDown,
        HasEnd = static () => GameSetting._typeUser != TYPE_USER.IAA,
        Opening = SkipForQuiet,
        SaveData = static _ => SaveData(),
        Purchase = static item => new(item, "GreatDeals", "GreatDeal", "Buy_GreatDeals_" + item.Bundle),
    };

    /// <summary>Won levels since they last opened by themselves.</summary>
    public static int CountLevelShowBigSale
    {
        get => Preferences.GetInt("CountLevelShowBigSale");
        set => Preferences.SetInt("CountLevelShowBigSale", value);
    }

    /// <summary>The main pack of the step; nothing before the first one.</summary>
    public static StoreItemData? data => Row is { } row ? Find(row.IDPackDefault) ?? Products.ElementAtOrDefault(Step - 1) ?? Products[0] : null;

    /// <summary>The step that was reached last, from 1 on.</summary>
    private static int Step
    {
        get => Store.GetInt(IDPack);
        set => Store.SetInt(IDPack, value);
    }

    private static DataIAP Store => DataManager.GetDataModel().iap;

    private static TableGameConfig Config => GameConfigManager.Instance.tableGameConfig;

    private static List<StoreItemData> Products => GameConfigManager.Instance.tableStore.GreatDeals;

    private static TableGreatDealsItem? Row => Products.Count > 0 ? GameConfigManager.Instance.tableGreatDealsABTest.datas.ElementAtOrDefault(Step - 1) : null;

    /// <summary>Whether they stand. The first who asks begins the next step, however long the player was away.</summary>
    public static bool CanShowButton()
    {
        var isFor = DataManager.GetDataModel().currency.TotalBuyIAP == 0 && GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_GreatDeal);
        return isFor && Products.Count > 0 && GameConfigManager.Instance.tableGreatDealsABTest.datas.Count >= s_times.Length && FindStep();
    }

    /// <summary>They open by themselves on the first visit after each start of the game, after the first lost level of a day, and after some won ones.</summary>
    public static bool CanAutoShowPopup()
    {
        if (!CanShowButton())
        {
            return false;
        }
        if (!GameSetting.FirstTimeShowGreatDeal)
        {
            return GameSetting.FirstTimeShowGreatDeal = true;
        }
        if (GameSetting.canShowGreatDeal)
        {
            GameSetting.canShowGreatDeal = false;
            Store.SetInt(ShowLost, 1);
            return true;
        }
        if (!GameSetting.canAutoShowBigSale || CountLevelShowBigSale < Config.LevelShowBigSale)
        {
            return false;
        }
        CountLevelShowBigSale = 0;
        return true;
    }

    /// <summary>They may introduce themselves, on the first visit after a start of the game.</summary>
    public static bool FirstShow() => !GameSetting.FirstTimeShowGreatDeal && CanAutoShowPopup();

    /// <summary>A level is won. Only the first one after a start of the game or a lesson counts.</summary>
    public static void LevelWon()
    {
        if (CanShowButton() && !GameSetting.canAutoShowBigSale)
        {
            GameSetting.canAutoShowBigSale = true;
            CountLevelShowBigSale++;
        }
    }

    public static void LevelLost() =>
        GameSetting.canShowGreatDeal |= Store.GetInt(ShowLost) == 0 && CanShowButton() && GameData.OnGetLevel() >= FirstLost;

    /// <summary>Seconds until the step ends. For players who live on ads it never does.</summary>
    public static int GetTimeCountDown() => GameSetting._typeUser == TYPE_USER.IAA ? -1 : s_times.ElementAtOrDefault(Step - 1)?.SecondsLeft ?? -1;

    /// <summary>The most that a pack of the step saves, in per cent.</summary>
    public static int GetSaleMax() => Row is { TypeUI: 0 } ? data!.Sale : Packs().Select(static item => item.Sale).DefaultIfEmpty(0).Max();

    /// <summary>A pack has been sold, which ends them for good.</summary>
    public static void SaveData()
    {
        Store.SetInt(Step > 1 ? "GreatDeals_purchased_" + Step : "GreatDeals_purchased", 1);
        s_times[0].Clear();
    }

    /// <summary>The player has opened them by the map's button.</summary>
    public static void Visit()
    {
        DataSyncUtils.ByItself(static () => Store.SetInt(Visited, 1));
        Deeds.OfferSeen();
    }

    /// <summary>With a new day they may begin again, once their break is over.</summary>
    public static void ResetData()
    {
        Store.SetInt(ShowLost, 0);
        Store.SetInt("GreatDeals_showWin", 0);
        if (!TimeResetGreatDeal.IsSet || TimeResetGreatDeal.IsRunning)
        {
            return;
        }
        Store.SetInt("GreatDeals_showed", 0);
        Store.SetInt(Visited, 0);
        TimeResetGreatDeal.Clear();
        foreach (var time in s_times)
        {
            time.Clear();
        }
    }

    /// <summary>Its packs: the main one in the first place, or those that the table names.</summary>
    private static List<StoreItemData> Packs() => Row is { } row && data is { } main
        ? [.. new[] { row.TypeUI == 0 ? main.ID : row.IDPack1, row.IDPack2, row.IDPack3 }.Where(static id => id != 0).Select(id => Find(id) ?? Products.ElementAtOrDefault(1) ?? main)]
        : [];

    private static StoreItemData? Find(int id) => Products.Find(item => item.ID == id);

    private static void SkipForQuiet()
    {
        if (Store.GetInt(HasQuiet) == 1)
        {
            Step = s_times.Length;
        }
    }

    private static bool FindStep()
    {
        if (GameSetting._typeUser == TYPE_USER.IAA)
        {
            Step = 1;
            return true;
        }
        for (var step = s_times.Length; step > 0; step--)
        {
            if (s_times[step - 1].IsRunning)
            {
                Step = step;
                return true;
            }
            if (step < s_times.Length && s_times[step - 1].IsOver && !s_times[step].IsSet)
            {
                return Begin(step + 1);
            }
        }
        return !s_times[0].IsSet && Begin(1);
    }

    private static bool Begin(int step)
    {
        Step = step;
        s_times[step - 1].Start(data!.Time);
        if (step == s_times.Length)
        {
            TimeResetGreatDeal.Start(Amount.Plus(data!.Time, Config.TimeReActive_BigSale));
        }
        return true;
    }
}
