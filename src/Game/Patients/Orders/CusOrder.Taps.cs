namespace Lumaren.Game;

// A tap on a sign is a tap on whom or what it belongs to.
public sealed partial class CusOrder
{
    /// <summary>A tap on the ring of patience. It calls an emergency's doctor, like the sign beside it.</summary>
    public void SetClickBBSos()
    {
        if (_cus.isSoS)
        {
            PressDoctor();
        }
        else
        {
            _cus.OnMouseDown();
        }
    }

    /// <summary>A tap on what the patient asks for at a checkup sends the nurse there.</summary>
    public void ClickBBCheckUp()
    {
        var stations = DevicesController.Instance;
        (stations.RobotAt(_cus.id_Bed) ?? stations._Devices_All[StationNumber.CheckupCounter])?.ClickDevices();
    }

    /// <summary>The wish for a doctor is granted by a press, like one on the bed.</summary>
    private void PressDoctor()
    {
        if (GameSetting.IsRunning)
        {
            ClickOderDoctor();
        }
    }
}
