namespace Lumaren.Server.Mails;

/// <summary>The letter boxes of all players.</summary>
internal interface IMails
{
    /// <summary>What lies in the box, the newest first. What was asked for in time stays; all else goes when it ends.</summary>
    IReadOnlyList<Mail> Read(long account);

    /// <summary>
    /// Puts mails into a box; those that are there already stay as they are. Those that have ended make room, once their gift is safe in
    /// the player's stored progress, and the oldest of far too many.
    /// </summary>
    void Put(long account, IReadOnlyCollection<Mail> mails);

    /// <summary>Puts a mail into everybody's box.</summary>
    /// <returns>How many players there are.</returns>
    int PutEverywhere(Mail mail);

    /// <summary>What lies in a box goes to another account. A letter that both have comes once.</summary>
    void HandOver(long account, long to);

    /// <returns>False if there is no such mail.</returns>
    bool MarkRead(long account, int id);

    /// <summary>Lets a player have the gift. Whoever asks again, because the answer was lost, hears the same.</summary>
    /// <returns>False if there is none, or it is too late.</returns>
    bool Claim(long account, int id);
}
