using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Events;

/// <summary>Somebody lives through two weeks of events, or through some days of them.</summary>
/// <param name="Seed">The same seed gives the same life, and the same villagers beside it.</param>
/// <param name="Level">The level with which he begins.</param>
/// <param name="Player">How he plays.</param>
/// <param name="Weeks">Which two weeks.</param>
/// <param name="Begin">When he begins to play.</param>
/// <param name="End">When he stops.</param>
/// <param name="Levels">The file in which his levels were written down.</param>
/// <param name="Rushes">That with runs of the rush; nothing if there is none in those days.</param>
internal sealed partial record EventLife(
    int Seed, int Level, Contestant Player, EventWeeks Weeks, DateTimeOffset Begin, DateTimeOffset End, string Levels, string Rushes) : IJob<EventResult>
{
    /// <summary>Runs of the rush in a sitting.</summary>
    private const int Runs = 2;

    /// <summary>So many days before that he has last looked at the village.</summary>
    private const int BeforeThat = 2;

    private const int UntilPushed = 30;

    /// <summary>So many levels more he plays for a gift.</summary>
    private const int Near = 2;

    /// <summary>After so many without one, he has had enough.</summary>
    private const int MostInVain = 3;

    private readonly EventResult _result = new();
    private readonly EventGifts _gifts = new();
    private readonly LevelGains _race = new(static () => EventRacingManager.ScoreERCurrent);
    private readonly LevelGains _mission = new(static () => EventWeekLyManager.Steps.Take(EventWeekLyManager.CurrentRank).Sum(static step => step.Goal) + EventWeekLyManager.Point);

    /// <summary>How he stood in the race, and when.</summary>
    private readonly List<(DateTimeOffset At, int Points)> _way = [];

    private int _account;

    /// <summary>The race is told from hour to hour.</summary>
    public bool TellsHours { get; init; }

    private int[] Wins => Player switch { Contestant.Guest => [3], Contestant.Regular => [4, 3], _ => [4, 4, 4, 3] };

    public IEnumerable<EventResult> Do()
    {
        using var life = new Life(Seed, Begin.AddDays(-BeforeThat), PlayedLevels.Read(Levels));
        var rushes = Rushes.Length > 0 ? PlayedRushes.Read(Rushes) : new([]);
        try
        {
            life.BeginAt(Level);
            life.Ledger.Gained = _gifts.Hear;
            using (var earlier = life.Sit())
            {
                // The server knows him already: missions and boards follow from his level.
                earlier.Visit.Stay(UntilPushed);
            }
            life.Village.Now = Begin;
            foreach (var day in life.Days((End.Date - Begin.Date).Days + 1).Where(day => Player != Contestant.Guest || (day.Number + Seed / 2) % 2 == 0))
            {
                foreach (var (at, wins) in day.Times(Wins.Length).Zip(Wins).Where(each => each.First >= Begin && each.First < End))
                {
                    life.Village.Now = at;
                    using var sitting = life.Sit(wins);
                    Play(sitting, life, rushes);
                }
            }
            if (TellsHours)
            {
                _result.Hours.AddRange(RaceDiary.Tell(life.Village, _account, Weeks.Race, _way));
            }
        }
        catch (Exception failure)
        {
            _result.Faults.Add($"{life.Village.Now:d MMMM}: {failure}");
        }
        _result.Faults.AddRange(life.Visits.Where(static visit => visit.StuckAt is not null).Select(static visit => $"on {visit.Date:d MMMM}, level {visit.Level}, {visit.Came}, the map does not go on after {visit.StuckAt}"));
        if (_gifts.Promised != _gifts.Came)
        {
            _result.Faults.Add($"he should have got \"{_gifts.Promised}\", and got \"{_gifts.Came}\"");
        }
        _result.Gifts = _gifts.Worth;
        _result.Pay = life.Ledger.Gains.Where(static gain => gain.Key.Contains("Reward_Gamewin", StringComparison.Ordinal) || gain.Key.Contains("Reward_EndLess", StringComparison.Ordinal)).Sum(static gain => gain.Value);
        yield return _result;
    }

    private void Play(Sitting sitting, Life life, PlayedRushes rushes)
    {
        Look(life);
        while (!sitting.IsOver)
        {
            PlayLevel(sitting, life);
        }
        var (since, waited) = (life.Village.Now, sitting.Waited);
        // He goes on as long as that brings him gifts.
        for (var (vain, gifts) = (0, _gifts.Count); vain < MostInVain && IsNear(); vain = _gifts.Count > gifts ? 0 : vain + 1)
        {
            gifts = _gifts.Count;
            PlayLevel(sitting, life);
        }
        for (var run = 0; run < Runs && EventEmergencyRushManager.CanShowButton(); run++)
        {
            sitting.Rush(rushes.Next(Player, EventEmergencyRushManager.IDEvent, GameData.OnGetLevel(), life.Chance));
            Look(life);
        }
        // Whoever has closed the last board before his prize came sees on its button that there is a result.
        if (EventRacingManager.CanPlayEvent() || EventRacingManager.HasPrize())
        {
            sitting.Visit.Ask(static () => MapFeatures.Get("EventRacing").Open(typeShow: TYPE_POPUP.CLICK_OPEN));
            Look(life);
        }
        LookForLateOnes(life.Village.Now);
        Note(since, (life.Village.Now - since).TotalMinutes - (sitting.Waited - waited) / 60);
    }

    private void PlayLevel(Sitting sitting, Life life)
    {
        _race.Begin();
        _mission.Begin();
        sitting.Play();
        _race.End();
        _mission.End();
        Look(life);
    }

    /// <summary>The next gift is only a level or two away.</summary>
    private bool IsNear()
    {
        var goals = EventRacingManager.Goals;
        return EventRacingManager.CanPlayEvent() && goals.FirstOrDefault(static goal => goal > EventRacingManager.ScoreERCurrent) is > 0 and var goal
            && goal - EventRacingManager.ScoreERCurrent <= Near * _race.Usual
            || EventWeekLyManager.CanShowEvent() && EventWeekLyManager.Next is { } next && next.Goal - EventWeekLyManager.Point <= Near * _mission.Usual;
    }

    /// <summary>Whole days count: on the first and the last one, only some hours belong to a contest.</summary>
    private void Note(DateTimeOffset day, double minutes)
    {
        var (isRace, isRush) = (IsWithin(Weeks.Race), IsWithin(Weeks.Rush));
        var days = isRace ? _result.OnRaceDays : isRush ? _result.OnRushDays : _result.Otherwise;
        if (isRace || isRush || day.DayOfWeek is DayOfWeek.Tuesday or DayOfWeek.Wednesday or DayOfWeek.Thursday)
        {
            days.Add(minutes * Wins.Length);
        }

        bool IsWithin(Server.Calendar.Weekend weekend) => day.Date > weekend.Begin.Date && day.Date < weekend.End.Date;
    }
}
