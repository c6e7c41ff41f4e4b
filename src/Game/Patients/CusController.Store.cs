namespace Lumaren.Game;

// Customers of the pharmacy, who begin to come after the first wave.
public sealed partial class CusController
{
    private void InitCusStore(DevicesMedicineStore store)
    {
        if (GameSetting.Sos_time_init is not [> 0 and var again, ..] || (!DevicesMedicineStore.IsFirstDay && _arrived < ListCusWays[0]))
        {
            return;
        }
        store._timeCreateCus = store._isCheckInsFisrtCus ? again : DevicesMedicineStore.IsFirstDay ? 0 : GameSetting.TimeStartSOS;
        store._isCheckStart = true;
    }
}
