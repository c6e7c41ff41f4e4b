namespace Lumaren.Game;

/// <summary>The stations of the ward, each at its number.</summary>
public sealed class DevicesController : Component
{
    private const int MostStations = 34;

    public static DevicesController Instance { get; private set; } = null!;

    public Devices?[] _Devices_All { get; } = new Devices?[MostStations];

    /// <summary>Where the nurse stands at each station. No two stations share a point.</summary>
    public SceneObject?[] _ListPointDevices { get; } = new SceneObject?[MostStations];

    public void Add(Devices station)
    {
        _Devices_All[station.Id_Devices] = station;
        _ListPointDevices[station.Id_Devices] = station._PointDevices;
    }

    protected override void OnEnable() => Instance = this;
}
