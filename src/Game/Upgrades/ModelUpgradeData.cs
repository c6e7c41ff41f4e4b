namespace Lumaren.Game;

/// <summary>An upgrade: how far it has come, and what it brings.</summary>
public sealed record ModelUpgradeData(int id, int lvl, int eff, int effgp);
