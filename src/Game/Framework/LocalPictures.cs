namespace Lumaren.Game;

/// <summary>
/// What each hospital may have its own picture of: stations, goods, signs, what drives past. The hospital's own sheet comes first,
/// "stations2/water-1" before "stations/water-1".
/// </summary>
public static class LocalPictures
{
    /// <param name="name">The common name, "stations/water-1".</param>
    public static Picture Get(string name) => FindOwn(name) ?? Pictures.Get(name);

    /// <summary>The picture, or nothing if neither this hospital nor all have one.</summary>
    public static Picture? Find(string name) => FindOwn(name) ?? Pictures.Find(name);

    private static Picture? FindOwn(string name) =>
        Pictures.Find(name.Replace("/", GameSetting.IDHospital + "/", StringComparison.Ordinal));
}
