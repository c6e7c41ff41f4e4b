namespace Lumaren.Game;

/// <summary>Tells that something is missing for a purchase, and shows the way out: gems for the rest, or the shop that has some.</summary>
public sealed partial class ConvertController : OneScreen<ConvertController>
{
    private bool _isForCash;

    protected override TopbarState Counters => _isForCash
        ? new(blockClick: true) { showUsd = true, showGem = true }
        : new(blockClick: true) { showCoin = true, showGem = true };

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    /// <summary>Says what is missing, and how much.</summary>
    /// <param name="insufficientType">The currency.</param>
    /// <param name="insufficientCurrency">How much of it.</param>
    /// <param name="onConvert">Hands over what was to be bought, once gems have paid for the rest.</param>
    /// <param name="showAtShop">The shop is open already.</param>
    public void SetUIAndData(INSUFFICIENT_TYPE insufficientType, int insufficientCurrency, Action? onConvert, bool showAtShop)
    {
        _isForCash = insufficientType == INSUFFICIENT_TYPE.USD;
        ShowCounters(Counters);
        var price = insufficientType switch
        {
            INSUFFICIENT_TYPE.COIN => StoreSmallController.GemsFor(insufficientCurrency),
            INSUFFICIENT_TYPE.USD => insufficientCurrency,
            _ => 0,
        };
        var canPay = insufficientType != INSUFFICIENT_TYPE.GEM && Purse.CurrentGem >= price;
        imgMissing.Picture = GameUtils.GetRewardIcon(RewardOf(insufficientType), REWARD_SIZE.LARGE, insufficientCurrency);
        txtContent.Active = _isForCash || insufficientType == INSUFFICIENT_TYPE.COIN && !canPay;
        txtContent.Label.SetTextI18n(_isForCash ? "Convert/Cash" : "Convert/Content", I18nExtension.Number(insufficientCurrency));
        btnConvert.Active = canPay;
        btnOK.Active = insufficientType == INSUFFICIENT_TYPE.GEM && showAtShop;
        btnStore.Active = !canPay && !btnOK.Active;
        txtGem.Text = Words.Number(price);
        btnConvert.Buys = () =>
        {
            onConvert?.Invoke();
            Pay(price);
            OnHide(false);
        };
    }

    private static REWARD_TYPE RewardOf(INSUFFICIENT_TYPE missing) => missing switch
    {
        INSUFFICIENT_TYPE.COIN => REWARD_TYPE.COIN,
        INSUFFICIENT_TYPE.USD => REWARD_TYPE.DOLA,
        _ => REWARD_TYPE.GEM,
    };

    /// <summary>Takes all that the player has of what was short, and gems for the rest.</summary>
    private void Pay(int gems)
    {
        if (_isForCash)
        {
            Purse.MinusUSD(Purse.CurrentUSD, raiseEvents: false);
            Purse.MinusGem(gems, "Convert", "ConvertGemToUSD", raiseEvents: true);
            return;
        }
        var map = GameSetting.IDWorldMap;
        DataManager.Instance.MinusWorldmapCoin(map, DataManager.Instance.GetWorldmapCoin(map), "Convert", "ConvertGemToCoin", raiseEvents: true);
        Purse.MinusGem(gems, "Convert", "ConvertGemToCoin", raiseEvents: true);
    }

    private void OnClickBtnStore()
    {
        OnHide(false);
        UIController.Instance.InitUIStore("Click_Convert", static shop => shop.UpdateUIFull(StoreTab.Gems));
    }

    private void OnClickBtnOK()
    {
        OnHide(false);
        StoreController.Instance?.ShowGems();
    }
}
