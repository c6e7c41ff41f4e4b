using System.Globalization;

namespace Lumaren.Game;

/// <summary>The piggy bank: how full it is, from when on it can be opened, and what that costs.</summary>
public sealed partial class PiggyBankController : OneScreen<PiggyBankController>
{
    private const string AdsWatched = "CountAdsPiggy";
    private const float FillTime = 0.7f;

    /// <summary>It is being broken: whatever else is tapped waits.</summary>
    private bool _isBreaking;

    /// <summary>Until when a full one waits; nothing while it grows.</summary>
    private ShownTime? _time;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showHeart = true };

    protected override bool CoversMap => true;

    private static PiggyBankData Bank => PiggyBankManager.data;

    private static ConfigAdsRewardData AdRules => GameConfigManager.Instance.tableConfigAdsReward.AdsPiggy;

    private static DataCommon Store => DataManager.GetDataModel().common;

    public override void OnClickBtnClose()
    {
        if (!_isBreaking)
        {
            base.OnClickBtnClose();
            AdsFreeManager.OfferAfter(typeShow);
        }
    }

    public override void OnClickBtnOutside()
    {
        if (!_isBreaking)
        {
            base.OnClickBtnOutside();
        }
    }

    protected override void OnStart()
    {
        this.InvokeRepeatingSafe(ShowTime, Wait.RealSeconds(0), Wait.RealSeconds(1));
        Fill();
    }

    protected override void UpdateUI()
    {
        var canBuy = PiggyBankManager.CanBuyPiggyBank();
        _time = PiggyBankManager.Time.IsDate ? new(PiggyBankManager.Time.SecondsLeft) : null;
        piggy.Show(PiggyBankManager.Gem);
        txtGem.Text = Write(PiggyBankManager.Gem);
        txtGemRank1.Text = Write(Bank.Rank1);
        txtGemRank2.Text = Write(Bank.Rank2);
        // A small one speaks from further below, where later the ads have their place.
        bubble.At = new(214, canBuy ? 24 : -36);
        if (canBuy)
        {
            bubble.Label.Text = I18nExtension.GetTextI18n("PiggyBank/Content3") + Outlook();
        }
        else
        {
            bubble.Label.SetTextI18n("PiggyBank/Content1", I18nExtension.Number(Bank.Rank1));
        }
        btnAds.Active = canBuy && GameSetting._typeUser == TYPE_USER.IAA && GameUtils.CheckUnlockFeature(AdRules.LevelUnlock);
        btnAds.Label.Text = string.Create(CultureInfo.InvariantCulture, $"{Store.GetInt(AdsWatched)}/{AdRules.Goal}");
        txtinforAds.SetTextI18n("PiggyBank/InforAds", I18nExtension.Number(AdRules.Reward));
    }

    /// <summary>It costs the same with more in it, but not for ever: what waiting brings, or takes.</summary>
    private static string Outlook() =>
        PiggyBankManager.Gem < Bank.Rank2 ? "\n" + I18nExtension.GetTextI18n("PiggyBank/Content2", I18nExtension.Number(Math.Min(PiggyBankManager.GetAddGem(), Bank.Rank2 - PiggyBankManager.Gem)))
        : PiggyBankManager.Time.IsRunning ? "\n" + I18nExtension.GetTextI18n("PiggyBank/Content4")
        : "";

    private static string Write(int gems) => gems.ToString(CultureInfo.InvariantCulture);

    private void ShowTime()
    {
        objCoutime.Active = _time is not null;
        // Under "Ended" no price calls, though whoever was about to buy still can.
        btnBuy.Colour = PiggyBankManager.CanBuyPiggyBank() && _time is not { IsOver: true } ? ButtonColour.Green : ButtonColour.Off;
        txtTimeCountdown.Text = _time?.ToString() ?? "";
    }

    /// <summary>The bar fills, and the marks that it passes begin to dance.</summary>
    private void Fill()
    {
        var (filled, first) = (PiggyBankManager.Gem / (float)Bank.Rank2, Bank.Rank1 / (float)Bank.Rank2);
        this.Count(0, Math.Min(1, filled), FillTime, value =>
        {
            progressBar.Value = value;
            Dance(imgGemRank1, value >= first);
            Dance(imgGemRank2, value >= 1);
        }).OnRealTime();
    }

    private static void Dance(Icon mark, bool isReached)
    {
        if (isReached && mark.LocalScale == Vector2.One)
        {
            mark.LocalScale = new(0.98f, 1.02f);
            mark.ScaleTo(new Vector2(1.12f, 0.94f), 0.5f).With(Ease.InOutSine).Swing();
        }
    }

    private void OnClickBtnInfo() => UIController.Instance.InitUIPiggyBankInfo();

    private void OnClickBtnBuy()
    {
        if (PiggyBankManager.CanBuyPiggyBank())
        {
            PiggyBankManager.Sell(typeShow, Break).Start();
        }
        else
        {
            OnClickBtnInfo();
        }
    }

    private void OnClickBtnWatch() => Ads.Watch(this, "AdsPiggy", "AdsPiggy", () =>
    {
        Store.SetInt(AdsWatched, Store.GetInt(AdsWatched) + 1);
        if (Store.GetInt(AdsWatched) >= AdRules.Goal)
        {
            Store.SetInt(AdsWatched, 0);
            Analytics.TrackAdsRewardComplete("RewardAdsPiggy");
            Break(PiggyBankManager.BreakForAds());
        }
        else
        {
            UpdateUI();
        }
    });

    /// <summary>The gems are the player's already. He sees the pig burst, and then what was in it.</summary>
    private void Break(IReadOnlyList<GameRewardItem> gems)
    {
        if (!IsOn)
        {
            ShowGems(gems, onHideCallBack);
            return;
        }
        _isBreaking = true;
        SetEnableButton(false);
        Run(BreakAndClose(gems));
    }

    private IEnumerator<Wait> BreakAndClose(IReadOnlyList<GameRewardItem> gems)
    {
        yield return Wait.Until(Run(piggy.Burst()));
        var closed = onHideCallBack;
        OnHide(false);
        ShowGems(gems, closed);
    }

    private static void ShowGems(IReadOnlyList<GameRewardItem> gems, Action? closed) =>
        UIController.Instance.ShowRewards(gems, closed);
}
