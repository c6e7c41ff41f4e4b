/*
 * Counts down a wait and offers ways to shorten it. SetUI must come first: it stores the end and
 * the type, sets the texts and starts a tick each second, which renews price and clock and closes
 * the card when the time is up. Both buttons hand over to ChatController.SpeedUpRequest with a
 * callback; gems are taken only in that callback.
 */
namespace Lumaren.Game;

/// <summary>
/// Shortens the wait before the player may ask for coins again: for gems, or for an ad. For lives an ad ends it; the chat shows
/// that ad without this card so far.
/// </summary>
public sealed class UISpeedUp : PopWindowsBase
{
    private const int Coins = 1;

    private readonly Note _left = new("", 180, at: (0, 0));
    private PushButton btnWatch = null!;
    private PushButton btnBuy = null!;
    private Label txtContent = null!;
    private int TYPE_SHOW;
    private DateTime timeExpried;
    /// <summary>
    /// The price last shown, renewed with each tick; a purchase charges this figure.
    /// </summary>
    private int geemNeedBuySpeedUp;
    private bool _hasPaid;

    /// <summary>
    /// Worked out afresh from server time at each read, so late ticks don't add up to an error.
    /// </summary>
    private double SecondsLeft => (timeExpried - TimeUtils.StableServerTime).TotalSeconds;

    [Template("Prefabs/UI/Social/UISpeedUp")]
    internal static SceneObject Template()
    {
        var popup = new UISpeedUp();
        return new PopupScreen(popup, new Card("Social/SpeedUp", (680, 560))
        {
            new Halo(140, at: (0, 110)),
            new Icon("ui/clock", 120, at: (0, 110)),
            popup._left,
            new Caption("", Lettering.Body, (560, 90), at: (0, -78)).Into(out popup.txtContent),
            new Box("Buttons", (620, 100), at: (0, 34), anchor: Anchor.Bottom)
            {
                new Row(20) { Align = Anchor.Centre },
                new PushButton("", ButtonColour.Blue, "ui/ad-white", (300, 100)) { Name = "SpeedUpAds", Tapped = popup.onClickWatch }.Into(out popup.btnWatch),
                new PushButton("", ButtonColour.Violet, "ui/gem", (220, 100)) { Name = "SpeedUpGems", Buys = popup.onClickBuy }.Into(out popup.btnBuy),
            },
        });
    }

    [Sample("Prefabs/UI/Social/UISpeedUp")]
    internal static void Sample(UISpeedUp popup) => popup.SetUI(TimeUtils.StableServerTime.AddHours(7.3));

    [Template("Gallery/VillageSpeedUpLives")]
    internal static SceneObject LivesTemplate() => Template();

    [Sample("Gallery/VillageSpeedUpLives")]
    internal static void LivesSample(UISpeedUp popup) => popup.SetUI(TimeUtils.StableServerTime.AddHours(2.6), ChatController.Lives);

    /// <summary>What a wait of so many seconds costs.</summary>
    public static int CalculateSpeedUpCost(int totalSecs)
    {
        var table = GameConfigManager.Instance.tableSocial;
        // Rounded up, and at least 1. With 600 seconds to a step and a rate of 2, 1500 seconds
        // cost 5 and 1501 cost 6. A step of 0 gives no finite number, and the price is then 1.
        var price = MathF.Ceiling((float)totalSecs / table.SpeedUpCoinTimes * table.SpeedUpCoinRate);
        return float.IsFinite(price) && price > 1 ? (int)price : 1;
    }

    /// <param name="end">When the player may ask again.</param>
    /// <param name="type">For what: 0 for lives, 1 for coins.</param>
    public void SetUI(DateTime end, int type = Coins)
    {
        (timeExpried, TYPE_SHOW, btnBuy.Active) = (end, type, type == Coins);
        (btnWatch.Label.Term, txtContent.Term) = type == Coins ? ("Social/SpeedUp_Ads2", "Social/SpeedUp_Content1") : ("Social/SpeedUp_Ads1", "Social/SpeedUp_Content2");
        // The first tick comes without delay and fills in price and clock, which SetUI itself
        // leaves alone.
        this.InvokeRepeatingSafe(UpdateTimer, Wait.RealSeconds(0), Wait.RealSeconds(1));
    }

    private void UpdateTimer()
    {
        if (SecondsLeft <= 0)
        {
            OnHide(true);
            return;
        }
        geemNeedBuySpeedUp = CalculateSpeedUpCost((int)SecondsLeft);
        btnBuy.Label.Text = Words.Digits(geemNeedBuySpeedUp);
        _left.Label.Text = GameUtils.GetTimeStringUIMap((int)SecondsLeft);
    }

    private void onClickBuy()
    {
        // Kept apart because ticks go on while the answer is awaited, and would lower the price
        // between tap and payment.
        var price = geemNeedBuySpeedUp;
        if (!GameUtils.CheckEnoughGem(price, out _))
        {
            // The card stays open behind the store, and no request goes out.
            UIController.Instance.InitUIStore("Click_ShopGem", static shop => shop.OpenStoreGems(0));
            return;
        }
        ChatController.SpeedUpRequest(this, Coins, reset: true, () => Pay(price), isPaid: true);
    }

    /// <summary>Whoever has asked again, as no answer came, pays once.</summary>
    private void Pay(int price)
    {
        if (!_hasPaid)
        {
            // Set before the gems go, so a second answer that arrives while the events run finds
            // it already paid.
            _hasPaid = true;
            DataManager.GetDataModel().currency.MinusGem(price, "SpeedUp", "SpeedUp_Coin", raiseEvents: true);
            OnHide(true);
        }
    }

    private void onClickWatch()
    {
        var location = TYPE_SHOW == Coins ? "SpeedUpCoin" : "SpeedUpHeart";
        Ads.Watch(this, location, location, () =>
        {
            // Judged after the ad, so the time spent watching counts. For lives one ad is enough;
            // for coins only if the rest fits into one step: with a step of 1800, 1800 seconds
            // left end the wait and 1801 do not.
            var isLast = TYPE_SHOW != Coins || (int)SecondsLeft <= GameConfigManager.Instance.tableSocial.speedUpRequestTimeCoin;
            ChatController.SpeedUpRequest(this, TYPE_SHOW, isLast, () => OnHide(true));
        });
    }
}
