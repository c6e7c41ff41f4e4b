namespace Lumaren.Game;

// A step: waiting for its moment, showing it, and the ways on.
public sealed partial class TutorialManage
{
    private const float Reaction = 0.5f;
    private const float UntilForgotten = 3;

    private Routine? _waiting;
    private Routine? _advancing;

    /// <summary>The first star is on its way to its counter.</summary>
    private Routine? _flight;

    /// <summary>So many popups were open when it was the lesson's turn, and when a step was shown.</summary>
    private int _openPopups;

    /// <summary>Where the player has tapped since the step was shown.</summary>
    private Vector2? _tap;

    /// <summary>The player has opened something since it was the turn of a hint of the map, or a box of gifts is there.</summary>
    private bool IsCovered => idStep == 0 && (UIController.Instance.OpenPopups.Count > _openPopups || RewardBox.Instance.Exists());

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
        // Nobody has to stay in a ward for what is not shown yet.
        hasTutorial = Ward is null;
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
        var due = FindDue(step);
        if (Ward is null && (due < 0 || IsCovered))
        {
            // Another time it may fit better.
            StopOnTutorials();
            yield break;
        }
        if (due < 0)
        {
            isTutorial = false;
            yield return Wait.Until(() => (due = FindDue(step)) >= 0);
        }
        if (due > idStep)
        {
            Go(due);
            yield break;
        }
        isTutorial = hasTutorial = true;
        LoadStep(step);
    }

    /// <summary>This step, if it fits now; or else a later one, if the player was quicker; -1 for none.</summary>
    private int FindDue(ItemStepTutorial step) =>
        Fits(step) ? idStep : ListTutorial.FindIndex(idStep + 1, static later => LessonWords.AreTrue(later) == true);

    /// <summary>What it says is true, and all that it points at is there.</summary>
    private static bool Fits(ItemStepTutorial step) =>
        LessonWords.AreTrue(step) != false && step.LstTarget?.All(static target => LessonTargets.Find(target.Pos) is { ActiveInScene: true }) != false;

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
        tutorialTarget.OnSetTarget(step);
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
        if (s_boosts.TryGetValue(step.idAction, out var boost))
        {
            // From now on its button answers.
            SetTutorial(boost, 1);
        }
        _advancing = Run(step.typeDelayNextStep != 0 ? AdvanceAfter(LessonWait.Advancing(step)!) : OnlyTells(step) ? AdvanceWhenRead(step) : AdvanceWhenDone(step));
    }

    private static bool OnlyTells(ItemStepTutorial step) => step.TypeClick == 1 || step.isShowTapToContinue;

    private void Say(ItemStepTutorial step)
    {
        if (step.conversation is not { } words)
        {
            tutorialConversation.Object.Active = false;
            return;
        }
        tutorialConversation.OnTutorial(words, showsNext: OnlyTells(step));
    }

    /// <summary>What the player's tap does in this step.</summary>
    private void Listen(ItemStepTutorial step)
    {
        _tap = null;
        var answer = GetAction(step.idAction);
        action = step.TypeClick switch { 1 => answer, 3 => NextStep, _ => null };
        objBlock.Active |= step.TypeClick is 1 or 2 or 3;
        isCanDragCus |= step.TypeClick == 4;
        if (step.TypeClick is 2 or 3)
        {
            tutorialTarget.OnTutorial(answer);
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

    /// <summary>A tap that was on its way when the words came is no answer to them. Words that are not true any more go by themselves.</summary>
    private IEnumerator<Wait> AdvanceWhenRead(ItemStepTutorial step)
    {
        yield return Wait.RealSeconds(Reaction);
        _tap = null;
        for (var left = UntilForgotten; left > 0 && _tap is null; left = Fits(step) ? UntilForgotten : left - Clock.RealDelta)
        {
            yield return Wait.Frame;
        }
        NextStep();
    }

    /// <summary>It is done when it does not fit any more; if words cannot tell, as soon as the player taps what is pointed at.</summary>
    private IEnumerator<Wait> AdvanceWhenDone(ItemStepTutorial step)
    {
        yield return Wait.Until(() => !Fits(step) || LessonWords.AreTrue(step) is null && tutorialTarget.IsHit(_tap));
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
