/*
 * Lays out the upgrade screen: the scrolling list with its tabs, the card about the coming level
 * with the play button, and the bonuses that ads give. Field initialisers and the constructor make
 * the parts that are kept in arrays; Template then places them and catches others through Into, so
 * the fields marked null! can be used once Template has run. The arrays adSigns, gifts and bonuses
 * share the index of UpgradeBonus.All, and CheckShowBtnAds relies on that when it updates them.
 * ShowLevel fills in the goal, the limit and the price.
 */
namespace Lumaren.Game;

public sealed partial class UpgradeController
{
    /// <summary>
    /// Margin of the button behind the explained offers, so large that a click far outside its box
    /// of 480 by 330 still reaches it.
    /// </summary>
    private const float WholeWindow = 3000;

    public Label txtLevel = null!;
    /// <summary>
    /// ManageItemUpgrade reads the position of this view to light the tabs, and glides it to a
    /// group.
    /// </summary>
    public readonly ScrollView scrollRect = new(vertical: false, horizontal: true);
    public PushButton btnPlay = null!;
    public RoundButton btnInforAds = null!;
    /// <summary>
    /// Opened by ShowInforAds; put away by its own button and by CheckShowBtnAds.
    /// </summary>
    public Box objInforAds = null!;

    private TabRow tabs = null!;
    private readonly Box list = new("List", size: (0, 0), anchor: Anchor.AlongRight) { new Fit(height: false), new Row() };
    private readonly Box queue = new("People");
    private Icon goal = null!;
    private Icon limit = null!;
    private Caption txtGoal = null!;
    private Caption txtLimit = null!;
    /// <summary>How well trained the doctors should be.</summary>
    public Caption txtDifficulty = null!;
    private readonly Frame difficultySign = new("upgrades/value", (60, 52));
    private Icon difficultyIsMet = null!;
    private readonly RoundButton[] bonuses;

    /// <summary>On each bonus that still costs an ad.</summary>
    private readonly Icon[] adSigns = [.. UpgradeBonus.All.Select(static _ => new Icon("ui/ad-white", 34, at: (10, 6), anchor: Anchor.TopRight))];

    /// <summary>How much each bonus gives: on its button, and where it is explained.</summary>
    private readonly (Note OnButton, Caption Explained)[] gifts =
        [.. UpgradeBonus.All.Select(static _ => (new Note("", 84, at: (0, -24), anchor: Anchor.Bottom), new Caption("", Lettering.Heading, (130, 50), at: (150, 0), align: Anchor.Right)))];

    /// <summary>
    /// A field initialiser could not do this, as the buttons use Watch and adSigns of this
    /// instance. adSigns is filled by now, because field initialisers run before the body of the
    /// constructor.
    /// </summary>
    private UpgradeController() =>
        bonuses = [.. UpgradeBonus.All.Select((bonus, i) => new RoundButton(bonus.Icon) { Name = bonus.Place, Tapped = () => Watch(bonus), Face = { adSigns[i] } })];

    [Template(UIController.UpgradePopup)]
    internal static SceneObject Template()
    {
        var screen = new UpgradeController();
        // A row of 64 and a gap of 6 make 70 for each bonus, so four bonuses give a height of 280.
        var explained = new Box("Bonuses", (440, 70 * screen.bonuses.Length)) { new Column(6) };
        // The info button goes in first and the bonuses follow in the loop, so it comes before
        // them in the row.
        var offers = new Box("Offers", (460, 90), at: (-130, -8), anchor: Anchor.TopRight)
        {
            new Row(20) { Align = Anchor.Right },
            new RoundButton("ui/info") { Tapped = screen.ShowInforAds }.Into(out screen.btnInforAds),
        };
        for (var i = 0; i < screen.bonuses.Length; i++)
        {
            var bonus = UpgradeBonus.All[i];
            // The same amount is shown twice, on the button and in the explanation;
            // CheckShowBtnAds writes both texts together.
            var (onButton, value) = screen.gifts[i];
            screen.bonuses[i].Add(onButton.PartOf(screen.bonuses[i].Button));
            offers.Add(screen.bonuses[i]);
            explained.Add(new Box("Bonus", (440, 64))
            {
                new Icon(bonus.Icon, at: (-180, 0)),
                new Caption("Upgrade/" + bonus.Effect, Lettering.Body, (220, 50), at: (-30, 0), align: Anchor.Left),
                value,
            });
        }
        return new PopupScreen(screen, new Box("Screen")
        {
            new Box("Page")
            {
                // The tabs inside have to keep the order of TabUpgradeWantShow, because Changed
                // casts the index of the tab: the third one, index 2, becomes Revenue.
                new Box("Paper", (1300, 756), at: (-201, -84))
                {
                    new TapArea(),
                    new TabRow(["Upgrade/Tab_staff", "Upgrade/Tab_devices", "Upgrade/Tab_revenue", "Upgrade/Tab_patience"], 246, at: (TabRow.FromCorner, 0),
                        ["orders/doctor", "upgrades/ward", "upgrades/effect-coins", "upgrades/effect-patience"], Anchor.TopLeft)
                        { Changed = group => screen.ShowUpgrade((TabUpgradeWantShow)group) }.Into(out screen.tabs),
                    new Frame("ui/card", (150, 156)),
                    new Box("View", (1286, 742)) { screen.scrollRect, screen.list },
                },
                new Card("Level", (362, 540), closes: false, at: (668, 24))
                {
                    new Halo(96, at: (-116, 164)),
                    new Icon("ui/coin", 80, at: (-116, 164)).Into(out screen.goal),
                    new Caption("", Lettering.Heading, (224, 92), at: (52, 164), align: Anchor.Left).Into(out screen.txtGoal),
                    new Icon("ui/team", at: (-116, 72)).Into(out screen.limit),
                    new Caption("", Lettering.Body, (224, 76), at: (52, 72), align: Anchor.Left).Into(out screen.txtLimit),
                    new Icon("orders/doctor", at: (-116, -10)),
                    new Box("Difficulty", (64, 52), at: (-28, -10)) { screen.difficultySign, new Caption("", Lettering.Tab, (56, 44)).Into(out screen.txtDifficulty) },
                    new Icon("ui/check", 44, at: (36, -10)).Into(out screen.difficultyIsMet),
                    new Box("About difficulty", (270, 76), at: (4, -10))
                    {
                        new CounterHint("Upgrade/Upgrade_Difficulty_Info1"),
                        new Box("Sign", (0, 0), at: (112, 0))
                        {
                            new Box("Face", (76, 83)) { new Image(ChunkyButton.FaceOf("round", ButtonColour.Blue)), new Icon("ui/info", Icon.OnButton, at: (0, 3)) }.Times(0.56f),
                        }.Into(out SceneObject info),
                        new Button().Grows(info),
                    },
                    new Box("Queue", (356, 236), at: (0, 3), anchor: Anchor.Bottom)
                    {
                        new Clipping(),
                        screen.queue,
                    },
                }.Into(out screen.txtLevel),
                new PushButton("Common/Play", icon: "ui/play-white", size: (330, 122), at: (668, -372)) { Tapped = screen.OnClickBtnPlay }.Into(out screen.btnPlay),
            }.FillsWindow(),
            new Box("About offers", (480, 330), at: (-120, -126), anchor: Anchor.TopRight)
            {
                // Any click puts it away, but for the second one of whoever clicks twice to read it.
                new Button { Margin = WholeWindow, OnceRead = () => screen.objInforAds.Active = false },
                new Frame("ui/tip", (80, 80)),
                explained,
            }.Into(out screen.objInforAds).Later(),
            offers,
            new RoundButton("ui/close-white", ButtonColour.Coral, at: (-28, -8), anchor: Anchor.TopRight).Into(out screen.btnClose),
        });
    }

    /// <summary>Patients who wait for the level to begin, dressed for the place.</summary>
    private static FigureBox[] MakeQueue()
    {
        // The figures are 130 wide and overlap a little: with centres at -96, 0 and 92 they reach
        // from -161 to 157, which fits into the queue's width of 356.
        return [Stand("grandpa", -96, -88), Stand("child", 0, -92), Stand("lady", 92, -88)];

        // The clothes are part of the picture's name, which is put together from who and
        // ClothesHere.
        static FigureBox Stand(string who, float x, float feet) =>
            new(new Figure("people", who + PatientTemplate.ClothesHere), "Order1", (130, 220), (0, feet), at: (x, 0));
    }

    [Sample(UIController.UpgradePopup)]
    internal static void Sample(UpgradeController screen)
    {
        // Level and coins are set before UpdateUI, which comes last so that the sample can show
        // them.
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).Level = 7;
        DataManager.Instance.AddWorldmapCoin(GameSetting.IDWorldMap, 410, "", "", TYPE_ECONOMY.EARN, true);
        UIController.LoadLevel();
        screen.UpdateUI();
    }
}
