/*
 * Holds the player's gems, cash, lives and running totals as values under fixed keys in the base
 * store. The properties set the defaults and limits, and the methods below change the balances
 * through them. Gem and life changes are stored before the event is raised, so listeners read the
 * new balance, and gem changes are then reported to the trackers. Rules about waiting for lives or
 * not losing any lie in HeartController, which calls in here.
 */
namespace Lumaren.Game;

/// <summary>The player's purse apart from coins: gems, cash, lives, boosts and the ends of timed boosts.</summary>
public sealed partial class DataCurrency : DataManagerBase
{
    public override string StorageKeyPrefix => "currency";

    public int CurrentGem
    {
        // Limited on reading as well as on writing, so a negative number already in a save shows
        // as 0.
        get => Math.Max(0, GetInt("player_gem"));
        set => SetInt("player_gem", Math.Max(0, value));
    }

    public int CurrentUSD
    {
        get => GetInt("player_usd", 0);
        set => SetInt("player_usd", Math.Max(0, value));
    }

    public int CurrentHeart
    {
        // Without a stored count the player has full lives. The maximum is applied on reading and
        // not on writing: with 7 stored and a maximum of 5 this gives 5, and taking one life then
        // stores 4.
        get
        {
            var most = HeartController.GetMaxHeart();
            return Math.Clamp(HasKey("player_heart") ? GetInt("player_heart") : GetInt("player_heart", most), 0, most);
        }
        set => SetInt("player_heart", Math.Max(0, value));
    }

    /// <summary>Purchases made.</summary>
    public int TotalBuyIAP
    {
        get => GetInt("TotalBuyIAP", 0);
        set => SetInt("TotalBuyIAP", value);
    }

    /// <summary>Money spent on purchases.</summary>
    public float TotalPurchases
    {
        get => GetFloat("TotalPurchases", 0);
        set => SetFloat("TotalPurchases", value);
    }

    /// <summary>
    /// A number of its own: LevelJump writes it as TotalLevelNormal plus TotalLevelEndLess, and
    /// setting either of those does not change it.
    /// </summary>
    public int TotalPoint
    {
        get => GetInt("TotalPoint", 0);
        set => SetInt("TotalPoint", value);
    }

    public int TotalLevelNormal
    {
        get => GetInt("TotalLevelNormal", 0);
        set => SetInt("TotalLevelNormal", value);
    }

    public int TotalLevelEndLess
    {
        get => GetInt("TotalLevelEndLess", 0);
        set => SetInt("TotalLevelEndLess", value);
    }

    /// <summary>
    /// Starts at 1 where the other totals start at 0.
    /// </summary>
    public int TotalLevelMiniGamePullPin
    {
        get => GetInt("TotalLevelMiniGamePullPin", 1);
        set => SetInt("TotalLevelMiniGamePullPin", value);
    }

    public float TotalGameWinBlackFriday
    {
        get => GetFloat("TotalGameWinBlackFriday", 0);
        set => SetFloat("TotalGameWinBlackFriday", value);
    }

    public float TotalGameLoseBlackFriday
    {
        get => GetFloat("TotalGameLoseBlackFriday", 0);
        set => SetFloat("TotalGameLoseBlackFriday", value);
    }

    public float TotalGameWinCyberMonday
    {
        get => GetFloat("TotalGameWinCyberMonday", 0);
        set => SetFloat("TotalGameWinCyberMonday", value);
    }

    public float TotalGameLoseCyberMonday
    {
        get => GetFloat("TotalGameLoseCyberMonday", 0);
        set => SetFloat("TotalGameLoseCyberMonday", value);
    }

    /// <summary>
    /// Only reading is limited; a negative number is stored as given and shows as 0.
    /// </summary>
    public int TotalBoxKey
    {
        get => Math.Max(0, GetInt("TotalBoxKey", 0));
        set => SetInt("TotalBoxKey", value);
    }

    public int TotalSmiles
    {
        get => GetInt("WorldmapSmiles", 0);
        set => SetInt("WorldmapSmiles", value);
    }

    public int currentStepSmile
    {
        get => Math.Max(0, GetInt("StepSmile", 0));
        set => SetInt("StepSmile", value);
    }

    public string TimeCollectSmiles
    {
        get => GetString("TimeCollectSmiles", "");
        set => SetString("TimeCollectSmiles", value);
    }

    public void AddGem(int amount, TYPE_ECONOMY type, string changeType, string detail, bool raiseEvents) =>
        ChangeGem(Amount.Plus(CurrentGem, amount), amount, type, changeType, detail, raiseEvents);

    /// <summary>
    /// The new balance is also the amount reported: setting 50 reports 50, whatever was there
    /// before.
    /// </summary>
    public void SetGem(int amount, TYPE_ECONOMY type, string changeType, string detail, bool raiseEvents) =>
        ChangeGem(amount, amount, type, changeType, detail, raiseEvents);

    /// <summary>
    /// Does not check whether the player can pay. With 30 gems and a price of 50 the balance stops
    /// at 0, while Deeds and AppAnalytics get 50 and Analytics gets -50.
    /// </summary>
    public void MinusGem(int amount, string changeType, string detail, bool raiseEvents)
    {
        CurrentGem = Amount.Minus(CurrentGem, amount);
        Raise(REWARD_TYPE.GEM, raiseEvents);
        Deeds.GemsSpent(amount);
        AppAnalytics.TrackSpentSource(changeType, detail, "GEM", amount);
        Analytics.TrackGemChange(changeType, TYPE_ECONOMY.SPENT, detail, -amount);
    }

    public void AddUSD(int amount, bool raiseEvents) => CurrentUSD = Amount.Plus(CurrentUSD, amount);

    /// <summary>
    /// The setter stops at 0, so taking 15 from 10 leaves 0.
    /// </summary>
    public void MinusUSD(int amount, bool raiseEvents) => CurrentUSD = Amount.Minus(CurrentUSD, amount);

    public void SetUSD(int amount, bool raiseEvents) => CurrentUSD = amount;

    public void AddHeart(int amount, bool raiseEvents) => SetHeart(Amount.Plus(CurrentHeart, amount), raiseEvents);

    /// <summary>
    /// Takes lives even in a time without losing any and begins no wait for the next one;
    /// HeartController.MinusHeart sees to both before it calls this.
    /// </summary>
    public void MinusHeart(int amount, bool raiseEvents) => SetHeart(Amount.Minus(CurrentHeart, amount), raiseEvents);

    public void SetHeart(int amount, bool raiseEvents)
    {
        CurrentHeart = amount;
        Raise(REWARD_TYPE.HEART, raiseEvents);
    }

    private static void Raise(REWARD_TYPE type, bool raiseEvents)
    {
        if (raiseEvents)
        {
            DataManagerEvent.RaiseCurrencyEvents(type);
        }
    }

    /// <summary>
    /// Here gems is the balance to store and amount the number to report: adding 20 to 100 passes
    /// 120 and 20.
    /// </summary>
    private void ChangeGem(int gems, int amount, TYPE_ECONOMY type, string changeType, string detail, bool raiseEvents)
    {
        CurrentGem = gems;
        Raise(REWARD_TYPE.GEM, raiseEvents);
        AppAnalytics.TrackEarnSource(type.ToString(), changeType, "GEM", amount);
        Analytics.TrackGemChange(changeType, type, detail, amount);
    }
}
