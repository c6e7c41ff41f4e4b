/*
 * Lays out the rules of a race as one column of picture and text, with a villager's portrait in
 * the last line. Everything is set while Template runs, including the icon and text for the
 * present kind of race; nothing here refreshes them afterwards.
 */
namespace Lumaren.Game;

/// <summary>Tells how a race goes, and who plays along.</summary>
public sealed class EventRacingInfoController : OneScreen<EventRacingInfoController>
{
    private const int FirstVillager = 7;

    [Template("Prefabs/UI/Map/UIEventRacingInfo")]
    internal static SceneObject Template() => new PopupScreen(new EventRacingInfoController(), new Card("EventRacing/Event_name1", (1060, 826))
    {
        new Box("Rules", (960, 686), at: (0, -14))
        {
            new Column(14) { Align = Anchor.Centre },
            new Rule(Pictures.Get(RaceKind.Icon), RaceKind.Term),
            new Rule(Pictures.Get("ui/star"), "EventWeekLy/Info_level"),
            new Rule(Pictures.Get("race/milestone-1"), "EventRacing/Info_milestones"),
            new Rule(Pictures.Get("boards/chest-2"), "EventRacing/Info_places"),
            Villagers(),
        },
    });

    /// <summary>Says who the others are, beside one of them.</summary>
    internal static Rule Villagers()
    {
        var face = new FriendPortrait(96);
        // Both numbers come from FirstVillager, -7 and 7, so changing the constant keeps them in
        // step.
        face.Show(-FirstVillager, FirstVillager, frame: 1, isLeader: false);
        return new(face, "Village/who");
    }
}
