namespace Lumaren.Game;

/// <summary>An event of this month that gives something to wear.</summary>
/// <param name="Part">The number of what it gives, 0 for nothing.</param>
/// <param name="Runs">It can be seen on the map now.</param>
/// <param name="IsKnown">The player has reached or seen it.</param>
/// <param name="Seconds">How long it still lasts.</param>
public sealed record FashionEvent(int Part, bool Runs, bool IsKnown, int Seconds = 0);
