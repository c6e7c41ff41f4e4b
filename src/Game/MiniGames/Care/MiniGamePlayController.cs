namespace Lumaren.Game;

/// <summary>Counts the works of a treatment with dragged tools, marks where the next one belongs, and ends it.</summary>
public sealed class MiniGamePlayController : OneInScene<MiniGamePlayController>
{
    private const float UntilWon = 1;

    private readonly SceneObject objFocus = new("Focus") { new Sprite(Pictures.Get("care/focus")) { Order = 35 } };
    private readonly Particles animEndGame = new("care/shine", "ui/spark") { Auto = false, Duration = 0.6f, Burst = 20, Rate = 30, Life = (0.6f, 1), Speed = (200, 600), Sizes = [0.3f, 0.8f, 0], Order = 90 };

    public PointingHand objHand { get; } = new();

    /// <summary>Works done in this attempt.</summary>
    public int idStepComplete { get; private set; }

    /// <summary>The tool that is needed now.</summary>
    public ActionMinigame? Tool { get; private set; }

    /// <summary>Marks where a tool belongs.</summary>
    public void Focus(ActionMinigame tool)
    {
        Tool = tool;
        objFocus.Position = tool.Target;
        objFocus.Active = true;
    }

    public void HideFocus() => objFocus.Active = false;

    /// <summary>A work is done; the bar shows it when the tool has finished.</summary>
    public void SaveStepGame(float time)
    {
        idStepComplete++;
        Run(ShowStep(time, idStepComplete));
    }

    /// <summary>That was the last one.</summary>
    public void EndGame(float time)
    {
        PullPinGameController.Instance?.IsEnding = true;
        Run(End(time));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.Add(objFocus);
        Object.Add(objHand);
        Object.Add(animEndGame);
        objFocus.Active = objHand.Active = false;
    }

    private static IEnumerator<Wait> ShowStep(float time, int step)
    {
        yield return Wait.Seconds(time);
        TopbarMiniGame.Instance?.UpdateProcess(step);
    }

    private IEnumerator<Wait> End(float time)
    {
        yield return Wait.Seconds(time);
        animEndGame.Play();
        yield return Wait.Seconds(UntilWon);
        PullPinGameController.Instance?.GameWin();
    }
}
