namespace Lumaren.Game;

// What a checkup finds out.
public sealed partial class CusObject
{
    /// <summary>The counter has found out what the patient has: a bed is needed.</summary>
    public void FinishCheckup()
    {
        var counter = Stations.Get<DevicesCounterCheckup>(CheckupCounter)!;
        if (isNotSick)
        {
            _CountCoinCus += counter._Revenue;
        }
        BeDiagnosed(counter._point_FinishCheckup);
        DataManager.GetDataModel().achievement.CompleteDiagnosticOrders(1);
    }

    /// <summary>A robot has examined the patient: 0 healthy, 1 sick.</summary>
    public IEnumerator<Wait> FinishRobotCheckup(Spot pointFinishCheckup, int idrobotCheckup, int intNumOrder)
    {
        switch (intNumOrder)
        {
            case 1:
                BeDiagnosed(pointFinishCheckup);
                _IDrobotCheckup = idrobotCheckup;
                _CusOrder.isClickOderDoctor = _CusOrder.isOderDoctor = false;
                _CusOrder.ShowObjCoinMedicalRobot(isObjSick: true);
                _CountCoinCus = 0;
                break;
            case 0:
                isOutBed = true;
                GetUp(pointFinishCheckup);
                _CusOrder.ShowObjCoinMedicalRobot(isObjSick: false);
                yield return Wait.Seconds(2);
                GoHome();
                break;
        }
    }

    /// <summary>Knows what it is, and waits for a bed with new patience.</summary>
    private void BeDiagnosed(Spot place)
    {
        isNotSick = isCheckup = false;
        timeCus = TimeWait_Cus;
        (isAcsionBlue, isAcsionYellow, isAcsionRed) = (true, false, false);
        _SmileBedvCheck = GameSetting.SmileBedvCheck;
        Land(place);
        SetSick();
    }
}
