namespace Lumaren.Game;

/// <summary>
/// The level is all but lost: offers a second chance for a boost, for gems or for an ad. Whoever declines has lost.
/// </summary>
public sealed partial class NeedMoreController : OneScreen<NeedMoreController>
{
    private const string AdsToday = "dgu_ads_count";

    private DGU_TYPE dguType;
    private DontGiveUpData data = new();
    private bool _isOver;

    protected override TopbarState Counters => new(blockClick: true) { showGem = true };

    protected override bool ClosesForGood => true;

    private static DataModel Player => DataManager.GetDataModel();

    private static TableDontGiveUp Table => GameConfigManager.Instance.tableDontGiveUp;

    /// <summary>Whoever lost a patient and whoever threw something away use the same boost.</summary>
    private BOOST_TYPE Boost => dguType switch
    {
        DGU_TYPE.NMT => BOOST_TYPE.NMT,
        DGU_TYPE.NMC => BOOST_TYPE.NMC,
        _ => BOOST_TYPE.NSC,
    };

    /// <summary>Shows the chance that fits what went wrong.</summary>
    public void SetData(DGU_TYPE type)
    {
        dguType = type;
        data = type switch
        {
            DGU_TYPE.PATIENCE => Table.Patient,
            DGU_TYPE.NMT => Table.NMT,
            DGU_TYPE.NMC => Table.NMC,
            _ => Table.NSC,
        };
        ShowChance();
        ReLoadUI();
        ShowPack();
    }

    /// <summary>The chance has been paid for: the level goes on.</summary>
    public void UseBoost()
    {
        CountUse();
        Help(data.indexGem);
    }

    public override void OnClickBtnOutside() { }

    /// <summary>Declines, whatever kind of level it is.</summary>
    public override void OnClickBtnClose()
    {
        if (_isOver)
        {
            return;
        }
        _isOver = true;
        Ads.Forget();
        base.OnClickBtnClose();
        GameController.Instance!.Lose();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        GameController.isUseNeedMore = true;
        GameSetting.SetLevelLose();
    }

    protected override void OnStart() => AudioManager.Sound_NM();

    public void OnClickBtnBuy()
    {
        if (GameUtils.CheckEnoughBoost(Boost))
        {
            Player.currency.MinusBoost(Boost, "Using_Gameplay", "PopupNeedMore", 1, raiseEvents: true);
            Analytics.TrackBoostChange("Boost_" + Boost, "NeedMore", TYPE_ECONOMY.SPENT, Boost, Boost.ToString());
        }
        else if (GameUtils.CheckEnoughGem(data.PriceGem, out var missing))
        {
            Player.currency.MinusGem(data.PriceGem, "BuyNeedMore", "BuyBoost_" + dguType, raiseEvents: true);
        }
        else
        {
            UIController.Instance.InitUIStoreSmall(missing, "Click_NeedMore");
            return;
        }
        UseBoost();
    }

    private void OnClickBtnWatchAds()
    {
        var location = "Ads" + Boost;
        Ads.Watch(this, "Ads_" + data.Name, location, () =>
        {
            Player.common.SetInt(AdsToday, Player.common.GetInt(AdsToday) + 1);
            CusController.watchAdsNMC |= dguType == DGU_TYPE.NMC;
            Analytics.TrackBoostChange("Boost_" + dguType, "Watch_Ads_NeedMore", TYPE_ECONOMY.SPENT);
            Analytics.TrackAdsRewardComplete(location);
            Help(data.AdsIndex);
        });
    }
}
