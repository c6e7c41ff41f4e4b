namespace Lumaren.Game;

/// <summary>What a won level has paid.</summary>
/// <param name="Level">The level that was won.</param>
/// <param name="FromAd">Coins on top, won with an ad before the level.</param>
public readonly record struct LevelReward(int Level, int Coins, int Gems, int FromAd);
