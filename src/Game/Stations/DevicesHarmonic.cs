namespace Lumaren.Game;

/// <summary>What keeps the weather out. When it fails, patience runs out twice as fast.</summary>
public sealed class DevicesHarmonic : Devices
{
    /// <summary>The weather has come in.</summary>
    public bool isWeather;

    /// <summary>Somebody has switched it on again: the weather stays outside.</summary>
    public void StartDevicesHarmonic() => isWeather = false;
}
