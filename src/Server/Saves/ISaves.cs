using Lumaren.Server.Accounts;

namespace Lumaren.Server.Saves;

/// <summary>The progress of all players, by category and key.</summary>
internal interface ISaves
{
    /// <summary>The account's newest copy, if there is any.</summary>
    FullCopy? Read(long account);

    /// <summary>One value of it, as JSON; nothing if it is not there.</summary>
    string? Read(long account, string category, string key);

    /// <summary>The game has begun anew: what it sent before and is still on its way comes too late.</summary>
    void EndRun(Device device, string run);

    /// <summary>Takes what a game has sent, if it builds on the newest copy.</summary>
    PushAnswer Push(Device device, Footing footing, SaveChanges changes, string deviceName);

    /// <summary>Whether a hospital stays if it gives way to another one.</summary>
    bool IsWorthKeeping(long account);

    /// <summary>Lets a hospital that gives way to another one stay beside it, by a name of its own.</summary>
    /// <param name="account">Its account.</param>
    /// <param name="other">The account of the other one.</param>
    /// <returns>False if it is not worth that.</returns>
    bool Keep(long account, long other);

    /// <summary>Deletes the account's copy.</summary>
    void Delete(long account);
}
