namespace Lumaren.Game;

// How lessons end.
public sealed partial class TutorialManage
{
    /// <summary>
    /// The player is taught something, and all else on the map waits. Not for a hint that only points at what is there to be
    /// discovered: it may stand for many visits.
    /// </summary>
    public static bool HoldsMap => Instance is { hasTutorial: true } lessons && !(lessons is { IsHint: true, idStep: 0 } && !lessons.objBlock.Active);

    private bool IsHint => _typeShow is 13 or 23 or 25 or 28 or 29 or 30;

    /// <summary>Leaves the lesson where it is; it comes again another time.</summary>
    public void StopOnTutorials()
    {
        PutAway();
        objStar.Active = false;
        FinishAction?.Invoke();
    }

    /// <summary>The player goes on to the next level: what was only there to be discovered comes another time, and points at nothing else.</summary>
    public void PutOff()
    {
        if (hasTutorial && IsHint)
        {
            StopOnTutorials();
        }
    }

    private void OnFinish()
    {
        PutAway();
        EventDispatcher.instance.Dispatch(EventName.ShowHandPlay);
        SetTutorial(KeySaveTut, 1);
        if (ListTutorial is [.., var last])
        {
            AppAnalytics.TrackTutorial(last.ID, KeySaveTut);
        }
        var finished = FinishAction;
        if (_typeShow == 1)
        {
            // Lessons of a level follow each other. The next one holds the game as soon as it shows something.
            InitStepTutorial(GameSetting.STATE_GAME == StateGame.MAP, 1, null);
        }
        HaveTutorials = isTutorial = hasTutorial = isCanDragCus = false;
        finished?.Invoke();
        if (objStar.Active)
        {
            HandOverStar();
        }
    }

    /// <summary>A lesson that cannot go on as it is written must not hold the game.</summary>
    private void Abandon(ItemStepTutorial step)
    {
        Log.Error($"Step {step.ID} of the lesson \"{KeySaveTut}\" cannot be shown.");
        OnFinish();
    }

    /// <summary>Nothing is shown, awaited or held any more.</summary>
    private void PutAway()
    {
        StopSteps();
        Clear();
        objBlock.Active = tutorialTarget.Object.Active = false;
        HoldNurse(isHeld: false);
        isTutorial = hasTutorial = false;
    }

    private void Clear()
    {
        tutorialConversation.Object.Active = false;
        tutorialTarget.OnClear();
        action = null;
        isOrder = false;
    }
}
