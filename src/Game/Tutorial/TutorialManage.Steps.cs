namespace Lumaren.Game;

// A step: waiting for its moment, showing it, and the ways on.
public sealed partial class TutorialManage
{
    private const float Reaction = 0.5f;

    private Routine? _waiting;
    private Routine? _advancing;

    /// <summary>The first star is on its way to its counter.</summary>
    private Routine? _flight;

    /// <summary>So many popups were open when the step was shown.</summary>
    private int _openPopups;

    /// <summary>Where the player has tapped since the step was shown.</summary>
    private Vector2? _tap;

    /// <summary>Whatever the player does about this step is done.</summary>
    public void NextStep() => Go(idStep + 1);

    /// <summary>A tap beside the lit places.</summary>
    public void OnClick() => action?.Invoke();

    private void Go(int to)
    {
        idStep = to;
        StopSteps();
        if (CurrentStep is { } step)
        {
            AppAnalytics.TrackTutorial(step.ID, KeySaveTut);
            _waiting = Run(WaitForStep(step));
        }
        else
        {
            OnFinish();
        }
    }

    private void StopSteps()
    {
        _waiting?.Stop();
        _advancing?.Stop();
    }

    private IEnumerator<Wait> WaitForStep(ItemStepTutorial step)
    {
        Prepare(step);
        if (!IsSound(step))
        {
            Abandon(step);
            yield break;
        }
        var wait = LessonWait.Of(step.typeWaitShowStep, step)!;
        isTutorial |= wait.Holds;
        if (step.typeWaitShowStep != 0 || step.timeWaitShowStep != 0)
        {
            tutorialTarget.HideLight();
        }
        foreach (var condition in wait.Conditions)
        {
            yield return condition;
        }
        if (step.UpdateLevel == 1)
        {
            MapButtonController.Instance?.CallEffectLevel();
        }
        yield return Wait.Seconds(step.timeWaitShowStep);
        if (wait.IsPointless?.Invoke() == true)
        {
            OnFinish();
            yield break;
        }
        isTutorial = hasTutorial = true;
        LoadStep(step);
    }

    /// <summary>Clears away what the last step showed, and sets the scene for this one.</summary>
    private void Prepare(ItemStepTutorial step)
    {
        Clear();
        HaveTutorials = true;
        if (step.LayerCanvas == 0)
        {
            (objCanvas.Layer, objCanvas.Order) = (Layer.Tutorial, 0);
        }
        objBlock.Active = step.isBlock;
        isCanShowAutoHand |= !step.isBlock;
        isTutorial &= step.InitCus != 1;
        Ward?.AddTypeCusTut(step.IdTypeCus);
        if (!step.isHideNavi)
        {
            EventDispatcher.instance.Dispatch(EventName.HideNavi);
            TopbarManager.Instance.HideTopbarMap();
        }
        HoldNurse(step.isMoveNurse);
        SendPatients(step);
    }

    /// <summary>The first of several steps that hold the nurse lets her finish what she is at, the next ones keep her.</summary>
    private void HoldNurse(bool isHeld)
    {
        if (Ward is not null && (isHeld || isMoveNurse))
        {
            NurseController.Instance.nurseMovement.isNurseBusy = isHeld && isMoveNurse;
            isMoveNurse = isHeld;
        }
    }

    private void SendPatients(ItemStepTutorial step)
    {
        if (Ward is not { } ward || step.TypeInitCus is < 1 or > 4)
        {
            return;
        }
        var order = step.LstOrder?.ToList();
        isTutorial |= step.TypeInitCus > 1;
        for (var i = step.TypeInitCus == 3 ? 2 : 1; i > 0; i--)
        {
            ward.InitCusTutorials(step.TypeInitCus > 1, step.TypeInitCus > 1 ? step.IdOrder : 0, order, step.TypeInitCus != 4);
        }
    }

    private void LoadStep(ItemStepTutorial step)
    {
        isCanShowAutoHand = false;
        _openPopups = UIController.Instance.OpenPopups.Count;
        Say(step);
        Listen(step);
        if (!tutorialTarget.OnSetTarget(step))
        {
            // What it is about is not there now. Another time it may be.
            StopOnTutorials();
            return;
        }
        objStar.Active |= step.showStar;
        if (step.LayerCanvas == 1)
        {
            (objCanvas.Layer, objCanvas.Order) = (Layer.Gameplay, 99);
        }
        PreparePatient(step);
        if (step.isFinish)
        {
            SetTutorial(KeySaveTut, 1);
        }
        if (step.typeDelayNextStep != 0 && LessonWait.Advancing(step) is { } wait)
        {
            _advancing = Run(AdvanceAfter(wait));
        }
    }

    private void Say(ItemStepTutorial step)
    {
        if (step.conversation is not { } words)
        {
            tutorialConversation.Object.Active = false;
            return;
        }
        var showsNext = step.TypeClick == 1 || step.isShowTapToContinue;
        tutorialConversation.OnTutorial(words, showsNext);
    }

    /// <summary>What the player's tap does in this step.</summary>
    private void Listen(ItemStepTutorial step)
    {
        _tap = null;
        var (answer, isDone) = (GetAction(step.idAction), Deed(step.idAction));
        action = step.TypeClick switch { 1 => answer, 3 => NextStep, _ => null };
        switch (step.TypeClick)
        {
            case 0 when step.isShowTapToContinue:
                _advancing = Run(AdvanceWhenRead());
                break;
            case 0 when step.typeDelayNextStep == 0:
                _advancing = Run(AdvanceAfter([Wait.Until(isDone ?? (() => tutorialTarget.WasFound(_tap)))]));
                break;
            case 1:
                objBlock.Active = true;
                break;
            case 2 or 3:
                objBlock.Active = true;
                tutorialTarget.OnTutorial(answer);
                break;
            case 4:
                isCanDragCus = true;
                break;
        }
    }

    private void PreparePatient(ItemStepTutorial step)
    {
        isOrder = false;
        if (Ward?._ListCus is not [var first, ..])
        {
            return;
        }
        if (step.IdOrder != 0)
        {
            isOrder = true;
            first.LstOrder1.Clear();
            first.RandomOrderCus(first.LstOrder1, step.IdOrder, step.LstOrder?.ToList());
        }
        if (step.timeCus)
        {
            first.timeCus = 7;
        }
    }

    /// <summary>A tap that was on its way when the words came is no answer to them.</summary>
    private IEnumerator<Wait> AdvanceWhenRead()
    {
        yield return Wait.RealSeconds(Reaction);
        _tap = null;
        yield return Wait.Until(() => _tap is not null);
        NextStep();
    }

    private IEnumerator<Wait> AdvanceAfter(IEnumerable<Wait> conditions)
    {
        foreach (var condition in conditions)
        {
            yield return condition;
        }
        NextStep();
    }
}
