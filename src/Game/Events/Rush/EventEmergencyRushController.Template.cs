namespace Lumaren.Game;

public sealed partial class EventEmergencyRushController
{
    private readonly RushPanel best = new("ui/star", "EmergencyRush/Best", at: (188, -2));
    private readonly RushPanel total = new("ui/coin", "EmergencyRush/Total", at: (516, -2));
    private readonly Image imgHos = new() { KeepShape = true };
    private readonly Note txtNameHos = new("", 300, at: (-354, -32));
    private readonly Box bubbles = new("Bubbles");
    private readonly RushBoard board;
    private bool _isBest = true;

    public Box _objHome = null!;
    public Box _objLeaderBoard = null!;
    public PushButton btnPlay = null!;
    public PushButton btnShowLeaderBoard = null!;
    public PushButton btnBest = null!;
    public PushButton btnTotal = null!;

    public EventEmergencyRushController() => board = new RushBoard(ShowBubble);

    [Template("Prefabs/UI/Map/UIEventEmergencyRush")]
    internal static SceneObject Template()
    {
        var popup = new EventEmergencyRushController();
        return new PopupScreen(popup, new Card("EmergencyRush/Event_name1", (1410, 830), at: (0, -54))
        {
            new Box("Home")
            {
                new Box("Ward", (560, 372), at: (-354, 156)) { popup.imgHos },
                popup.txtNameHos,
                new Caption("EmergencyRush/Content", Lettering.Number with { Size = 28 }, (580, 90), at: (-354, -122)),
                new Box("Ambulance", (420, 180), at: (-300, -272)) { new Image("rush/rush-header") { KeepShape = true } },
                new RoundButton("ui/help-white", at: (-600, -300)) { Name = "HowToPlay", Tapped = UIController.Instance.InitUIEventEmergencyRushInfo },
                new Portrait(PlayerProfile.Avatar, PlayerProfile.Frame, size: 84, at: (80, 294)),
                new Caption("EventRacing/You", Lettering.Heading, (260, 56), at: (268, 294), align: Anchor.Left),
                new EventClock(EventEmergencyRushManager.Event, at: (556, 294)).Times(1.16f),
                popup.best,
                popup.total,
                new PushButton("EmergencyRush/Boards", ButtonColour.Blue, size: (310, 106), at: (188, -306)) { Name = "Boards", Tapped = () => popup.ShowLeaderBoard(isBest: true) }.Into(out popup.btnShowLeaderBoard),
                new PushButton("Common/Play", icon: "ui/play-white", size: (310, 106), at: (516, -306)) { Name = "StartRush", Tapped = popup.OnClickBtnPlay }.Into(out popup.btnPlay),
            }.Into(out popup._objHome),
            new Box("Boards")
            {
                new RoundButton("ui/home-white", at: (-610, 304)) { Name = "Home", Tapped = popup.ShowHome },
                new PushButton("EmergencyRush/Best", ButtonColour.Teal, "ui/star", (330, 84), at: (-200, 304)) { Name = "BestRuns", Tapped = () => popup.ShowLeaderBoard(isBest: true) }.Into(out popup.btnBest),
                new PushButton("EmergencyRush/Total", ButtonColour.Teal, "ui/coin", (330, 84), at: (200, 304)) { Name = "AllRuns", Tapped = () => popup.ShowLeaderBoard(isBest: false) }.Into(out popup.btnTotal),
                popup.board,
            }.Later().Into(out popup._objLeaderBoard),
            popup.bubbles,
        }.FillsWindow());
    }

    [Template("Prefabs/UI/Map/UIEventEmergencyRushlInfo")]
    internal static SceneObject Info() => new PopupScreen(new EventEmergencyRushInfoController(), new Card("EmergencyRush/Event_name1", (1060, 700))
    {
        new Box("Rules", (960, 560), at: (0, -14))
        {
            new Column(14) { Align = Anchor.Centre },
            EventRacingInfoController.Rule("rush/rush-header", "EmergencyRush/Content"),
            EventRacingInfoController.Rule("ui/coin", "EmergencyRush/Info_coins"),
            EventRacingInfoController.Rule("boards/chest-2", "EmergencyRush/Info_places"),
            EventRacingInfoController.Rule("villagers/villager-frame", "Village/who"),
        },
    });
}
