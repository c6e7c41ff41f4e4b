/*
 * Builds the popup for a second chance: a card with a figure and a bin beside it. Most of what it
 * shows is provisional, because the layout is the same however the level is being lost. SetData
 * then chooses the kind, and through ShowChance and ReLoadUI writes the texts, changes the
 * pictures and places the buttons, so it has to be called before the popup can offer anything.
 */
namespace Lumaren.Game;

public sealed partial class NeedMoreController
{
    public Label txtHeader = null!;
    public Label txtContent1 = null!;
    public Label txtEffect1 = null!;
    /// <summary>
    /// The clock from the template gives way to the picture of patience or of the boost that helps.
    /// </summary>
    public Icon imgIcon1 = null!;

    /// <summary>Whoever has lost all patience, or else the nurse.</summary>
    public SideFigure figure = null!;

    /// <summary>It has got something that it should not.</summary>
    public Icon objTrash = null!;
    /// <summary>
    /// ReLoadUI hides its parent, and the text with it, when the player owns none of the boost.
    /// </summary>
    public Label txtOwned = null!;

    /// <summary>Pays with a boost, or with gems.</summary>
    public PushButton btnBuyBoost = null!;
    /// <summary>
    /// Seen only if the player owns no such boost, is short of gems, has ads left for today and one
    /// is ready. The two buttons then stand at -160 and 160; without the ad the other one moves to
    /// 0.
    /// </summary>
    public PushButton btnWatchAds = null!;

    /// <summary>Sells another pack than usual. No rescue of the game has it.</summary>
    public ReviveNowController? revive;

    [Template("Prefabs/UI/Gameplay/UINeedMore")]
    internal static SceneObject Template()
    {
        var popup = new NeedMoreController();
        // Built ahead of the panel, because the card makes its own title and close button, and
        // these have to be handed to the popup.
        var card = new Card("", (700, 600), at: (120, 0))
        {
            new Halo(220, at: (0, 152)),
            new Icon("ui/clock", 144, at: (0, 152)).Into(out popup.imgIcon1),
            new Caption("", Lettering.Heading, (620, 50), at: (0, 14)).Into(out popup.txtContent1),
            new Caption("", Lettering.Heading with { Colour = Palette.DeepTeal }, (620, 92), at: (0, -58)).Into(out popup.txtEffect1),
            new PushButton("Rescue/Ad_NMT", ButtonColour.Blue, "ui/ad-white", size: (300, 100), at: (-160, 56), anchor: Anchor.Bottom) { Tapped = popup.OnClickBtnWatchAds }
                .Into(out popup.btnWatchAds),
            new PushButton("Rescue/Use", ButtonColour.Violet, "ui/gem", size: (300, 100), at: (0, 56), anchor: Anchor.Bottom) { Buys = popup.OnClickBtnBuy, PopsIn = true }
                .Into(out popup.btnBuyBoost),
            new Note("", 160, at: (0, 28), anchor: Anchor.Bottom).Into(out popup.txtOwned),
        };
        (popup.txtHeader, popup.btnClose) = (card.Title!, card.Close!.Button);
        return new PopupScreen(popup, new Box("Panel")
        {
            new SideFigure("encourage", at: (-540, -370)).Into(out popup.figure),
            new Icon("stations/bin-2", 130, at: (-350, -330)).Into(out popup.objTrash),
            card,
        });
    }

    [Sample("Prefabs/UI/Gameplay/UINeedMore")]
    internal static void Sample(NeedMoreController popup)
    {
        (GameSetting.Type, GameSetting.GoalLevel, GameSetting._CusFinishOrder) = (GoalType.PatientsHealed, 12, 10);
        // The goal and its type must be set before this call, which reads them at once: for NMC
        // the text is "Rescue/Missing" and the type, here "Rescue/MissingPatientsHealed".
        popup.SetData(DGU_TYPE.NMC);
    }
}
