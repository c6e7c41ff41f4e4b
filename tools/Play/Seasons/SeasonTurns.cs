using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Seasons;

/// <summary>Somebody whose seasons do not begin and end as they should: the game is open meanwhile, closed for weeks, or has a wrong clock.</summary>
/// <param name="Month">The month with whose first day it begins.</param>
/// <param name="Levels">The file in which levels were written down.</param>
internal sealed record SeasonTurns(int Year, int Month, string Levels) : IJob<SeasonResult>
{
    private const int Level = 60;

    private readonly SeasonResult _result = new();

    /// <summary>What he remembers: the steps of each season.</summary>
    private readonly Dictionary<int, int> _steps = [];

    private static ModelSSPData Progress => SeasonPassManager.Progress;

    public IEnumerable<SeasonResult> Do()
    {
        using var life = new Life(seed: Month, new DateTimeOffset(Year, Month, 1, 8, 0, 0, TimeSpan.Zero), PlayedLevels.Read(Levels)) { Name = "turner" };
        try
        {
            life.BeginAt(Level);
            Live(life);
        }
        catch (Exception failure)
        {
            _result.Faults.Add($"{life.Village.Now:d MMMM}: {failure}");
        }
        yield return _result;
    }

    private void Live(Life life)
    {
        Play(life, "in the last hours of a season", sitting =>
        {
            // At its end the game is still open.
            sitting.Pass(TimeSpan.FromHours(6).TotalSeconds);
            sitting.Visit.Stay(5);
            if (IsRight(life, "in a game that stayed open"))
            {
                sitting.Visit.Ask(static () => MapButtonController.Instance!.ClickSeasonPass());
                sitting.Play();
                _steps[SeasonPassManager.ID] = Progress.Level;
            }
        });
        Play(life, "after a season has ended with the game open");
        life.Village.ClockIsAhead = TimeSpan.FromDays(365);
        Play(life, "with the clock a year ahead");
        life.Village.ClockIsAhead = default;
        Play(life, "with the right clock again");
        life.Village.Now = life.Village.Now.AddDays(35);
        Play(life, "after five weeks");
        life.Village.Now = life.Village.Now.AddDays(30);
        life.Device = life.AddDevice();
        life.BeginAt(Level / 2);
        Play(life, "on a new device, to which last month's save came back");
    }

    /// <summary>Wins some levels, and compares the season with the date and with what he remembers.</summary>
    private void Play(Life life, string when, Action<Sitting>? then = null)
    {
        using var sitting = life.Sit(wins: 4);
        if (!IsRight(life, when))
        {
            return;
        }
        foreach (var (season, steps) in _steps)
        {
            if (DataManager.GetDataModel().seasonPass.GetSSPData(season).Level is var level && level != steps)
            {
                _result.Faults.Add($"{when} season {season} has {level} steps instead of {steps}");
            }
        }
        if (!_steps.ContainsKey(SeasonPassManager.ID) && Progress.Level > 0)
        {
            _result.Faults.Add($"{when} a new season begins on step {Progress.Level + 1}");
        }
        sitting.Visit.Ask(static () => MapButtonController.Instance!.ClickSeasonPass());
        while (!sitting.IsOver)
        {
            sitting.Play();
        }
        _steps[SeasonPassManager.ID] = Progress.Level;
        then?.Invoke(sitting);
        // Nobody is left without a copy on the server.
        sitting.Visit.Stay(10);
    }

    /// <summary>The season is that of the date.</summary>
    private bool IsRight(Life life, string when)
    {
        // Everything changes at one o'clock.
        var day = life.Village.GetUtcNow().AddHours(-13);
        var isRight = SeasonPassManager.ID == day.Year * 100 + day.Month && SeasonPassManager.CanShowButton();
        if (!isRight)
        {
            _result.Faults.Add($"{when} the season is {SeasonPassManager.ID}");
        }
        return isRight;
    }
}
