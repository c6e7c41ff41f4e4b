namespace Lumaren.Play.Lives;

/// <summary>One time on the map, between two levels.</summary>
/// <param name="Date">When it ended.</param>
/// <param name="Hospital">Where he is now.</param>
/// <param name="Came">What the player comes from: a new start, a won level or a lost one.</param>
/// <param name="Popups">What opened by itself.</param>
/// <param name="Ad">An ad came before it.</param>
/// <param name="StuckAt">Where the popups did not go on; nothing if they did.</param>
internal sealed record VisitRecord(DateTimeOffset Date, int Hospital, int Level, string Came, IReadOnlyList<string> Popups, bool Ad, string? StuckAt);
