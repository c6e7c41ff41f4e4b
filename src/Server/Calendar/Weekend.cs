namespace Lumaren.Server.Calendar;

/// <summary>A weekend on which the village plays against each other.</summary>
/// <param name="Id">Made of its date, so that none ever comes twice.</param>
/// <param name="Race">What counts in a race, 1 or 2; 0 for a rush.</param>
/// <param name="Announced">From when on it is spoken of.</param>
/// <param name="Over">When the next of its kind is spoken of; until then prizes wait.</param>
internal sealed record Weekend(int Id, int Race, DateTime Announced, DateTime Begin, DateTime End, DateTime Over);
