using System.Net;

namespace Lumaren.Server.Accounts;

/// <summary>Who plays, on which devices, and by which name they sign in.</summary>
internal interface IAccounts
{
    /// <summary>The device that has this secret.</summary>
    Device? FindDevice(string secret);

    /// <summary>Whether any device calls itself so, whatever its secret.</summary>
    bool HasDevice(string id);

    /// <summary>A new device, with an account of its own.</summary>
    Device AddDevice(string id, string secret, string version);

    bool Exists(long account);

    /// <summary>Whether anybody can still play by this account, on a device or by its name.</summary>
    bool IsReachable(long account);

    /// <summary>The name by which somebody signs in to this account, as the server knows it; nothing for a guest.</summary>
    string? NameOf(long account);

    /// <summary>Who plays by this name, in any spelling; nothing if nobody does.</summary>
    long? AccountOf(string name);

    /// <summary>The names under which somebody has played. Others may be slips of the pen.</summary>
    IReadOnlyList<string> PlayedNames();

    Account Get(long account);

    void SetProfile(Account account);

    /// <param name="country">Its code, "CH".</param>
    void SetCountry(long account, string country);

    void SetTester(long account, bool isTester);

    /// <summary>A new account, whose player looks like that of this one.</summary>
    long AddLike(long account);

    /// <summary>Deletes the account with its devices, its name and its progress.</summary>
    void Delete(long account);

    /// <summary>Checks a password.</summary>
    /// <param name="mayFound">A name that nobody has is founded with this password.</param>
    /// <param name="address">Whoever guesses there has to pause. Elsewhere the player still comes in.</param>
    /// <param name="device">The one on which it is written. Others of its address are let in longer.</param>
    SignIn SignIn(string name, string password, bool mayFound, IPAddress address, string device);

    /// <summary>The account of a name, for whoever has signed in by it; nothing if it has none yet.</summary>
    long? FindAccount(string id, string token);

    /// <summary>
    /// Lets a device play for a name. The first time, the device's own account becomes that of the name.
    /// </summary>
    /// <returns>
    /// The account, and whether this device may not have heard yet of its first time; nothing if the server does not know the sign-in.
    /// </returns>
    (long Account, bool IsFirst)? Join(Device device, string id, string token);

    /// <summary>The next free name beside that of an account, "mia 2"; nothing if there are too many, or it has none itself.</summary>
    string? NameBeside(long account);

    /// <summary>The names beside that of an account that were given with its password.</summary>
    IReadOnlyList<string> StayBeside(long account);

    /// <summary>Gives an account the next free name beside that of another one, with the same password.</summary>
    /// <returns>False if there is none.</returns>
    bool AddName(long account, long other);

    /// <summary>Gives a name a new password. Whoever was signed in by the old one signs in again.</summary>
    /// <returns>False if nobody has this name.</returns>
    bool SetPassword(string name, string password);
}
