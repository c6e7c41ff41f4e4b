using Lumaren.Engine.MonoGame;
using Lumaren.Server;
using Microsoft.Data.Sqlite;

namespace Lumaren.Desktop;

/// <summary>For whoever has forgotten his password at home.</summary>
internal static class NewPassword
{
    /// <summary>Lets the next password for a name count, or says in a box why not. The game opens all the same.</summary>
    /// <param name="name">As its player signs in.</param>
    /// <param name="folder">Where the game and its server keep everything.</param>
    /// <param name="isOpen">A game is open there.</param>
    /// <returns>Whether it will count.</returns>
    public static bool Await(string name, string folder, bool isOpen)
    {
        if (Try(name, folder, isOpen) is not { } reason)
        {
            return true;
        }
        GameLog.Try(() => Console.Error.WriteLine(reason));
        MessageBox.Show("Lumaren", reason);
        return false;
    }

    /// <returns>Why nothing has changed; nothing if the name now waits for its password.</returns>
    private static string? Try(string name, string folder, bool isOpen)
    {
        try
        {
            return ForgottenPassword.Replace(folder, name, isOpen) ? null : LastWords.ForUnknown(name, ForgottenPassword.Names(folder, isOpen));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or InvalidDataException or SqliteException)
        {
            return failure.Message;
        }
    }
}
