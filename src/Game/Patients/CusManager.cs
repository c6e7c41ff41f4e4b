namespace Lumaren.Game;

/// <summary>Knows what the things cost that patients ask for.</summary>
public sealed class CusManager : Component
{
    /// <summary>The patient who came last.</summary>
    public static CusManager Instance { get; private set; } = null!;

    /// <summary>What <see cref="LoadRevenue"/> found.</summary>
    public int _CoinServer;

    /// <summary>Finds what serving this order pays: the revenue of the station that provides it.</summary>
    public void LoadRevenue(int IDOrder)
    {
        var station = IDOrder switch
        {
            >= 1 and <= 11 => IDOrder,
            >= 71 and <= 75 => 7,
            14 or 15 => 8,
            >= 101 and <= 105 => 10,
            >= 111 and <= 115 => 11,
            12 => 25,
            13 => 24,
            16 => 23,
            >= 351 and <= 355 => 31,
            _ => 0,
        };
        _CoinServer = DevicesController.Instance._Devices_All[station]?._Revenue ?? 0;
    }

    protected override void OnEnable() => Instance = this;
}
