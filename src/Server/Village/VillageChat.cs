using Lumaren.Server.Deeds;
using Lumaren.Server.Protocols;
using Lumaren.Server.Teams;

namespace Lumaren.Server.Village;

/// <summary>
/// Villagers in the chats of their teams. Nothing runs for them: whenever a game looks, what they have done since the last time
/// is made up for, in its order.
/// </summary>
internal sealed class VillageChat(ITeams teams, ITalks talks, IPeople people, HelpRules helps, VillageGuests guests, Villagers villagers, VillageLines lines,
    VillageRacers racers, TimeProvider time)
{
    /// <summary>A game is there, and time has gone by. No game can ask for that by this name.</summary>
    public const string TimePasses = "time_passes";

    private const string Reading = "team_get_current_message";
    private const string Joining = "team_join";

    /// <summary>What was longer ago is not made up for, but for help that people have asked for.</summary>
    private static readonly TimeSpan s_longest = TimeSpan.FromDays(1);

    public (string Name, Func<Deed, Outcome> Rule) Passing =>
        (TimePasses, deed => new(Answer.Yes(), teams.Of(deed.Account) is { } team ? CatchUp(team) : []));

    /// <summary>Whoever reads a chat, or comes in, finds everything there for which it was time; the others hear it.</summary>
    public (string Name, Func<Deed, Outcome> Rule) Before((string Name, Func<Deed, Outcome> Rule) rule)
    {
        return rule.Name is Reading or Joining ? (rule.Name, LiveFirst) : rule;

        Outcome LiveFirst(Deed deed)
        {
            var team = rule.Name == Joining ? teams.Find(deed.Number("team_id")) : teams.Of(deed.Account);
            var news = team is not null ? CatchUp(team) : [];
            var outcome = rule.Rule(deed);
            return new(outcome.Answer, [.. news.Where(notice => notice.To != deed.Account), .. outcome.Notices]);
        }
    }

    private IReadOnlyList<Notice> CatchUp(Team team)
    {
        var now = time.GetUtcNow();
        var lived = talks.LivedUntil(team.Id);
        if (lived >= now && lived < now + s_longest)
        {
            return [];
        }
        lived = lived > now ? now - s_longest : lived;
        IReadOnlyList<Notice> first = HasVillagers(team) ? [] : guests.Come(team);
        if (!HasVillagers(team))
        {
            // Whoever comes first gives all that was asked for until then.
            return first;
        }
        // Whoever has come just now has come by then, also if a second has ended meanwhile.
        now = time.GetUtcNow();
        talks.SetLivedUntil(team.Id, now);
        var members = teams.Members(team.Id);
        var since = lived < now - s_longest ? now - s_longest : lived;
        if (team.Village == 0 && DateTimeOffset.FromUnixTimeSeconds(members.Where(IsVillager).Min(static member => member.Since)) is var came && since < came && came <= now)
        {
            since = came;
        }
        var hours = new VillageHours(team, [.. members.Select(static member => member.Player)], talks, people, helps, villagers, lines, racers, time.LocalTimeZone, lived, since, now).Live();
        // Whoever else comes does so now, after all that was said meanwhile.
        return team.Village == 0 ? [.. first, .. hours, .. guests.Come(team)] : hours;
    }

    private bool HasVillagers(Team team) => teams.Members(team.Id).Any(IsVillager);

    private static bool IsVillager(Membership member) => member.Player < 0;
}
