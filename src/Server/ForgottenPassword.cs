using Lumaren.Server.Accounts;
using Lumaren.Server.Storage;

namespace Lumaren.Server;

/// <summary>For players at home, where the game is its own server and nobody gives it commands.</summary>
public static class ForgottenPassword
{
    /// <summary>Lets the next password that is written for a name be its new one.</summary>
    /// <param name="folder">Where the server keeps its accounts. If there are none yet, nothing is made.</param>
    /// <param name="name">As somebody signs in.</param>
    /// <param name="isInUse">A game with its server is open there.</param>
    /// <returns>False if nobody has this name.</returns>
    public static bool Replace(string folder, string name, bool isInUse)
    {
        if (!Database.IsIn(folder))
        {
            return false;
        }
        using var database = new Database(folder, isInUse);
        return new AccountTable(database, TimeProvider.System).AwaitPassword(name);
    }

    /// <summary>By which names players sign in, for whoever has forgotten that, too.</summary>
    /// <param name="folder">Where the server keeps its accounts.</param>
    /// <param name="isInUse">A game with its server is open there.</param>
    public static IReadOnlyList<string> Names(string folder, bool isInUse)
    {
        if (!Database.IsIn(folder))
        {
            return [];
        }
        using var database = new Database(folder, isInUse);
        return new AccountTable(database, TimeProvider.System).PlayedNames();
    }
}
