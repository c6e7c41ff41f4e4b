using System.Globalization;

namespace Lumaren.Game;

// An ad multiplies the coins: by a fixed number, or by the field on which a lucky pointer stops.
public sealed partial class GameWinController
{
    private static readonly AdRation s_ads = new("gamewin");

    /// <summary>The player has had enough ads for this level.</summary>
    public bool watchedAds { get; private set; }

    private static ConfigBoxRewardData data => GameConfigManager.Instance.tableConfigBoxReward.GameWin;

    /// <summary>An ad never takes coins away.</summary>
    private static float Index => Math.Max(1, data.Index);

    private static bool IsLucky => GameConfigManager.Instance.tableGameConfig.ControlGameWin_ABTest != 0;

    /// <summary>There are coins to multiply, and an ad to watch for them.</summary>
    public static bool CanShowBtnWatchAds() =>
        GameSetting.IsHospitalLevel && GameSetting._CoinCusFinish > 0 && data.Status != 0
        && GameUtils.CheckUnlockFeature(data.LevelUnlock) && Ads.IsReady && s_ads.IsDue(data.Num, data.ResetTime);

    private void ShowOffer()
    {
        var isOffered = CanShowBtnWatchAds();
        btnWatchAds.Object.Active = isOffered && !IsLucky;
        btnContinue.Object.Active = !isOffered || !IsLucky;
        lucky.Active = isOffered && IsLucky;
        btnAdsReward.Object.Active = btnNothanks.Object.Active = isOffered && IsLucky;
        txtCoinAds.SetTextI18n("txtAdsGamewin", I18nExtension.Number((int)MathF.Round((Index - 1) * 100)));
    }

    private void OnClickBtnWatchAds() => Run(WatchAds());

    private IEnumerator<Wait> WatchAds()
    {
        if (IsLucky)
        {
            btnAdsReward.Interactable = false;
            lucky.StarRandomvalue();
            yield return Wait.Seconds(0.7f);
        }
        // Meanwhile the player may have gone on without an ad.
        if (!_isLeaving)
        {
            // Without it nothing is won and nothing lost: the field stays chosen, and the ad can be watched after all.
            Ads.Watch(this, "GameWinAds", "Click_BtnWatchAds_Gamewin", Multiply, missed: () => btnAdsReward.Interactable = true);
        }
    }

    /// <summary>The coins of the level are already the player's; what is missing to the larger sum comes on top.</summary>
    private void Multiply()
    {
        var factor = IsLucky ? Math.Max(1, lucky.Value) : Index;
        var fromAds = (int)(Index * coinAdsUpgrade);
        var fromLevel = (int)(factor * AddCoin);
        Pay(fromAds - coinAdsUpgrade, "Reward_AdsGamewin_UpgradeAds");
        Pay(fromLevel - AddCoin, "Reward_AdsGamewin");
        TotalCoinEarn += fromLevel;
        AddCoin = fromAds + fromLevel;
        watchedAds = true;
        if (IsLucky)
        {
            Analytics.TrackAdsRewardComplete("AdsGamewinLucky_type" + Words.Digits(GameConfigManager.Instance.tableGameConfig.ControlGameWin_ABTest));
        }
        SaveAdsState();

        txtCoinAdsUpgrade.Text = fromAds > 0 ? $"+{fromAds}" : "";
        _ = int.TryParse(coin.Label.Text, CultureInfo.InvariantCulture, out var shown);
        UIUtils.OnPlayCountAnimation(coin.Label, shown, AddCoin, 0.5f);
        new Sequence(coin).Append(coin.ScaleTo(1.1f, 0.5f).With(Ease.OutBack)).Append(coin.ScaleTo(1, 0.1f));
        btnWatchAds.Object.Active = btnAdsReward.Object.Active = btnNothanks.Object.Active = false;
        if (IsLucky)
        {
            CallLater(nameof(OnClickBtnContinue), 1, OnClickBtnContinue);
        }
    }

    private static void Pay(int coins, string source) => DataManager.Instance.AddWorldmapCoin(
        GameSetting.IDWorldMap, coins, GameSetting.ModeGameplay == PlayKind.Endless ? source + "_endless" : source, "Reward_AdsGamewin", TYPE_ECONOMY.ADS, false);

    private static void SaveAdsState()
    {
        s_ads.Use();
        Analytics.TrackAdsRewardComplete("AdsGamewin");
    }
}
