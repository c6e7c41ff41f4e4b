namespace Lumaren.Game;

// How she turns from one visit to the next.
public sealed partial class NurseMovement
{
    private const float Breath = 0.2f;
    private const float Hurry = 0.01f;

    private Routine? _release;

    /// <summary>Beside a bed she turns round, so that her tray is not lost among sheets and wishes.</summary>
    private string IdlePose => _station is DevicesBed ? "idle-right" : "idle";

    /// <summary>Her visits were called off: she stands still at once. What she has begun at a station, she finishes.</summary>
    public void ResetAnimWhenCancle()
    {
        if (!isNurseBusy)
        {
            isMoving = false;
            StandIdle();
        }
    }

    /// <summary>She has done what was to be done here, and hurries on if there is somewhere to go.</summary>
    private void Finish(float seconds = Breath) => LetGo(IELoadDefault(seconds));

    /// <summary>There was nothing to do for her here.</summary>
    private void Despair() => LetGo(IELoadNoEvent());

    /// <summary>Only the latest counts, or an older one would take her away from her next work.</summary>
    private void LetGo(IEnumerator<Wait> steps)
    {
        _release?.Stop();
        _release = Run(steps);
    }

    private IEnumerator<Wait> IELoadDefault(float _Time)
    {
        var isHurried = Controller._l_End.Count > 0;
        var pause = isHurried ? Hurry : _Time;
        isNurseBusy = true;
        yield return LevelTime.Seconds(pause);
        StandIdle();
        yield return LevelTime.Seconds(pause);
        Release();
    }

    private IEnumerator<Wait> IELoadNoEvent()
    {
        isNurseBusy = true;
        SetAnim("OhNo", loop: false);
        yield return LevelTime.Seconds(1);
        SetAnim(IdlePose);
        yield return LevelTime.Seconds(Breath);
        Release();
    }

    /// <summary>Waits for the player, if she has nowhere to go.</summary>
    private void StandIdle()
    {
        if (Controller._l_End.Count == 0 && _setnameAin != IdlePose)
        {
            SetAnim(IdlePose);
        }
    }

    private void Release()
    {
        // Her ways may have been called off this very moment.
        StandIdle();
        isNurseReady = true;
        isNurseBusy = false;
    }
}
