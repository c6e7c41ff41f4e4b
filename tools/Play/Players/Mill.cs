namespace Lumaren.Play.Players;

/// <summary>The mill that makes flasks of herbs.</summary>
/// <param name="Flasks">How many it holds or will hold; the next bunch goes in when there are none.</param>
/// <param name="Seconds">Until they are ready.</param>
internal readonly record struct Mill(int Flasks, float Seconds)
{
    /// <summary>What it takes and what it makes.</summary>
    public const int Herbs = 6;
    public const int Flask = 17;

    /// <summary>As it is now; without one it never gets ready.</summary>
    public static Mill Look() => WardView.Stations.Get<DevicesSepara>(StationNumber.Mill) switch
    {
        { IsTappable: true, _isReady: true } mill => new(mill._Max, mill._wordTime - mill._time + 0.01f),
        { IsTappable: true } mill => new(mill._Min, 0),
        _ => new(1, float.PositiveInfinity),
    };

    /// <summary>The visit for a flask, or the one that brings it herbs; nothing while it works.</summary>
    public Visit? Use(float time = 0) => Flasks == 0 ? new Visit(StationNumber.Mill, Purpose.Bring, Herbs)
        : Seconds <= time ? new Visit(StationNumber.Mill, Purpose.Take, Flask)
        : null;
}
