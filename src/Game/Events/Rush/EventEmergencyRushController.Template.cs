/*
 * Builds the rush popup from two cards, home and boards, with a dark layer for opening prizes and
 * a box for bubbles beside them. Template creates the controller first; Home and Boards then place
 * its parts in their cards and hand the cards, buttons and tabs they create back to its fields
 * through Into. Only after that can the close buttons be joined. Info builds the separate popup
 * with the rules.
 */
namespace Lumaren.Game;

public sealed partial class EventEmergencyRushController
{
    /// <summary>
    /// Set in the constructor and not here, because their callbacks use this controller, which a
    /// field initializer cannot do.
    /// </summary>
    private readonly RushPanel best;
    private readonly RushPanel total;
    private readonly RushBoard board;
    private readonly Image imgIconHos = new() { KeepShape = true };
    private readonly Caption txtName = new("", Lettering.Heading, (320, 56), at: (282, 312), align: Anchor.Left);
    private readonly Note txtNameHos = new("", 300, at: (-352, -37));
    private readonly Caption txtContent = new("", Lettering.Number with { Size = 28 }, (800, 48), at: (-176, 330), align: Anchor.Left);
    private readonly Box bubbles = new("Bubbles");

    /// <summary>The prize of a rush that is over.</summary>
    private readonly GiftBox aniGiftBox = new(at: (0, -120), look: GiftBox.Rush);

    /// <summary>Darkens the board while a prize is opened.</summary>
    private readonly Box blu = new("Dark") { new Group(), new TapArea(), new Image(Palette.Ink.WithOpacity(0.7f)) };

    /// <summary>
    /// This and the four fields below are null after the constructor and get their values while
    /// Template builds the cards. A controller made without Template lacks them.
    /// </summary>
    public Card _objHome = null!;
    public Card _objLeaderBoard = null!;
    public PushButton btnPlay = null!;
    public PushButton btnShowLeaderBoard = null!;
    public TabRow tabs = null!;

    public EventEmergencyRushController()
    {
        // Both panels report a tap to the same method, and isBest tells it which board's prize is
        // meant.
        best = new RushPanel("ui/star", "EmergencyRush/Best", prize => ShowOwnPrize(prize, isBest: true), at: (169, 30));
        total = new RushPanel("ui/coin", "EmergencyRush/Total", prize => ShowOwnPrize(prize, isBest: false), at: (497, 30));
        // The tabs do not exist yet at this point. The callback reads them only when a place is
        // tapped, and the open tab then decides whose prizes the bubble explains.
        board = new RushBoard((from, place) => ShowBubble(from, place, tabs.Open == BestRuns));
    }

    [Template("Prefabs/UI/Map/UIEventEmergencyRush")]
    internal static SceneObject Template()
    {
        var popup = new EventEmergencyRushController();
        // Done here because one field initializer cannot refer to another field. OpenPrizes needs
        // the box inside the dark layer, as Open shows and fades the two together.
        popup.blu.Add(popup.aniGiftBox);
        var screen = new PopupScreen(popup, new Box("Screen")
        {
            new Box("Cards") { Home(popup), Boards(popup) }.FillsWindow(),
            popup.blu.Later(),
            popup.bubbles,
        });
        // Must follow the building of the screen, which sets both cards. The home card's cross
        // becomes the popup's close button, and the one on the boards passes its click on to it,
        // so both close in the same way.
        popup.btnClose = popup._objHome.Close!.Button;
        popup._objLeaderBoard.Close!.Button.Clicked = popup.btnClose.Click;
        return screen;
    }

    /// <summary>
    /// The villagers come from the info screen of the race, so a change to them there shows here
    /// too.
    /// </summary>
    [Template("Prefabs/UI/Map/UIEventEmergencyRushlInfo")]
    internal static SceneObject Info() => new PopupScreen(new EventEmergencyRushInfoController(), new Card("EmergencyRush/Event_name1", (1060, 700))
    {
        new Box("Rules", (960, 560), at: (0, -14))
        {
            new Column(14) { Align = Anchor.Centre },
            new Rule(Pictures.Get("offers/rush"), "EmergencyRush/Content"),
            new Rule(Pictures.Get("ui/coin"), "EmergencyRush/Info_coins"),
            new Rule(Pictures.Get("boards/chest-2"), "EmergencyRush/Info_places"),
            EventRacingInfoController.Villagers(),
        },
    });

    /// <summary>
    /// Makes a new clock with each call, so that each card has its own; both follow the same Event.
    /// </summary>
    private static Box Clock((float X, float Y) at) => new EventClock(EventEmergencyRushManager.Event, at) { Over = "EmergencyRush/Finished" }.Times(1.16f);

    /// <summary>
    /// The help button binds its method while the card is built, so UIController.Instance has to
    /// exist by then. The lambda for the boards runs only on a tap and opens the best runs first.
    /// </summary>
    private static Card Home(EventEmergencyRushController popup) => new Card("EmergencyRush/Event_name1", (1360, 822), at: (0, -50))
    {
        new Box("Ward", (564, 380), at: (-352, 154)) { popup.imgIconHos },
        popup.txtNameHos,
        new Caption("EmergencyRush/Content", Lettering.Number with { Size = 28 }, (580, 90), at: (-352, -122)),
        new Box("Ambulance", (424, 160), at: (-290, -275)) { new Image("rush/rush-header") { KeepShape = true }, new TodayAnimation() },
        new RoundButton("ui/help-white", at: (-597, -306)) { Name = "HowToPlay", Tapped = UIController.Instance.InitUIEventEmergencyRushInfo },
        new Portrait(PlayerProfile.Avatar, PlayerProfile.Frame, size: 92, at: (61, 312)),
        popup.txtName,
        Clock(at: (548, 312)),
        popup.best,
        popup.total,
        new PushButton("EmergencyRush/Boards", ButtonColour.Blue, "ui/trophy", size: (311, 106), at: (169, -292)) { Name = "Boards", Tapped = () => popup.ShowLeaderBoard(isBest: true) }.Into(out popup.btnShowLeaderBoard),
        new PushButton("Common/Play", icon: "ui/play-white", size: (311, 106), at: (497, -292)) { Name = "StartRush", Tapped = popup.OnClickBtnPlay, PopsIn = true }.Into(out popup.btnPlay),
    }.Into(out popup._objHome);

    /// <summary>
    /// The card has no title of its own, since the ribbon carries it. The home button goes back to
    /// the first card and leaves the popup open, unlike the cross.
    /// </summary>
    private static Card Boards(EventEmergencyRushController popup) => new Card(null, (1412, 828), at: (0, -26))
    {
        new TabRow(["EmergencyRush/Best", "EmergencyRush/Total"], 290, at: (TabRow.FromCorner, 0), ["ui/star", "ui/coin"], Anchor.TopLeft)
        {
            // With two tabs, whichever is not BestRuns shows the totals, so a third one would need
            // its own case here and in the bubble callback.
            Changed = tab => popup.ShowLeaderBoard(isBest: tab == BestRuns),
        }.Into(out popup.tabs),
        new Ribbon("EmergencyRush/Event_name1", 580, at: (300, 37), anchor: Anchor.Top),
        new RoundButton("ui/home-white", at: (-641, 330)) { Name = "Home", Tapped = popup.ShowHome },
        popup.txtContent,
        Clock(at: (544, 330)),
        popup.board,
    }.Later().Into(out popup._objLeaderBoard);
}
