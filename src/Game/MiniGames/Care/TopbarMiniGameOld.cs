namespace Lumaren.Game;

/// <summary>The bar over a treatment by taps.</summary>
public sealed class TopbarMiniGameOld : OneInScene<TopbarMiniGameOld>
{
    private readonly bool[] isStep = new bool[MiniGameManager.Steps];
    private readonly bool[] cplstep = new bool[MiniGameManager.Steps];
    private readonly CareBar _bar;

    private TopbarMiniGameOld(CareBar bar) => _bar = bar;

    /// <param name="tools">What each step begins with.</param>
    public static ScreenCanvas Make(string[] tools)
    {
        var bar = new CareBar(tools);
        var heart = new TopbarMiniGameOld(bar);
        return CareBar.Screen(bar, heart, heart.ClickPauseMiniGame);
    }

    /// <summary>Notes what a tap says of the steps.</summary>
    public void Mark(CareTap tap)
    {
        Array.ForEach(tap.Off, step => isStep[step - 1] = false);
        Array.ForEach(tap.On, step => isStep[step - 1] = true);
        if (tap.Done > 0)
        {
            cplstep[tap.Done - 1] = true;
        }
        if (tap.Undone > 0)
        {
            cplstep[tap.Undone - 1] = false;
        }
    }

    /// <summary>Shows how far everything has come, and remembers the best attempt.</summary>
    public void UpdateProcess()
    {
        var game = MiniGameManager.Instance!;
        MiniGameProgress.SetCarePercent(GameSetting.IDMiniGame, (int)(100 * game.Progress));
        _bar.ShowProgress(game.Progress);
        for (var i = 0; i < game.Stepin; i++)
        {
            _bar.Show(i, game.stepComplete[i], game.lstCLick[i].Length, isStep[i]);
        }
    }

    public IEnumerator<Wait> DeLayUpdate(float time)
    {
        yield return Wait.Seconds(time);
        UpdateProcess();
    }

    /// <summary>The last step that counts as done is celebrated.</summary>
    public IEnumerator<Wait> DeLayanim(float time)
    {
        yield return Wait.Seconds(time);
        if (Array.LastIndexOf(cplstep, true) is >= 0 and var step)
        {
            _bar.Celebrate(step);
        }
    }

    public void ClickPauseMiniGame() => PullPinGameController.Instance?.Pause();

    protected override void OnEnable() => isStep[0] = true;
}
