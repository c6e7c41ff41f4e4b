namespace Lumaren.Game;

// Whom an ambulance brings.
public sealed partial class CusObject
{
    /// <summary>Emergency beds have their pillow on the other side.</summary>
    private const string OtherWay = "-right";

    /// <summary>Waits outside for the ambulance.</summary>
    public void SetBedSOS()
    {
        isSleep = true;
        IsTappable = false;
        DevicesSOS.Instance!.StartDevicesBed(this);
        SetLayer(id_Bed);
        LieIn("IdleDown");
    }

    /// <summary>Is here, and needs a doctor soon.</summary>
    internal void BeginEmergency()
    {
        isStartCusTimeWait = true;
        isSleep = false;
        SetSick();
    }

    /// <summary>Lies in bed like this from now on; where a hospital has no such pose, as before.</summary>
    internal void LieIn(string? pose) => Pose(isSoS ? pose + OtherWay : pose);
}
