namespace Lumaren.Game;

/// <summary>Tells how a race goes, and who plays along.</summary>
public sealed class EventRacingInfoController : OneScreen<EventRacingInfoController>
{
    [Template("Prefabs/UI/Map/UIEventRacingInfo")]
    internal static SceneObject Template() => new PopupScreen(new EventRacingInfoController(), new Card("EventRacing/Event_name1", (1060, 700))
    {
        new Box("Rules", (960, 560), at: (0, -14))
        {
            new Column(14) { Align = Anchor.Centre },
            Rule(RaceKind.Icon, RaceKind.Term),
            Rule("race/milestone-1", "EventRacing/Info_milestones"),
            Rule("boards/chest-2", "EventRacing/Info_places"),
            Rule("villagers/villager-frame", "Village/who"),
        },
    });

    /// <summary>A picture, and what there is to say about it.</summary>
    internal static Box Rule(string picture, string term) => new("Rule", (960, 116))
    {
        new Box("Picture", (100, 96), at: (16, 0), anchor: Anchor.Left) { new Image(picture) { KeepShape = true } },
        new Caption(term, Lettering.Body, (810, 108), at: (136, 0), anchor: Anchor.Left, align: Anchor.Left),
    };
}
