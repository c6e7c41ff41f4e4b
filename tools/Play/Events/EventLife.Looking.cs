/*
 * Copies the standings of mission, race and rush from their managers into the result while a life
 * goes on. Look is called at the start of a sitting and after each level, run of the rush and
 * opening of the race. Standings are taken only from contests whose ids are those of Weeks; later
 * looks overwrite steps and places, but the first moment at which all goals were reached stays.
 * LookForLateOnes closes a sitting and turns events not shown and points not arrived into faults.
 */
using Lumaren.Play.Lives;

namespace Lumaren.Play.Events;

// How he stands in missions, race and rush.
internal sealed partial record EventLife
{
    private void Look(Life life)
    {
        _gifts.Look();
        _account = DataLoginUtils.SyncUserId;
        var now = life.Village.Now;
        LookAtMission();
        if (EventRacingManager.ID == Weeks.Race.Id)
        {
            _result.Milestones = EventRacingManager.Goals.Count(static goal => EventRacingManager.ScoreERCurrent >= goal);
            if (EventRacingManager.CanPlayEvent())
            {
                _way.Add((now, EventRacingManager.ScoreERCurrent));
                // Set once, by the first look that finds all milestones passed, so its precision
                // is that of the looks. Noon on the second day of the race gives 1.5.
                _result.LastMilestone ??= _result.Milestones == EventRacingManager.Milestones ? (now - EventWeeks.At(Weeks.Race.Begin.Date)).TotalDays : null;
            }
            if (EventRacingManager.ClaimBoxRankTop == 1 && EventRacingManager.GetRankFinal)
            {
                _result.RacePlace = EventRacingManager.RankFinal;
                Remember(Weeks.Race.Id, EventRacingManager.ListItemLeaderBoard);
            }
        }
        if (EventEmergencyRushManager.Event.ID == Weeks.Rush.Id && EventEmergencyRushManager.Record is { ClaimDone: 1 } rush)
        {
            (_result.BestPlace, _result.TotalPlace) = (rush.RankBestScore, rush.RankScoreTotal);
            Remember(Weeks.Rush.Id, EventEmergencyRushManager.ListItemLeaderBoardTotal);
        }
    }

    /// <summary>Whatever runs has shown itself by the end of a sitting. Until then nothing would count.</summary>
    private void LookForLateOnes(DateTimeOffset now)
    {
        (string Name, bool IsLate)[] events =
        [
            ("the mission", EventWeekLyManager.CanShowEvent() && EventWeekLyManager.ShowIntro == 0),
            ("the race", EventRacingManager.CanPlayEvent() && EventRacingManager.JoinEvent == 0),
            ("the rush", EventEmergencyRushManager.CanShowButton() && EventEmergencyRushManager.Record.JoinEvent == 0),
        ];
        _result.Faults.AddRange(events.Where(static each => each.IsLate).Select(each => $"on {now:d MMMM} {each.Name} has not shown itself"));
        foreach (var contest in (LiveEvent[])[EventRacingManager.Event, EventEmergencyRushManager.Event])
        {
            if (contest.HasEnded && ContestSum.Of(contest.Name, contest.ID).Waiting is > 0 and var missing)
            {
                _result.Faults.Add($"{missing} points of {contest.Name} have never arrived");
            }
        }
    }

    private void LookAtMission()
    {
        // The place of the mission in Weeks is also the index into Steps, Missions and DaysLeft. A
        // mission of other weeks gives -1 and is left out.
        var week = Array.FindIndex(Weeks.Missions, static mission => mission.Id == EventWeekLyManager.Event.ID);
        if (week < 0)
        {
            return;
        }
        (_result.Steps[week], _result.Missions[week]) = (EventWeekLyManager.CurrentRank, EventWeekLyManager.ID_Mission);
        if (EventWeekLyManager.Completed == 1)
        {
            // Only the first look after completion counts, as later ones would find less time
            // left: 216000 seconds give 2.5 days.
            _result.DaysLeft[week] ??= EventWeekLyManager.Event.SecondsLeft / TimeSpan.FromDays(1).TotalSeconds;
        }
    }

    private void Remember(int contest, List<DataItemLeaderBoard> board)
    {
        if (board.Count > 0)
        {
            // Rows with negative ids are the villagers. Sorting by id makes equal scores give
            // equal text, such as "-2:40 -1:35", whatever the order on the board, and EventProof
            // compares these texts between players.
            _result.Village[contest] = string.Join(' ', board.Where(static row => row.user_id < 0).OrderBy(static row => row.user_id).Select(static row => $"{row.user_id}:{row.score}"));
        }
    }
}
