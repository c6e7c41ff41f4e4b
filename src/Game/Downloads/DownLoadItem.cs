namespace Lumaren.Game;

/// <summary>A bundle of newer art that is to be downloaded.</summary>
/// <param name="ID">Its number in the queue.</param>
/// <param name="Name">What the bundle is called, "hos4".</param>
/// <param name="IDBundle">The state that the server has.</param>
/// <param name="PlayerPrefsKey">Under this name it is remembered once it is there.</param>
/// <param name="Links">Its addresses, which are tried in turn.</param>
public sealed record DownLoadItem(int ID, string Name, string IDBundle, string PlayerPrefsKey, params string[] Links)
{
    /// <summary>Seconds after which an address has failed.</summary>
    public int timeOut { get; init; } = 60;

    /// <summary>A second state, which counts only for some players.</summary>
    public int flagUser { get; init; }

    /// <summary>Under this name that one is remembered.</summary>
    public string? UserKeyDownHos { get; init; }
}
