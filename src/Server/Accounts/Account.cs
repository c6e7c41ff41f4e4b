namespace Lumaren.Server.Accounts;

/// <summary>A player, as others see them.</summary>
internal sealed record Account(long Id)
{
    /// <summary>Everybody has one. Until the player chooses it, it is made of his number.</summary>
    public string FullName { get; init; } = "";

    public int Avatar { get; init; } = 1;

    public int Frame { get; init; } = 1;

    /// <summary>The version of the game with which this player began.</summary>
    public string StartVersion { get; init; } = "";

    /// <summary>Whether the player may use what helps to test the game.</summary>
    public bool IsTester { get; init; }
}
