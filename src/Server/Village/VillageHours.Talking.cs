using Lumaren.Server.Deeds;
using Lumaren.Server.Teams;
using Line = Lumaren.Server.Teams.Line;

namespace Lumaren.Server.Village;

// How villagers greet, help, thank, and find the words for it.
internal sealed partial class VillageHours
{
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
        if (talks.Find(request) is not { } line || !(line.Ends > when) || line.Helpers.Count >= (line.Player < 0 ? HelpsAmongThemselves : helps.Most(line.Kind))
            || line is { Kind: LineKind.Coins, IsPaid: false } && talks.CoinsFromVillagers(line.Player, when - s_open) >= MostCoins)
        {
            return;
        }
        // First those whom he has helped.
        var grateful = talks.HelpsForVillagers(team.Id, now - s_gratitude).Where(help => help.Helper == line.Player).Select(static help => help.Villager).ToHashSet();
        var helper = Awake(when).OrderByDescending(grateful.Contains).FirstOrDefault(each => each != line.Player && !line.Helpers.Contains(each));
        if (helper != 0)
        {
            _notices.AddRange(helps.Give(team, line, helper, when));
            // Who asks for two things at once hears one answer.
            if (speaks && when > since && !_memory.HasBeenSaidSince("helps", when - TimeSpan.FromHours(1)))
            {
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
                    .Where(line => _memory.HasRested(line, when)).ToList();
                if (rested.Count > 0)
                {
                    var text = rested[_chance.Next(rested.Count)];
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
        _memory.Hear(added);
        var written = ChatWire.Write(added, people);
        _notices.AddRange(members.Where(static member => member > 0)
            .Select(member => new Notice(member, line.Kind == LineKind.Said ? ChatWire.Said : ChatWire.Changed, written)));
        Expect(added);
    }

    /// <summary>The villagers of the team who are up; first those who have been silent for long, otherwise in any order.</summary>
    private List<long> Awake(DateTimeOffset when)
    {
        var awake = members.Where(member => member < 0 && villagers.All.GetValueOrDefault((int)-member)?.IsAwake(Local(when).Hour) is true).ToArray();
        _chance.Shuffle(awake);
        return [.. awake.OrderBy(each => _memory.HasSpokenSince(each, when - s_silence))];
    }

    private string NameOf(long player) => people.Find([player]).GetValueOrDefault(player)?.Name ?? "";

    private DateTime Local(DateTimeOffset at) => TimeZoneInfo.ConvertTime(at, zone).DateTime;
}
