/*
 * Serves a patient's open orders in one go. UseBoostRobotService starts bringing the things, and
 * half a second later FinishServe closes the orders: first whatever the first order needs at a
 * machine or with a sample, then the entries of Lst_IdOrder, then those of a checkup. isAnimServe
 * stays true from the call until all this is done.
 */
namespace Lumaren.Game;

// The robot boost serves all that the patient asks for.
public sealed partial class CusObject
{
    /// <summary>The robot boost is serving this patient.</summary>
    public bool isAnimServe;

    /// <summary>The robot boost brings all that the patient asks for.</summary>
    /// <param name="SpawnPos">Where the things come from.</param>
    public void UseBoostRobotService(Vector2 SpawnPos)
    {
        isAnimServe = true;
        _CusOrder.BringItems(SpawnPos);
        Run(FinishServe());
    }

    private IEnumerator<Wait> FinishServe()
    {
        yield return Wait.Seconds(0.5f);
        if (Lst_IdOrder.Count > 0)
        {
            EndVisitOrSample(Lst_IdOrder[0]);
        }
        // Runs backwards because Serve removes the entry: with three orders, taking out index 2
        // leaves 0 and 1 where they were. Entries that are 0 have been served already and are
        // skipped.
        for (var i = Lst_IdOrder.Count - 1; i >= 0; i--)
        {
            if (Lst_IdOrder[i] is not 0 and var order)
            {
                Serve(order, i);
            }
        }
        if (Lst_OrderCheck.Count > 0)
        {
            ServeCheckup();
        }
        isAnimServe = false;
    }

    /// <summary>Orders that need more than handing over: machines become free, samples disappear.</summary>
    private void EndVisitOrSample(int first)
    {
        // A machine visit ends here, so the switch below sees only orders without such a machine
        // in the ward.
        if (Orders.VisitOf(first) is > 0 and var machine && Stations.Get<DevicesCDFI>(machine) is not null)
        {
            DevicesCDFIFinish(machine);
            return;
        }
        switch (first)
        {
            // Covers one number per speciality, from HeartCurve + 1 on; HeartCurve itself is not
            // included.
            case > OrderNumber.HeartCurve and <= OrderNumber.HeartCurve + DoctorController.Specialities:
                Own<DevicesECG>(StationNumber.HeartTest)?.NurseTakeDevicesECG();
                ServeECGFinish();
                Deeds.WishGranted();
                break;
            case OrderNumber.BloodTest or OrderNumber.CloserTest:
                Bed.LoadTubeTest(0);
                Deeds.WishGranted();
                break;
            // If Own finds no machine, the same order falls to the next case.
            case OrderNumber.OrderMachine when Own<DevicesAnOrder>(StationNumber.OrderMachine) is { } own:
                own.Reset_Devices();
                break;
            case OrderNumber.OrderMachine:
                DevicesNoCarYesOrderFinish(StationNumber.OrderMachine);
                break;
            case OrderNumber.HeartTest:
                Deeds.WishGranted();
                Bed.isStart = false;
                break;
        }
    }

    private void Serve(int order, int index)
    {
        CusManager.Instance.LoadRevenue(order);
        Deeds.ThingBrought(order);
        // Set to 0 first, so that the order already counts as served while MedicineFinish runs;
        // the entry goes only afterwards.
        Lst_IdOrder[index] = 0;
        MedicineFinish();
        Lst_IdOrder.RemoveAt(index);
    }

    private void ServeCheckup()
    {
        if (GameSetting.IDHospital == 6)
        {
            Stations.Get<DevicesMedicalRobot>(StationNumber.FirstRobot)?.ServeFinishOrderBoost();
            Stations.Get<DevicesMedicalRobot>(StationNumber.SecondRobot)?.ServeFinishOrderBoost();
        }
        else
        {
            Stations.Get<DevicesCounterCheckup>(StationNumber.CheckupCounter)?.ServeFinishOrderBoost();
        }
    }
}
