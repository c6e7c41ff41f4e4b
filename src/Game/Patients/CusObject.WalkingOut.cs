/*
 * Takes a patient out of the ward unhealed, because patience ran out or the level ended. Both ways
 * replace the current walk with WalkOut, which goes from point to point and ends in CusOut, where
 * the patient is taken off the ward's list and destroyed.
 */
namespace Lumaren.Game;

// Home without having been healed.
public sealed partial class CusObject
{
    private const float HurryHome = 1.5f;

    /// <summary>Goes home because the level is over.</summary>
    public bool isOutCusWin;

    /// <summary>Is gone.</summary>
    public void CusOut()
    {
        Analytics.TrackPatients("CusOut", ("StateMove", isOutCusWin ? "MoveGamewin" : "EndTimeWait"));
        Ward.RemoveListCusOut(this);
        GameSetting._CusOutOrder++;
        Object.Destroy();
    }

    /// <summary>Out of patience: walks out.</summary>
    private void CusMoveOut()
    {
        _animation.Show("mood", "mood-furious");
        Walk(WalkOut(Ward._speedCus));
    }

    /// <summary>The level is over: goes home, a little faster.</summary>
    private void CusOutWin()
    {
        // EndLevel comes here on every frame; without this check the walk would begin anew each
        // time. The flag also lets CanWalk allow steps after the level has stopped.
        if (!isOutCusWin)
        {
            isOutCusWin = isLeave = true;
            _CusOrder.Object.Active = false;
            Walk(WalkOut(Ward._speedCus * HurryHome));
        }
    }

    private IEnumerator<Wait> WalkOut(float speed)
    {
        if (isCusCheckup)
        {
            // The waiting place was given up in LeavePlace, so the way out continues from this
            // point's number instead.
            id_Point = Ward._OffPointQK;
            _animation.Order = Ward._PointOutQK.Order;
            while (!Step(Ward._PointOutQK, speed))
            {
                yield return Wait.Frame;
            }
        }
        _animation.Order = Ward.LayerCusInts - 1;
        foreach (var point in (Spot[])[Ward._OffPoint[id_Point], Ward._pointIn, Ward._PointOut])
        {
            while (!Step(point, speed))
            {
                yield return Wait.Frame;
            }
        }
        CusOut();
    }
}
