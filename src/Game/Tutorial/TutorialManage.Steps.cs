namespace Lumaren.Game;

// A step waits for its moment.
public sealed partial class TutorialManage
{
    private Routine? _waiting;
    private Routine? _advancing;

    /// <summary>So many popups were open when the lesson's turn came, or when a step was shown.</summary>
    private int _openPopups;

    /// <summary>The player has opened something since then.</summary>
    private bool HasOpenedScreen => UIController.Instance.OpenPopups.Count > _openPopups;

    /// <summary>The same, or a box of gifts has come.</summary>
    private bool IsCovered => HasOpenedScreen || RewardBox.Instance.Exists();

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
        hasTutorial = true;
        if (step.typeWaitShowStep != 0 || step.timeWaitShowStep != 0)
        {
            LetGo();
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
        if (Ward is null && (due < 0 || idStep == 0 && IsCovered))
        {
            // Another time it may fit better.
            StopOnTutorials();
            yield break;
        }
        if (due < 0)
        {
            isTutorial = false;
            LetGo();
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

    /// <summary>
    /// The next step has to wait: until then the screen is bright, and nobody has to stay in a ward for it. What follows at once
    /// takes over from the last step instead, so that nothing flashes.
    /// </summary>
    private void LetGo()
    {
        hasTutorial = Ward is null;
        tutorialTarget.HideLight();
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
}
