/*
 * Builds the popup that offers a decoration for stars: a darkened canvas with a round opening, a
 * figure, a card with two pictures, and buttons to buy and close. Template creates the controller
 * first, because Into stores the parts in its fields while the tree is built around it. SetData
 * then fills in title, price and pictures, so it needs those fields set. The buy button leads to
 * ChangeDecor, and a successful purchase to Celebrate.
 */
namespace Lumaren.Game;

public sealed partial class SelectOptionController
{
    /// <summary>Where the camera shows the decoration, on the canvas.</summary>
    private static readonly (float X, float Y) s_stage = (-300, -40);

    /// <summary>Darkens everything but the decoration.</summary>
    public Box imgBlack = null!;

    /// <summary>The nurse is looking forward to it.</summary>
    public SideFigure objMC = null!;

    /// <summary>The card with its price.</summary>
    public Card objItem = null!;

    /// <summary>
    /// SetData writes the price on its label. Celebrate moves its star icon out to the popup before
    /// hiding the card, since the star would vanish with it.
    /// </summary>
    public PushButton btnChange = null!;

    /// <summary>Points at the price.</summary>
    public Icon objHand = null!;

    /// <summary>
    /// Kept as fields because SetData sets their pictures later. Centres 256 apart and a width of
    /// 222 leave 34 for the arrow between them.
    /// </summary>
    private readonly Snapshot before = new("Decorate/Before", Palette.Grey.WithOpacity(0.6f), at: (-128, 76));
    private readonly Snapshot after = new("Decorate/After", Palette.Sky, at: (128, 76));

    [Template("Prefabs/UI/Map/UISelectDecor")]
    internal static SceneObject Template()
    {
        var popup = new SelectOptionController();
        var light = new Spotlight { Softness = 150, Rim = Palette.Ink.WithOpacity(0.62f) };
        light.Add(new(s_stage.X, s_stage.Y), new(470, 400), isRound: true);
        // The hand's position is where its swing begins; OnStart moves it by (14, -14) and shows
        // it after half a second, unless the purchase is made.
        var screen = new PopupScreen(popup, new Box("Offer")
        {
            new Box("Night") { light }.Into(out popup.imgBlack),
            new Box("Right", (0, 0), anchor: Anchor.Right)
            {
                new SideFigure("win", at: (-800, -250)) { LocalScale = new(-130, 130) }.Into(out popup.objMC),
                popup.MakeCard(),
                new Icon("level/hand", at: (-232, -248)).Into(out popup.objHand).Later(),
            },
            new RoundButton("ui/close-white", ButtonColour.Coral, at: (-28, -8), anchor: Anchor.TopRight).Into(out popup.btnClose),
        }, depth: 0);
        popup.fadeBlur = 0;
        return screen;
    }

    /// <summary>The place as it is and as it could be, and what that costs.</summary>
    private Card MakeCard() => new Card("Decorate/New_task", (566, 640), closes: false, at: (-341, -14))
    {
        before,
        after,
        new Icon("ui/arrow", 60, at: (0, 86)),
        new Caption("Decorate/Question", Lettering.Heading, (500, 50), at: (0, 168), anchor: Anchor.Bottom),
        new PushButton("", icon: "ui/star", size: (332, 112), at: (0, 40), anchor: Anchor.Bottom) { Name = "Buy", Buys = ChangeDecor }
            .Into(out btnChange),
    }.Into(out objItem);

    [Sample("Prefabs/UI/Map/UISelectDecor")]
    internal static void Sample(SelectOptionController popup)
    {
        // Counted in the same unit as the Star of a row, which is the price.
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).TotalCard = 5;
        popup.SetData(ConnectDB.dictDecorate[23]);
    }

    /// <summary>
    /// Order 950 puts the sparks before the smiles, which have 900.
    /// </summary>
    private static Particles Sparks() => new("ui/star", "ui/spark")
    {
        Burst = 18,
        Life = (0.5f, 1),
        Speed = (220, 460),
        Gravity = 700,
        Sizes = [0.8f, 0.2f],
        Order = 950,
    };
}
