namespace Lumaren.Game;

// What a step does for the player who taps where it points.
public sealed partial class TutorialManage
{
    /// <summary>What remembers that the player knows a boost, by the action that uses it.</summary>
    private static readonly Dictionary<int, string> s_boosts = new() { [9] = "UseBoost_Freeze", [14] = "UseBoost_RobotService", [15] = "UseBoost_CleanMachine" };

    /// <summary>The first star is on its way to its counter.</summary>
    private Routine? _flight;

    private static CusObject? FirstPatient => Ward?._ListCus.FirstOrDefault();

    /// <summary>Whether a step can be shown as it is written: its kinds, action, targets and text are known.</summary>
    public bool IsSound(ItemStepTutorial step) =>
        LessonWait.Of(step.typeWaitShowStep, step) is not null
        && (step.typeDelayNextStep == 0 || LessonWait.Advancing(step) is not null)
        && step.TypeClick is >= 0 and <= 4
        && GetAction(step.idAction) is not null
        && step.LstTarget?.All(static target => LessonTargets.IsKnown(target.Pos)) != false
        && (step.conversation is not { I2KeyConversation: { } term } || Words.Knows(term));

    /// <summary>The action of this number; the lesson goes on after it.</summary>
    private Action? GetAction(int idAction) => idAction switch
    {
        0 => Then(AudioManager.PlaySoundClickBtn),
        1 => Then(static () => FirstPatient?.SetOnMouseDown()),
        2 or 99 => Then(static () => FirstPatient?._CusOrder.ClickOderDoctor()),
        3 => Tap(StationNumber.FirstBed),
        4 => Tap(StationNumber.Pills),
        5 => Then(static () => FirstPatient?._CusOrder.ClickOderDevices()),
        6 => Then(static () =>
        {
            // Whoever has clicked in vain again and again would wait for all those visits.
            NurseController.Instance.RemoveAllListPoint();
            DevicesController.Instance._Devices_All[StationNumber.Bin]?.ClickDevices();
        }),
        8 or 106 => Tap(StationNumber.Syrup),
        9 => Boost(static hud => hud._freeze),
        10 => Tap(StationNumber.Water),
        11 => Tap(StationNumber.Tools),
        12 => Tap(StationNumber.Steriliser),
        13 => Tap(StationNumber.Heater),
        14 => Boost(static hud => hud._robotService),
        15 => Boost(static hud => hud._cleanMachine),
        16 => Tap(StationNumber.Lab),
        20 => Forgetting(static () => MapButtonController.Instance?.ClickBtnPlay()),
        21 or 32 or 33 or 36 or 37 or 47 or 48 => NextStep,
        26 => Then(static () => DecorateController.Instance?.lstSmile.FirstOrDefault()?.ClickCollectSmile()),
        27 => Then(static () => MapButtonController.Instance?.ClickBtnMap()),
        28 => Then(static () => DevicesController.Instance._Devices_Bed[8]?._cus?._CusOrder.ClickOderDoctor()),
        31 or 45 or 54 => Forgetting(static () => { }),
        34 => Handing(static next => MapButtonController.Instance?.ClickBtnMap(next)),
        46 => Then(() =>
        {
            isTutorial = false;
            Ward?.InsCus();
        }),
        52 => Then(() =>
        {
            SelectOptionController.Instance?.ChangeDecor();
            SetTutorial(KeySaveTut, 1);
        }),
        70 => AnnounceDecoration,
        73 => Tap(StationNumber.Bandages),
        74 => Tap(StationNumber.RecordsDesk),
        75 => Tap(StationNumber.HeartTest),
        82 => Tap(StationNumber.Clamps),
        83 or 116 => Tap(StationNumber.Steriliser),
        84 => Tap(StationNumber.Oxygen),
        98 => Tap(StationNumber.Mill),
        100 => Tap(StationNumber.Evaluation),
        103 => Then(() =>
        {
            MapButtonController.Instance?.ShowDecor();
            HandOverStar();
        }),
        104 => Then(static () => Ward?._ListCus.ElementAtOrDefault(1)?.SetOnMouseDown()),
        85 => Tap(StationNumber.FirstBed),
        105 => Then(static () => GameWinController.Instance?.OnClickBtnContinue()),
        109 => Then(static () =>
        {
            DevicesController.Instance._Devices_Bed[1]?.ClickDevices();
            DevicesController.Instance._Devices_Bed[1]?.isStart_Bed = false;
        }),
        110 => Then(static () =>
        {
            AudioManager.PlaySoundClickBtn();
            DevicesController.Instance._Devices_Bed[1]?.isStart_Bed = true;
        }),
        _ => GetScreenAction(idAction),
    };

    /// <summary>The lesson goes on when the second decoration has dropped into its button.</summary>
    private void AnnounceDecoration()
    {
        tutorialTarget.OnClear();
        tutorialTarget.HideLight();
        tutorialConversation.Object.Active = objBlock.Active = false;
        DecorateController.Instance?.CheckShowNewItemDecor2(NextStep);
    }

    /// <summary>The player's first star flies to its counter, once.</summary>
    private void HandOverStar() => _flight ??= Run(FlyToCounter());

    private IEnumerator<Wait> FlyToCounter()
    {
        if (TopbarMapController.Instance is not { } bar)
        {
            objStar.Active = false;
            yield break;
        }
        bar.groupCard.Show(0);
        yield return Wait.RealSeconds(0.1f);
        // On its canvas, as the camera may already fly to what the star can buy.
        objStar.MoveTo(((Box)objStar.Parent!).ToLocal(bar.groupCard.Icon.Position), 0.5f).OnRealTime();
        yield return Wait.RealSeconds(0.5f);
        objStar.Active = false;
        AudioManager.Sound_Fly_Star();
        bar.UpdateCard();
    }

    private Action Then(Action act) => () =>
    {
        act();
        NextStep();
    };

    private Action Tap(int station) => Then(() => DevicesController.Instance._Devices_All[station]?.ClickDevices());

    private Action Boost(Func<UIGameplay, ModelBooster> button) => Then(() =>
    {
        if (UIGameplay.Instance is { } hud)
        {
            button(hud).ClickBtnBoost();
        }
    });

    /// <summary>Leads somewhere from where the caller does not go on.</summary>
    private Action Forgetting(Action act) => Then(() =>
    {
        FinishAction = null;
        act();
    });

    /// <summary>Opens a screen after which the caller goes on, and not at the lesson's end.</summary>
    private Action Handing(Action<Action?> open) => Then(() =>
    {
        var next = FinishAction;
        FinishAction = null;
        open(next);
        // The button under the light has not heard the tap.
        AudioManager.PlaySoundClickBtn();
    });
}
