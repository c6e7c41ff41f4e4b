/*
 * Plays one team member's life from start to end and gathers what he saw in a single result. Do
 * sets up the village and the life, Live walks through the days and their sittings, and Sit joins
 * the team if needed, helps, asks, plays and helps again. In the evening LookAtBoard compares the
 * world list with the one of the evening before, so the days must run in order. StayAway comes
 * last, because it moves the clock two days on.
 */
using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Neighbours;

/// <summary>Somebody plays alone with the village from the evening on which teams open for him, and asks his team whenever he may.</summary>
/// <param name="Seed">The same seed gives the same life.</param>
/// <param name="Days">How long.</param>
/// <param name="IsFounder">He founds a team; otherwise he joins one of the village.</param>
/// <param name="Years">How old his server is.</param>
/// <param name="Levels">The file in which levels were written down.</param>
internal sealed record TeamLife(int Seed, int Days, bool IsFounder, int Years, string Levels) : IJob<TeamLifeResult>
{
    private const int Level = 26;
    private const int Morning = 8;
    private const int Evening = 19;

    /// <summary>On one night of a week he wakes up and asks for lives.</summary>
    private const int Sleepless = 4;

    /// <summary>
    /// In seconds, as the sittings and the real-time clock count.
    /// </summary>
    private const double Minute = 60;

    /// <summary>Some days before the lantern festival.</summary>
    private static readonly DateTimeOffset s_first = new(2026, 11, 20, 0, 0, 0, TimeSpan.Zero);

    private readonly TeamLifeResult _result = new();
    /// <summary>
    /// Points of each villager when the board last showed him, by his id; LookAtBoard takes the
    /// difference.
    /// </summary>
    private readonly Dictionary<int, int> _wins = [];
    private HashSet<int> _ahead = [];
    /// <summary>
    /// Live sets it before the first sitting, since LookAtBoard compares the player's level with
    /// it.
    /// </summary>
    private int _lastLevel;

    private static SocialDataManager Teams => SocialDataManager.Instance;

    private static UIController Host => UIController.Instance;

    /// <summary>
    /// Runs only when the result is enumerated, and yields exactly one. A failure during the life
    /// becomes a fault, and what was gathered until then is still handed over.
    /// </summary>
    public IEnumerable<TeamLifeResult> Do()
    {
        using var village = new Village(s_first.AddYears(-Years), isAtHome: true);
        village.Now = s_first;
        using var life = new Life(Seed, village, PlayedLevels.Read(Levels));
        try
        {
            Live(life);
        }
        catch (Exception failure)
        {
            _result.Faults.Add($"{village.Now:d MMMM}: {failure}");
        }
        _result.Faults.AddRange(life.Visits.Where(static visit => visit.StuckAt is not null).Select(static visit => $"on {visit.Date:d MMMM} the map does not go on after {visit.StuckAt}"));
        // The key begins with the number of the ward: "2 Reward_Gamewin" puts its coins under 2.
        foreach (var (source, coins) in life.Ledger.Gains.Where(static gain => gain.Key.EndsWith(" Reward_Gamewin", StringComparison.Ordinal)))
        {
            _result.FromLevels[int.Parse(source.Split(' ')[0], null)] = coins;
        }
        yield return _result;
    }

    private void Live(Life life)
    {
        life.BeginAt(Level);
        _lastLevel = life.Levels.All.Count;
        var diary = new ChatDiary(_result, _lastLevel);
        foreach (var day in life.Days(Days))
        {
            foreach (var (hour, wins) in HoursOf(day.Number))
            {
                life.Village.Now = day.Date.AddHours(hour);
                using var sitting = life.Sit(wins);
                // Comes before Sit, because Enter counts the notes of the day right after joining.
                diary.Listen();
                Sit(sitting, diary);
                if (hour == Evening)
                {
                    // Once a day and at the same hour, so that the differences cover one day. The
                    // stay after it leaves time for the reply.
                    LookAtBoard(day.Number);
                    sitting.Visit.Stay(1);
                }
            }
        }
        StayAway(life);
    }

    /// <summary>Asks for all there is, closes the game at once, and looks into his letter box two days later.</summary>
    private void StayAway(Life life)
    {
        // Letters that were there before he asked; without them, old ones would count as sent
        // while he was away.
        HashSet<int> known = [];
        life.Village.Now = life.Village.Now.UtcDateTime.Date.AddDays(1).AddHours(Morning);
        using (var sitting = life.Sit())
        {
            known.UnionWith(LettersFromTeam(sitting));
            GameSocketManager.SendRequestHearts();
            GameSocketManager.SendRequestBoost(1);
            sitting.Visit.Stay(1);
        }
        life.Village.Now += TimeSpan.FromDays(2);
        using var back = life.Sit();
        _result.LettersWhileAway = LettersFromTeam(back).Except(known).Count();
    }

    /// <summary>
    /// Fetching only starts the request, so a moment must pass before the list is read.
    /// </summary>
    private static List<int> LettersFromTeam(Sitting sitting)
    {
        MailManage.Fetch(static _ => { });
        sitting.Visit.Stay(1);
        return [.. MailManage.datas!.Where(static mail => mail.IsFromTeam).Select(static mail => mail.id)];
    }

    /// <summary>
    /// Hours must ascend, as Live sets the clock to each in turn. Days 4, 11, 18 and so on have the
    /// sitting at two, without wins, and then one at nine, which is when OwnRequest.IsFullByNine
    /// looks. Full days have seven wins either way.
    /// </summary>
    private static (int Hour, int Wins)[] HoursOf(int day) =>
        day == 1 ? [(Evening, 3)] : day % 7 == Sleepless ? [(2, 0), (9, 4), (Evening, 3)] : [(Morning, 4), (Evening, 3)];

    private void Sit(Sitting sitting, ChatDiary diary)
    {
        if (!Teams.IsJoinTeam())
        {
            Enter(sitting);
        }
        Help(diary);
        var asked = Clock.RealTime;
        GameSocketManager.SendRequestHearts();
        GameSocketManager.SendRequestBoost(1);
        // With nothing to play he leaves after a minute, without helping again or reading letters.
        if (sitting.IsOver)
        {
            sitting.Pass(Minute);
            return;
        }
        sitting.Pass(3 * Minute);
        sitting.Visit.Ask(static () => MailManage.GetListMail());
        while (!sitting.IsOver)
        {
            sitting.Play();
        }
        // He reads on until all have had time to help.
        sitting.Pass(Math.Max(Minute, 31 * Minute - (Clock.RealTime - asked)));
        Help(diary);
        sitting.Visit.Ask(static () => MailManage.GetListMail());
    }

    /// <summary>
    /// The team's data are loaded and given time to arrive before anything is counted. Only a
    /// founder waits ten minutes more and loads them again, to see how many villagers, who have
    /// negative ids, have come; for others FirstVillagers stays 0.
    /// </summary>
    private void Enter(Sitting sitting)
    {
        if (IsFounder)
        {
            Host.Ask<APICreateTeamResult>(new Question("team_create", ("team_name", "Lone Lamp"), ("team_avatar_id", 3), ("team_type", 0), ("require_star", 25)));
        }
        else
        {
            Teamwork.Join(Seed);
        }
        sitting.Visit.Stay(2);
        Teams.LoadTeamDatas(null, raiseEvent: true);
        sitting.Visit.Stay(2);
        var now = _result.Joined = TimeUtils.StableServerTime;
        _result.LinesAtFirst = _result.Notes.Count(line => line.IsTalk && line.Time.Date == now.Date);
        _result.RequestsAtFirst = SocialDataManager.GetMessageRequestCount();
        if (IsFounder)
        {
            sitting.Pass(10 * Minute);
            Teams.LoadTeamDatas(null, raiseEvent: false);
            sitting.Visit.Stay(1);
            _result.FirstVillagers = Teams.memberDatas?.Count(static member => member.id < 0) ?? 0;
        }
    }

    /// <summary>
    /// Help with a heart earns him coins, other help costs him some, so the two go into different
    /// sums.
    /// </summary>
    private void Help(ChatDiary diary)
    {
        var table = GameConfigManager.Instance.tableSocial;
        foreach (var help in Teamwork.Help())
        {
            if (help == MESSAGE_TYPE.HEART)
            {
                diary.Add(_result.FromTeam, table.rewardHelpHeart);
            }
            else
            {
                diary.Add(_result.Given, table.helpCoinAmount);
            }
        }
    }

    private void LookAtBoard(int day) => Host.Ask<APIListResult<MemberData>>(new Question("user_top_global"), reply =>
    {
        // The index is also the number of those before him: at index 4 he is fifth. If he isn't
        // listed, the whole list is before him.
        var me = reply.Rows.FindIndex(static row => row.id == DataLoginUtils.SyncUserId);
        var ahead = reply.Rows.Take(me < 0 ? reply.Rows.Count : me).Select(static row => row.id).ToHashSet();
        List<int> won = [];
        foreach (var row in reply.Rows.Where(static row => row.id < 0))
        {
            // Skips villagers seen for the first time and those whose points fell, say from 120 to
            // 3, because they began again. Their new points are still kept for tomorrow.
            if (_wins.TryGetValue(row.id, out var before) && row.TotalPoint >= before)
            {
                won.Add(row.TotalPoint - before);
            }
            _wins[row.id] = row.TotalPoint;
        }
        _result.HasWonAll = GameData.OnGetLevel() > _lastLevel;
        // If -3, -5 and -8 were before him yesterday and -3 and -9 are today, he has overtaken
        // two. On the first evening it is 0, as _ahead is still empty.
        _result.Days.Add(new(day, Teams.memberDatas?.Count ?? 0, ahead.Count + 1, _ahead.Except(ahead).Count(), won));
        _ahead = ahead;
    });
}
