namespace Lumaren.Game;

/// <summary>The bin, into which the nurse empties her tray.</summary>
public sealed class DevicesTrashCan : Devices
{
    private const string Lid = "lid";

    /// <summary>Opens the lid.</summary>
    public void StartAni() => MoveLid(0.22f, -18);

    /// <summary>Closes the lid.</summary>
    public void OffAni() => MoveLid(0, 0);

    private void MoveLid(float height, float angle)
    {
        Look.Slide(Lid, height, 0.15f);
        Look.Part(Lid)?.RotateTo(angle, 0.15f);
    }
}
