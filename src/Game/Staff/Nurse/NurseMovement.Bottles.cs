namespace Lumaren.Game;

// Oxygen for who lies in bed, water for who waits.
public sealed partial class NurseMovement
{
    /// <summary>Brings a bottle back, empty or not needed after all, and takes the one that is full.</summary>
    private void FinishDevicesOxi(DevicesOxi oxygen)
    {
        if (oxygen._isReady)
        {
            WaitForIt();
            return;
        }
        TurnTo(oxygen);
        if (TakeOff(OrderNumber.UsedBottle))
        {
            oxygen.ResetDevices();
            Finish(0.1f);
        }
        else if (oxygen._Min > 0)
        {
            if (InsMedicine(OrderNumber.Oxygen))
            {
                oxygen.NurseTake();
                Finish();
            }
            else
            {
                RefuseFullTray();
            }
        }
        else if (TakeOff(OrderNumber.Oxygen))
        {
            oxygen.NurseReturn();
            Finish(0.1f);
        }
        else
        {
            MarkUsedBottles();
            WaitForIt();
        }
    }

    /// <summary>Rings the beds where an empty bottle waits to be brought back.</summary>
    private void MarkUsedBottles()
    {
        foreach (var bed in DevicesController.Instance._Devices_Bed)
        {
            if (bed is { isCheckOxiFinish: true })
            {
                _NurseSuggest.Mark(bed.Id_Devices);
            }
        }
    }

    /// <summary>Takes the used bottle away from a bed. A dirty bed keeps her until it is clean.</summary>
    private void TakeOxi(DevicesBed bed)
    {
        var isTaken = InsMedicine(OrderNumber.UsedBottle);
        if (isTaken)
        {
            bed.TakeOrderOxi();
        }
        if (!bed.isReady_Bed)
        {
            return;
        }
        if (isTaken)
        {
            Finish(0.1f);
        }
        else
        {
            RefuseFullTray();
        }
    }

    /// <summary>Fills the rack, and stays until it is full.</summary>
    private IEnumerator<Wait> FinishDevicesWaterVending(DevicesWaterVending rack)
    {
        if (rack._Min == rack._Max)
        {
            Despair();
            yield break;
        }
        isNurseBusy = true;
        SetAnim("work3");
        rack.NurseDevicesWaterVending();
        yield return Wait.Until(() => rack._isFinish);
        Finish(0.25f);
    }
}
