namespace Lumaren.Server.Deeds;

/// <summary>What somebody else must hear of a deed.</summary>
/// <param name="To">The account, on whichever devices it plays.</param>
/// <param name="Name">How the game knows it, "team_edit_result".</param>
/// <param name="What">What has happened, as JSON that is written once for all who hear it.</param>
internal sealed record Notice(long To, string Name, string What = "{}");
