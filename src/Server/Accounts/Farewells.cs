using System.Globalization;
using Lumaren.Server.Deeds;
using Lumaren.Server.Events;
using Lumaren.Server.Mails;
using Lumaren.Server.Saves;
using Lumaren.Server.Teams;

namespace Lumaren.Server.Accounts;

/// <summary>Whoever goes leaves his team, and no chat goes on speaking to him. Whoever only gets another account takes everything along.</summary>
internal sealed class Farewells(IAccounts accounts, ISaves saves, IMails mails, IContests contests, IChoices choices, DeedBook deeds, IListeners listeners)
{
    /// <summary>
    /// A device plays for another account now. Nobody may be left who plays by the one before: then it gets a name beside the other one,
    /// or its progress and its name go. The account stays, as chats may still speak of it.
    /// </summary>
    /// <param name="device">As it was.</param>
    /// <param name="account">By which it plays now.</param>
    /// <param name="footing">On what its game builds. If its hospital goes on there, so do team, letters and points.</param>
    public void Leave(Device device, long account, Footing footing)
    {
        listeners.Drop(device.Id);
        if (accounts.IsReachable(device.Account))
        {
            return;
        }
        // Whoever is still to be asked which hospital counts keeps what he has here, too.
        var goesOn = saves.Read(account) is not { } newest || !footing.GivesWayTo(newest.About);
        var heir = new Dictionary<string, string> { ["heir"] = account.ToString(CultureInfo.InvariantCulture) };
        deeds.Do(new(device.Account, goesOn ? TeamRules.NewAccount : TeamRules.Farewell, heir));
        if (goesOn)
        {
            mails.HandOver(device.Account, account);
            contests.HandOver(device.Account, account);
            choices.HandOver(device.Account, account);
        }
        else if (saves.Keep(device.Account, account))
        {
            return;
        }
        saves.Delete(device.Account);
        accounts.SetProfile(new(device.Account));
    }

    /// <summary>This account is no more.</summary>
    public void Say(long account) => deeds.Do(new(account, TeamRules.Farewell, new Dictionary<string, string>()));
}
