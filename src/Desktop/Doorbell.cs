using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;

namespace Lumaren.Desktop;

/// <summary>Lets a game that is started once more call the one that is already open.</summary>
internal static class Doorbell
{
    private const PipeOptions OnlyThisPlayer = PipeOptions.CurrentUserOnly | PipeOptions.Asynchronous;

    /// <summary>In all, longer than a game takes to open its window from a slow disk, or to end.</summary>
    private const int MostTries = 40;

    private static readonly TimeSpan s_pause = TimeSpan.FromSeconds(0.25);

    /// <summary>Calls the game that keeps its progress in this folder. It may still be opening its window, or just be ending.</summary>
    /// <param name="isGone">Whether it has ended meanwhile.</param>
    /// <returns>Whether it answered.</returns>
    public static bool Ring(string folder, Func<bool> isGone)
    {
        for (var tries = 0; tries < MostTries && !isGone(); tries++)
        {
            try
            {
                using var bell = new NamedPipeClientStream(".", NameOf(folder), PipeDirection.Out, OnlyThisPlayer);
                bell.Connect(TimeSpan.Zero);
                // One that has just been killed still seems to answer.
                Thread.Sleep(s_pause);
                return !isGone();
            }
            catch (Exception failure) when (failure is TimeoutException or IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(s_pause);
            }
        }
        return false;
    }

    /// <summary>Hears whoever rings, until the player closes the game.</summary>
    public static async Task Answer(string folder, Action rung, CancellationToken closing)
    {
        try
        {
            while (true)
            {
                using var bell = new NamedPipeServerStream(NameOf(folder), PipeDirection.In, 1, PipeTransmissionMode.Byte, OnlyThisPlayer);
                await bell.WaitForConnectionAsync(closing);
                rung();
            }
        }
        catch (OperationCanceledException)
        {
            // Whoever rings now waits until the folder is free.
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
