namespace Lumaren.Game;

// What a patient asks for in bed and at a checkup.
public sealed partial class CusOrder
{
    /// <summary>The patient has come and shows the sickness.</summary>
    public void ShowSick() => SetShowObj(isObjStick: true);

    /// <summary>The patient has come for a checkup.</summary>
    public void ShowNotSick() => SetShowObj(isObjStick: true);

    /// <summary>The patient in bed asks for the first, second or third order of the stay.</summary>
    public void OrderService(int _Boutorder)
    {
    }

    /// <summary>The counter examines the patient, who may ask for something.</summary>
    public void DoctorCheckup()
    {
    }

    /// <summary>A robot examines the patient: 0 healthy, 1 asks for something, 2 needs a doctor.</summary>
    public int RobotCheckUp(bool isShowObjCoin, List<int> lst_random) => 0;

    /// <summary>The nurse has taken the sample: the patient now waits for its result.</summary>
    public void OrderTest()
    {
    }

    /// <summary>The result of the sample is ready and can be brought.</summary>
    public void OrderTubeTest()
    {
    }
}
