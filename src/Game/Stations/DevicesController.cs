namespace Lumaren.Game;

/// <summary>The stations of the ward, each at its number.</summary>
public sealed class DevicesController : Component
{
    private const int MostStations = 34;
    private const int MostBeds = 9;

    /// <summary>Elsewhere the first two are the records desk and the lab.</summary>
    private static readonly int[] s_robotHelps =
    [
        StationNumber.XRay, StationNumber.HeartScanner, StationNumber.Evaluation, StationNumber.Ultrasound, StationNumber.MassageChair,
        StationNumber.HeartTest,
    ];

    public static DevicesController Instance { get; private set; } = null!;

    public Devices?[] _Devices_All { get; } = new Devices?[MostStations];

    /// <summary>The beds by their numbers, from 1; 7 and 8 are for emergencies.</summary>
    public DevicesBed?[] _Devices_Bed { get; } = new DevicesBed?[MostBeds];

    /// <summary>Where the nurse stands at each station. No two stations share a point.</summary>
    public SceneObject?[] _ListPointDevices { get; } = new SceneObject?[MostStations];

    /// <summary>The first bed where somebody who is no emergency can lie down now.</summary>
    public DevicesBed? FreeBed => Array.Find(_Devices_Bed, static bed =>
        bed is { isUnlock: true, isStart_Bed: false, isReady_Bed: true, isBedSoS: false, isCheckOxiFinish: false });

    /// <summary>Seconds from one turn of bad weather to the next in the endless run; changes as it goes on.</summary>
    public float _timeWeatherEndLessMinigame;

    public void Add(Devices station)
    {
        _Devices_All[station.Id_Devices] = station;
        _ListPointDevices[station.Id_Devices] = station._PointDevices;
        if (station is DevicesBed bed)
        {
            _Devices_Bed[bed.Id_Bed] = bed;
        }
    }

    /// <summary>The station of this number, if the ward has it and it is of this kind.</summary>
    public T? Get<T>(int id) where T : Devices => _Devices_All[id] as T;

    /// <summary>The robot that stands where other hospitals have this bed for emergencies.</summary>
    public DevicesMedicalRobot? RobotAt(int bed) =>
        Array.Find(_Devices_All, station => station is DevicesMedicalRobot robot && robot.idBed == bed) as DevicesMedicalRobot;

    /// <summary>An emergency bed is free.</summary>
    public static bool CheckBedSOS() => DevicesSOS.Instance is { HasFreeBed: true };

    /// <summary>At the start of a level: the stations show what has been bought since the last one.</summary>
    public void LoadLevelUp()
    {
        foreach (var station in _Devices_All)
        {
            station?.LoadLevelUp();
        }
        SterilizationArea.Instance?.LoadLevelUp();
        DevicesSOS.Instance?.LoadInfo();
    }

    /// <summary>Puts every station into its idle state, when a level ends or begins anew.</summary>
    public void RestartDevices()
    {
        foreach (var station in _Devices_All)
        {
            station?.LoadInfo();
        }
        SterilizationArea.Instance?.LoadInfo();
        DevicesSOS.Instance?.LoadInfo();
    }

    /// <summary>The helping robot ends the visits to machines, and does itself what records desk, lab and heart test would.</summary>
    public void LoadUseBootRobotServiceStart()
    {
        foreach (var id in s_robotHelps)
        {
            if (_Devices_All[id] is not DevicesCDFI machine)
            {
                _Devices_All[id]?.LoadInfo();
            }
            else if (machine._isReady)
            {
                machine.Reset_DevicesCDFI();
            }
        }
    }

    protected override void OnEnable()
    {
        Instance = this;
        // Each ward offers its own things. The last one may have been left in the middle of a level.
        GameSetting.Offered = new();
    }
}
