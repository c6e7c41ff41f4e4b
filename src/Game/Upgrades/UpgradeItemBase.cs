namespace Lumaren.Game;

/// <summary>
/// One thing on the upgrade screen: how it is now, what its next rank changes, and the price. It is open, locked until a
/// level, or at its highest rank.
/// </summary>
public abstract partial class UpgradeItemBase(int position) : Component
{
    /// <summary>Price of the next rank after any discount; 0 is free.</summary>
    public int currentPrice;

    public int currentRank;
    public int id;

    /// <summary>Its row in the table.</summary>
    public UpgradeItemData data = null!;

    /// <summary>The player has reached its level.</summary>
    public bool unlocked;

    public bool maxedRank;

    /// <summary>The screen points at it.</summary>
    public bool isRecommend;

    /// <summary>It costs gems and not coins.</summary>
    public virtual bool IsGemPrice => false;

    protected static DataModel Player => DataManager.GetDataModel();

    /// <summary>Its place in its list, from 1.</summary>
    protected int Position => position;

    /// <summary>The list of the table to which it belongs.</summary>
    protected abstract List<UpgradeItemData> Rows { get; }

    protected static UpgradeData Table => GameConfigManager.Instance.upgradeData;

    /// <summary>Fills the card anew.</summary>
    public void OnSetUI()
    {
        data = Rows[position - 1];
        (id, currentRank) = (data.ID, UpgradeValues.RankOf(data));
        maxedRank = currentRank >= data.MaxRank;
        unlocked = maxedRank || GameUtils.CheckUnlockFeature(data.LevelUnlock);
        currentPrice = maxedRank ? 0 : ReadPrice();
        CheckShowBtnAds(isUpdatePrice: true);
        Show();
    }

    protected virtual int ReadPrice() => UpgradeValues.PriceOf(data);

    protected override void OnStart() => OnSetUI();
}
