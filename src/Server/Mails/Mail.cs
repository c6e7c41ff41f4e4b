namespace Lumaren.Server.Mails;

/// <summary>A letter in a player's box.</summary>
/// <param name="Id">Names it in every copy of the player's progress, so no two letters ever share one.</param>
/// <param name="Letter">What it says.</param>
/// <param name="Sent">When it came.</param>
/// <param name="End">Until when its gift can be taken; nothing if it stays.</param>
internal sealed record Mail(int Id, Letter Letter, DateTimeOffset Sent, DateTimeOffset? End)
{
    public bool IsRead { get; init; }

    /// <summary>The player has asked for the gift in time. Whether it has arrived, only the progress tells.</summary>
    public bool IsClaimed { get; init; }
}
