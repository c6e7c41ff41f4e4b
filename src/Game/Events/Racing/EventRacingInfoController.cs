namespace Lumaren.Game;

/// <summary>Tells how a race goes, and who plays along.</summary>
public sealed class EventRacingInfoController : OneScreen<EventRacingInfoController>
{
    private const int FirstVillager = 7;

    [Template("Prefabs/UI/Map/UIEventRacingInfo")]
    internal static SceneObject Template() => new PopupScreen(new EventRacingInfoController(), new Card("EventRacing/Event_name1", (1060, 700))
    {
        new Box("Rules", (960, 560), at: (0, -14))
        {
            new Column(14) { Align = Anchor.Centre },
            Rule(RaceKind.Icon, RaceKind.Term),
            Rule("race/milestone-1", "EventRacing/Info_milestones"),
            Rule("boards/chest-2", "EventRacing/Info_places"),
            Villagers(),
        },
    });

    /// <summary>A picture, and what there is to say about it.</summary>
    internal static Box Rule(string picture, string term) => Rule(new Box("Picture", (100, 96)) { new Image(picture) { KeepShape = true } }, term);

    /// <summary>Says who the others are, beside one of them.</summary>
    internal static Box Villagers()
    {
        var face = new FriendPortrait(96);
        face.Show(-FirstVillager, FirstVillager, frame: 1, isLeader: false);
        return Rule(face, "Village/who");
    }

    private static Box Rule(Box picture, string term) => new("Rule", (960, 116))
    {
        new Box("Sign", (100, 96), at: (16, 0), anchor: Anchor.Left) { picture },
        new Caption(term, Lettering.Body, (810, 108), at: (136, 0), anchor: Anchor.Left, align: Anchor.Left),
    };
}
