namespace Lumaren.Play.Balancing;

/// <summary>What somebody does with his coins.</summary>
internal enum Buyer
{
    /// <summary>Saves for what the hand points at.</summary>
    Advised,

    /// <summary>Buys anything that he can pay, until nothing is left in reach.</summary>
    Careless,

    /// <summary>Saves for the cheapest thing that makes patients pay more, as long as there is one.</summary>
    Greedy,
}
