namespace Lumaren.Game;

// The way back from a machine to the bed.
public sealed partial class CusObject
{
    /// <summary>A station, as long as it is this patient's.</summary>
    private T? Own<T>(int station) where T : Devices => Stations.Get<T>(station) is { } own && own._cus == this ? own : null;

    /// <summary>A machine has finished with the patient, who goes back to bed.</summary>
    public void DevicesCDFIFinish(int IDDevices)
    {
        FinishVisit(IDDevices);
        BeTreated();
        Deeds.WishGranted();
    }

    /// <summary>The order machine has finished with the patient.</summary>
    public void DevicesNoCarYesOrderFinish(int IDDevices)
    {
        FinishVisit(IDDevices);
        SetAnim(0, "Order1", loop: true, 1);
    }

    /// <summary>The heart curve has been taken; now the nurse has to bring it.</summary>
    public void DevicesECGFinish()
    {
        Bed.isFinish_ECG = true;
        GoBackToBed();
        Bed.LoadBlanketBed();
        Pose(PatientPoses.Here.BackFromTest);
        _CusOrder.OrderTubeTest();
    }

    /// <summary>The nurse has brought the heart curve.</summary>
    public void ServeECGFinish()
    {
        Own<DevicesECG>(StationNumber.HeartTest)?.EndDevicesECG();
        Bed.isFinish_ECG = false;
        MarkPassedOrders();
        GoBackToBed();
        TreatAgain();
        BeTreated();
    }

    /// <summary>The order is served, and its machine free for the next patient.</summary>
    private void FinishVisit(int station)
    {
        var machine = Stations._Devices_All[station]!;
        if (machine._cus == this)
        {
            machine._isReady = false;
        }
        _CusOrder.Object.Active = false;
        Lst_IdOrder.RemoveAt(0);
        MarkPassedOrders();
        GoBackToBed();
        TreatAgain();
        _CountCoinCus += machine._Revenue;
        Ward.CountServedOrder();
    }

    private void GoBackToBed()
    {
        Bed.IsTappable = true;
        // What robots and the nurse bring, also ends visits for which nobody had to get up.
        if (!Object.Position.IsAt(Bed._PosOnBed.Position))
        {
            Land(Bed._PosOnBed);
        }
        BelongTo(Bed);
    }

    private void TreatAgain()
    {
        Bed._doctor?.LoadWork();
        Bed.LoadBlanketBed();
        if (GameSetting.isUsingSuperMachine)
        {
            Bed.DelayClick();
        }
        else
        {
            Bed.isStart = false;
        }
    }
}
