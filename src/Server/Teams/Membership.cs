namespace Lumaren.Server.Teams;

/// <summary>Somebody's place in a team.</summary>
/// <param name="Since">Seconds since 1970.</param>
internal sealed record Membership(int Team, long Player, long Since);
