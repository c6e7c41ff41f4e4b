namespace Lumaren.Game;

/// <summary>Shows at a glance what is in an offer, what it costs and saves, and when it ends; and sells it.</summary>
public sealed partial class OfferController(TimedOffer offer) : PopWindowsBase
{
    private readonly TimedOffer _offer = offer;
    private StoreItemData? _item;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true };

    public override void OnClickBtnClose()
    {
        base.OnClickBtnClose();
        AdsFreeManager.OfferAfter(typeShow);
    }

    protected override void UpdateUI()
    {
        _item = _offer.Item();
        if (_item is not { } item)
        {
            return;
        }
        Show(item);
        this.InvokeRepeatingSafe(CountDown, Wait.RealSeconds(0), Wait.RealSeconds(1));
    }

    protected override void OnStart() => EventDispatcher.instance.Dispatch(EventName.HideNavi);

    private void CountDown()
    {
        var seconds = _offer.SecondsLeft();
        txtTime.Text = seconds > 0 ? GameUtils.GetTimeStringUIMap(seconds) : I18nExtension.GetTextI18n("Offer/Ended");
    }

    /// <summary>What was to happen when this screen closes happens when the player has seen what he got.</summary>
    private void Buy()
    {
        Action? next = null;
        (_offer.Sell(_item!, typeShow) with
        {
            Bought = () =>
            {
                _offer.SaveData();
                (next, onHideCallBack) = (onHideCallBack, null);
                if (Object.Exists())
                {
                    OnHide(false);
                }
            },
            Closed = () => next?.Invoke(),
        }).Start();
    }
}
