using Lumaren.Server.Deeds;
using Lumaren.Server.Teams;
using Line = Lumaren.Server.Teams.Line;

namespace Lumaren.Server.Village;

/// <summary>Some hours in a team of the village, or only seconds: what its villagers say and do between two times.</summary>
/// <param name="lived">Until then all is done. Whoever has asked for help since gets it, however long ago that was.</param>
/// <param name="since">From then on they also talk.</param>
internal sealed partial class VillageHours(
    Team team, IReadOnlyList<long> members, ITalks talks, IPeople people, HelpRules helps, Villagers villagers, VillageLines lines, VillageRacers racers,
    TimeZoneInfo zone, DateTimeOffset lived, DateTimeOffset since, DateTimeOffset now)
{
    /// <summary>At night nobody helps; in the morning they make up for it.</summary>
    private const int Morning = 7;

    /// <summary>Villagers leave a place for people who want to help.</summary>
    private const int HelpsAmongThemselves = 2;

    /// <summary>Coins that one player gets on a day, in gifts. Whoever has paid for asking gets them all the same.</summary>
    private const int MostCoins = 9;

    /// <summary>After so many lines on a day, only what has to be said is said.</summary>
    private const int SmallTalk = 16;

    /// <summary>The sticker that says thank you.</summary>
    private static readonly (int Kind, int Number) s_thankYou = (3, 1);

    private static readonly TimeSpan s_silence = TimeSpan.FromHours(12);
    private static readonly TimeSpan s_gratitude = TimeSpan.FromDays(3);
    private static readonly TimeSpan s_open = TimeSpan.FromDays(1);

    private readonly PriorityQueue<Action<DateTimeOffset>, (DateTimeOffset At, int Order)> _coming = new();
    private readonly List<Notice> _notices = [];
    private readonly VillageMemory _memory = new();
    private readonly Random _chance = Luck.Of(now.ToUnixTimeSeconds(), team.Id);

    public IReadOnlyList<Notice> Live()
    {
        foreach (var line in talks.Newest(team.Id))
        {
            // What was said before the clock was set back silences nobody until then.
            if (line.Time <= now)
            {
                _memory.Hear(line);
            }
            Expect(line);
        }
        // Whoever has helped somebody twice at once is thanked once.
        foreach (var help in talks.HelpsForVillagers(team.Id, since - TimeSpan.FromHours(1)).GroupBy(static help => (help.Helper, help.Villager, help.Time.Hour)))
        {
            On(help.First().Time.AddSeconds(15 - help.Key.Villager * 13 % 90), when => Thank(when, help.Key.Villager, NameOf(help.Key.Helper)));
        }
        for (var day = Local(since).Date; day <= Local(now); day = day.AddDays(1))
        {
            foreach (var (at, occasion) in VillageDay.Plan(team.Id, day))
            {
                On(new(at, zone.GetUtcOffset(at)), when => Happen(when, occasion));
            }
        }
        while (_coming.TryDequeue(out var happen, out var when))
        {
            happen(when.At);
        }
        return _notices;
    }

    private void On(DateTimeOffset at, Action<DateTimeOffset> happen, bool isOwed = false)
    {
        if (at > (isOwed ? lived : since) && at <= now)
        {
            _coming.Enqueue(happen, (at, _coming.Count));
        }
    }

    /// <summary>What will follow from a line.</summary>
    private void Expect(Line line)
    {
        if (line is { Kind: LineKind.Came, Player: < 0 })
        {
            On(line.Time.AddSeconds(15 + line.Id % 20), when => Greet(when, line.Player));
        }
        else if (line.Kind == LineKind.Came)
        {
            On(line.Time.AddSeconds(20 + line.Id % 50), when => Say(when, NameOf(line.Player), Awake(when), "newcomer"));
        }
        if (line.Kind == LineKind.Left)
        {
            On(line.Time.AddSeconds(40 + line.Id % 50), when => Say(when, NameOf(line.Player), Awake(when), "left"));
        }
        if (line.Kind is not (LineKind.Lives or LineKind.Coins))
        {
            return;
        }
        var isVillager = line.Player < 0;
        double[] minutes = isVillager ? [10 + line.Id % 9, 40 + line.Id % 9] : [0.7 + line.Id % 9 / 8.0, 5 + line.Id % 7, 15 + line.Id % 10];
        for (var place = 0; place < minutes.Length; place++)
        {
            var (at, isFirst) = (line.Time.AddMinutes(minutes[place]), place == 0);
            if (Local(at).Hour < Morning)
            {
                at += Local(at).Date.AddHours(Morning).AddMinutes(place * 35 + line.Id % 30) - Local(at);
            }
            On(at, when => Help(when, line.Id, isFirst && !isVillager), isOwed: !isVillager);
        }
        if (isVillager)
        {
            On(line.Time.AddMinutes(55), when =>
            {
                // Among themselves a thank you a day is enough, and whoever has thanked a player has said it.
                if (!_memory.HasSpokenSince(line.Player, line.Time) && !_memory.HasBeenSaidSince("thanks", when - s_silence))
                {
                    Say(when, "", [line.Player], "thanks");
                }
            });
        }
    }

    private void Happen(DateTimeOffset when, string occasion)
    {
        var speakers = Awake(when).FindAll(each => !_memory.HasHadTurn(each, occasion, when));
        switch (occasion)
        {
            case VillageDay.AsksForLives or VillageDay.AsksForCoins:
                // Without a word left to say about it, he asks all the same.
                if ((Say(when, "", speakers, occasion) ?? speakers.FirstOrDefault()) is not 0 and var speaker)
                {
                    Add(new(0, team.Id, occasion == VillageDay.AsksForLives ? LineKind.Lives : LineKind.Coins, speaker) { Time = when, Ends = when + s_open });
                }
                break;
            case VillageDay.Race:
                if (racers.TellerOf(members, when) is var (teller, hasWon))
                {
                    Say(when, "", [teller], hasWon ? "race_won" : "race_lost");
                }
                break;
            case var _ when _memory.LinesSince(new(when.Date, when.Offset)) >= SmallTalk:
                break;
            case VillageDay.News:
                Say(when, "", speakers, "festival", VillageDay.News);
                break;
            default:
                Say(when, "", speakers, occasion);
                break;
        }
    }
}
