/*
 * Asks the player before he leaves a level whose race points would be lost. Template builds the
 * card around a new popup, and UpdateUI fills in the icon and the level's current score. Both the
 * keep button and the back key only hide it; giving up clears the points, hides it and then runs
 * GiveUp, which InitUIWarningEventRacing has set.
 */
namespace Lumaren.Game;

/// <summary>Reminds of the points that would be lost with the level. The player can keep on playing, or give it up.</summary>
public sealed class EventRacingWarning : PopWindowsBase
{
    private readonly Icon iconEventRacing = new((Picture?)null, 84, at: (-50, -66));
    private readonly Caption txtScoreEventRacing = new("", Lettering.Heading, (130, 60), at: (72, -66), align: Anchor.Left);

    /// <summary>Leaves the level after all.</summary>
    public Action? GiveUp { get; set; }

    [Template("Prefabs/UI/Map/UIWarningEventRacing")]
    internal static SceneObject Template()
    {
        var popup = new EventRacingWarning();
        return new PopupScreen(popup, new Card("EventRacing/Event_name1", (760, 690), closes: false)
        {
            new Box("Picture", (560, 260), at: (0, 132)) { new Image("race-news/race-warning") { KeepShape = true } },
            popup.iconEventRacing,
            popup.txtScoreEventRacing,
            new Caption("EventRacing/Lost", Lettering.Body, (660, 84), at: (0, -150)),
            new PushButton("EventRacing/GiveUp", ButtonColour.Coral, size: (280, 84), at: (-160, 34), anchor: Anchor.Bottom) { Name = "GiveUpRace", Buys = popup.OnGiveUp },
            new PushButton("Level/KeepPlaying", size: (280, 84), at: (160, 34), anchor: Anchor.Bottom) { Name = "KeepRacing", Tapped = () => popup.OnHide(false) },
        });
    }

    /// <summary>
    /// Left empty so that a tap beside the card decides nothing.
    /// </summary>
    public override void OnClickBtnOutside() { }

    public override void OnBackKey() => OnHide(false);

    protected override void UpdateUI() => Show(EventRacingManager.score);

    /// <summary>
    /// Takes the number from its caller, so a sample can show points without a running level.
    /// </summary>
    internal void Show(int points)
    {
        iconEventRacing.Image.Picture = Pictures.Get(RaceKind.Icon);
        txtScoreEventRacing.Label.Text = Words.Digits(points);
    }

    private void OnGiveUp()
    {
        // Cleared before GiveUp runs, so whatever that starts already finds a score of 0.
        EventRacingManager.ClearScore();
        OnHide(true);
        GiveUp?.Invoke();
    }
}
