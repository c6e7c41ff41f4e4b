namespace Lumaren.Game;

/// <summary>
/// Shows at a glance what is in an offer, what it costs and saves, and when it ends; and sells it. An offer may have one pack or
/// several to choose from.
/// </summary>
public sealed partial class OfferController(TimedOffer offer) : PopWindowsBase
{
    private ShownTime _time = null!;

    /// <summary>It had not ended a moment ago.</summary>
    private bool _hasTime;

    /// <summary>What it shows.</summary>
    public TimedOffer Offer { get; } = offer;

    public override LiveEvent? Event => Offer.Event;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showHeart = true };

    protected override bool CoversMap => true;

    public override void OnClickBtnClose()
    {
        base.OnClickBtnClose();
        if (Offer.AdLeadsOn)
        {
            AdsFreeManager.OfferAfter(typeShow);
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Offer.Opening?.Invoke();
    }

    /// <summary>Looks anew for what is offered.</summary>
    public void Refresh()
    {
        _time = new(Offer.SecondsLeft());
        Show(Offer.Packs);
    }

    protected override void OnStart() => packs.Children.OfType<SmallPack>().PopIn();

    protected override void UpdateUI()
    {
        Refresh();
        this.InvokeRepeatingSafe(CountDown, Wait.RealSeconds(0), Wait.RealSeconds(1));
    }

    private void CountDown()
    {
        txtTime.Text = _time.ToString();
        if (Offer.HasEnd() && _time.IsOver)
        {
            foreach (var price in packs.Children.SelectMany(static pack => pack.Children).OfType<PushButton>())
            {
                price.Colour = ButtonColour.Off;
            }
        }
        if (_time.IsOver && _hasTime && Offer.ClosesAtEnd)
        {
            EndSale();
        }
        _hasTime = !_time.IsOver;
    }

    /// <summary>What was to happen when this screen closes happens when the player has seen what he got.</summary>
    private void Buy(StoreItemData item)
    {
        Action? next = null;
        (Offer.Sell(item, typeShow, Leave) with { Closed = () => next?.Invoke() }).Start();

        void Leave()
        {
            (next, onHideCallBack) = (onHideCallBack, null);
            if (Object.Exists())
            {
                OnHide(false);
            }
        }
    }
}
