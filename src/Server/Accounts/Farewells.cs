using Lumaren.Server.Deeds;
using Lumaren.Server.Saves;
using Lumaren.Server.Teams;

namespace Lumaren.Server.Accounts;

/// <summary>Whoever goes leaves his team, and no chat goes on speaking to him.</summary>
internal sealed class Farewells(IAccounts accounts, ISaves saves, DeedBook deeds, IListeners listeners)
{
    /// <summary>
    /// A device plays for another account now. Nobody may be left who plays by the one before: then its progress goes. The account
    /// stays, as chats may still speak of it.
    /// </summary>
    /// <param name="device">As it was.</param>
    public void Leave(Device device)
    {
        listeners.Drop(device.Id);
        if (!accounts.IsReachable(device.Account))
        {
            Say(device.Account);
            saves.Delete(device.Account);
        }
    }

    /// <summary>This account is no more.</summary>
    public void Say(long account) => deeds.Do(new(account, TeamRules.Farewell, new Dictionary<string, string>()));
}
