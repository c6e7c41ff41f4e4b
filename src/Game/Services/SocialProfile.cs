namespace Lumaren.Game;

/// <summary>Somebody who has signed in.</summary>
/// <param name="Id">Always the same for the same player.</param>
/// <param name="Name">As the player writes it.</param>
/// <param name="Token">Proves to the game's server that it is true. It never reaches a log or a save.</param>
public sealed record SocialProfile(string Id, string Name, string Token);
