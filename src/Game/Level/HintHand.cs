namespace Lumaren.Game;

/// <summary>
/// When the player hesitates, a hand points at what to tap next: the most impatient patient while there is a bed, or else
/// somebody in bed whose doctor is free. Every tap sends it away.
/// </summary>
public sealed class HintHand : Component
{
    private const float Shown = 3;

    private static readonly Vector2 s_onPatient = new(0.15f, 0.7f);
    private static readonly Vector2 s_onPillow = new(0.1f, 0.6f);

    private readonly PointingHand _hand = new() { Active = false };

    /// <summary>Who is meant, and for how long the player has done nothing about it.</summary>
    private CusObject? _cus;
    private float _time;

    protected override void OnCreate() => Object.Add(_hand);

    protected override void OnFrame()
    {
        var isQuiet = GameSetting.IsRunning && !GameController.isShowHandClear && !Pointer.IsDown;
        var wanted = isQuiet ? FindWaiting() ?? FindInBed() : null;
        if (wanted != _cus || wanted is null || _time > GameSetting.TimeDelayShowHandAnim + Shown)
        {
            (_cus, _time) = (wanted, 0);
            _hand.Active = false;
            return;
        }
        _time += Clock.Delta;
        if (_time > GameSetting.TimeDelayShowHandAnim && !_hand.Active)
        {
            _hand.Active = true;
            _hand.PointAt(wanted.Object.Position + (wanted.isSleep ? s_onPillow : s_onPatient));
        }
    }

    private static CusObject? FindWaiting()
    {
        if (!DevicesController.Instance.HaveBed())
        {
            return null;
        }
        CusObject? found = null;
        foreach (var cus in CusController.Instance._ListCus)
        {
            if (cus.IsWaiting && !cus.isNotSick && (found is null || cus.timeCus < found.timeCus))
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
