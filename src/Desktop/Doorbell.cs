using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;

namespace Lumaren.Desktop;

/// <summary>Lets a game that is started once more call the one that is already open.</summary>
internal static class Doorbell
{
    private const PipeOptions OnlyThisPlayer = PipeOptions.CurrentUserOnly | PipeOptions.Asynchronous;

    /// <summary>Longer than a game takes to open its window.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(5);

    /// <summary>Calls the game that keeps its progress in this folder.</summary>
    /// <returns>Whether it answered.</returns>
    public static bool Ring(string folder)
    {
        try
        {
            using var bell = new NamedPipeClientStream(".", NameOf(folder), PipeDirection.Out, OnlyThisPlayer);
            bell.Connect(s_patience);
            return true;
        }
        catch (Exception failure) when (failure is TimeoutException or IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Hears whoever rings, for as long as the game runs.</summary>
    public static async Task Answer(string folder, Action rung)
    {
        try
        {
            while (true)
            {
                using var bell = new NamedPipeServerStream(NameOf(folder), PipeDirection.In, 1, PipeTransmissionMode.Byte, OnlyThisPlayer);
                await bell.WaitForConnectionAsync();
                rung();
            }
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"A second game could not call this one: {failure.Message}");
        }
    }

    /// <summary>Short, since some systems allow only short ones.</summary>
    private static string NameOf(string folder) =>
        "lumaren-" + Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(Path.GetFullPath(folder))))[..16];
}
