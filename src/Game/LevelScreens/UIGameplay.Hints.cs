namespace Lumaren.Game;

// The stop button tells in words what it is, to whoever sees it for the first time.
public sealed partial class UIGameplay
{
    private const string StopIsKnown = "StopButton";

    private const float UntilRead = 6;
    private const float UntilStopIsSeen = 0.15f;

    private readonly Tip _stopHint = new("Level/Stop", (540, 96), Anchor.Right, at: (FreeFloor - 360, 18), anchor: Anchor.Bottom);

    private readonly Group _stop = new() { Opacity = 0 };

    private float _stopWasSeen;
    private bool _knowsStop;

    /// <summary>The stop button comes and goes softly, or it would blink between two errands.</summary>
    private void ShowStop()
    {
        var hasErrands = GameSetting.IsRunning && NurseController.Instance._l_End.Count > 0;
        _stop.Opacity = Math.Clamp(_stop.Opacity + (hasErrands ? 1 : -1) * Clock.RealDelta / UntilStopIsSeen, 0, 1);
        btnStop.Active = _stop.Opacity > 0;
    }

    /// <summary>
    /// The stop button explains itself until there was time to read it, or until it has been used. It begins with the second of two
    /// errands: a single one is done before anybody has read what its number means.
    /// </summary>
    private void ExplainStop()
    {
        _stopHint.Active = btnStop.Active && !_knowsStop && TutorialManage.Instance is not { hasTutorial: true }
            && (_stopHint.Active || NurseController.Instance._l_End.Count > 1);
        if (_stopHint.Active && (_stopWasSeen += Clock.Delta) > UntilRead)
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
