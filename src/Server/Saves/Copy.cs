using System.Globalization;

namespace Lumaren.Server.Saves;

/// <summary>What is known of an account's newest copy, besides its content.</summary>
/// <param name="Line">Tells the copies of this account from those of all others, here and on other servers.</param>
/// <param name="Number">Grows whenever the player has done something.</param>
/// <param name="Run">With <paramref name="Push"/>, the push that has brought this number.</param>
/// <param name="DeviceName">Where the player did it.</param>
/// <param name="Time">When it came.</param>
internal sealed record Copy(string Line, long Number, string Run, long Push, string DeviceName, string Time)
{
    /// <summary>The name by which games remember on what they build.</summary>
    public string Revision => string.Create(CultureInfo.InvariantCulture, $"{Line}.{Number}");
}
