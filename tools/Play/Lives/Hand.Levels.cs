namespace Lumaren.Play.Lives;

// What a player taps who wants to leave a level or a mini-game, or to begin the next one.
internal sealed partial class Hand
{
    /// <summary>Goes on from the map into a level, instead of closing what leads there.</summary>
    public bool GoesToLevel { get; set; }

    /// <summary>The button that leads on, where it isn't the one that closes the screen.</summary>
    private SceneObject? WayOn(PopWindowsBase screen) => screen switch
    {
        GamePauseController pause => pause.btnQuit.Object,
        LeavingController question => question.btnQuit.Object,
        GameWinController win => win.btnNothanks.Object.ActiveInScene ? win.btnNothanks.Object : win.btnContinue.Object,
        GameLoseController lose => lose.btnTryAgain,
        GoalController goal => goal.btnPlay.Object,
        UIInfoMinigame offer => offer.btnSkip.Object,
        UpgradeController upgrades when GoesToLevel => upgrades.btnPlay,
        SellectLevel card when GoesToLevel => card.btnPlay,
        _ => GameUtils.IsSceneMiniGame() ? Claim(screen) : null,
    };
}
