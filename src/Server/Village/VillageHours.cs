using Lumaren.Server.Deeds;
using Lumaren.Server.Teams;
using Line = Lumaren.Server.Teams.Line;

namespace Lumaren.Server.Village;

/// <summary>Some hours in a team of the village, or only seconds: what its villagers say and do between two times.</summary>
internal sealed class VillageHours(
    Team team, IReadOnlyList<long> members, ITalks talks, IPeople people, HelpRules helps, Villagers villagers, VillageLines lines,
    TimeZoneInfo zone, DateTimeOffset since, DateTimeOffset now, TimeSpan rest)
{
    /// <summary>At night nobody helps; in the morning they make up for it.</summary>
    private const int Morning = 7;

    /// <summary>Villagers leave a place for people who want to help.</summary>
    private const int HelpsAmongThemselves = 2;

    /// <summary>Coins that one player gets on a day, in gifts.</summary>
    private const int MostCoins = 9;

    private static readonly TimeSpan s_open = TimeSpan.FromDays(1);

    private readonly PriorityQueue<Action<DateTimeOffset>, (DateTimeOffset At, int Order)> _coming = new();
    private readonly List<Notice> _notices = [];
    private readonly Dictionary<string, DateTimeOffset> _said = [];
    private readonly Random _chance = new(unchecked((int)now.ToUnixTimeSeconds() * 31 + team.Id));

    public IReadOnlyList<Notice> Live()
    {
        foreach (var line in talks.Newest(team.Id))
        {
            if (line.Player < 0 && line.Kind == LineKind.Said)
            {
                _said[VillageLines.TermOf(line.Text)] = line.Time;
            }
            Expect(line);
        }
        foreach (var (helper, villager, at) in talks.HelpsForVillagers(team.Id, since - TimeSpan.FromHours(1)))
        {
            On(at.AddSeconds(20 + helper % 40), when => Say(when, "thanks_name", NameOf(helper), [villager], "thanks"));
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
        if (line.Kind == LineKind.Came && line.Player > 0)
        {
            On(line.Time.AddSeconds(20 + line.Id % 50), when => Say(when, "newcomer", NameOf(line.Player), Awake(when)));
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
            On(line.Time.AddMinutes(55), when => Say(when, "thanks", "", [line.Player]));
        }
    }

    private void Happen(DateTimeOffset when, string occasion)
    {
        if (Say(when, occasion, "", Awake(when)) is { } speaker && occasion == VillageDay.Asks)
        {
            Add(new(0, team.Id, LineKind.Lives, speaker) { Time = when, Ends = when + s_open });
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
            if (speaks)
            {
                Say(when, "helps", NameOf(line.Player), [helper]);
            }
        }
    }

    /// <summary>One of them says something that nobody has said for days.</summary>
    /// <returns>Who has spoken; nobody if there was nothing left to say.</returns>
    private long? Say(DateTimeOffset when, string occasion, string about, IEnumerable<long> speakers, string otherwise = "")
    {
        foreach (var speaker in speakers)
        {
            var who = villagers.All[(int)-speaker];
            var rested = lines.For(occasion, (int)-speaker, who, Local(when), about).Concat(otherwise.Length > 0 ? lines.For(otherwise, (int)-speaker, who, Local(when), "") : [])
                .Where(line => !(_said.GetValueOrDefault(VillageLines.TermOf(line)) > when - rest)).ToList();
            if (rested.Count > 0)
            {
                var text = rested[_chance.Next(otherwise.Length > 0 ? 1 : rested.Count)];
                _said[VillageLines.TermOf(text)] = when;
                Add(new(0, team.Id, LineKind.Said, speaker) { Text = text, Time = when });
                return speaker;
            }
        }
        return null;
    }

    private void Add(Line line)
    {
        var added = talks.Add(line);
        var written = ChatWire.Write(added, people);
        _notices.AddRange(members.Where(static member => member > 0)
            .Select(member => new Notice(member, line.Kind == LineKind.Said ? ChatWire.Said : ChatWire.Changed, written)));
        Expect(added);
    }

    /// <summary>The villagers of the team who are up, in any order.</summary>
    private List<long> Awake(DateTimeOffset when)
    {
        var awake = members.Where(member => member < 0 && villagers.All.GetValueOrDefault((int)-member)?.IsAwake(Local(when).Hour) is true).ToArray();
        _chance.Shuffle(awake);
        return [.. awake];
    }

    private string NameOf(long player) => people.Find([player]).GetValueOrDefault(player)?.Name ?? "";

    private DateTime Local(DateTimeOffset at) => TimeZoneInfo.ConvertTime(at, zone).DateTime;
}
