namespace Lumaren.Server.Economy;

/// <summary>What has come and gone of a currency.</summary>
/// <param name="Earned">By playing, gifts and ads.</param>
/// <param name="Bought">For money.</param>
/// <param name="BoughtByGems">For gems.</param>
/// <param name="Spent">Counted below zero.</param>
/// <param name="Balance">What the player had after the last level; 0 if that is not said.</param>
internal sealed record Change(long Earned, long Bought, long BoughtByGems, long Spent, long Balance);
