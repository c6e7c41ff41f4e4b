namespace Lumaren.Game;

/// <summary>Three packs side by side, and one that holds them all. The player picks one; some levels later there is a new choice.</summary>
public static class PickOneOfferManager
{
    private const string WonLevels = "AutoShowPickOneLV";
    private const string Showed = "AutoShowPickOne";

    /// <summary>It opens by itself after so many won levels.</summary>
    private const int WinsToShow = 5;

    /// <summary>The marks of the packs that were bought, in their order.</summary>
    private static readonly string[] s_bought = ["BuyPickOne1", "BuyPickOne2", "BuyPickOne3", "BuyPickOneAll"];

    public static readonly OfferTime Time = new("TimePickOne");

    public static readonly TimedOffer Offer = new("PickOneOffer")
    {
        Title = "Product/PickOneOffer",
        Item = static () => GameConfigManager.Instance.tableStore.PickOne.FirstOrDefault(),
        Choice = static () => [.. Packs.Select(static pack => pack.Product)],
        CanShowButton = CanShowButton,
        CanAutoShowPopup = CanAutoShowPopup,
        SecondsLeft = static () => Time.SecondsLeft,
        SaveData = static item => SaveData(NumberOf(item)),
        Purchase = static item =>
        {
            var place = "PickOneOffer" + NumberOf(item);
            return new(item, place, place, place);
        },
    };

    /// <summary>The player's level when a pack was bought or the offer ended.</summary>
    public static int LevelBuyPickOne
    {
        get => Store.GetInt("LvBuyPickOne", 0);
        set => Store.SetInt("LvBuyPickOne", value);
    }

    private static DataIAP Store => DataManager.GetDataModel().iap;

    private static List<ItemPickOneOffer> Packs => GameConfigManager.Instance.tableRewardPickOneOffer.datas;

    private static TableGameConfig Config => GameConfigManager.Instance.tableGameConfig;

    /// <summary>The player has not gone on far enough since the last time.</summary>
    private static bool IsPause => GameData.OnGetLevel() < LevelBuyPickOne + Config.TimeShowPickOneAgain;

    /// <summary>Whether it stands. The first who asks begins it.</summary>
    public static bool CanShowButton()
    {
        if (Packs.Count < s_bought.Length || Offer.Item() is null || !GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_PickOneOffer))
        {
            return false;
        }
        var isBought = s_bought.Any(static mark => Store.GetInt(mark) == 1);
        if (!isBought && Time.IsRunning)
        {
            return true;
        }
        if (isBought || Time.IsSet)
        {
            if (!isBought && (!Time.IsDate || EndsHere()) || IsPause)
            {
                return false;
            }
            Clear();
        }
        Time.Start(Config.TimeShowPickOne);
        // Should the piggy bank count levels when it ends, its own pause lasts from here on.
        LevelBuyPickOne = GameData.OnGetLevel();
        return true;
    }

    /// <summary>It opens by itself once a day, and after some won levels.</summary>
    public static bool CanAutoShowPopup()
    {
        if (!CanShowButton())
        {
            return false;
        }
        if (Store.GetInt(WonLevels) >= WinsToShow)
        {
            Store.SetInt(WonLevels, 0);
            return true;
        }
        return Offer.OpensOnce(Showed);
    }

    public static void LevelWon()
    {
        if (CanShowButton())
        {
            Store.SetInt(WonLevels, Store.GetInt(WonLevels) + 1);
        }
    }

    /// <summary>A pack has been sold, from 1 to 4. Whoever has made his choice is left alone for this visit to the map.</summary>
    public static void SaveData(int idPack)
    {
        Store.SetInt(s_bought[idPack - 1], 1);
        // The piggy bank may have counted from an earlier level.
        GameSetting.CheckLevel = 0;
        EndsHere();
        MapController.Instance?.BeQuiet();
    }

    /// <summary>With a new day the offer may begin anew, once the player has gone on some levels.</summary>
    public static void ResetData()
    {
        Store.SetInt(Showed, 0);
        if (!IsPause && !Time.IsRunning && !(Time.IsDate && EndsHere()))
        {
            Clear();
        }
    }

    /// <summary>The levels until the next one are counted from here, unless they are counted already.</summary>
    private static bool EndsHere()
    {
        if (GameSetting.CheckLevel != 0)
        {
            return false;
        }
        GameSetting.CheckLevel = 1;
        LevelBuyPickOne = GameData.OnGetLevel();
        return true;
    }

    private static void Clear()
    {
        GameSetting.CheckLevel = 0;
        Time.Clear();
        foreach (var mark in (ReadOnlySpan<string>)[WonLevels, Showed, .. s_bought])
        {
            Store.SetInt(mark, 0);
        }
    }

    /// <summary>The shop sells all of them together under a name of its own.</summary>
    private static int NumberOf(StoreItemData item) => Packs.FindIndex(pack => pack.BundlePack == item.Bundle) is >= 0 and var place ? place + 1 : s_bought.Length;
}
