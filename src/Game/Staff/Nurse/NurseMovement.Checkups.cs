namespace Lumaren.Game;

// Bringing what is needed to find out what a patient has.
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
        var isServed = false;
        for (var i = 0; i < _lstIDMedicine_Tray.Length; i++)
        {
            var item = _lstIDMedicine_Tray[i];
            if (item == 0 || checkup.Lst_IdOrder.IndexOf(item) is not (>= 0 and var order))
            {
                continue;
            }
            if (checkup is DevicesCounterCheckup)
            {
                Deeds.ThingBrought(item);
            }
            else
            {
                CusManager.Instance.LoadRevenue(item);
            }
            SetTray(i, 0);
            checkup.Lst_IdOrder[order] = 0;
            checkup._cus!.LoadNurseDoctorCheckup();
            checkup.ServeFinishOrder();
            isServed = true;
        }
        if (isServed)
        {
            Finish();
        }
        else
        {
            _NurseSuggest.NotificationOrder(checkup.Lst_IdOrder);
            Despair();
        }
    }
}
