using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Sharing;

/// <summary>
/// Ada plays on three computers in turn, for ten days. The network is there at once, some seconds after the game, or not at all; what
/// the map gives she takes wherever she is, and on most evenings she helps somebody in her team. Nobody asks her whose progress counts
/// until she has really played in two places.
/// </summary>
/// <param name="Seed">The same seed gives the same days.</param>
internal sealed record Turns(int Seed) : IJob<string[]>
{
    private const int Days = 10;
    private const int Computers = 3;

    /// <summary>From here on all kinds of boxes open, and soon the second hospital.</summary>
    private const int FirstLevel = 26;

    /// <summary>A laptop wakes up, or a school's wifi wants to know who is there.</summary>
    private const double UntilNetwork = 12;

    /// <summary>By then everything has arrived.</summary>
    private const float Quiet = 30;

    private const float UntilAnswered = 2;

    private static readonly PlayedLevels s_levels = PlayedLevels.Presume();

    private readonly List<string> _faults = [];

    /// <summary>Evenings on which somebody in the team has asked for help.</summary>
    private int _helps;

    private enum Network
    {
        Good,
        Late,
        None,
    }

    /// <returns>What went wrong.</returns>
    public IEnumerable<string[]> Do()
    {
        using var village = new Village(new DateTimeOffset(2030, 3, 1, 0, 0, 0, TimeSpan.Zero).AddDays(Seed * Days), isAtHome: true, Seed);
        using var ada = new Life(Seed, village, s_levels) { Name = "Ada" };
        ada.BeginAt(FirstLevel + Seed % Days);
        Device[] computers = [ada.Device, .. Enumerable.Range(1, Computers - 1).Select(_ => ada.AddDevice())];
        var level = computers.Select(computer => Sit(ada, computer, Network.Good).Left).Max();
        for (var day = 0; day < Days; day++)
        {
            // Each computer meets each kind of network, in one order or the other. Mostly the newest copy is elsewhere.
            var (computer, network) = (computers[day % Computers], (Network)((day + day / Computers * (1 + Seed % 2)) % 3));
            var (isAsked, found, left) = Sit(ada, computer, network, plays: network != Network.None, isMuted: computer == computers[1]);
            if (isAsked || network != Network.None && found != level)
            {
                _faults.Add($"On day {day + 1}, with the network {network}, level {found} was there instead of {level}{(isAsked ? ", and a question" : "")}");
            }
            level = Math.Max(level, left);
        }
        if (_helps <= Days / 2)
        {
            _faults.Add($"Only on {_helps} evenings somebody in the team has asked for help");
        }

        // What she has won without a network is at stake, whatever she was given after that.
        Sit(ada, computers[0], Network.None, plays: true);
        Sit(ada, computers[0], Network.None);
        Sit(ada, computers[1], Network.Good, plays: true);
        Expect(Sit(ada, computers[0], Network.Late), "Whoever has played in two places");

        // So is what somebody else has on the computer to which she comes.
        using var guest = new Life(Seed, village, s_levels);
        guest.BeginAt(FirstLevel);
        Sit(guest, guest.Device, Network.Good, plays: true);
        Sit(guest, guest.Device, Network.None);
        Expect(Sit(ada, guest.Device, Network.Good), "Whoever signs in where a guest has played");
        return [[.. _faults]];
    }

    private void Expect((bool IsAsked, int, int) evening, string who)
    {
        if (!evening.IsAsked)
        {
            _faults.Add(who + " is not asked whose progress counts");
        }
    }

    /// <summary>The next evening.</summary>
    /// <returns>Whether there was a question, and the levels at which it began and ended.</returns>
    private (bool IsAsked, int Found, int Left) Sit(Life life, Device computer, Network network, bool plays = false, bool isMuted = false)
    {
        life.Village.Now = life.Village.Now.UtcDateTime.Date.AddDays(1).AddHours(19);
        computer.Line.Fate = _ => network == Network.None || network == Network.Late && Clock.RealTime < UntilNetwork ? Mishap.QuestionLost : Mishap.None;
        (life.Device, var visits) = (computer, life.Visits.Count);
        using var sitting = life.Sit(wins: plays ? 1 : 0);
        Volume.Sound.Set(isMuted ? 0 : 1);
        sitting.Visit.TakeWhatIsFree();
        sitting.Visit.Stay(Quiet);
        var found = GameData.OnGetLevel();
        if (network != Network.None)
        {
            Help(sitting.Visit);
        }
        while (!sitting.IsOver)
        {
            sitting.Play();
        }
        if (plays && !ConnectDB.dictDecorate.Values.Any(row => row.LevelUnlock == GameData.OnGetLevel() + 1))
        {
            // One more, and good night: its gifts wait on the next computer. A decoration she would choose herself.
            UIController.LoadLevel();
            LevelReplay.Live(s_levels.All[GameData.OnGetLevel() - 1][0], life);
        }
        if ((plays || network == Network.None) && plays != LastDeed.Date.StartsWith($"{life.Village.Now:yyyy'/'MM'/'dd}", StringComparison.Ordinal))
        {
            _faults.Add($"After an evening {(plays ? "with" : "without")} a level, {LastDeed.Date} counts as the last deed");
        }
        return (life.Visits.Skip(visits).Any(static visit => visit.Popups.Contains("UIConfirmLogin")), found, GameData.OnGetLevel());
    }

    /// <summary>Her other computers hear of it as soon as their line to the team opens.</summary>
    private void Help(MapVisit visit)
    {
        if (!SocialDataManager.Instance.IsJoinTeam())
        {
            Teamwork.Join(Seed);
        }
        else if (Teamwork.Help().Count > 0)
        {
            _helps++;
        }
        visit.Stay(UntilAnswered);
    }
}
