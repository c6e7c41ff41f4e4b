namespace Lumaren.Game;

// Won or lost.
public sealed partial class PullPinGameController
{
    private const float FlightTime = 0.5f;
    private const float WinShow = 3.75f;
    private const float LoseShow = 1;

    /// <summary>So long after the last tap everything has come to rest.</summary>
    private const float UntilRest = 6;

    /// <summary>All pins are pulled, and too little has landed. What else may go wrong has words of its own.</summary>
    internal const string NothingLeft = "MiniGame/Lost_pins";
    internal const string Missed = "MiniGame/Lost_missed";
    internal const string Harmful = "MiniGame/Lost_harmful";
    internal const string Exploded = "MiniGame/Lost_popper";

    /// <summary>Tells why this attempt is lost.</summary>
    public string Mistake { get; private set; } = NothingLeft;

    /// <summary>Things that have reached their goal.</summary>
    public int countItemReal { get; set; }

    /// <summary>Things that were lost, and others that came where they should not.</summary>
    public int countItemFake { get; set; }

    /// <summary>Taps on pins and toggles.</summary>
    public int countPin { get; set; }

    public bool isWin { get; private set; }

    public bool isLose { get; private set; }

    /// <summary>Nothing is left to treat; the win is on its way.</summary>
    public bool IsEnding { get; set; }

    /// <summary>The screen of a lost level has opened: whatever arrives now comes too late.</summary>
    private bool _isOver;

    /// <summary>Everything that the patient needs has arrived.</summary>
    private bool HasAll => countItemReal > 0 && countItemReal >= GameSetting.PinGoal;

    /// <summary>What ends an attempt ends with it.</summary>
    private static PullPinBase Attempt => PullPinBase.Instance!;

    /// <summary>The patient is well again.</summary>
    public void GameWin()
    {
        AudioManager.PlaySoundWinMiniGame();
        UIController.Instance.InitUIGameWinMiniGamePullPin();
    }

    /// <summary>Something went wrong. What an explosion has thrown about is no new mistake.</summary>
    internal void Blame(string mistake)
    {
        if (!isLose && Mistake != Exploded)
        {
            Mistake = mistake;
        }
    }

    /// <summary>One thing has reached its goal.</summary>
    public void LoadGameWin()
    {
        countItemReal++;
        if (!HasAll || isWin)
        {
            return;
        }
        var (wish, attempt) = (PullPinMode.Instance!.SpritemCus, Attempt);
        EffectController.Instance.MoveObjectGameWin(() => new Icon(wish.Picture, 96), PointType, wish.Object.Position, number: 1, FlightTime, delay: 0, () =>
        {
            if (attempt.Exists())
            {
                attempt.Run(Win());
            }
        });
    }

    /// <summary>Something that was needed is lost.</summary>
    public void LoadGameLose() => CountFailure(GameSetting.PinGoal);

    /// <summary>Something has come where it should not.</summary>
    public void LoadGameCondition() => CountFailure(GameSetting.PinNumFake);

    /// <summary>The goal itself is gone.</summary>
    public void LoadGameLoseFloor() => Attempt.Run(Lose());

    /// <summary>Looks some time after a tap whether it was the last one, and waits in a pause.</summary>
    public void LoadGameNoPin() => Attempt.Run(IELoadGameNoPin(++countPin));

    private IEnumerator<Wait> IELoadGameNoPin(int tap)
    {
        for (var left = UntilRest; left > 0; left -= isPause ? 0 : Clock.Delta)
        {
            yield return Wait.Frame;
        }
        if (!isLose && !isWin && tap == countPin && !Attempt.HasPins)
        {
            Attempt.Run(Lose());
        }
    }

    private void CountFailure(int most)
    {
        if (++countItemFake >= most)
        {
            Attempt.Run(Lose());
        }
    }

    private IEnumerator<Wait> Win()
    {
        if (isWin || _isOver)
        {
            yield break;
        }
        isWin = true;
        Attempt.LoadGameWin();
        yield return Wait.Seconds(WinShow);
        if (!_isOver)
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
        Attempt.LoadGameLose();
        yield return Wait.Seconds(LoseShow);
        if (!UIGameWinPullPin.Instance.Exists())
        {
            _isOver = true;
            AudioManager.PlaySoundLoseMiniGame();
            UIController.Instance.InitUIGameMiniLose();
        }
    }
}
