namespace Lumaren.Server.Mails;

/// <summary>What somebody writes to players. Title, content and sender are terms, or texts as they stand.</summary>
/// <param name="Kind">0 a notice, 1 a gift, 2 important, 3 one that sets what the player has.</param>
/// <param name="SentBy">Who signs it.</param>
/// <param name="Title">What it is about.</param>
/// <param name="Content">What it says.</param>
/// <param name="Gift">What it brings, as JSON; nothing if it only tells something.</param>
internal sealed record Letter(int Kind, string SentBy, string Title, string Content, string? Gift)
{
    /// <summary>A name for which title and content leave a place, {[0]}.</summary>
    public string Who { get; init; } = "";
}
