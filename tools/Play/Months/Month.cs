using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Months;

/// <summary>Somebody plays for a month: each day seven levels are won, in two sittings.</summary>
/// <param name="Seed">The same seed gives the same month.</param>
/// <param name="Days">How long it is.</param>
/// <param name="Way">How he comes to more than levels pay.</param>
/// <param name="Levels">The file in which levels were written down.</param>
/// <param name="Away">He plays for three days, and then stays away for so many.</param>
internal sealed record Month(int Seed, int Days, Way Way, string Levels, int Away = 0) : IJob<MonthResult>
{
    /// <summary>The lantern festival and the gingerbread fair are both in it.</summary>
    private static readonly DateTimeOffset s_first = new(2026, 11, 20, 0, 0, 0, TimeSpan.Zero);

    /// <summary>Days that he plays before he stays away.</summary>
    public const int InARow = 3;

    /// <summary>Whether all tasks of a day were done at its end.</summary>
    private readonly Dictionary<DateTime, bool> _fullDays = [];

    public IEnumerable<MonthResult> Do()
    {
        using var life = new Life(Seed, s_first, PlayedLevels.Read(Levels)) { LikesAds = Way == Way.Ads };
        string? fault = null;
        try
        {
            Live(life);
        }
        catch (Exception failure)
        {
            fault = $"{life.Village.Now:d MMMM}, level {life.Visits.LastOrDefault()?.Level}: {failure}";
        }
        yield return new MonthResult(life.Visits, life.Ledger.Gains, life.Ledger.FreeGems, [.. _fullDays.Values], fault);
    }

    private bool IsPlayed(Day day) => Away == 0 || (day.Number - 1) % (InARow + Away) < InARow;

    private void Live(Life life)
    {
        foreach (var sitting in life.Days(Days).Where(IsPlayed).SelectMany(static day => day.Sittings(4, 3)))
        {
            sitting.Visit.TakeWhatIsFree();
            sitting.Visit.LookAtBoards();
            if (Way == Way.PlayMoney)
            {
                Bargains.Buy(sitting.Visit);
            }
            while (!sitting.IsOver)
            {
                sitting.Play();
            }
            sitting.Visit.LookAtBoards();
            if (HappinessManager.CanShowButton())
            {
                _fullDays[life.Village.Now.Date] = HappinessManager.CheckAllTaskCompleted();
            }
        }
    }
}
