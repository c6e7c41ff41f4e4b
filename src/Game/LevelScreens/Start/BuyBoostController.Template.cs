/*
 * Lays out the popup that sells one boost and keeps the parts that change in fields. Those fields
 * are null until Template has run; SetUIAndData then writes texts, price and picture into them.
 */
namespace Lumaren.Game;

public sealed partial class BuyBoostController
{
    public Label txtHeader = null!;
    public Label txtContent = null!;
    /// <summary>
    /// Taken from the same button as btnBuy, so the price stands on the button itself.
    /// </summary>
    public Label txtGem = null!;
    public Icon imgBoost = null!;
    /// <summary>
    /// Starts at X = 0. SetUIAndData moves it to 150 when btnAds shows, since two buttons 240 wide
    /// would overlap at -140 and 0.
    /// </summary>
    public PushButton btnBuy = null!;
    public PushButton btnAds = null!;

    [Template("Prefabs/UI/Gameplay/UIBuyBoost")]
    internal static SceneObject Template()
    {
        var popup = new BuyBoostController();
        var card = new Card("", (600, 540))
        {
            new Halo(220, at: (0, 108)),
            new Icon("ui/shoe", 140, at: (0, 108)).Into(out popup.imgBoost),
            new Caption("", Lettering.Heading, (540, 100), at: (0, -62)).Into(out popup.txtContent),
            new PushButton("SL_AdBoost", ButtonColour.Blue, "ui/ad-white", size: (240, 100), at: (-140, 32), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnWatch }
                .Into(out popup.btnAds),
            new PushButton("Common/Buy", ButtonColour.Violet, "ui/gem", size: (240, 100), at: (0, 32), anchor: Anchor.Bottom) { Buys = popup.OnClickBtnBuy }
                .Into(out popup.btnBuy).Into(out popup.txtGem),
        };
        popup.txtHeader = card.Title!;
        return new PopupScreen(popup, card);
    }

    [Sample("Prefabs/UI/Gameplay/UIBuyBoost")]
    internal static void Sample(BuyBoostController popup) => popup.SetUIAndData(BOOST_TYPE.Rocket, "Sellect_Level");
}
