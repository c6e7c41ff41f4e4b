namespace Lumaren.Game;

/// <summary>
/// When the player hesitates, a hand points at what to tap next: the most impatient patient who can go on, somebody in
/// bed whose doctor is free, or the nurse's next errand. Every tap sends it away.
/// </summary>
public sealed class HintHand : Component
{
    private const float Shown = 3;
    private const float Recheck = 0.5f;

    private static readonly Vector2 s_onPatient = new(0.15f, 0.7f);
    private static readonly Vector2 s_onPillow = new(0.1f, 0.4f);

    private readonly PointingHand _hand = new() { Active = false };

    /// <summary>For how long the player has tapped nothing.</summary>
    private float _time;

    /// <summary>The waiting patient whom the hand points at.</summary>
    private CusObject? _waiting;

    protected override void OnCreate() => Object.Add(_hand);

    protected override void OnEnable() => World.Current.Input.Arrived += Hear;

    protected override void OnDisable() => World.Current.Input.Arrived -= Hear;

    protected override void OnFrame()
    {
        _time += Clock.Delta;
        var isOver = _time > GameSetting.TimeDelayShowHandAnim + Shown || _waiting is { isLeave: true };
        if (!GameSetting.IsRunning || GameController.isShowHandClear || isOver || TutorialManage.Instance is { isTutorial: true, isCanShowAutoHand: false })
        {
            Rest();
        }
        else if (_time > GameSetting.TimeDelayShowHandAnim && !_hand.Active)
        {
            if (FindNext() is { } place)
            {
                _hand.Active = true;
                _hand.PointAt(place);
            }
            else
            {
                _time -= Recheck;
            }
        }
    }

    private void Hear(InputEvent input)
    {
        if (input is PointerEvent { Action: PointerAction.Press })
        {
            Rest();
        }
    }

    private void Rest()
    {
        _time = 0;
        _waiting = null;
        _hand.Active = false;
    }

    private Vector2? FindNext() =>
        (_waiting = FindWaiting()) is { } waiting ? waiting.Object.Position + (waiting.isSoS ? s_onPillow : s_onPatient)
        : FindInBed() is { } lying ? lying.Object.Position + s_onPillow
        : Errand.Next()?.Look.Middle;

    private static CusObject? FindWaiting()
    {
        CusObject? found = null;
        foreach (var cus in CusController.Instance._ListCus)
        {
            if (cus.IsWaiting && cus.CanGoOn && (found is null || cus.timeCus < found.timeCus))
            {
                found = cus;
            }
        }
        return found;
    }

    private static CusObject? FindInBed() => CusController.Instance._ListCus.Find(static cus =>
        cus is { isSleep: true, isDoctor: false, isCallingDoctor: false, _CusOrder.isOderDoctor: true }
        && DoctorController.Instance.Team(cus.id_Sick).HasFreeDoctor);
}
