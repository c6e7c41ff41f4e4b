namespace Lumaren.Game;

/// <summary>Knows what the things cost that patients ask for.</summary>
public sealed class CusManager : Component
{
    /// <summary>The patient who came last.</summary>
    public static CusManager Instance { get; private set; } = null!;

    /// <summary>What <see cref="LoadRevenue"/> found.</summary>
    public int _CoinServer;

    /// <summary>Finds what serving this order pays: the revenue of the station that provides it.</summary>
    public void LoadRevenue(int IDOrder) =>
        _CoinServer = Orders.Find(IDOrder) is { Pays: > 0 and var station } ? DevicesController.Instance._Devices_All[station]?._Revenue ?? 0 : 0;

    protected override void OnEnable()
    {
        Instance = this;
        Analytics.TrackPatients("CusInit");
    }
}
