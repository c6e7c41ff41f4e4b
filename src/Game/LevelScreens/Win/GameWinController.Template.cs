/*
 * Builds the tree of the win screen and stores the parts that move or change in the controller's
 * fields. Template makes the controller first, then its stars, sparks and keys, and the helpers
 * below return single branches or pieces, some of them filling fields with Into. Parts made with
 * Later stay off until the opening or the return turns them on. The stars, the keys and the key
 * box stand outside celebration, so that they are left when CollectKeys fades it away.
 */
namespace Lumaren.Game;

public sealed partial class GameWinController
{
    /// <summary>The middle of what was won; the nurse has the left side.</summary>
    private const float Middle = 190;

    /// <summary>What festivals bring stands between all that was won and the counters at the edge.</summary>
    private const float FestivalSize = 0.72f;

    /// <summary>Where the stars come to rest.</summary>
    private static readonly Vector2 s_starRowPlace = new(Middle, 318);

    /// <summary>
    /// Template fills these fields, so null! holds only until then; a part taken out of the tree
    /// leaves its field null, and the first use fails.
    /// </summary>
    public Button btnContinue = null!;
    public Button btnWatchAds = null!;

    /// <summary>The lucky pair: try it, or go on without.</summary>
    public Button btnAdsReward = null!;
    public Button btnNothanks = null!;
    public Label txtLevel = null!;
    /// <summary>
    /// The text of btnWatchAds itself: ShowOffer writes the gain in percent there, 50 for an Index
    /// of 1.5.
    /// </summary>
    public Label txtCoinAds = null!;
    public Label txtCoinAdsUpgrade = null!;
    public Label txtkeyCollected = null!;

    /// <summary>All that celebrates; the keys are left when it goes.</summary>
    public Box celebration = null!;
    public Box banner = null!;
    /// <summary>
    /// Built at 1.6 times its size near the middle of the screen; DelayAnim brings it to
    /// s_starRowPlace at scale 1. The keys ride in it too.
    /// </summary>
    public Box starRow = null!;

    /// <summary>They shine from behind the middle star, wherever it goes.</summary>
    public Box rays = null!;
    public Box confetti = null!;
    public Box items = null!;
    public Box buttons = null!;
    public Tile card = null!;
    public Tile coin = null!;
    public Tile gem = null!;
    /// <summary>
    /// In order from left to right; the index is the place that ShowStar tests, and sparks goes by
    /// the same one.
    /// </summary>
    public Icon[] stars = null!;

    /// <summary>They fly out from behind each star that was won.</summary>
    public Box[] sparks = null!;
    public Icon[] keys = null!;

    /// <summary>The nurse.</summary>
    public SideFigure MC = null!;

    /// <summary>The keys that wait for the next box.</summary>
    public Box BoxRewardKey = null!;
    public Icon posBoxKey = null!;

    /// <summary>They fly out from behind it with each key.</summary>
    public Box sparksOfBox = null!;
    /// <summary>
    /// Takes the place of btnWatchAds when ControlGameWin_ABTest isn't 0; Multiply then reads the
    /// factor from its Value.
    /// </summary>
    public MoveLuckyGameWin lucky = null!;

    /// <summary>Takes the coins of a run of the rush.</summary>
    public Icon btnEventEmercy = null!;

    /// <summary>What the level has brought to the race.</summary>
    public RaceGain race = null!;

    /// <summary>Each win drops gems into it.</summary>
    public ButtonPiggyBank btnPiggy = null!;

    [Template("Prefabs/UI/Gameplay/UIGameWin")]
    internal static SceneObject Template()
    {
        var popup = new GameWinController { closeOutSide = false, playSoundOpen = false };
        popup.stars = [Star(-150, -14, 12), Star(0, 14, 0), Star(150, -14, -12)];
        // Made from the places of the stars, so only after them; each burst then sits right behind
        // its star.
        popup.sparks = [.. popup.stars.Select(static star => Sparks(star.At))];
        // The keys hang 46 to the right of the second and the third star: 0 + 46 and 150 + 46.
        popup.keys = [Key(46), Key(196)];
        // Inside Stars the sparks come first and the middle star after its neighbours, so that the
        // sparks lie behind and the middle star in front of the other two.
        return new PopupScreen(popup, new Box("Panel")
        {
            new Group(),
            new Box("Celebration")
            {
                new Group(),
                new Box("Rays", (1500, 1500), at: (0, 52)) { new Image("gift/rays") { Colour = Colour.White.WithOpacity(0.45f) }, new Wheel() }.Into(out popup.rays),
                DecorEvent.Place("objWinTop", (500, 0), Anchor.Top).Times(FestivalSize),
                DecorEvent.Place("objWinBottom", (500, 0), Anchor.Bottom).Times(FestivalSize),
                Confetti().Into(out popup.confetti),
                new SideFigure("win", at: (-520, -390)).Later().Into(out popup.MC),
                new Box("Banner", (720, Ribbon.Height), at: (Middle, 178))
                {
                    new Ribbon("GameWin/Title", 720),
                    new Caption("", Lettering.Shout, (640, 60), at: (0, -88)).Into(out popup.txtLevel),
                }.Later().Into(out popup.banner),
                Items(popup).Into(out popup.items),
                new ButtonPiggyBank(at: (-20, 150), anchor: Anchor.BottomRight).Later().Into(out popup.btnPiggy),
                new Icon("offers/rush", 120, at: (-60, 150), anchor: Anchor.BottomRight).Later().Into(out popup.btnEventEmercy),
                new RaceGain(at: (-28, -28), anchor: Anchor.TopRight).Later().Into(out popup.race),
                Buttons(popup).Into(out popup.buttons),
            }.Into(out popup.celebration),
            new Box("Stars", (600, 200), at: (0, 30))
            {
                popup.sparks[0], popup.sparks[1], popup.sparks[2],
                popup.stars[0], popup.stars[2], popup.stars[1],
                popup.keys[0], popup.keys[1],
            }.Times(1.6f).Into(out popup.starRow),
            new Box("KeyBox", (360, 300))
            {
                new Halo(340),
                Sparks(default).Into(out popup.sparksOfBox),
                new Icon("ui/chest", 190).Into(out popup.posBoxKey),
                new Caption("", Lettering.Shout, (300, 60), at: (0, -140)).Into(out popup.txtkeyCollected),
            }.Later().Into(out popup.BoxRewardKey),
        }, Veil.Night);
    }

    [Sample("Prefabs/UI/Gameplay/UIGameWin", Seconds = 6)]
    internal static void Sample(GameWinController popup)
    {
        popup.SetData(new(Level: 19, Coins: 240, Gems: 2, FromAd: 30));
        // In a Level two keys light all three stars and bring out both key icons.
        GameSetting.collectedKey = 2;
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).Level = 20;
        PiggyBankManager.LevelWon();
        RaceSamples.Begin(kind: 1, begun: 1);
        GameSetting.Ward.RacePointsWon = 17;
    }

    /// <summary>
    /// Rests at scale 1.5, which is why OnClickBtnContinue multiplies its LocalScale, up to 1.65,
    /// and sets no fixed size.
    /// </summary>
    private static Box Items(GameWinController popup) => new Box("Items", (560, 150), at: (Middle, -58))
    {
        new Row(Tile.Gap) { Align = Anchor.Centre },
        Sparkling(Item(REWARD_TYPE.COIN, new Caption("", Lettering.Tab with { Colour = Palette.Butter }, (100, 40), at: (30, 62)).Into(out popup.txtCoinAdsUpgrade)).Into(out popup.coin)),
        // The same star as those above, but this one is spent.
        Sparkling(Item(REWARD_TYPE.DECO, new Caption("GameWin/For_village", Lettering.Pale with { Size = 19 }, (150, 26), at: (0, -80))).Into(out popup.card)),
        Sparkling(Item(REWARD_TYPE.GEM).Into(out popup.gem)),
    }.Times(1.5f).Later();

    /// <summary>
    /// The caption becomes a child of the tile, so it pops up and moves with it.
    /// </summary>
    private static Tile Item(REWARD_TYPE type, Caption? more = null)
    {
        var tile = new Tile(GameUtils.GetRewardIcon(type, REWARD_SIZE.LARGE));
        if (more is not null)
        {
            tile.Add(more);
        }
        return tile;
    }

    /// <summary>Small sparks fly out from behind it as it appears.</summary>
    private static Box Sparkling(Tile tile) => new Box("Item", Tile.Usual)
    {
        new Particles("ui/spark") { Duration = 0.1f, Burst = 10, Life = (0.5f, 0.8f), Shape = ParticleShape.Disc(60), Speed = (60, 150), Speeds = [1, 0.3f], Sizes = [1, 0.8f, 0] },
        tile,
    }.Later();

    /// <summary>
    /// Only the middle star has an x of 0, and that makes it the big one, 190 against 150. It
    /// starts with the picture of a lost star; ShowStar sets the one that was earned.
    /// </summary>
    private static Icon Star(float x, float y, float angle)
    {
        var star = new Icon("results/star-off", x == 0 ? 190 : 150, at: (x, y));
        star.Image.DrawnFor = new(192);
        star.LocalAngle = angle;
        return star;
    }

    /// <summary>
    /// A single short burst, so Cheer and CollectKeys call Play for another. It runs on real time,
    /// like the growth of the stars.
    /// </summary>
    private static Box Sparks(Vector2 at) => new Box("Sparks", (0, 0), at: (at.X, at.Y))
    {
        new Particles("ui/spark", "ui/star")
        {
            Duration = 0.1f, Burst = 22, Life = (0.5f, 0.9f), Speed = (180, 620), Speeds = [1, 0.3f], Size = (0.6f, 1.3f),
            Sizes = [1, 0.8f, 0], Spin = (-200, 200), OnRealTime = true,
        },
    }.Later();

    private static Icon Key(float x) => new Icon("ui/key", 84, at: (x, -46)).Later();

    private static Box Confetti() => new Box("Confetti", (0, 0), at: (0, 30), anchor: Anchor.Top)
    {
        new Particles("gift/confetti-rose", "gift/confetti-sky", "gift/confetti-butter", "gift/confetti-mint", "gift/confetti-lilac")
        {
            Loops = true, Burst = 30, Rate = 34, Life = (4, 6), Shape = ParticleShape.Line(2200), Direction = (-110, -70), Speed = (120, 300),
            Gravity = 40, Spin = (-300, 300), Size = (1, 1.7f), Colours = [Colour.White, Colour.White, Colour.White, Colour.White.WithOpacity(0)],
        },
    }.Later();

    /// <summary>
    /// Holds two sets in one place, of which ShowOffer shows one: Continue, joined by the ad button
    /// if there is an offer, or the lucky pointer with its pair. Both ad buttons lead to
    /// OnClickBtnWatchAds and the other two to OnClickBtnContinue.
    /// </summary>
    private static Box Buttons(GameWinController popup) => new Box("Buttons", (900, 220), at: (Middle, -306))
    {
        new Group(),
        new PushButton("Common/Continue", size: (300, 100), at: (0, -50)) { Tapped = popup.OnClickBtnContinue, PopsIn = true }.Into(out popup.btnContinue),
        new PushButton("txtAdsGamewin", ButtonColour.Blue, "ui/ad-white", size: (380, 84), at: (0, 62)) { Tapped = popup.OnClickBtnWatchAds }
            .Into(out popup.btnWatchAds).Into(out popup.txtCoinAds),
        MoveLuckyGameWin.OfWard(at: (0, 46)).Into(out popup.lucky),
        new PushButton("GameWin/Lucky", ButtonColour.Blue, "ui/ad-white", size: (300, 100), at: (-165, -74)) { Tapped = popup.OnClickBtnWatchAds }
            .Into(out popup.btnAdsReward),
        new PushButton("GameWin/NoThanks", size: (300, 100), at: (165, -74)) { Tapped = popup.OnClickBtnContinue }.Into(out popup.btnNothanks),
    }.Later();
}
