/*
 * Explains the season pass on one card: three rules, each with a picture, and the player's
 * progress below them. Nothing is kept or updated here; the template puts everything together each
 * time it runs.
 */
namespace Lumaren.Game;

/// <summary>Tells how one climbs, and how far the next step is.</summary>
public sealed class SSPInfoController : PopWindowsBase
{
    public override LiveEvent Event => SeasonPassManager.Event;

    /// <summary>
    /// The pictures are looked up while the card is built, the medal through SeasonPassManager
    /// because it belongs to the season.
    /// </summary>
    [Template("Prefabs/UI/Map/UISSPInfo")]
    internal static SceneObject Template() => new PopupScreen(new SSPInfoController(), new Card("SeasonPass/Info", (1060, 640))
    {
        new Box("Rules", (960, 380), at: (0, 44))
        {
            new Column(14),
            new Rule(SeasonPassManager.LoadObject("medal"), "SeasonPass/Info_medals"),
            new Rule(Pictures.Get("offers/daily-tasks"), "SeasonPass/Info_quests"),
            new Rule(Pictures.Get("ui/clock"), "SeasonPass/Info_end"),
        },
        new SeasonProgress(900, at: (16, 46), anchor: Anchor.Bottom),
    });
}
