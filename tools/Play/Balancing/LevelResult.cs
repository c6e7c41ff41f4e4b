namespace Lumaren.Play.Balancing;

/// <summary>How an attempt has ended.</summary>
/// <param name="LostBy">What it was lost by; nothing if it was won.</param>
/// <param name="Seconds">How long it took.</param>
/// <param name="Coins">What was earned, in the attempt that was won if there was one.</param>
/// <param name="Left">How many patients left without having been healed.</param>
/// <param name="Stars">How many of the three goals were reached.</param>
/// <param name="Reached">How much of what the goals count.</param>
/// <param name="Outside">How many of a hundred patients had no bed yet when the last star was reached; 0 if it never was.</param>
/// <param name="WonAt">Which attempt was won in the end, beginning with 1; nothing if none was.</param>
/// <param name="Fault">What went wrong in the game itself.</param>
internal sealed record LevelResult(string? LostBy, float Seconds, int Coins, int Left, int Stars, int Reached, int Outside, int? WonAt = null, string? Fault = null)
{
    /// <summary>All that was done in the ward.</summary>
    public IReadOnlyList<DoneDeed> Deeds { get; init; } = [];

    /// <summary>It was lost by a rule, whatever was reached.</summary>
    public bool IsBroken { get; init; }

    public bool IsWon => LostBy is null && Fault is null;
}
