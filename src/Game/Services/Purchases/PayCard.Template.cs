/*
 * Builds the popup that asks before play money is spent. Template lays out the card and fills the
 * fields that start as null, so it has to run before Ask, which writes the goods, price and purse
 * into them. The buttons lead back to the card's own methods, and from there the answer goes to
 * whoever asked.
 */
namespace Lumaren.Game;

public sealed partial class PayCard
{
    private readonly Box tiles = new("Goods", (560, 150), at: (0, 164)) { new Row(14) { Align = Anchor.Centre } };

    /// <summary>
    /// Ask widens it for many goods, but never below the width it has by then, at first 640.
    /// </summary>
    private Card _paper = null!;

    public Label txtPrice = null!;
    public Label txtPurse = null!;

    /// <summary>What comes into the purse each day.</summary>
    public Label txtDaily = null!;
    /// <summary>
    /// Ask turns it Off when the purse holds less than the cost; VillageBank.Buy compares both
    /// again after a yes.
    /// </summary>
    public PushButton btnBuy = null!;

    [Template("Prefabs/UI/Map/UIPayCard")]
    internal static SceneObject Template()
    {
        var card = new PayCard { closeOutSide = false };
        return new PopupScreen(card, card._paper = new Card("Pay/Title", (640, 650), closes: false)
        {
            card.tiles,
            new Icon("shop/token", 84, at: (-54, 34)),
            new Caption("", Lettering.Number with { Size = 56 }, (200, 70), at: (104, 32), align: Anchor.Left).Into(out card.txtPrice),
            new Caption("", Lettering.Heading with { Size = 28 }, (560, 40), at: (0, -30)).Into(out card.txtPurse),
            new Caption("", Lettering.Body, (560, 40), at: (0, -68)).Into(out card.txtDaily),
            new Caption("Pay/Play_money", Lettering.Body, (560, 80), at: (0, -134)),
            new PushButton("Pay/No_thanks", ButtonColour.Blue, size: (260, 92), at: (-140, 34), anchor: Anchor.Bottom) { Tapped = card.OnClickBtnClose },
            new PushButton("Pay/Buy", size: (260, 92), at: (140, 34), anchor: Anchor.Bottom) { Buys = card.Buy }.Into(out card.btnBuy),
        });
    }

    /// <summary>
    /// Shows 65 gems for 30 and ignores the answer, so Buy takes nothing from the purse here.
    /// </summary>
    [Sample("Prefabs/UI/Map/UIPayCard")]
    internal static void Sample(PayCard card) => card.Ask([GameRewardItem.CreateNew(REWARD_TYPE.GEM, 65)], 30, static _ => { });
}
