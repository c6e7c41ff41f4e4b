namespace Lumaren.Game;

// What the strip and the stop button tell in words, to whoever sees them for the first time.
public sealed partial class UIGameplay
{
    private const string StopIsKnown = "StopButton";

    private const float UntilRead = 3;

    /// <summary>The first star has won the level; this says why it goes on.</summary>
    private readonly Tip _nextStar = new("", (560, 74), Anchor.Top, at: (99, -104), anchor: Anchor.Top);

    private readonly Tip _stopHint = new("Level/Stop", (440, 96), Anchor.Right, at: (FreeFloor - 310, 18), anchor: Anchor.Bottom);

    private float _stopWasSeen;
    private bool _knowsStop;

    /// <summary>A star has been reached, and the goal moves on to the next one.</summary>
    private void TellNextStar(int goal)
    {
        _nextStar.Label.SetTextI18n("Level/NextStar", I18nExtension.Text(GoalWords.Count(goal)));
        _nextStar.Active = true;
        CallLater(nameof(TellNextStar), UntilRead, () => _nextStar.Active = false);
    }

    /// <summary>The stop button explains itself until there was time to read it, or until it has been used.</summary>
    private void ExplainStop()
    {
        _stopHint.Active = btnStop.Active && !_knowsStop && TutorialManage.Instance is not { hasTutorial: true };
        if (_stopHint.Active && (_stopWasSeen += Clock.Delta) > 2 * UntilRead)
        {
            KnowStop();
        }
    }

    private void KnowStop()
    {
        if (!_knowsStop)
        {
            _knowsStop = true;
            TutorialManage.SetTutorial(StopIsKnown, 1);
        }
    }

    private void Stop()
    {
        NurseController.Instance.LoadAniRemoveAll();
        KnowStop();
    }
}
