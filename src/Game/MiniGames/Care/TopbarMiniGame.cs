namespace Lumaren.Game;

/// <summary>The bar over a treatment with dragged tools.</summary>
public sealed class TopbarMiniGame : OneInScene<TopbarMiniGame>
{
    private readonly CareBar _bar;
    private readonly int[] totalStep;

    private TopbarMiniGame(CareBar bar, int[] steps) => (_bar, totalStep) = (bar, steps);

    /// <param name="steps">What each step begins with, and how many works it has.</param>
    public static ScreenCanvas Make((string Tool, int Works)[] steps)
    {
        var bar = new CareBar([.. steps.Select(static step => step.Tool)]);
        var heart = new TopbarMiniGame(bar, [.. steps.Select(static step => step.Works)]);
        return CareBar.Screen(bar, heart, heart.ClickPauseMiniGame);
    }

    /// <summary>Shows the steps after so many works, and remembers the best attempt.</summary>
    public void UpdateProcess(int totalStepComplete)
    {
        var done = (float)totalStepComplete / totalStep.Sum();
        MiniGameProgress.SetCarePercent(GameSetting.IDMiniGame, (int)(100 * done));
        var left = totalStepComplete;
        for (var i = 0; i < totalStep.Length; i++)
        {
            _bar.Show(i, Math.Clamp(left, 0, totalStep[i]), totalStep[i], left >= 0);
            if (left >= totalStep[i] && left - totalStep[i] == 0 && totalStepComplete > 0)
            {
                _bar.Celebrate(i);
            }
            left -= totalStep[i];
        }
        _bar.ShowProgress(done);
    }

    public void ClickPauseMiniGame() => PullPinGameController.Instance?.Pause();

    protected override void OnEnable() => UpdateProcess(0);
}
