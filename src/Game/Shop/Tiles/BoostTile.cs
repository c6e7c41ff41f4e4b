/*
 * Sells one boost for gems and shows how many the player owns. The constructor settles what
 * depends on the level and on whether the boost is needed: button, lock note or caption. ClickBuy
 * checks again, pays through GemPurchase, then calls LoadNumBoost, which redraws the count and the
 * price. The tutorial mark under Gift decides whether the rocket boost is free, so HasGift,
 * ClickBuy and LoadNumBoost all depend on it.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>A boost for gems. It tells how many the player has and, on request, what it does.</summary>
public sealed class BoostTile : GoodsTile
{
    /// <summary>Noted when the player has taken the first pair of shoes, which is a gift.</summary>
    private const string Gift = "ShopAI";

    private readonly BoostItemData _boost;
    private readonly Badge _count = new();

    public readonly PushButton btnBuy;

    public BoostTile(BoostItemData boost) : this(boost, new(boost.Price.ToString(CultureInfo.InvariantCulture), ButtonColour.Violet, "ui/gem", ButtonSize) { Name = boost.Boost })
    {
    }

    /// <summary>
    /// Takes the button as a parameter so that the same one reaches the base class and btnBuy.
    /// </summary>
    private BoostTile(BoostItemData boost, PushButton button)
        : base(boost.Boost, LookOf(boost), null, "Boost/" + boost.I2_name, button)
    {
        (_boost, btnBuy) = (boost, button);
        Tapped = ClickBuy;
        if (boost.NumReward > 1)
        {
            Add(new Note("x" + Words.Digits(boost.NumReward), 58, at: (-66, 34)));
        }
        Add(new Box("Owned", (52, 52), at: (66, 34)) { _count.Times(1.3f) });
        Add(new RoundButton("ui/info", at: (10, 10), anchor: Anchor.TopRight) { Name = "About " + boost.Boost, Tapped = ClickInforBoost }.Times(0.72f));
        HasButton = IsForSale;
        // Locked and needless boosts have no button, so their text takes its place at the bottom.
        if (!IsOpen)
        {
            var note = new Note("", 168, at: (0, 40), anchor: Anchor.Bottom);
            note.Label.SetTextI18n("Level_short", I18nExtension.Number(boost.LevelUnlock));
            Add(note);
        }
        else if (ModelBooster.IsNeedless(Boost))
        {
            Add(new Caption("Shop/Robot", Lettering.Small, (190, 84), at: (0, 14), anchor: Anchor.Bottom));
        }
        LoadNumBoost();
    }

    /// <summary>The first pair of shoes still waits for the player.</summary>
    public static bool HasGift => !TutorialManage.HasTutorial(Gift) && HasGoods(BoostRewards.RowOf(BOOST_TYPE.Rocket));

    private bool IsOpen => IsUnlocked(_boost);

    private bool IsForSale => IsOpen && HasGoods(_boost) && !ModelBooster.IsNeedless(Boost);

    private BOOST_TYPE Boost => BoostRewards.BoostOf((REWARD_TYPE)_boost.ID_Reward);

    private bool IsGift => (REWARD_TYPE)_boost.ID_Reward == REWARD_TYPE.ROCKET && HasGift;

    /// <summary>Buys it. The lesson does so, too.</summary>
    public void ClickBuy()
    {
        // The button is hidden when this fails, but the method is public and can be called without
        // it.
        if (!IsForSale)
        {
            return;
        }
        // Read before the mark is set below, which ends IsGift; any later, the gift would cost its
        // full price.
        var price = IsGift ? 0 : _boost.Price;
        if (IsGift)
        {
            TutorialManage.SetTutorial(Gift, 1);
        }
        var goods = GameRewardItem.CreateNew((REWARD_TYPE)_boost.ID_Reward, _boost.NumReward);
        if (new GemPurchase(goods, price, "Buy_Boost_Store", "BuyBoostShop", "Buy_" + _boost.Boost).Pay())
        {
            ShowGain("+" + _boost.NumReward.ToString(CultureInfo.InvariantCulture));
            EventManager.RaiseOnUpdateUIBoostEvent();
        }
        LoadNumBoost();
    }

    /// <summary>Nobody pays for a boost whose row has lost what it brings. The tile stays, as a lesson counts them.</summary>
    private static bool HasGoods(BoostItemData boost) => boost.NumReward > 0 && BoostRewards.IsBoost((REWARD_TYPE)boost.ID_Reward);

    private static bool IsUnlocked(BoostItemData boost) => GameUtils.CheckUnlockFeature(boost.LevelUnlock);

    /// <summary>
    /// Static because the base constructor needs the picture before _boost is set.
    /// </summary>
    private static Picture LookOf(BoostItemData boost)
    {
        var reward = (REWARD_TYPE)boost.ID_Reward;
        return (IsUnlocked(boost) ? GameUtils.GetRewardIcon(reward, REWARD_SIZE.LARGE) : GameUtils.GetRewardIconLock(reward, REWARD_SIZE.LARGE))!;
    }

    private void ClickInforBoost() => UIController.Instance.InitUIInforBoost(_boost);

    /// <summary>
    /// Runs after each try to buy, too, so once the gift is taken the button turns from green and
    /// free to violet with its gem and price. The count hides at zero or while the boost is locked.
    /// </summary>
    private void LoadNumBoost()
    {
        var owned = DataManager.GetDataModel().currency.GetBoost(Boost);
        _count.Show(owned);
        _count.Active = IsOpen && owned > 0;
        btnBuy.Colour = IsGift ? ButtonColour.Green : ButtonColour.Violet;
        btnBuy.Icon!.Active = !IsGift;
        btnBuy.Label.Term = IsGift ? "Common/Free" : _boost.Price.ToString(CultureInfo.InvariantCulture);
    }
}
