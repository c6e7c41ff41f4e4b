namespace Lumaren.Game;

/// <summary>
/// The fashion week: boosts and won levels bring emeralds, and emeralds lead to fifteen gifts. Here everybody learns whether it
/// runs. How far the player has come is kept under the number of the week.
/// </summary>
public sealed partial class DataFashionWeek : DataManagerBase
{
    /// <summary>The free pack, which comes after the two that are sold.</summary>
    public const int FreePack = 3;

    /// <summary>Which week runs, and how long.</summary>
    public static readonly LiveEvent Event = new("FashionWeek", static () => Store, "IDFSW", "Timefrom", "FSWTime")
    {
        IsOpen = static () => ShowFashinWeek && Month is { } month && GameUtils.CheckUnlockFeature(month.LevelUnlock) && Tiers.Count == Length,
    };

    /// <summary>The server has told of a week since the game began, or could not be reached.</summary>
    public static bool ShowFashinWeek;

    public override string StorageKeyPrefix => "fashionweek1";

    /// <summary>1 once the week has shown itself.</summary>
    public int AutoShowFashionweek { get => Get("AutoShowFashionweek_"); set => Set("AutoShowFashionweek_", value); }

    /// <summary>Gifts taken since the packs have shown themselves.</summary>
    public int AutoShowFashionweekIAP { get => Get("AutoShowFashionweekIAP_"); set => Set("AutoShowFashionweekIAP_", value); }

    /// <summary>Gifts taken since the emeralds that are sold have shown themselves.</summary>
    public int AutoShowFashionweekIAPEmerald { get => Get("AutoShowFashionweekIAPEmerald_"); set => Set("AutoShowFashionweekIAPEmerald_", value); }

    /// <summary>1 once the player knows what the week is about.</summary>
    public int IntroFashionweek { get => Get("IntroFashionweek_"); set => Set("IntroFashionweek_", value); }

    /// <summary>1 once the pages have told how emeralds are earned.</summary>
    public int HowToPlayFashionweek { get => Get("HowToPlayFashionweek_"); set => Set("HowToPlayFashionweek_", value); }

    /// <summary>The highest pack that the player has, 0 without one.</summary>
    public int SetFashionweekIAP { get => Get("SetFashionweekIAP_"); set => Set("SetFashionweekIAP_", value); }

    /// <summary>The gifts that the player has reached.</summary>
    public int EmeraldRank { get => Get("EmeraldRank_"); set => Set("EmeraldRank_", value); }

    /// <summary>Emeralds on the way to the next one.</summary>
    public int CollectEmerald { get => Get("CollectEmerald_"); set => Set("CollectEmerald_", value); }

    /// <summary>What the next gift takes; nothing when all are reached.</summary>
    public FashionWeekData? Next => Tiers.ElementAtOrDefault(EmeraldRank);

    /// <summary>From 0 to 1.</summary>
    public float WayToNext => Next is { } next ? Math.Min(1, CollectEmerald / (float)Math.Max(1, next.Point)) : 1;

    /// <summary>What the map tells of it. Clothes stay a surprise there.</summary>
    public static (float Way, Picture? Gift) WayToGift => (
        Store.WayToNext,
        (Store.Next ?? Tiers[^1]).Rewards is [{ IsClothes: false } only] ? GameUtils.GetRewardIcon((REWARD_TYPE)only.type, REWARD_SIZE.SMALL, only.quantity) : Pictures.Get("ui/gift"));

    private static DataFashionWeek Store => DataManager.GetDataModel().fashionWeek;

    private List<int> Claimed => Read<List<int>>("ClaimEmerald_" + Words.Digits(Event.ID));

    public static bool CanShowButton() => Event.Runs;

    /// <summary>The map leads there as long as it runs, and then until the last gift is taken that the player has reached, or another week begins.</summary>
    public static bool IsOnMap() => CanShowButton() || Event.IsOpen() && Event.HasEnded && CanClaimReward();

    /// <summary>A gift waits that the player has reached.</summary>
    public static bool CanClaimReward()
    {
        Store.LoadRank();
        return Store.Claimed.Count < Store.EmeraldRank;
    }

    /// <summary>The week shows itself once, and then whenever a gift waits.</summary>
    public static bool CanAutoShowPopupFashionWeek()
    {
        if (!CanShowButton())
        {
            return false;
        }
        if (Store.AutoShowFashionweek == 0)
        {
            Store.AutoShowFashionweek = 1;
            return true;
        }
        return CanClaimReward();
    }

    /// <summary>What it brings now to spend a boost in a level. Second chances bring nothing.</summary>
    public static int EmeraldsFor(BOOST_TYPE boost) => CanShowButton() ? Month?.EmeraldsFor(boost) ?? 0 : 0;

    public void BoostUsed(BOOST_TYPE boost) => SetcollectEmerald(EmeraldsFor(boost));

    public void LevelWon()
    {
        if (CanShowButton())
        {
            isPass1Level = true;
            SetcollectEmerald(Month?.ExcPass1level ?? 0);
        }
    }

    public void SetcollectEmerald(int value)
    {
        if (value != 0)
        {
            CollectEmerald = Amount.Plus(CollectEmerald, value);
        }
    }

    /// <summary>Lets the emeralds lead as far as they do.</summary>
    public void LoadRank()
    {
        while (Next is { } next && CollectEmerald >= next.Point)
        {
            CollectEmerald -= next.Point;
            EmeraldRank++;
        }
    }

    /// <summary>The player has taken this gift.</summary>
    public bool HasClaimed(int level) => Claimed.Contains(level);

    /// <summary>Hands over a gift. Mark and gift are kept together, so that no accident comes between them.</summary>
    /// <returns>False when there was nothing to take.</returns>
    public bool Claim(FashionWeekData tier)
    {
        if (EmeraldRank < tier.Level || HasClaimed(tier.Level) || tier.Rewards.Count == 0)
        {
            return false;
        }
        SyncMemory.Give(() =>
        {
            SetString("ClaimEmerald_" + Words.Digits(Event.ID), Json.Write<List<int>>([.. Claimed, tier.Level]));
            AutoShowFashionweekIAP++;
            AutoShowFashionweekIAPEmerald++;
            GameUtils.SaveListGameRewardItem(tier.Rewards, "Reward_FashionWeek", TYPE_ECONOMY.EARN, "Reward_FashionWeek_", raiseEvents: false);
        });
        return true;
    }

    private int Get(string name) => GetInt(name + Words.Digits(Event.ID));

    private void Set(string name, int value) => SetInt(name + Words.Digits(Event.ID), value);
}
