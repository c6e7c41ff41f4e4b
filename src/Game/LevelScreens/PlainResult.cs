/*
 * Serves as the result of both a won and a lost level: two templates share one layout and differ
 * only in their title. Continue starts the level again in either case, and a tap outside does
 * nothing.
 */
namespace Lumaren.Game;

/// <summary>Says how the level ended and plays it again, until there are result screens.</summary>
public sealed class PlainResult : PopWindowsBase
{
    private Button _again = null!;

    [Template("Prefabs/UI/Gameplay/UIGameWin")]
    internal static SceneObject Won() => Make("Reward/Title");

    [Template("Prefabs/UI/Gameplay/UIGameLose")]
    internal static SceneObject Lost() => Make("Warning/Title");

    public override void OnClickBtnOutside() { }

    protected override void InitButtonEvents()
    {
        base.InitButtonEvents();
        // Make only stores the button; its action is given to it here.
        _again.Clicked = PlayAgain;
    }

    private static PopupScreen Make(string title)
    {
        var popup = new PlainResult();
        return new PopupScreen(popup, new Card(title, (460, 240), closes: false)
        {
            new PushButton("Common/Continue", at: (0, 32), anchor: Anchor.Bottom).Into(out popup._again),
        });
    }

    /// <summary>
    /// The game restarts before InsHos is called, as in RestartGameplayController, and the goal is
    /// shown last.
    /// </summary>
    private void PlayAgain()
    {
        OnHide(true);
        GameController.Instance!.RestartGameplay();
        ManagerHospital.Instance!.InsHos();
        UIController.Instance.InitUIGoal();
    }
}
