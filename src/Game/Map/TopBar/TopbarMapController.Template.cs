/*
 * Builds the bar's object tree and fills the fields on which the other methods of the class work.
 * Template makes the controller first, because Into(out ...) writes finished boxes into its
 * fields, and later lines hang buttons, dots and icons onto those boxes. Tell gives a counter its
 * button and its hint and collects the hint, so that Show can switch the answers of all of them
 * together. Template itself writes no figures: OnSetDataUI does that, and ShowTopbarDefault or
 * ShowTopbarCustom chooses what is seen.
 */
namespace Lumaren.Game;

public sealed partial class TopbarMapController
{
    private const float Height = 108;
    /// <summary>
    /// FitWindow lays the left counters this far apart, less a part of Closer: 54 where
    /// WindowFit.Share is 1, 42 where it is 0. The right row keeps the 74 it is built with.
    /// </summary>
    private const float Gap = 54;

    private readonly List<CounterHint> _hints = [];
    private readonly List<Image> imgStar = [];
    private ProgressBar progressBarSmile = null!;
    private ProgressBar progressBarKey = null!;
    private Icon _gift = null!;
    private Icon _chest = null!;

    /// <summary>The shop has a gem for nothing.</summary>
    private Dot _freeGem = null!;

    /// <summary>The shop has coins for watching an ad.</summary>
    private Dot objFreeAds = null!;

    private Box _left = null!;
    private Box _right = null!;

    public Counter groupHeart = null!;
    public Counter groupCoin = null!;
    public Counter groupGem = null!;

    /// <summary>Says when the shop has the next gem for nothing.</summary>
    public Note txtFree = null!;

    /// <summary>Cash for the wardrobe.</summary>
    public Counter groupUsd = null!;

    /// <summary>Cards that buy decorations.</summary>
    public Counter groupCard = null!;

    public Counter groupSmile = null!;
    public Counter groupKey = null!;
    public Box groupBoost = null!;

    /// <summary>How far the hospital's decoration has come; its box comes out of here.</summary>
    public Box boxRewardStars = null!;

    /// <summary>Left of the settings. Narrow windows have just room for all counters.</summary>
    private static float FromSettings => 140 + 76 * WindowFit.Share;

    [Template("Prefabs/UI/Map/UITopbarMap")]
    internal static SceneObject Template()
    {
        var bar = new TopbarMapController();
        var screen = new Box("Topbar", (0, Height), anchor: Anchor.AcrossTop)
        {
            new Canvas { Layer = Layer.Popup },
            bar,
            new EventDataBinder(EventName.ChangeLanguage, _ => bar.WriteAnew()),
            new Box("Left")
            {
                new Row(Gap) { Align = Anchor.Left },
                new Counter("ui/heart", 226).Into(out bar.groupHeart),
                new Counter("ui/coin", 206, hasMore: true).Into(out bar.groupCoin),
                new Counter("ui/gem", 176, hasMore: true).Into(out bar.groupGem),
                bar.Tell("Fashion/Topbar_CusCash", new Counter("rewards/DOLA", 150).Into(out bar.groupUsd)),
                bar.Tell("Card_topbar", new Counter("rewards/DECO", 120).Into(out bar.groupCard)),
                new Box("Boost", (84, 54)) { new TapArea(), new Frame("ui/counter", (120, 54)), new Icon("ui/gift") }.Into(out bar.groupBoost),
            }.Into(out bar._left),
            new Box("Right")
            {
                new Row(Gap + 20) { Align = Anchor.Right },
                bar.Tell("Joy_Detail1", new Counter("ui/smile", 276, room: 100).Into(out bar.groupSmile), new CounterHint("Joy_Detail1") { Value = SmileShare, More = NextSmiles }),
                bar.Tell("Key_topbar", new Counter("ui/key", 196).Into(out bar.groupKey)),
            }.Into(out bar._right),
        };
        bar.groupCoin.More!.Tapped = static () => OpenShop("Click_ShopCoin", StoreTab.Coins);
        // IsReady is asked at the tap, not while the bar is built, so the tab depends on whether a
        // free gem is ready at that moment.
        bar.groupGem.More!.Tapped = static () => OpenShop("Click_ShopGem", FreeGemTile.IsReady ? StoreTab.Coins : StoreTab.Gems);
        bar.groupCoin.More!.Object.Add(new Dot { At = new(8, 8) }.Into(out bar.objFreeAds));
        bar.groupGem.More!.Object.Add(new Dot { At = new(8, 8) }.Into(out bar._freeGem));
        bar.groupGem.More.Object.Add(new Note("", at: (-66, -51), paper: "ui/label-edged").PartOf(bar.groupGem.More).Into(out bar.txtFree));
        // Lives do without Tell: their button runs OnClickBtnHeart, and no hint of theirs is in
        // _hints, so Show blocks them through btnHeart.Interactable.
        bar.groupHeart.Name = "Lives";
        bar.groupHeart.Add(bar.btnHeart = new Button(bar.OnClickBtnHeart));
        bar.groupHeart.Icon.PartOf(bar.btnHeart);
        // Needs no place here, as UpdateHeart moves it behind the number and then fits the
        // counter's width to it.
        bar.groupHeart.Add(new Note("", anchor: Anchor.Left).Into(out bar._wait));
        bar.groupHeart.Add(new Box("More", (40, 40), at: (-2, 0), anchor: Anchor.Right) { new Frame("ui/plus-mini", (40, 40)) }
            .Into(out bar.imgPlusHeart));
        bar.groupSmile.Add(new ProgressBar(102, at: (152, 0), anchor: Anchor.Left).Into(out bar.progressBarSmile));
        // Get finds the button that Tell has added, so the counter must have gone through Tell
        // before.
        bar.groupSmile.Add(new Icon("ui/gift", at: (25, 2), anchor: Anchor.Right).PartOf(bar.groupSmile.Get<Button>()!).Into(out bar._gift));
        bar.groupKey.Add(new ProgressBar(300, at: (-1, -19)).Times(0.3f).Into(out bar.progressBarKey));
        bar.groupKey.Add(new Icon("ui/chest", at: (25, 0), anchor: Anchor.Right).PartOf(bar.groupKey.Get<Button>()!).Into(out bar._chest));
        bar.groupSmile.Add(bar.Stars().Into(out bar.boxRewardStars));
        return screen;
    }

    [Sample("Prefabs/UI/Map/UITopbarMap")]
    internal static void Sample(TopbarMapController bar)
    {
        // The figures go in first, since OnSetDataUI reads them from this same data.
        Map.CurrentCoin = 12480;
        Map.TotalKeys = 3;
        Purse.CurrentGem = 36;
        Purse.TotalSmiles = 14;
        DataManager.Instance.GetDataHospital(GameSetting.IDHospital).TotalStars = 4;
        HeartController.MinusHeart(true);
        bar.OnSetDataUI();
        bar.ShowTopbarDefault(true);
    }

    private static void OpenShop(string location, StoreTab tab)
    {
        UIController.Instance.InitUIStore(location, shop => shop.UpdateUIFull(tab));
        Deeds.ShopVisited();
    }

    private Counter Tell(string term, Counter counter) => Tell(term, counter, new CounterHint(term));

    /// <summary>
    /// Takes any Box, so that the stars can have a button and a hint too; only a Counter has an
    /// icon to join to the button. It returns what it was given, so that calls can stand inside the
    /// initializers.
    /// </summary>
    private T Tell<T>(string name, T counter, CounterHint hint) where T : Box
    {
        counter.Name = name;
        var button = new Button().Grows(counter);
        counter.Add(button);
        (counter as Counter)?.Icon.PartOf(button);
        counter.Add(hint);
        _hints.Add(hint);
        return counter;
    }

    private Box Stars()
    {
        var stars = new Box("Stars", (132, 44), at: (0, -50), anchor: Anchor.Bottom) { new Frame("ui/label", (80, 36)) };
        // The places are -38, 0 and 38, so imgStar runs from left to right, with the indexes 0 to
        // 2 that UpdateStars hands to StarGoals.FillOf.
        for (var i = -1; i <= 1; i++)
        {
            var full = new Icon("ui/star", 36);
            full.Image.Fill = ImageFill.FromLeft;
            imgStar.Add(full.Image);
            // The full star lies inside the empty one: UpdateStars changes only its Amount, while
            // OpenStarBoxes pulses its parent, so this nesting has to stay.
            stars.Add(new Icon("ui/star-off", 36, at: (i * 38, 1)) { full });
        }
        // UIController.Instance is read while the bar is built, so it must exist by then.
        return Tell("Stars", stars, new CounterHint("Decorate/Point_topbar") { Bubble = UIController.Instance.ShowInfoStar });
    }
}
