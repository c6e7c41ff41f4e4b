using Lumaren.Play.Lives;

namespace Lumaren.Play.Months;

/// <summary>What somebody has lived through and got.</summary>
/// <param name="Visits">Each time on the map.</param>
/// <param name="Gains">What came from where, in coins, by hospital: "2 Reward_DailyBonus".</param>
/// <param name="FreeGems">Gems that were neither bought nor paid by ads.</param>
/// <param name="FullDays">For each day with a board of tasks, whether all of them were done.</param>
/// <param name="Fault">What went wrong in the game itself.</param>
internal sealed record MonthResult(IReadOnlyList<VisitRecord> Visits, IReadOnlyDictionary<string, double> Gains, int FreeGems, IReadOnlyList<bool> FullDays, string? Fault = null);
