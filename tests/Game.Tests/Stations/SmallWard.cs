namespace Lumaren.Game.Tests.Stations;

/// <summary>A ward with only the stations that a test needs, in a running level.</summary>
internal sealed class SmallWard : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly DevicesController _stations = new();
    private readonly SceneObject _room;

    /// <param name="level">The player's level; at 40 all stations are open.</param>
    public SmallWard(int level = 40)
    {
        GameConfigManager.Instance.upgradeData = UpgradeData.LoadLocalCfg(1);
        ConnectDB.LoadInfoItem(1);
        DataManager.GetInstance().GetDataWorldmap(GameSetting.IDWorldMap).Level = level;
        _room = World.Place(new SceneObject("ward") { _stations });
        GameSetting.isPlayGame = true;
    }

    /// <summary>Places a station where it can be tapped.</summary>
    public T Add<T>(T station) where T : Devices
    {
        station._PointDevices.LocalPosition = new Vector2(station.Id_Devices, 0.1f);
        _stations.Add(station);
        World.Place(new SceneObject("station") { station }, _room);
        return station;
    }

    public void Run(float seconds) => _game.Run(seconds);

    public void Dispose() => _game.Dispose();
}
