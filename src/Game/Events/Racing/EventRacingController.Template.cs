/*
 * Builds the race screen: the card with the board, the notice of an announced race, the offer and
 * the Play button. The constructor makes the parts that need the controller's own methods, and
 * Template arranges them and fills the remaining fields through Into. The other half of the class
 * then works on these fields: Tick switches between notice, board and Play, and ShowLeaderBoard
 * sets the rows.
 */
namespace Lumaren.Game;

public sealed partial class EventRacingController
{
    private const float RowWidth = 1045;
    private const float Pitch = 94;

    /// <summary>Board and offer stand side by side in a narrow window, too.</summary>
    private const float Narrow = 0.88f;

    /// <summary>The middle of the card where offer and Play stand beside it.</summary>
    private const float Beside = -161;

    /// <summary>
    /// Shared by the list's layout and by ComeUp in ShowLeaderBoard, so that the list ends its
    /// entrance where it was laid out.
    /// </summary>
    private static readonly (float, float) s_listPlace = (8, 62);

    public readonly Icon imgIconEvent = new((Picture?)null, 76, at: (-487, 338));
    public readonly Caption txtContent = new("", Lettering.Number, (640, 44), at: (-106, 354), align: Anchor.Left);
    private readonly Caption village = new("EventRacing/Village", Lettering.Body with { Size = 24 }, (640, 36), at: (-106, 318), align: Anchor.Left);
    public readonly Note txtTimeCountdown = new("", 180, at: (330, 336));
    public readonly RaceOwnRow itemMe;
    private readonly Box bubbles = new("Bubbles");
    private readonly RowList<ContestRow> rows;
    private readonly ScrollList list;

    /// <summary>The paper with the board.</summary>
    public Card imgBg1 = null!;

    /// <summary>
    /// Tick keeps these two opposite: the board's box is active unless the race is merely
    /// announced.
    /// </summary>
    public Box objEvent = null!;
    public Box objComingSoon = null!;
    public BestOfferPanel erIAPController = null!;
    public PushButton btnPlay = null!;
    public RoundButton btnInfo = null!;

    /// <summary>There until the board has come.</summary>
    public Caption loadSocial = null!;

    public EventRacingController()
    {
        // Made here because a field initializer can't refer to the instance methods that answer
        // the taps.
        itemMe = new(at: (0, -292), OnClickBtnChestRanking, OnClickBtnChestMilestones);
        // Rows count from 0 and places from 1, so row 0 shows place 1 and its chest.
        // ShowLeaderBoard sets Count to the length of the board, which keeps the index in range.
        rows = new(Pitch, () => new ContestRow(RowWidth, ShowBubble), static (row, place) =>
            row.Show(EventRacingManager.ListItemLeaderBoard[place], place + 1, RaceKind.Icon, RaceOwnRow.ChestOf(place + 1)))
        {
            Air = ContestRow.Air,
        };
        // At a pitch of 94, a height of 432 shows about four and a half rows.
        list = new ScrollList((RowWidth + 28, 432), rows, s_listPlace);
        list.Add(new Group());
    }

    [Template("Prefabs/UI/Map/UIEventRacing")]
    internal static SceneObject Template()
    {
        // The fields marked null! get their values below, so a controller made without Template
        // would fail on them in Tick.
        var popup = new EventRacingController();
        popup.imgBg1 = new Card(null, (1118, 892), at: (Beside, -29))
        {
            new Ribbon("EventRacing/Event_name1", 612, at: (0, 34), anchor: Anchor.Top),
            new Halo(86, at: (-487, 338)),
            popup.imgIconEvent,
            popup.txtContent,
            popup.village,
            popup.txtTimeCountdown,
            new Icon("ui/clock", 50, at: (236, 336)),
            new RoundButton("ui/help-white", at: (490, 332)) { Name = "Info", Tapped = UIController.Instance.InitUIEventRacingInfo }.Into(out popup.btnInfo),
            new Box("Race")
            {
                popup.list,
                new Caption("EventRacing/Loading", Lettering.Heading, (700, 110), at: (0, 62)).Into(out popup.loadSocial),
                popup.itemMe.Later(),
            }.Into(out popup.objEvent),
            new Box("Announced")
            {
                new RaceStart(1.6f, at: (0, 26)),
                new Caption("EventRacing/Soon", Lettering.Heading, (900, 100), at: (0, -268)),
                new PushButton("Common/OK", at: (0, -366)) { Name = "Soon", Tapped = () => popup.OnHide(true) },
            }.Later().Into(out popup.objComingSoon),
            popup.bubbles,
        };
        // The lambda reads the field when it is called, by which time the panel has been assigned.
        popup.erIAPController = new BestOfferPanel(at: (570, 80), () => popup.erIAPController.Active = false);
        var screen = new PopupScreen(popup, new Box("Screen")
        {
            popup.erIAPController,
            new PushButton("Common/Play", icon: "ui/play-white", size: (290, 106), at: (570, -300)) { Name = "GoOn", Tapped = popup.OnClickBtnPlay, PopsIn = true }.Later().Into(out popup.btnPlay),
            popup.imgBg1,
        }.IsSmallerInNarrowWindow(Narrow));
        // The card lies inside a plain Box here, and its close button is handed to the popup by
        // hand. The card must therefore have one.
        popup.btnClose = popup.imgBg1.Close!.Button;
        return screen;
    }
}
