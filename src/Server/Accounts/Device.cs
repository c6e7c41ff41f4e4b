namespace Lumaren.Server.Accounts;

/// <summary>A device that has proved itself.</summary>
/// <param name="Id">The name that it gave itself.</param>
/// <param name="Account">The account that plays on it.</param>
internal sealed record Device(string Id, long Account);
