namespace Lumaren.Game;

/// <summary>
/// When the player hesitates, a hand points at the most impatient patient, as long as a bed is free, or else at somebody in bed whose
/// doctor is free. Everything else the player finds out alone. Every tap sends the hand away.
/// </summary>
public sealed class HintHand : Component
{
    private const float Shown = 3;

    private static readonly Vector2 s_onPatient = new(0.15f, 0.7f);

    /// <summary>In pixels from its middle. The sign tells by itself which doctor it is.</summary>
    private static readonly Vector2 s_underSign = new(15, -30);

    private readonly PointingHand _hand = new() { Active = false };

    /// <summary>For how long there has been something to tap.</summary>
    private float _time;

    /// <summary>Whom the hand points at.</summary>
    private CusObject? _shown;

    /// <summary>
    /// Points at what the first one in bed who has asked for something needs next. No level does this yet: errands the player finds out
    /// alone.
    /// </summary>
    public void CheckOrder()
    {
        if (!CusController.Instance._ListCus.Exists(CheckCus))
        {
            Rest();
        }
    }

    protected override void OnCreate() => Object.Add(_hand);

    protected override void OnEnable() => World.Current.Input.Arrived += Hear;

    protected override void OnDisable() => World.Current.Input.Arrived -= Hear;

    protected override void OnFrame()
    {
        if (!GameSetting.IsRunning || GameController.isShowHandClear || _shown is { isLeave: true }
            || TutorialManage.Instance is { isTutorial: true, isCanShowAutoHand: false })
        {
            Rest();
        }
        else if (FindWaiting() is { } waiting)
        {
            Point(waiting, Vector2.Transform(s_onPatient, waiting.Object.Matrix));
        }
        else if (FindInBed() is { } lying)
        {
            Point(lying, lying._CusOrder.ShownSign is { } sign ? Vector2.Transform(sign.Area.Centre + s_underSign, sign.Matrix) : lying.Object.Position);
        }
        else if (_hand.Active)
        {
            Rest();
        }
    }

    /// <summary>The hand takes its time, and goes again.</summary>
    private void Point(CusObject cus, Vector2 place)
    {
        _time += Clock.Delta;
        if (_time > GameSetting.TimeDelayShowHandAnim + Shown)
        {
            Rest();
        }
        else if (_time > GameSetting.TimeDelayShowHandAnim && !_hand.Active)
        {
            _shown = cus;
            _hand.Active = true;
            _hand.PointAt(place);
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
        _shown = null;
        _hand.Active = false;
    }

    /// <summary>The station that has what is still missing, or the patient, if the nurse carries it all or he has to go himself.</summary>
    /// <returns>He has asked for something.</returns>
    private bool CheckCus(CusObject cus)
    {
        if (cus is not { isCheckOrder: true, Lst_IdOrder: [> 0, ..] wishes })
        {
            return false;
        }
        var (wish, stations) = (wishes.Find(static wish => !NurseController.Instance.GetHaveOrder(wish)), DevicesController.Instance._Devices_All);
        var isVisit = Orders.VisitOf(wish) > 0;
        var order = Orders.Find(wish);
        var station = order is null ? null : stations[order.Station];
        // While a machine is at work there is nothing to tap.
        if (isVisit ? !station!._isReady : station is not DevicesECG { _isFinish: false })
        {
            var source = order is { MadeAt: > 0 } && !station!.Offers(wish) ? stations[order.MadeAt] : station;
            Point(cus, LessonTargets.MiddleOf(isVisit || source is null ? cus.Object : source.Object));
        }
        return true;
    }

    /// <summary>Leaves out whoever needs a checkup that is taken.</summary>
    private static CusObject? FindWaiting()
    {
        CusObject? found = null;
        if (DevicesController.Instance.FreeBed is not null)
        {
            foreach (var cus in CusController.Instance._ListCus)
            {
                if (cus is { isInBar: true, IsWaiting: true, CanGoOn: true } && (found is null || cus.timeCus < found.timeCus))
                {
                    found = cus;
                }
            }
        }
        return found;
    }

    private static CusObject? FindInBed() => CusController.Instance._ListCus.Find(static cus =>
        cus is { isSleep: true, isDoctor: false, isCallingDoctor: false, _CusOrder.isOderDoctor: true }
        && DoctorController.Instance.Team(cus.id_Sick).HasFreeDoctor);
}
