namespace Lumaren.Server.Economy;

/// <summary>What players earn and spend. Changes come with every coin, so only the sums of a day are kept.</summary>
internal interface IEconomy
{
    void Add(long account, string currency, Change change);

    /// <summary>The sums of one player's day, if anything has changed on it.</summary>
    Change? Find(long account, string currency, DateOnly day);
}
