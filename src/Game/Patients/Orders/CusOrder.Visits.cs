namespace Lumaren.Game;

// Orders for which the patient leaves the bed and goes to a machine.
public sealed partial class CusOrder
{
    /// <summary>Sends the patient in bed to the machine of the present order.</summary>
    public void ClickOderDevices()
    {
    }
}
