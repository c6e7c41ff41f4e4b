namespace Lumaren.Game;

// A step is shown, and the player answers.
public sealed partial class TutorialManage
{
    private const float Reaction = 0.5f;
    private const float UntilForgotten = 3;

    /// <summary>Where the player has tapped since the step was shown.</summary>
    private Vector2? _tap;

    private double _shownAt;

    /// <summary>
    /// The player has opened a screen just before, and it has come over the place that the hint lights. He could tap neither.
    /// </summary>
    private bool IsBuried => Ward is null && objBlock.Active && HasOpenedScreen;

    /// <summary>Whatever the player does about this step is done.</summary>
    public void NextStep() => Go(idStep + 1);

    /// <summary>A tap beside the lit places.</summary>
    public void OnClick() => action?.Invoke();

    /// <summary>The player does not want what he is shown. A tap that was on its way when the hint came is no answer to it.</summary>
    private void Dismiss()
    {
        if (Clock.SeenTime >= _shownAt + Reaction)
        {
            NextStep();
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
        tutorialConversation.OnTutorial(words, showsNext: OnlyTells(step), isSolid: IsHint && _openPopups > 0);
    }

    /// <summary>What the player's tap does in this step.</summary>
    private void Listen(ItemStepTutorial step)
    {
        (_tap, _shownAt) = (null, Clock.SeenTime);
        var answer = GetAction(step.idAction);
        action = step.TypeClick switch { 1 => answer, 3 => Dismiss, _ => null };
        objBlock.Active |= step.TypeClick is 1 or 2 or 3;
        isCanDragCus |= step.TypeClick == 4;
        tutorialTarget.OnTutorial(step.TypeClick is 2 or 3 ? answer : null);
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
        yield return Wait.Until(() => IsBuried || !Fits(step) || LessonWords.AreTrue(step) is null && tutorialTarget.IsHit(_tap));
        if (IsBuried)
        {
            StopOnTutorials();
            yield break;
        }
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
