/*
 * Explains the current weekly mission with a large picture, its term and two fixed rules; UpdateUI
 * passes the stored mission to Show, which can also present another one.
 */
namespace Lumaren.Game;

/// <summary>Explains what this week's mission counts.</summary>
public sealed class EventWeeklyInfoController : OneScreen<EventWeeklyInfoController>
{
    private readonly Image imgInfo1 = new();
    private readonly Caption txtInfor1 = new("", Lettering.Heading, (800, 90), at: (0, -38));

    public override LiveEvent Event => EventWeekLyManager.Event;

    [Template("Prefabs/UI/Map/UIEventWeeklyInfo")]
    internal static SceneObject Template()
    {
        var popup = new EventWeeklyInfoController();
        return new PopupScreen(popup, new Card("EventWeekLy/Title", (880, 790), at: (0, -20))
        {
            new Box("Picture", (510, 323), at: (0, 172)) { popup.imgInfo1 },
            popup.txtInfor1,
            new Rule(Pictures.Get("ui/star"), "EventWeekLy/Info_level", 800, at: (0, -150)),
            new Rule(Pictures.Get("ui/gift"), "EventWeekLy/Info_process", 800, at: (0, -276)),
        });
    }

    protected override void UpdateUI() => Show(EventWeekLyManager.ID_Mission);

    internal void Show(int mission)
    {
        // MissionKind translates the number for the current hospital: outside the first one,
        // mission 3 gives the picture and term of subject 1. A mission of 0 is clamped to 1.
        imgInfo1.Picture = MissionKind.Explanation(mission);
        txtInfor1.Label.SetTextI18n(MissionKind.Term(mission));
    }
}
