using System.Globalization;

namespace Lumaren.Game;

/// <summary>Sells one boost for gems. Whoever lives on ads and is short of gems can watch some instead.</summary>
public sealed partial class BuyBoostController : PopWindowsBase
{
    private const float UntilGiven = 0.5f;

    private BoostItemData data = new();
    private BOOST_TYPE boostType;
    private string location = "";

    /// <summary>One to three, the more the fewer gems there are.</summary>
    private int goalAds = 1;

    protected override TopbarState Counters => new(blockClick: true) { showGem = true };

    private static DataModel Player => DataManager.GetDataModel();

    /// <summary>Ads that have been watched for this boost; they wait for the next time.</summary>
    private int CountAds
    {
        get => Player.common.GetInt("CountAds" + boostType);
        set => Player.common.SetInt("CountAds" + boostType, value);
    }

    public void SetUIAndData(BOOST_TYPE boost, string place)
    {
        (boostType, location, data) = (boost, place, BoostRewards.RowOf(boost));
        txtHeader.SetTextI18n("Boost/" + data.I2_name);
        txtContent.SetTextI18n("Boost/" + data.I2_infor);
        txtGem.Text = data.Price.ToString(CultureInfo.InvariantCulture);
        imgBoost.Image.Picture = GameUtils.GetRewardIcon(BoostRewards.RewardOf(boost), REWARD_SIZE.LARGE);
        var livesOnAds = GameSetting._typeUser == TYPE_USER.IAA
            && GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableConfigAdsReward.AdsBuyBoost.LevelUnlock);
        btnAds.Active = livesOnAds && !GameUtils.CheckEnoughGem(data.Price, out var missing) && ShowAds(missing);
        btnBuy.At = btnBuy.At with { X = btnAds.Active ? 150 : 0 };
        if (btnAds.Active && CountAds >= goalAds)
        {
            btnAds.Button.Interactable = false;
            CallLater(nameof(GiveForEarlierAds), UntilGiven, GiveForEarlierAds);
        }
    }

    /// <summary>From this one boost to all that there is to buy. The card has no button for it yet.</summary>
    public static void OnClickBtnStore() => UIController.Instance.InitUIStore("Click_BuyBoost", static shop => shop.UpdateUIFull(StoreTab.Gems));

    private void OnClickBtnBuy()
    {
        if (!GameUtils.CheckEnoughGem(data.Price, out var missing))
        {
            UIController.Instance.InitUIStoreSmall(missing, "ClickBuyBoost");
            return;
        }
        Player.currency.MinusGem(data.Price, "BuyBoost", "BuyBoost_" + boostType, raiseEvents: true);
        Give();
        Analytics.TrackBoostChange("Boost" + boostType, "Buy Boost", TYPE_ECONOMY.BOUGHT, boostType, boostType.ToString(), ("Location", location));
        Close();
    }

    private void OnClickBtnWatch()
    {
        Ads.Watch(this, "AdsBuyBoost", "AdsBuyBoost", () =>
        {
            CountAds++;
            Analytics.TrackAdsRewardComplete("AdsBuyBoost");
            ShowProgress();
            if (CountAds >= goalAds)
            {
                CountAds = 0;
                Give();
                Close();
            }
        });
    }

    private bool ShowAds(int missing)
    {
        goalAds = missing switch { <= 10 => 1, <= 20 => 2, _ => 3 };
        ShowProgress();
        return true;
    }

    private void ShowProgress() => btnAds.Label.Text = $"{CountAds}/{goalAds}";

    /// <summary>Enough ads were watched when more were asked for: the boost is a surprise, and comes in a box.</summary>
    private void GiveForEarlierAds()
    {
        CountAds = 0;
        List<GameRewardItem> gift = [GameRewardItem.CreateNew(BoostRewards.RewardOf(boostType), 1)];
        GameUtils.SaveListGameRewardItem(gift, "AdsBuyBoost", TYPE_ECONOMY.EARN, location, raiseEvents: false);
        UIController.Instance.InitUIRewardNormal(box => box.SetReward(gift, ""), Close);
    }

    private void Give() =>
        Player.currency.AddBoost(boostType, "BuyBoostShop", "BuyBoost_" + boostType, TYPE_ECONOMY.BOUGHTGEM, 1, raiseEvents: true);

    /// <summary>In a level, what the player has got is used at once.</summary>
    private void Close()
    {
        OnClickBtnClose();
        switch (boostType)
        {
            case BOOST_TYPE.Freeze:
                UIGameplay.Instance?._freeze.ClickBtnBoost();
                break;
            case BOOST_TYPE.RobotService:
                UIGameplay.Instance?._robotService.ClickBtnBoost();
                break;
            case BOOST_TYPE.CleanMachine:
                UIGameplay.Instance?._cleanMachine.ClickBtnBoost();
                break;
        }
    }
}
