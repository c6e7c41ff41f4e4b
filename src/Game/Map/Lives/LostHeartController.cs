/*
 * Keeps the popup for missing lives up to date and handles its two ways to get one. ShowLives
 * redraws everything from HeartController; it runs every second and whenever the number of lives
 * changes. Buying closes the popup in any case, while a watched ad closes it only in the ward. The
 * ration of ads is static, so it is shared by all instances and can be asked without an open
 * popup.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>Tells when the next life comes back, and gives one at once for gems or for watching an ad.</summary>
public sealed partial class LostHeartController : PopWindowsBase
{
    private static readonly AdRation s_ads = new("heart");

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showHeart = true };

    protected override bool CoversMap => true;

    private static DataModel Player => DataManager.GetDataModel();

    private static TableGameConfig Config => GameConfigManager.Instance.tableGameConfig;

    public static bool CanShowBtnWatchAds() => s_ads.IsDue(Config.HeartAdsQuantity, Config.HeartAdsTime);

    /// <summary>Whoever cannot begin the level that is laid out in the ward goes back to the map.</summary>
    public override void OnClickBtnClose()
    {
        base.OnClickBtnClose();
        // All three must hold. With endless time running, for instance from the offer panel, a
        // level can begin at 0 lives, so the level popup stays open.
        if (HeartController.GetCurrentHeart() == 0 && !HeartController.CheckHasTimeInfinity() && GameUtils.InSceneGameplay())
        {
            UIController.Instance.GetActiveUIPopup("Prefabs/UI/Map/UISellectLevel")?.OnClickBtnClose();
        }
    }

    protected override void OnStart()
    {
        // Comes before the first ShowLives, so the ad button is judged after the check for a new
        // day.
        DataManager.Instance.CheckResetNewDay();
        // The top bar gives back the lives; this only tells.
        this.InvokeRepeatingSafe(ShowLives, Wait.RealSeconds(0), Wait.RealSeconds(1));
        // Nobody shall pay for a life that has just come back.
        DataManagerEvent.onHeartChange += ShowLives;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // The event is static: without this it would hold on to the destroyed popup and go on
        // calling ShowLives on its labels.
        DataManagerEvent.onHeartChange -= ShowLives;
    }

    private void ShowLives()
    {
        var isFull = HeartController.CheckMaxHeart();
        txtHeartQuantity.Text = HeartController.GetCurrentHeart().ToString(CultureInfo.InvariantCulture);
        btnOK.Active = isFull;
        btnBuy.Active = !isFull;
        btnWatchAds.Active = !isFull && Ads.Service is not null && CanShowBtnWatchAds();
        if (isFull)
        {
            txtTimeCountdown.SetTextI18n("Heart_full");
        }
        else
        {
            var left = GameUtils.GetTimeString("%mm:%ss", HeartController.GetTimeRemainHeart());
            txtTimeCountdown.SetTextI18n("Heart_egained", I18nExtension.Text(left));
        }
    }

    private void OnClickBtnBuy()
    {
        // When gems are lacking, no life is given; the small store opens with the missing amount,
        // and this popup closes as it does after a purchase.
        if (!GameUtils.CheckEnoughGem(Config.HeartPrice, out var missing))
        {
            UIController.Instance.InitUIStoreSmall(missing, "Click_BuyHeart");
        }
        else
        {
            HeartController.AddHeart(1, raiseEvents: true);
            Player.currency.MinusGem(Config.HeartPrice, "BuyHeart", "BuyHeart", raiseEvents: true);
        }
        OnHide(false);
    }

    private void OnClickBtnWatchAds()
    {
        Ads.Watch(this, "HeartAds", "Click_PopupHeart", () =>
        {
            HeartController.AddHeart(Config.HeartAdsReward, raiseEvents: true);
            // Used up only in the callback, not on the tap that starts the ad.
            s_ads.Use();
            Analytics.TrackAdsRewardComplete("AdsPopupHeart");
            // AddHeart raises its event before the ration is used, so a redraw from that event
            // still judges the ad button by the old ration. This one sees the new state.
            ShowLives();
            if (GameUtils.InSceneGameplay())
            {
                OnHide(false);
            }
        });
    }
}
