/*
 * Builds the tree of the weekly mission's screen, which the other half of the class fills with the
 * week's state. Template creates the controller, places its ready-made captions, icon and bar in a
 * card, and stores the step box, scroll view and buttons in the remaining fields. Those are null
 * until Template has run, so CheckShowItem must come after it.
 */
namespace Lumaren.Game;

public sealed partial class EventWeekLyController
{
    public readonly Icon imgIconMission = new((Picture?)null, 126, at: (-614, 262));
    public readonly Caption txtInfoMisstion = new("", Lettering.Heading, (900, 52), at: (-67, 291), align: Anchor.Left);
    public readonly ProgressBar process = new(740, at: (-147, 228));
    public readonly Caption txtPoint = new("", Lettering.Number, (190, 46), at: (334, 228), align: Anchor.Left);
    private readonly MissionGift imgReward = new(48, at: (464, 225));
    private readonly Caption txtReward = new("", Lettering.Number, (100, 46), at: (550, 228), align: Anchor.Left);

    /// <summary>The steps, in their order.</summary>
    public Box items = null!;

    public ScrollView scrollRect = null!;
    public PushButton btnPlay = null!;
    public RoundButton btnInfor = null!;

    [Template("Prefabs/UI/Map/UIEventWeekLy")]
    internal static SceneObject Template()
    {
        var popup = new EventWeekLyController();
        // The view is 5 * 290 = 1450 wide, so five steps show at once within the card's 1500 and
        // further ones are reached by scrolling sideways.
        return new PopupScreen(popup, new Card("EventWeekLy/Title", (1500, 830), at: (0, -54))
        {
            new Halo(150, at: (-614, 262)),
            popup.imgIconMission,
            popup.txtInfoMisstion,
            popup.process,
            popup.txtPoint,
            popup.imgReward,
            popup.txtReward,
            new EventClock(EventWeekLyManager.Event, at: (500, 291)).Times(1.16f),
            new RoundButton("ui/help-white", at: (667, 264)) { Name = "HowToPlay", Tapped = popup.ClickInfo }.Into(out popup.btnInfor),
            new Box("View", (ItemWeekLy.Way * 5, 400), at: (0, -24))
            {
                (popup.scrollRect = new ScrollView(vertical: false, horizontal: true)),
                new Box("Content", (0, 0), anchor: Anchor.AlongLeft) { new Box("Steps").Into(out popup.items) },
            },
            new PushButton("Common/Play", icon: "ui/play-white", size: (322, 106), at: (0, -303)) { Name = "GoOn", Tapped = popup.CLickPlay, PopsIn = true }.Into(out popup.btnPlay),
        }.FillsWindow());
    }
}
