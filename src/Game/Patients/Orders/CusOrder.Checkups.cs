namespace Lumaren.Game;

// What a patient asks for while somebody finds out what it is.
public sealed partial class CusOrder
{
    private const int Healthy = 0;
    private const int AsksForThing = 1;
    private const int NeedsDoctor = 2;

    /// <summary>The counter examines the patient. Every second one asks for something.</summary>
    public void DoctorCheckup()
    {
        if (_cus.isNotSick && Chance.Range(0, 2) == 1)
        {
            DrawCheckupOrder();
        }
        Object.Active = true;
        ShowCheckup();
    }

    /// <summary>A robot examines the patient: 0 healthy, 1 asks for something, 2 needs a doctor.</summary>
    /// <param name="lst_random">The robot's own results, which are used up; without them chance decides.</param>
    public int RobotCheckUp(List<int> lst_random)
    {
        if (!_cus.isNotSick)
        {
            return Healthy;
        }
        var pool = DevicesMedicalRobot.TeachesDoctor ? [NeedsDoctor]
            : DevicesMedicalRobot.TeachesBed ? [Healthy]
            : lst_random.Count > 0 ? lst_random
            : UsualResults();
        var index = Chance.Range(0, pool.Count);
        var result = pool[index];
        pool.RemoveAt(index);
        Object.Active = true;
        switch (result)
        {
            case Healthy:
                SetShowObj();
                break;
            case AsksForThing:
                DrawCheckupOrder();
                ShowCheckup();
                break;
            case NeedsDoctor:
                ShowOrderDoctor();
                break;
        }
        return result;
    }

    /// <summary>Somebody else is being examined.</summary>
    public void RefuseCheckup()
    {
        AudioManager.Sound_SuggestSound();
        _waiting.Refuse();
    }

    /// <summary>Shows what is still to be brought to the checkup.</summary>
    public void ShowCheckupItems() => Say(_checkup, _cus.Lst_OrderCheck);

    private static List<int> UsualResults() =>
        GameData.OnGetLevel() < GameConfigManager.Instance.tableGameConfig.Lv_random_RobotKham
            ? [Healthy, AsksForThing]
            : [NeedsDoctor, AsksForThing, Healthy];

    /// <summary>Where nothing can be asked for yet, nothing is.</summary>
    private void DrawCheckupOrder()
    {
        var offered = GameSetting.List_ID_OrderCheckUp;
        if (offered.Count > 0)
        {
            _cus.Lst_OrderCheck.Add(offered[Chance.Range(0, offered.Count)]);
        }
    }

    private void ShowCheckup()
    {
        if (!_cus.Lst_OrderCheck.Exists(static order => order != 0))
        {
            SetShowObj();
            return;
        }
        AudioManager.PlaySoundPopupDoctorFace();
        if (_cus.Lst_OrderCheck[0] == OrderNumber.Records && Orders.VisitOf(OrderNumber.Records) == 0)
        {
            AskForRecords(_cus.Lst_OrderCheck);
        }
        ShowCheckupItems();
        SetShowObj(isObjOrderCheckup: true);
    }
}
