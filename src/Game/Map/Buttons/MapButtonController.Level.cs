namespace Lumaren.Game;

// The number of the level on the play button.
public sealed partial class MapButtonController
{
    /// <summary>A level has been won and its number has yet to go up.</summary>
    public bool isGameWin { get; set; }

    /// <summary>Play leads to the mini-game of the level.</summary>
    public bool isPlayMiniGame { get; set; }

    /// <summary>Shows this number; nothing for an endless level.</summary>
    public void ShowLevel(int? level) => btnPlay.Show(level);

    /// <summary>Lets the number go up after a level that was won.</summary>
    public void CallEffectLevel()
    {
        if (isGameWin && !isPlayMiniGame && GameSetting.ModeGameplay == PlayKind.Level)
        {
            isGameWin = GameSetting.isGameWin = false;
            Run(CountUp(GameData.OnGetLevel()));
        }
    }

    private IEnumerator<Wait> CountUp(int level)
    {
        Effects.Play();
        yield return Wait.Seconds(0.5f);
        var number = btnPlay.Number.Object;
        number.StopTweens();
        new Sequence(number)
            .Append(number.ScaleTo(1.5f, 0.3f).With(Ease.Linear))
            .Append(number.ScaleTo(1.5f, 0.45f))
            .Append(number.ScaleTo(1, 0.3f).With(Ease.Linear));
        yield return Wait.Seconds(0.5f);
        btnPlay.Show(level);
    }
}
