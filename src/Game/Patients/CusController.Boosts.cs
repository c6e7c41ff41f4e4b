namespace Lumaren.Game;

// What helps all patients at once.
public sealed partial class CusController
{
    /// <summary>Lets the robot boost begin, unless nobody asks for anything.</summary>
    /// <param name="SpawnPos">Where the robots start.</param>
    /// <param name="callBack">Spends the boost.</param>
    public void UseBootRobotService(Vector2 SpawnPos, Action callBack)
    {
        if (_ListCus.Exists(static cus => cus.Lst_IdOrder is [not 0, ..] || cus.Lst_OrderCheck.Count > 0)
            || DevicesMedicineStore.Instance is { _isCusOrder: true, Lst_IdOrder.Count: > 0 })
        {
            callBack();
            LoadUseBootRobotService(SpawnPos);
        }
    }

    /// <summary>Robots serve all that patients ask for.</summary>
    public void LoadUseBootRobotService(Vector2 SpawnPos)
    {
        DevicesController.Instance.LoadUseBootRobotServiceStart();
        NurseController.Instance.nurseMovement.NurseUseBootRobotService();
        foreach (var cus in _ListCus)
        {
            if ((cus.isCheckOrder || cus.Lst_OrderCheck.Count > 0) && !cus.isAnimServe)
            {
                cus.UseBoostRobotService(SpawnPos);
            }
        }
        DevicesMedicineStore.Instance?.UseBoostRobotService(SpawnPos);
    }

    /// <summary>Gives everybody new patience, in percent of the full one.</summary>
    public void UseNMP(int percent)
    {
        foreach (var cus in _ListCus)
        {
            cus.isAcsionBlue = cus.isAcsionYellow = cus.isAcsionRed = false;
            cus.timeCus = percent >= 100 ? cus.TimeWait_Cus : cus.timeCus + cus.TimeWait_Cus * percent / 100;
        }
    }
}
