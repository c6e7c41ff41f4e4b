namespace Lumaren.Game;

/// <summary>The bin, into which the nurse empties her tray.</summary>
public sealed class DevicesTrashCan : Devices
{
    /// <summary>Opens the lid.</summary>
    public void StartAni() => Look.Part("lid")?.RotateTo(-50, 0.15f);

    /// <summary>Closes the lid.</summary>
    public void OffAni() => Look.Part("lid")?.RotateTo(0, 0.15f);
}
