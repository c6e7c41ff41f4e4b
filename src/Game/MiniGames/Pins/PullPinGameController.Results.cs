namespace Lumaren.Game;

// Won or lost.
public sealed partial class PullPinGameController
{
    private const float FlightTime = 0.5f;
    private const float WinShow = 3.75f;
    private const float LoseShow = 1;

    /// <summary>After as many taps as there are pins everything has come to rest by then.</summary>
    private const float UntilTapCounts = 6;

    /// <summary>Things that have reached their goal.</summary>
    public int countItemReal { get; set; }

    /// <summary>Things that were lost, and others that came where they should not.</summary>
    public int countItemFake { get; set; }

    /// <summary>Taps after which nothing was decided.</summary>
    public int countPin { get; set; }

    public bool isWin { get; private set; }

    public bool isLose { get; private set; }

    /// <summary>Nothing is left to treat; the win is on its way.</summary>
    public bool IsEnding { get; set; }

    /// <summary>The patient is well again.</summary>
    public void GameWin()
    {
        AudioManager.PlaySoundWinMiniGame();
        UIController.Instance.InitUIGameWinMiniGamePullPin();
    }

    /// <summary>One thing has reached its goal.</summary>
    public void LoadGameWin()
    {
        countItemReal++;
        if (countItemReal < GameSetting.PinGoal || isWin)
        {
            return;
        }
        var wish = PullPinMode.Instance!.SpritemCus;
        EffectController.Instance.MoveObjectGameWin(
            () => new Icon(wish.Picture, 96), PointType, wish.Object.Position, number: 1, FlightTime, delay: 0, () => Run(Win()));
    }

    /// <summary>Something that was needed is lost.</summary>
    public void LoadGameLose() => CountFailure(GameSetting.PinGoal);

    /// <summary>Something has come where it should not.</summary>
    public void LoadGameCondition() => CountFailure(GameSetting.PinNumFake);

    /// <summary>The goal itself is gone.</summary>
    public void LoadGameLoseFloor() => Run(Lose());

    /// <summary>Looks some time after a tap whether it was the last one. It ends with the attempt, and waits in a pause.</summary>
    public void LoadGameNoPin() => PullPinBase.Instance!.Run(IELoadGameNoPin());

    private IEnumerator<Wait> IELoadGameNoPin()
    {
        for (var left = UntilTapCounts; left > 0; left -= isPause ? 0 : Clock.Delta)
        {
            yield return Wait.Frame;
        }
        if (!isLose && !isWin && ++countPin >= PullPinBase.Instance!.lstPin.Count)
        {
            Run(Lose());
        }
    }

    private void CountFailure(int most)
    {
        if (++countItemFake >= most)
        {
            Run(Lose());
        }
    }

    private IEnumerator<Wait> Win()
    {
        if (isWin || UIGameLosePullPin.Instance.Exists())
        {
            yield break;
        }
        isWin = true;
        PullPinBase.Instance!.LoadGameWin();
        yield return Wait.Seconds(WinShow);
        if (!UIGameLosePullPin.Instance.Exists())
        {
            AudioManager.PlaySoundWinMiniGame();
            UIController.Instance.InitUIGameWinMiniGamePullPin();
        }
    }

    private IEnumerator<Wait> Lose()
    {
        if (isLose || UIGameWinPullPin.Instance.Exists())
        {
            yield break;
        }
        isLose = true;
        PullPinBase.Instance!.LoadGameLose();
        yield return Wait.Seconds(LoseShow);
        if (!UIGameWinPullPin.Instance.Exists())
        {
            AudioManager.PlaySoundLoseMiniGame();
            UIController.Instance.InitUIGameMiniLose();
        }
    }
}
