namespace Lumaren.Game;

// Bringing what is asked for at the counters: to find out what a patient has, and to customers of the pharmacy.
public sealed partial class NurseMovement
{
    private void CounterCheckup(DevicesCheckup checkup)
    {
        TurnTo(checkup);
        if (!checkup._isCheckOrder)
        {
            Despair();
            return;
        }
        HandOver(checkup.Lst_IdOrder, item =>
        {
            if (checkup is DevicesCounterCheckup)
            {
                Deeds.ThingBrought(item);
            }
            else
            {
                CusManager.Instance.LoadRevenue(item);
            }
            checkup._cus!.LoadNurseDoctorCheckup();
            checkup.ServeFinishOrder();
        });
    }

    private void ServeCustomer(DevicesMedicineStore store)
    {
        TurnTo(store);
        if (!store._isCusOrder)
        {
            Despair();
            return;
        }
        HandOver(store.Lst_IdOrder, item =>
        {
            CusManager.Instance.LoadRevenue(item);
            Deeds.ThingBrought(item);
            store.NurseServeFinish();
        });
    }

    /// <summary>Hands over all that she carries of what is wanted; each thing fulfils one wish.</summary>
    /// <param name="wanted">What is wanted; what she brings becomes 0.</param>
    /// <param name="brought">Hears of each thing.</param>
    private void HandOver(List<int> wanted, Action<int> brought)
    {
        var isServed = false;
        for (var i = 0; i < _lstIDMedicine_Tray.Length; i++)
        {
            var item = _lstIDMedicine_Tray[i];
            if (item == 0 || wanted.IndexOf(item) is not (>= 0 and var wish))
            {
                continue;
            }
            SetTray(i, 0);
            wanted[wish] = 0;
            brought(item);
            isServed = true;
        }
        if (isServed)
        {
            AudioManager.Sound_TakeItem();
            Finish();
        }
        else
        {
            _NurseSuggest.NotificationOrder(wanted);
            Despair();
        }
    }
}
