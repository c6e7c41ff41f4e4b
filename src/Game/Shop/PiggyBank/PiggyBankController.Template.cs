/*
 * Builds the piggy bank popup and hands its parts to the controller. Template creates the
 * controller first, then the tree of boxes, where each Into stores a part in a field that
 * UpdateUI, ShowTime and Fill later work on. Those fields are null until Template has run, so a
 * controller has to be made through it. Sample puts the shared game state into that of a full bank
 * and refreshes a popup with it.
 */
namespace Lumaren.Game;

public sealed partial class PiggyBankController
{
    /// <summary>
    /// Shared by the bar and its two marks, which sit in the right places only while they use the
    /// same width.
    /// </summary>
    private const float BarWidth = 420;

    public PiggyPicture piggy = null!;
    public Label txtGem = null!;
    public Label txtGemRank1 = null!;
    public Label txtGemRank2 = null!;

    /// <summary>What the pig says.</summary>
    private readonly Tip bubble = new("", (376, 150), Anchor.Left);

    public Label txtTimeCountdown = null!;

    /// <summary>How long a full one waits.</summary>
    public Box objCoutime = null!;

    /// <summary>What ads bring.</summary>
    public Label txtinforAds = null!;
    public ProgressBar progressBar = null!;

    /// <summary>From here on it can be opened.</summary>
    public Icon imgGemRank1 = null!;

    /// <summary>It holds no more.</summary>
    public Icon imgGemRank2 = null!;
    public PushButton btnBuy = null!;

    /// <summary>Tells how many ads were watched, and how many it takes.</summary>
    public PushButton btnAds = null!;

    [Template("Prefabs/UI/Map/UIPiggyBank")]
    internal static SceneObject Template()
    {
        var popup = new PiggyBankController { groupPopup = GROUP_POPUP.IAP };
        // Puts the first mark at its share of the bar, measured from the bar's middle. With Rank1
        // 60 and Rank2 120 it is 420 * 60 / 120 - 210 = 0, the exact middle. The float width has
        // to come first: Rank1 / Rank2 alone would be an integer division and give 0.
        var first = BarWidth * Bank.Rank1 / Bank.Rank2 - BarWidth / 2;
        var screen = new PopupScreen(popup, new Card("PiggyBank/Title", (860, 700))
        {
            new Halo(400, at: (-190, 36)),
            new PiggyPicture(at: (-190, 20)).Times(1.5f).Into(out popup.piggy),
            new Box("Gems", (300, 80), at: (214, 206))
            {
                new Icon("ui/gem", 72, at: (-66, 0)),
                new Caption("", Lettering.Number with { Size = 56 }, (160, 76), at: (62, 0), align: Anchor.Left).Into(out popup.txtGem),
            },
            new Box("Time", (240, 44), at: (214, 146))
            {
                new Icon("ui/clock", 40, at: (-66, 0)), new Caption("", Lettering.Counter, (160, 44), at: (62, 0), align: Anchor.Left).Into(out popup.txtTimeCountdown),
            }.Into(out popup.objCoutime),
            popup.bubble,
            new Box("Bar", (BarWidth, 60), at: (-190, -186))
            {
                new ProgressBar(BarWidth).Into(out popup.progressBar),
                new Icon("ui/gem", 56, at: (first, 0)).Into(out popup.imgGemRank1),
                new Icon("ui/gem", 56, at: (BarWidth / 2, 0)).Into(out popup.imgGemRank2),
                new Caption("", Lettering.Number with { Size = 28 }, (90, 36), at: (first, -44)).Into(out popup.txtGemRank1),
                new Caption("", Lettering.Number with { Size = 28 }, (90, 36), at: (BarWidth / 2, -44)).Into(out popup.txtGemRank2),
            },
            new PushButton("", icon: "shop/token", size: PushButton.Large, at: (214, 36), anchor: Anchor.Bottom) { Name = "BuyPiggyBank", Tapped = popup.OnClickBtnBuy }.Into(out popup.btnBuy),
            new PushButton("", ButtonColour.Blue, "ui/ad-white", (240, 84), at: (214, 154), anchor: Anchor.Bottom)
            {
                Name = "WatchPiggyBank", Tapped = popup.OnClickBtnWatch, Face = { new Note("", 240, at: (0, 34), anchor: Anchor.Top).Into(out popup.txtinforAds) },
            }.Into(out popup.btnAds),
            new RoundButton("ui/help-white", at: (24, 24), anchor: Anchor.BottomLeft) { Name = "PiggyBankInfo", Tapped = popup.OnClickBtnInfo },
        }.FillsWindow());
        // Has to follow the tree, since btnBuy is set by its Into. The price gets a function and
        // not a product, because Product is made anew with the gems held at that moment.
        popup.btnBuy.Add(new MarketPrice(static () => PiggyBankManager.Product));
        return screen;
    }

    [Sample("Prefabs/UI/Map/UIPiggyBank")]
    internal static void Sample(PiggyBankController popup)
    {
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).Level = 20;
        GameSetting._typeUser = TYPE_USER.IAA;
        PiggyBankManager.Gem = Bank.Rank2;
        // Has to run before UpdateUI, which takes the countdown from it; a bank without a date
        // shows none.
        PiggyBankManager.Time.Start(Bank.Time2);
        popup.UpdateUI();
    }
}
