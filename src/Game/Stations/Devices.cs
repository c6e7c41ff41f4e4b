namespace Lumaren.Game;

/// <summary>A station of the ward: a tap sends the nurse to it.</summary>
public class Devices : Component
{
    /// <summary>The station's number: its place in the ward's list and what the nurse's queue holds.</summary>
    public required int Id_Devices;

    /// <summary>Where the nurse stands to use it.</summary>
    public required SceneObject _PointDevices;

    public virtual void ClickDevices()
    {
        if (GameSetting.IsRunning)
        {
            NurseController.Instance.AddStation(Id_Devices);
        }
    }
}
