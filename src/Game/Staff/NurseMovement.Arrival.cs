namespace Lumaren.Game;

// What she does at each station. A station is known by the place where she stands.
public sealed partial class NurseMovement
{
    private int iD_Devices;

    private void LoadNurseTake()
    {
        var places = DevicesController.Instance._ListPointDevices;
        for (var i = 1; i < places.Length; i++)
        {
            if (places[i] is { } place && place.Position.IsAt(Object.Position))
            {
                iD_Devices = i;
            }
        }
        Run(iD_Devices > 0 ? IELoadDefault(Breath) : IELoadNoEvent());
    }
}
