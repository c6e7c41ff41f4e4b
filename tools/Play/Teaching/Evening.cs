using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Teaching;

/// <summary>The first evening of somebody new, as the map sees it: one thing at a time.</summary>
internal static class Evening
{
    private const int LastLevel = 14;

    /// <summary>Wins level after level, and tells what the map asks for in between.</summary>
    public static void Live(Report report)
    {
        using var life = new Life(seed: 1, new DateTimeOffset(2026, 1, 5, 0, 0, 0, TimeSpan.Zero), PlayedLevels.PlayFirst(LastLevel - 1)) { IsNewcomer = true };
        foreach (var evening in life.Days(1).SelectMany(static day => day.Sittings(LastLevel - 1)))
        {
            // The very first visit has its own order: a star, a decoration, a smile.
            while (!evening.IsOver)
            {
                evening.Play();
                var visit = evening.Visit;
                report.Add([new("evening before level", GameData.OnGetLevel()), new("map asks for", visit.Asked.Count, " things", Most: 1)], string.Join(", ", visit.Asked));
                if (visit.StuckAt is { } place)
                {
                    report.AddFault($"Before level {GameData.OnGetLevel()} the map does not go on after {place}.");
                }
            }
        }
    }
}
