namespace Lumaren.Server.Saves;

/// <summary>What is known of an account's newest copy, besides its content.</summary>
/// <param name="History">What it has in it.</param>
/// <param name="Run">With <paramref name="Push"/>, the push that has brought it.</param>
/// <param name="DeviceName">Where the player has played.</param>
/// <param name="Time">When he last did something there.</param>
/// <param name="IsDeed">Whether his game has told that. Otherwise the time is the one at which the copy came.</param>
internal sealed record Copy(History History, string Run, long Push, string DeviceName, string Time, bool IsDeed)
{
    /// <summary>The name by which games remember on what they build.</summary>
    public string Revision => History.ToString();
}
