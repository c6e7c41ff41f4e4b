/*
 * Lays out the popup for missing lives: an offer panel beside a card with the count, the countdown
 * and three buttons. All three buttons are created here, and ShowLives in the other half of the
 * class decides which of them are active and fills both labels. Template only ties them to their
 * fields and click handlers.
 */
using System.Globalization;

namespace Lumaren.Game;

public sealed partial class LostHeartController
{
    public Label txtHeartQuantity = null!;
    /// <summary>
    /// Holds the time until the next life, or the text for full lives.
    /// </summary>
    public Label txtTimeCountdown = null!;

    /// <summary>
    /// In seconds: 1800 / 60 = 30 minutes of endless lives.
    /// </summary>
    private const int ExtraLives = 1800;

    /// <summary>What is sold beside the ways that cost nothing real.</summary>
    public BestOfferPanel IAPController = null!;

    /// <summary>Buys a life.</summary>
    public PushButton btnBuy = null!;
    /// <summary>
    /// Active only while a life is missing, an ad service is present and the ration allows another
    /// ad.
    /// </summary>
    public PushButton btnWatchAds = null!;

    /// <summary>All that is left when no life is missing any more.</summary>
    public PushButton btnOK = null!;

    [Template("Prefabs/UI/Map/UILostHeart")]
    internal static SceneObject Template()
    {
        var popup = new LostHeartController();
        // Written once, when the popup is built. OnClickBtnBuy reads Config.HeartPrice anew on the
        // tap, so the label holds only as long as that value stays the same.
        var price = Config.HeartPrice.ToString(CultureInfo.InvariantCulture);
        return new PopupScreen(popup, new Box("Screen")
        {
            // Whoever buys here while he has no lives gets half an hour of them on top.
            new BestOfferPanel(at: (342, -10), popup.OnClickBtnClose, GameRewardItem.CreateNew(REWARD_TYPE.INFINITY_HEART, ExtraLives)).Into(out popup.IAPController),
            new Card("Heart/Title", (600, 500), at: (-180, 0))
            {
                new Halo(230, at: (0, 92)),
                new Icon("ui/heart", 170, at: (0, 92)),
                new Caption("0", Lettering.Shout with { Size = 72 }, (140, 100), at: (0, 98)).Into(out popup.txtHeartQuantity),
                new Caption("", Lettering.Heading, (540, 90), at: (0, -68)).Into(out popup.txtTimeCountdown),
                new Box("Ways", (540, 100), at: (0, 24), anchor: Anchor.Bottom)
                {
                    new Row(20),
                    new PushButton("SL_AdBoost", ButtonColour.Blue, "ui/ad-white", (300, 100)) { Name = "WatchAd", Tapped = popup.OnClickBtnWatchAds, Face = { Gain(Config.HeartAdsReward) } }
                        .Into(out popup.btnWatchAds),
                    new PushButton(price, ButtonColour.Violet, "ui/gem", (220, 100)) { Name = "BuyHeart", Buys = popup.OnClickBtnBuy, Face = { Gain(1) } }
                        .Into(out popup.btnBuy),
                    new PushButton("Common/OK", size: (240, 100)) { Tapped = popup.OnClickBtnClose }.Into(out popup.btnOK),
                },
            }.Into(out popup.btnClose),
        });
    }

    /// <summary>What a button is for.</summary>
    private static Note Gain(int lives)
    {
        // The number goes into the text as an argument: 1 on the gem button, HeartAdsReward on the
        // ad button.
        var note = new Note("", 150, at: (0, 30), anchor: Anchor.Top);
        note.Label.SetTextI18n("Heart/Gain", I18nExtension.Number(lives));
        return note;
    }

    [Sample("Prefabs/UI/Map/UILostHeart")]
    internal static void Sample(LostHeartController popup)
    {
        // Taking the lives away first makes ShowLives fill in the countdown instead of the text
        // for full lives.
        HeartController.SetNumHeart(0);
        popup.ShowLives();
    }
}
