namespace Lumaren.Game;

/// <summary>
/// The counters at the upper edge of the screen: what the player has, and where flying rewards land. They follow when something
/// is told to have changed, so rewards that are stored silently wait for their icons.
/// </summary>
public sealed partial class TopbarMapController : OneInScene<TopbarMapController>
{
    /// <summary>Something has landed on a counter.</summary>
    private static readonly EventName[] s_landings =
        [EventName.AnimCoinTopbar, EventName.AnimGemTopbar, EventName.AnimHeartTopbar, EventName.AnimSmileTopbar];

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    private static DataWorldmap Map => DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);

    /// <summary>The counter on which a reward lands; what has none that is shown lands on the gift.</summary>
    public SceneObject TargetOf(REWARD_TYPE type) => type switch
    {
        REWARD_TYPE.COIN => groupCoin.Icon,
        REWARD_TYPE.GEM => groupGem.Icon,
        REWARD_TYPE.HEART or REWARD_TYPE.INFINITY_HEART when groupHeart.ActiveInScene => groupHeart.Icon,
        REWARD_TYPE.KEY when groupKey.ActiveInScene => groupKey.Icon,
        REWARD_TYPE.SMILE when groupSmile.ActiveInScene => groupSmile.Icon,
        REWARD_TYPE.DECO when groupCard.ActiveInScene => groupCard.Icon,
        REWARD_TYPE.DOLA when groupUsd.ActiveInScene => groupUsd.Icon,
        _ => groupBoost,
    };

    /// <summary>Brings every counter up to date.</summary>
    public void OnSetDataUI()
    {
        UpdateCoin();
        UpdateGem();
        UpdateUsd();
        UpdateCard();
        UpdateKey();
        UpdateSmile();
        UpdateStars();
        HeartController.BeginInfinityBackup();
        UpdateHeart();
    }

    public void UpdateCoin() => Follow(groupCoin, Map.CurrentCoin, EventName.AnimCoinTopbar, AudioManager.PlaySoundCoinCounting);

    public void UpdateGem() => Follow(groupGem, Purse.CurrentGem, EventName.AnimGemTopbar, AudioManager.PlaySoundGemCounting);

    public void UpdateUsd() => Show(groupUsd, Purse.CurrentUSD);

    public void UpdateCard() => Show(groupCard, Map.TotalCard);

    /// <summary>Each language groups figures in its own way. Counters that are hidden while it is chosen are seen again soon.</summary>
    private void WriteAnew()
    {
        foreach (var counter in (ReadOnlySpan<Counter>)[groupCoin, groupGem, groupUsd, groupCard])
        {
            counter.Show(counter.Number);
        }
    }

    /// <summary>Something has landed on the gift.</summary>
    public void PlayBoost()
    {
        groupBoost.Pulse();
        AudioManager.Sound_FlyItemTopbar();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var landing in s_landings)
        {
            EventDispatcher.instance.AddListener(landing, Pulse);
        }
        DataManagerEvent.onCoinChange += UpdateCoin;
        DataManagerEvent.onGemChange += UpdateGem;
        DataManagerEvent.onHeartChange += OnHeartChangeEvent;
        DataManagerEvent.onInfinityHeartChange += OnHeartChangeEvent;
        this.InvokeRepeatingSafe(UpdateHeart, Wait.RealSeconds(0), Wait.RealSeconds(1));
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        foreach (var landing in s_landings)
        {
            EventDispatcher.instance.RemoveListener(landing, Pulse);
        }
        DataManagerEvent.onCoinChange -= UpdateCoin;
        DataManagerEvent.onGemChange -= UpdateGem;
        DataManagerEvent.onHeartChange -= OnHeartChangeEvent;
        DataManagerEvent.onInfinityHeartChange -= OnHeartChangeEvent;
    }

    /// <summary>The shop has a gem for nothing, or will have one in a while, and coins for whoever lives on ads.</summary>
    private void ShowFreeGoods()
    {
        objFreeAds.Active = StoreAdsTile.IsThere(GameConfigManager.Instance.tableConfigAdsReward.AdsShopCoin);
        (_freeGem.Active, txtFree.Active) = (FreeGemTile.IsReady, FreeGemTile.IsThere);
        txtFree.Label.Term = FreeGemTile.IsReady ? "Common/Free" : GameUtils.GetTimeStringUIMap(FreeGemTile.SecondsLeft);
        txtFree.Fit(104);
    }

    /// <summary>Gains are counted and heard, what is spent is gone at once.</summary>
    private static void Follow(Counter counter, int number, EventName pulse, Action sound)
    {
        if (number > counter.Number)
        {
            counter.CountTo(number);
            sound();
            EventDispatcher.instance.Dispatch(pulse);
        }
        else if (number < counter.Number)
        {
            counter.Show(number);
        }
    }

    private static void Show(Counter counter, int number)
    {
        if (number != counter.Number)
        {
            counter.Show(number);
            counter.Icon.Pulse();
        }
    }

    private void Pulse(EventName signal, object? data)
    {
        switch (signal)
        {
            case EventName.AnimCoinTopbar:
                groupCoin.Icon.Pulse();
                break;
            case EventName.AnimGemTopbar:
                groupGem.Icon.Pulse();
                break;
            case EventName.AnimSmileTopbar:
                groupSmile.Icon.Pulse();
                break;
            default:
                groupHeart.Icon.Pulse();
                groupBoost.Pulse();
                break;
        }
    }
}
