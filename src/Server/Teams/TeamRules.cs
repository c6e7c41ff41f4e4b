/*
 * Decides what happens when players found, edit, join, leave or hand on a team, and when an
 * account ends or moves to another. Each rule in All checks a deed against the stored teams and
 * knocks and returns an answer with the notices to send. Helpers such as Enter, Leave and Lead
 * change the store and return the notices that belong to the change, so their callers must pass
 * these on. A knock is a chat line that waits at a team's door until it is taken back, and the
 * leader is told when it goes. Players with numbers below 0 are villagers, who make room for
 * people.
 */
using Lumaren.Server.Deeds;
using Lumaren.Server.Protocols;

namespace Lumaren.Server.Teams;

/// <summary>How teams are founded, joined, led and left. What is already so is answered as if it had just been done.</summary>
internal sealed class TeamRules(ITeams teams, ITalks talks, IPeople people)
{
    private const int LongestDescription = 80;
    private const int Logos = 50;
    private const int Areas = 7;

    public IEnumerable<(string Name, Func<Deed, Outcome> Rule)> All =>
    [
        ("team_create", Found),
        ("team_edit", Edit),
        ("team_join", Join),
        ("team_leave", Leave),
        ("team_change_leader", HandOver),
        ("team_request_accept", LetIn),
        ("team_request_reject", TurnAway),
        (Farewell, SayFarewell),
        (NewAccount, GoOn),
    ];

    /// <summary>The player is no more, or goes on by another account, the "heir", without what was his. No game can ask for that by this name.</summary>
    public const string Farewell = "farewell";

    /// <summary>The player goes on by another account, the "heir". No game can ask for that by this name.</summary>
    public const string NewAccount = "new_account";

    private Outcome Found(Deed deed)
    {
        if (teams.Of(deed.Account) is not null)
        {
            return Outcome.No("member");
        }
        var founder = people.Find([deed.Account])[deed.Account];
        var team = Read(deed, new(0, "", deed.Account) { Country = founder.Country });
        // An unreadable name and one that the store refuses get the same answer. Add checks the
        // name while storing it, so nothing has to be undone.
        if (team.Name.Length == 0 || teams.Add(team) is not { } founded)
        {
            return new(Answer.No("name") with { Refusal = Answer.OtherName });
        }
        teams.Enter(founded.Id, deed.Account);
        // A member is refused everywhere else, so his knocks at other doors are of no more use.
        return new(Answer.Yes(), TakeBackKnocks(deed.Account));
    }

    /// <summary>
    /// The middle condition already stores the edit: Set runs there, and its false means that the
    /// name was refused.
    /// </summary>
    private Outcome Edit(Deed deed) =>
        Led(deed) is not { } team ? Outcome.No("leader")
        : Read(deed, team) is var edited && (edited.Name.Length == 0 || !teams.Set(edited)) ? new(Answer.No("name") with { Refusal = Answer.OtherName })
        : new(Answer.Yes(), Tell(team.Id, "team_edit_result", but: deed.Account));

    /// <summary>
    /// Somebody whom the leader once removed has to knock even at an open team. The checks for
    /// seats and level come before the knock, so leaders are not asked about players who could not
    /// enter.
    /// </summary>
    public Outcome Join(Deed deed)
    {
        var own = teams.Of(deed.Account);
        // Being in this very team passes here and gets a yes below. In another team the answer is
        // "member", even if the team asked for does not exist.
        if (teams.Find(deed.Number("team_id")) is not { } team || own is not null && own.Id != team.Id)
        {
            return Outcome.No(own is null ? "team" : "member");
        }
        if (own is not null)
        {
            return new(Answer.Yes());
        }
        if (WhyNot(team, deed.Account) is { } reason)
        {
            return Outcome.No(reason);
        }
        // A villager who leads lets in whoever may join.
        if (team.Leader < 0 || !team.AsksLeader && !teams.WasRemoved(team.Id, deed.Account))
        {
            return new(Answer.Yes(), Enter(team, deed.Account));
        }
        // Asking again leaves a single knock, and the leader is not told twice.
        if (talks.Knocks(deed.Account).Any(knock => knock.Team == team.Id))
        {
            return new(Answer.Yes());
        }
        // Add gives the line its number, which the leader's game needs to take the knock away
        // later.
        var line = talks.Add(new(0, team.Id, LineKind.Knock, deed.Account));
        return new(Answer.Yes(), new Notice(team.Leader, ChatWire.Changed, ChatWire.Write(line, people)));
    }

    private Outcome LetIn(Deed deed)
    {
        var player = deed.Number("user_id_request");
        if (Led(deed) is not { } team)
        {
            return Outcome.No("leader");
        }
        if (teams.Of(player)?.Id == team.Id)
        {
            return new(Answer.Yes());
        }
        // Without a knock a leader could pull in players who never asked.
        if (!talks.Knocks(player).Any(knock => knock.Team == team.Id))
        {
            return Outcome.No("request");
        }
        // Seats, level and membership are checked again, as they may have changed since the knock.
        // If one of them stands in the way, the knock stays.
        return WhyNot(team, player) is { } reason
            ? Outcome.No(reason)
            : new(Answer.Yes(), [.. Enter(team, player), new(player, "team_accept_request_join_result")]);
    }

    private Outcome TurnAway(Deed deed)
    {
        var player = deed.Number("user_id_request");
        if (Led(deed) is not { } team)
        {
            return Outcome.No("leader");
        }
        var knocks = talks.Knocks(player).Where(knock => knock.Team == team.Id).ToList();
        // Only villagers are remembered when turned away, even without a knock. People are
        // remembered when they are removed from a team.
        if (player < 0)
        {
            teams.Remember(team.Id, player);
        }
        return knocks.Count == 0 ? new(Answer.Yes()) : new(Answer.Yes(), [.. TakeBack(knocks), new(player, "team_reject_request_join_result")]);
    }

    /// <summary>Somebody leaves, or the leader removes somebody.</summary>
    public Outcome Leave(Deed deed)
    {
        // A user_id of 0 means the player himself.
        var player = deed.Number("user_id") is not 0 and var named ? named : deed.Account;
        if (player == deed.Account)
        {
            // A leader must hand the team over first while anybody else is in it, villagers
            // included. Alone he may go, and Leave then deletes a team that people founded.
            return teams.Of(player) is not { } own ? new(Answer.Yes())
                : own.Leader == player && teams.Members(own.Id).Count > 1 ? Outcome.No("leader")
                : new(Answer.Yes(), Leave(own, player));
        }
        if (Led(deed) is not { } team)
        {
            return Outcome.No("leader");
        }
        var isIn = teams.Of(player)?.Id == team.Id;
        // Whoever comes and goes without a pause may just be out.
        if (isIn || talks.Newest(team.Id).Any(line => line.Player == player))
        {
            teams.Remember(team.Id, player);
        }
        return new(Answer.Yes(), isIn ? Leave(team, player) : []);
    }

    private Outcome HandOver(Deed deed)
    {
        long player = deed.Number("new_owner_id");
        // A player without a team gives null here, which differs from any team's number, so he is
        // refused as well.
        if (teams.Of(deed.Account) is not { } team || teams.Of(player)?.Id != team.Id)
        {
            return Outcome.No("member");
        }
        // This comes before the check for the leader, so a former leader who repeats his request
        // gets a yes and not a refusal.
        if (team.Leader == player)
        {
            return new(Answer.Yes());
        }
        return team.Leader != deed.Account ? Outcome.No("leader") : new(Answer.Yes(), Lead(team, player, but: deed.Account));
    }

    /// <summary>The team stays with the player, if he is in it by his other account as well. Otherwise it goes to whoever has been there longest, people first.</summary>
    private Outcome SayFarewell(Deed deed)
    {
        var notices = new List<Notice>(TakeBackKnocks(deed.Account));
        if (teams.Of(deed.Account) is { } team)
        {
            // He leaves before an heir is sought, so he cannot be chosen himself. If that deleted
            // the team, no members are left and the step below does nothing.
            notices.AddRange(Leave(team, deed.Account));
            // The team was read before he left and still names him as leader. False sorts before
            // true, so the heir comes first, then people, then villagers, and ties keep the order
            // of joining.
            if (team.Leader == deed.Account
                && teams.Members(team.Id).OrderBy(member => member.Player != deed.Number("heir")).ThenBy(static member => member.Player < 0).FirstOrDefault() is { } heir)
            {
                notices.AddRange(Lead(team, heir.Player, but: deed.Account));
            }
        }
        // This comes last, because Leave has just stored one more line of his.
        talks.Forget(deed.Account);
        return new(Answer.Yes(), notices);
    }

    /// <summary>His place goes along, with all that he has said. Should a team wait for him there, that one stays, and he leaves his.</summary>
    private Outcome GoOn(Deed deed)
    {
        long heir = deed.Number("heir");
        if (teams.Of(heir) is not null)
        {
            return SayFarewell(deed);
        }
        var notices = new List<Notice>();
        if (teams.Of(deed.Account) is { } team)
        {
            // This has to happen before the talks are handed over, while only the heir's own
            // knocks bear his number.
            notices.AddRange(TakeBackKnocks(heir));
            notices.AddRange(Tell(team.Id, "team_edit_result", but: deed.Account));
        }
        teams.HandOver(deed.Account, heir);
        talks.HandOver(deed.Account, heir);
        // Leaders let somebody in by his number.
        foreach (var knock in talks.Knocks(heir))
        {
            var leader = teams.Find(knock.Team)!.Leader;
            // The knock is taken away and sent again, so that the leader's game holds the new
            // number.
            notices.AddRange([new(leader, ChatWire.Removed, ChatWire.WriteIds([knock.Id])), new(leader, ChatWire.Changed, ChatWire.Write(knock, people))]);
        }
        return new(Answer.Yes(), notices);
    }

    /// <summary>The team that whoever does this leads.</summary>
    private Team? Led(Deed deed) => teams.Of(deed.Account) is { } team && team.Leader == deed.Account ? team : null;

    /// <summary>
    /// For people, villagers other than the leader do not count: 30 people and 20 villagers leave
    /// room for a person, but the team is full for another villager. An unknown player is refused
    /// with "level".
    /// </summary>
    private string? WhyNot(Team team, long player) =>
        teams.Of(player) is not null ? "member"
        : teams.Members(team.Id).Count(member => member.Player > 0 || player < 0 || member.Player == team.Leader) >= Team.Seats ? "full"
        : people.Find([player]).GetValueOrDefault(player) is not { } person || person.Level < team.Level ? "level"
        : null;

    /// <summary>
    /// Expects that WhyNot has found nothing. Only then is there surely a villager to give way when
    /// 50 are in; otherwise Last would throw.
    /// </summary>
    private List<Notice> Enter(Team team, long player)
    {
        var notices = TakeBackKnocks(player);
        if (teams.Members(team.Id) is { Count: >= Team.Seats } members)
        {
            // Villagers give up their seats when people want them.
            notices.AddRange(Leave(team, members.Last(member => member.Player < 0 && member.Player != team.Leader).Player));
        }
        teams.Enter(team.Id, player);
        notices.AddRange(Say(team.Id, LineKind.Came, player));
        return notices;
    }

    private List<Notice> Leave(Team team, long player)
    {
        // Whoever goes hears it, too: that is how a removed member learns of it.
        var notices = Say(team.Id, LineKind.Left, player);
        teams.Leave(team.Id, player);
        // A team of the village stays even without people. All is also true for no members, so a
        // team that people founded goes with its last one.
        if (team.Village == 0 && teams.Members(team.Id).All(static member => member.Player < 0))
        {
            teams.Delete(team.Id);
        }
        return notices;
    }

    private List<Notice> Lead(Team team, long player, long but)
    {
        teams.Set(team with { Leader = player });
        return [.. Tell(team.Id, "team_edit_result", but), .. Say(team.Id, LineKind.Leads, player, people.Find([player]).GetValueOrDefault(player)?.Name ?? "")];
    }

    /// <summary>
    /// Notices go to whoever is a member at this moment. That is why Enter calls this after storing
    /// the newcomer, and Leave before taking the player out.
    /// </summary>
    private List<Notice> Say(int team, LineKind kind, long player, string text = "")
    {
        var line = ChatWire.Write(talks.Add(new(0, team, kind, player) { Text = text }), people);
        return [.. teams.Members(team).Select(member => new Notice(member.Player, ChatWire.Changed, line))];
    }

    private List<Notice> Tell(int team, string name, long but) =>
        [.. teams.Members(team).Where(member => member.Player != but).Select(member => new Notice(member.Player, name))];

    private List<Notice> TakeBackKnocks(long player) => TakeBack(talks.Knocks(player));

    /// <summary>
    /// Each knock's team must still exist, as its leader is looked up for the notice.
    /// </summary>
    private List<Notice> TakeBack(IEnumerable<Line> knocks)
    {
        var notices = new List<Notice>();
        foreach (var knock in knocks)
        {
            talks.Delete(knock.Id);
            notices.Add(new(teams.Find(knock.Team)!.Leader, ChatWire.Removed, ChatWire.WriteIds([knock.Id])));
        }
        return notices;
    }

    /// <summary>
    /// Numbers out of range are moved to the nearest limit: logo 99 becomes 50, and 0 becomes 1. An
    /// unreadable name becomes empty, which callers must refuse. Leader, country and village stay
    /// as they were in the given team.
    /// </summary>
    private static Team Read(Deed deed, Team team) => team with
    {
        Name = TeamName.Read(deed["team_name"]) ?? "",
        Logo = Math.Clamp(deed.Number("team_avatar_id"), 1, Logos),
        AsksLeader = deed.Number("team_type") != 0,
        Description = Text.OneLine(deed["team_description"], LongestDescription),
        Level = Math.Max(0, deed.Number("require_star")),
        Area = Math.Clamp(deed.Number("idArea"), 0, Areas),
    };
}
