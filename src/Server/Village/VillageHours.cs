using Lumaren.Server.Deeds;
using Lumaren.Server.Teams;
using Line = Lumaren.Server.Teams.Line;

namespace Lumaren.Server.Village;

/// <summary>Some hours in a team of the village, or only seconds: what its villagers say and do between two times.</summary>
internal sealed class VillageHours(
    Team team, IReadOnlyList<long> members, ITalks talks, IPeople people, HelpRules helps, Villagers villagers, VillageLines lines, VillageRacers racers,
    TimeZoneInfo zone, DateTimeOffset since, DateTimeOffset now, TimeSpan rest)
{
    /// <summary>At night nobody helps; in the morning they make up for it.</summary>
    private const int Morning = 7;

    /// <summary>Villagers leave a place for people who want to help.</summary>
    private const int HelpsAmongThemselves = 2;

    /// <summary>Coins that one player gets on a day, in gifts.</summary>
    private const int MostCoins = 9;

    /// <summary>The sticker that says thank you.</summary>
    private static readonly (int Kind, int Number) s_thankYou = (3, 1);

    private static readonly TimeSpan s_silence = TimeSpan.FromHours(12);
    private static readonly TimeSpan s_open = TimeSpan.FromDays(1);

    private readonly PriorityQueue<Action<DateTimeOffset>, (DateTimeOffset At, int Order)> _coming = new();
    private readonly List<Notice> _notices = [];
    private readonly Dictionary<string, DateTimeOffset> _said = [];
    private readonly Dictionary<long, DateTimeOffset> _spoken = [];
    private DateTimeOffset _helpedAloud;
    private readonly Random _chance = Luck.Of(now.ToUnixTimeSeconds(), team.Id);

    public IReadOnlyList<Notice> Live()
    {
        foreach (var line in talks.Newest(team.Id))
        {
            if (line.Player < 0 && line.Kind == LineKind.Said)
            {
                (_said[VillageLines.TermOf(line.Text)], _spoken[line.Player]) = (line.Time, line.Time);
                _helpedAloud = VillageLines.IsAbout(line.Text, "helps") ? line.Time : _helpedAloud;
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

    private void On(DateTimeOffset at, Action<DateTimeOffset> happen)
    {
        if (at > since && at <= now)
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
            On(at, when => Help(when, line.Id, isFirst && !isVillager));
        }
        if (isVillager)
        {
            On(line.Time.AddMinutes(55), when =>
            {
                // Unless he has thanked somebody already.
                if (!(_spoken.GetValueOrDefault(line.Player) > line.Time))
                {
                    Say(when, "", [line.Player], "thanks");
                }
            });
        }
    }

    private void Happen(DateTimeOffset when, string occasion)
    {
        switch (occasion)
        {
            case VillageDay.AsksForLives or VillageDay.AsksForCoins:
                // Without a word left to say about it, he asks all the same.
                if ((Say(when, "", Awake(when), occasion) ?? Awake(when).FirstOrDefault()) is not 0 and var speaker)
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
            case VillageDay.News:
                Say(when, "", Awake(when), "festival", VillageDay.News);
                break;
            default:
                Say(when, "", Awake(when), occasion);
                break;
        }
    }

    /// <summary>A villager has just come in.</summary>
    private void Greet(DateTimeOffset when, long villager)
    {
        if (VillageDay.GreetingAt(Local(when).Hour) is { } greeting)
        {
            Say(when, "", [villager], greeting);
        }
    }

    /// <summary>Whoever has helped is always thanked, without words if need be.</summary>
    private void Thank(DateTimeOffset when, long villager, string helper)
    {
        if (Say(when, helper, [villager], "thanks_name", "thanks") is null)
        {
            Add(new(0, team.Id, LineKind.Said, villager) { Text = Words.Digits(s_thankYou.Number), Sticker = s_thankYou.Number, StickerKind = s_thankYou.Kind, Time = when });
        }
    }

    private void Help(DateTimeOffset when, int request, bool speaks)
    {
        if (talks.Find(request) is not { } line || !(line.Ends > now) || line.Helpers.Count >= (line.Player < 0 ? HelpsAmongThemselves : helps.Most(line.Kind))
            || line.Kind == LineKind.Coins && talks.CoinsFromVillagers(line.Player, now - s_open) >= MostCoins)
        {
            return;
        }
        // First those whom he has helped.
        var grateful = talks.HelpsForVillagers(team.Id, now - rest).Where(help => help.Helper == line.Player).Select(static help => help.Villager).ToHashSet();
        var helper = Awake(when).OrderByDescending(grateful.Contains).FirstOrDefault(each => each != line.Player && !line.Helpers.Contains(each));
        if (helper != 0)
        {
            _notices.AddRange(helps.Give(team, line, helper));
            // Who asks for two things at once hears one answer.
            if (speaks && !(_helpedAloud > when - TimeSpan.FromHours(1)))
            {
                _helpedAloud = when;
                Say(when, NameOf(line.Player), [helper], "helps");
            }
        }
    }

    /// <summary>One of them says something that nobody has said for days.</summary>
    /// <param name="when">It is said.</param>
    /// <param name="about">Whom it is about; empty if it is about nobody.</param>
    /// <param name="speakers">Who could say it.</param>
    /// <param name="occasions">What it is said for. The next one counts when nothing is left to say about the first.</param>
    /// <returns>Who has spoken; nobody if there was nothing left to say.</returns>
    private long? Say(DateTimeOffset when, string about, IReadOnlyList<long> speakers, params ReadOnlySpan<string> occasions)
    {
        foreach (var occasion in occasions)
        {
            foreach (var speaker in speakers)
            {
                var rested = lines.For(occasion, (int)-speaker, villagers.All[(int)-speaker], Local(when), about)
                    .Where(line => !(_said.GetValueOrDefault(VillageLines.TermOf(line)) > when - rest)).ToList();
                if (rested.Count > 0)
                {
                    var text = rested[_chance.Next(rested.Count)];
                    _said[VillageLines.TermOf(text)] = when;
                    Add(new(0, team.Id, LineKind.Said, speaker) { Text = text, Time = when });
                    return speaker;
                }
            }
        }
        return null;
    }

    private void Add(Line line)
    {
        var added = talks.Add(line);
        var written = ChatWire.Write(added, people);
        _spoken[line.Player] = line.Time;
        _notices.AddRange(members.Where(static member => member > 0)
            .Select(member => new Notice(member, line.Kind == LineKind.Said ? ChatWire.Said : ChatWire.Changed, written)));
        Expect(added);
    }

    /// <summary>The villagers of the team who are up; first those who have been silent for long, otherwise in any order.</summary>
    private List<long> Awake(DateTimeOffset when)
    {
        var awake = members.Where(member => member < 0 && villagers.All.GetValueOrDefault((int)-member)?.IsAwake(Local(when).Hour) is true).ToArray();
        _chance.Shuffle(awake);
        return [.. awake.OrderBy(each => _spoken.GetValueOrDefault(each) > when - s_silence)];
    }

    private string NameOf(long player) => people.Find([player]).GetValueOrDefault(player)?.Name ?? "";

    private DateTime Local(DateTimeOffset at) => TimeZoneInfo.ConvertTime(at, zone).DateTime;
}
