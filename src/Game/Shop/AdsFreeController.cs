/*
 * Offers the daily gems on a card whose one button plays an ad. A watched ad goes through
 * AdsFreeManager.Give, which counts it, saves the gems and returns them for ShowRewards. The popup
 * stays open while another ad can be had, so one visit may bring several rewards.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>The robin brings a few gems for an ad. After the last one of the day it flies off.</summary>
public sealed class AdsFreeController : PopWindowsBase
{
    private const string Place = "ADS_FREE_GEM";

    public Label textReward = null!;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true };

    protected override bool CoversMap => true;

    [Template("Prefabs/UI/Map/WantMoreCoinGem")]
    internal static SceneObject Template()
    {
        var popup = new AdsFreeController();
        return new PopupScreen(popup, new Card("FreeGem/Title", (560, 560))
        {
            new Halo(250, at: (0, 88)),
            new Box("Robin", (220, 200), at: (-14, 92)) { new Image("shop/free-gem") { KeepShape = true } },
            new Gain("ui/gem", "", at: (-46, -50), isOnPaper: true).Into(out popup.textReward),
            new Caption("contentMoreGem2", Lettering.Heading, (480, 50), at: (0, -112)),
            new PushButton("SL_AdBoost", ButtonColour.Blue, "ui/ad-white", (350, 100), at: (0, 32), anchor: Anchor.Bottom) { Name = "WatchFreeGem", Tapped = popup.Watch },
        });
    }

    [Sample("Prefabs/UI/Map/WantMoreCoinGem")]
    internal static void Sample(AdsFreeController popup)
    {
        // RewardGem comes from the ad settings, so they are loaded before UpdateUI writes the
        // amount.
        ConnectDB.LoadConfigAdsUpgrade();
        popup.UpdateUI();
    }

    protected override void UpdateUI() => textReward.Text = string.Create(CultureInfo.InvariantCulture, $"+{AdsFreeManager.RewardGem}");

    private void Watch() => Ads.Watch(this, Place, Place, () =>
    {
        // Give raises the count before the check below, so with a limit of 3 the third ad closes
        // the popup. It closes early too when no further ad is ready.
        var gems = AdsFreeManager.Give();
        UIController.Instance.ShowRewards(gems);
        if (!AdsFreeManager.CanshowAdsFreeGem())
        {
            OnHide(false);
        }
    });
}
