using System.Globalization;

namespace Lumaren.Game;

/// <summary>
/// The piggy bank: wins fill it with gems, which are had by breaking it. A full one waits for some days; after that, and after it
/// was broken, the next one comes some levels later.
/// </summary>
public static class PiggyBankManager
{
    private const string Purchased = "PiggyBank_purchased";
    private const string Source = "PiggyBank";

    /// <summary>How long a full one waits.</summary>
    public static readonly OfferTime Time = new("PiggyBank_time");

    /// <summary>The last win has brought it so far that it shows itself.</summary>
    private static bool autoShow;

    /// <summary>The gems that the player has seen in it; none seen yet are -1.</summary>
    public static int GemCurrent { get; set; } = -1;

    public static int Gem
    {
        get => Store.GetInt("PiggyBank_gem", data.Free);
        set => Store.SetInt("PiggyBank_gem", value);
    }

    /// <summary>The player's level when the last one was broken or given up.</summary>
    public static int LevelPiggy
    {
        get => Store.GetInt("LevelPiggyBank", 0);
        set => Store.SetInt("LevelPiggyBank", value);
    }

    public static PiggyBankData data => GameConfigManager.Instance.tablePiggyBank.data;

    /// <summary>All gems that are in it.</summary>
    public static StoreItemData Product => new() { Name = Source, Price = data.Price, Bundle = data.Bundle, ListRewardID = [(int)REWARD_TYPE.GEM], ListReward = [Gem] };

    private static DataIAP Store => DataManager.GetDataModel().iap;

    private static bool IsBroken
    {
        get => Store.GetInt(Purchased) == 1;
        set => Store.SetInt(Purchased, value ? 1 : 0);
    }

    /// <summary>The next one has yet to come. Whoever has won all levels does not wait for more.</summary>
    private static bool IsPause => GameSetting.LevelsLeft > 0 && GameData.OnGetLevel() < LevelPiggy + data.Level;

    public static bool CanBuyPiggyBank() => Gem >= data.Rank1;

    public static bool IsFull() => GemCurrent >= data.Rank2;

    /// <summary>A table that has lost its row has no piggy bank.</summary>
    public static bool IsUnlock() => data.Rank2 > 0 && GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_Piggy);

    /// <summary>What its buttons say: "42/120", or that it is full.</summary>
    public static string Badge() => IsFull()
        ? I18nExtension.GetTextI18n("PiggyBank/Full").ToUpperInvariant()
        : string.Create(CultureInfo.InvariantCulture, $"{(GemCurrent >= 1 ? GemCurrent : Gem)}/{data.Rank2}");

    /// <summary>What a win adds.</summary>
    public static int GetAddGem()
    {
        var factor = GameSetting.DifficultLevel switch { 3 => data.SuperHard, 2 => data.Hard, _ => data.Regular };
        return (int)(factor * (CanBuyPiggyBank() ? data.GemLevel2 : data.GemLevel1));
    }

    /// <summary>A level is won. The screen that celebrates it shows the gems drop in.</summary>
    public static void LevelWon()
    {
        if (!CanShowButtonGamewin())
        {
            return;
        }
        GemCurrent = Gem;
        if (!IsFull())
        {
            AddGem();
        }
    }

    /// <summary>It opens by itself when the last win has made it worth breaking, or full.</summary>
    public static bool CanAutoShowPopup()
    {
        if (!autoShow || !IsUnlock() || IsBroken)
        {
            return false;
        }
        autoShow = false;
        return true;
    }

    /// <summary>Whether it is there. Asking lets the next one come when it is time.</summary>
    public static bool CanShowButton()
    {
        if (!IsUnlock())
        {
            return false;
        }
        if (!IsBroken && (!Time.IsDate || Time.IsRunning))
        {
            return true;
        }
        if (!IsBroken && GameSetting.CheckLevel == 0)
        {
            EndHere();
            return false;
        }
        if (IsPause)
        {
            return false;
        }
        BeginAnew();
        return true;
    }

    /// <summary>On the level on which it is new, the map shows it first.</summary>
    public static bool CanShowButtonGamewin() =>
        GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_Piggy + 1) && CanShowButton();

    /// <summary>Sells all gems that are in it.</summary>
    /// <param name="typeShow">Whether the player has opened its screen.</param>
    /// <param name="shows">Lets the player see what he got, in a way of its own.</param>
    public static StorePurchase Sell(TYPE_POPUP typeShow, Action<IReadOnlyList<GameRewardItem>>? shows = null) =>
        new(Product, Source, Source, "Buy_PiggyBank")
        {
            TypeShow = typeShow,
            Bought = Break,
            Shows = shows,
        };

    /// <summary>Enough ads have broken it. They pay a share of its gems.</summary>
    public static List<GameRewardItem> BreakForAds()
    {
        const string Why = "RewardAdsPiggy";
        List<GameRewardItem> reward = [GameRewardItem.CreateNew(REWARD_TYPE.GEM, (int)((long)Gem * GameConfigManager.Instance.tableConfigAdsReward.AdsPiggy.Reward / 100))];
        GameSetting.CheckLevel = 0;
        Break();
        GameUtils.SaveListGameRewardItem(reward, Why, TYPE_ECONOMY.EARN, Why, raiseEvents: false);
        return reward;
    }

    /// <summary>With a new day an empty bank whose time has run out makes room for the next.</summary>
    public static void ResetData()
    {
        if (GameSetting.piggyRemote == 0 || IsBroken && IsPause || Time.IsRunning)
        {
            return;
        }
        if (Time.IsDate && GameSetting.CheckLevel == 0)
        {
            EndHere();
        }
        else if (Gem == 0)
        {
            BeginAnew();
        }
    }

    private static void AddGem()
    {
        var total = Gem + GetAddGem();
        if (total >= data.Rank2)
        {
            Time.Start(data.Time2);
        }
        Gem = Math.Min(total, data.Rank2);
        autoShow |= CanBuyPiggyBank();
    }

    private static void Break()
    {
        if (GameSetting.CheckLevel == 0)
        {
            EndHere();
        }
        IsBroken = true;
        Gem = GemCurrent = 0;
        MapButtonController.Instance?.ShowFeature("PiggyBank");
    }

    /// <summary>The levels until the next one are counted from here.</summary>
    private static void EndHere()
    {
        GameSetting.CheckLevel = 1;
        LevelPiggy = GameData.OnGetLevel();
    }

    /// <summary>The time of the old one must not empty the new one.</summary>
    private static void BeginAnew()
    {
        Time.Clear();
        GameSetting.CheckLevel = 0;
        IsBroken = false;
        Gem = 0;
    }
}
