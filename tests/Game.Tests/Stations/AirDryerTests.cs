/*
 * Brings a patient to the checkup, gives it open wishes and checks that a tap on station 14 still
 * puts that station on the nurse's list.
 */
using Lumaren.Game.Tests.Patients;

namespace Lumaren.Game.Tests.Stations;

public sealed class AirDryerTests
{
    /// <summary>Rain that nobody can stop would end the level.</summary>
    [Fact]
    public void Whoever_asks_for_something_at_the_checkup_leaves_the_dryer_free_to_be_tapped()
    {
        using var ward = new Ward(level: 150, hospital: 3, change: static () => (GameSetting.Mode, GameSetting.Check) = (LevelMode.Patients, 2));
        CusController.Instance.AddTypeCusTut(1);
        ward.RunUntil(static () => CusController.Instance._ListCus is [{ isInBar: true, isStartCusTimeWait: true }, ..]);
        var cus = ward[0];
        ward.Tap(cus);
        ward.RunUntil(() => cus.isCheckup);
        ward.Run(0.5);
        // The wishes are replaced while the checkup is already running, so their signs have to be
        // built and shown by hand before the tap can meet them.
        cus.Lst_OrderCheck = [1, 3, 5];
        cus._CusOrder.ShowCheckupItems();
        cus._CusOrder.SetShowObj(isObjOrderCheckup: true);
        ward.Run(0.5);

        ward.Tap(DevicesController.Instance._Devices_All[14]!);
        Assert.Equal([14], NurseController.Instance._l_End);
    }
}
