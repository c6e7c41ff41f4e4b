namespace Lumaren.Play.Seasons;

/// <summary>A quest as it stood at the end of a day.</summary>
/// <param name="List">Which of the three lists it comes from.</param>
/// <param name="Quest">What it counts.</param>
/// <param name="IsDone">It was done by then.</param>
internal sealed record QuestRecord(int List, int Quest, bool IsDone);
