namespace Lumaren.Game;

// Bringing patients what they ask for.
public sealed partial class NurseMovement
{
    /// <summary>The number of the bed where she is; 0 elsewhere.</summary>
    public int idNurseInBed;

    private void NurseServe(DevicesBed bed)
    {
        TurnTo(bed);
        if (!bed.isReady_Bed)
        {
            if (bed.isBedSoS)
            {
                Despair();
            }
            else
            {
                _cleaning = Run(IELoadCleanBlanket(bed));
            }
        }
        else if ((bed._cus is not { } cus || !bed._doctor.Exists() || !Match(bed, cus)) && !bed.isCheckOxiFinish)
        {
            Despair();
        }
        if (bed.isCheckOxiFinish)
        {
            TakeOxi(bed);
        }
    }

    /// <summary>Goes through the tray and serves whatever was ordered. False, and a hint, if there was nothing to do.</summary>
    private bool Match(DevicesBed bed, CusObject cus)
    {
        // What robots bring is on its way. A sample taken now would give a result that nobody waits for.
        if (cus.isAnimServe)
        {
            Finish();
            return true;
        }
        var isServed = false;
        for (var i = 0; i < _lstIDMedicine_Tray.Length; i++)
        {
            for (var order = 0; order < cus.Lst_IdOrder.Count; order++)
            {
                var item = _lstIDMedicine_Tray[i];
                switch (cus.Lst_IdOrder[order])
                {
                    case OrderNumber.CloserTest when item == 0:
                        TakeSample(bed, cus, OrderNumber.CloserSample);
                        break;
                    case OrderNumber.BloodTest when item == 0 && GameSetting.IDHospital != 1:
                        TakeSample(bed, cus, OrderNumber.BloodSample);
                        break;
                    case var wanted when item != 0 && wanted == item:
                        Serve(bed, cus, order, i);
                        break;
                    default:
                        continue;
                }
                isServed = true;
            }
        }
        if (!isServed)
        {
            _NurseSuggest.NotificationOrder(cus.Lst_IdOrder);
        }
        return isServed;
    }

    private void Serve(DevicesBed bed, CusObject cus, int order, int place)
    {
        var item = _lstIDMedicine_Tray[place];
        if (bed.isFinish_ECG)
        {
            cus.ServeECGFinish();
        }
        CusManager.Instance.LoadRevenue(item);
        SetTray(place, 0);
        AudioManager.Sound_TakeItem();
        Deeds.ThingBrought(item);
        bed.OrderOxi(order);
        cus.Lst_IdOrder[order] = 0;
        cus.LoadNurseServe();
        cus.MedicineFinish();
        Finish();
        // The last serve may have closed the order and emptied the list.
        cus.Lst_IdOrder.Remove(0);
    }

    /// <summary>Takes a sample at the bed. From now on the patient waits for its result.</summary>
    private void TakeSample(DevicesBed bed, CusObject cus, int tube)
    {
        InsMedicine(tube);
        bed.LoadTubeTest(0);
        cus._CusOrder.OrderTest();
        var lab = DevicesController.Instance.Get<DevicesCounterTest>(StationNumber.Lab)!;
        lab.AddOrder(tube, cus.id_Sick, cus._CusOrder);
        Finish();
    }
}
