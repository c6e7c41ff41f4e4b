namespace Lumaren.Game;

// How she turns from one visit to the next. Several of these may run at once; the first to end lets her go.
public sealed partial class NurseMovement
{
    private const float Breath = 0.2f;
    private const float Hurry = 0.01f;

    /// <summary>She has done what was to be done. With nowhere else to go she takes up her tray again.</summary>
    private IEnumerator<Wait> IELoadDefault(float _Time, bool isNoIdle = false)
    {
        var pause = Controller._l_End.Count == 0 ? _Time : Hurry;
        isNurseBusy = true;
        ShowTray(false);
        yield return Wait.Seconds(pause);
        if (!isNoIdle)
        {
            StandIdle();
        }
        yield return Wait.Seconds(pause);
        Release();
    }

    /// <summary>There was nothing to do for her here.</summary>
    private IEnumerator<Wait> IELoadNoEvent()
    {
        isNurseBusy = true;
        SetAnim("OhNo", loop: false);
        yield return Wait.Seconds(1);
        StandIdle();
        yield return Wait.Seconds(Breath);
        Release();
    }

    /// <summary>Her visits were called off: she stands still at once.</summary>
    public void ResetAnimWhenCancle()
    {
        isNurseBusy = true;
        StandIdle();
        Release();
    }

    private void StandIdle()
    {
        if (isNurseBusy && !isNurseReady)
        {
            SetAnim("idle");
        }
    }

    private void Release()
    {
        Controller.SetPoint();
        isNurseReady = true;
        isNurseBusy = false;
    }
}
