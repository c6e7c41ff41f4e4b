using System.Text.Json.Nodes;
using Lumaren.Server.Deeds;
using Lumaren.Server.Mails;
using Lumaren.Server.Protocols;
using Lumaren.Server.Village;

namespace Lumaren.Server.Teams;

/// <summary>
/// How members ask each other for lives and coins, and give them. A help, the letter that brings it and the new state of the
/// request are stored together, so nothing is given that does not arrive.
/// </summary>
internal sealed class HelpRules(ITeams teams, ITalks talks, IPeople people, IMails mails, HelpTable table, TimeProvider time)
{
    private const int Gift = 1;

    /// <summary>Nobody fills the chat with more requests for coins.</summary>
    private const int MostOpen = 10;

    /// <summary>Letters of other kinds have smaller numbers.</summary>
    private const int FirstLetter = 1_000_000_000;

    private static readonly TimeSpan s_open = TimeSpan.FromDays(1);
    private static readonly TimeSpan s_gift = TimeSpan.FromDays(7);

    public IEnumerable<(string Name, Func<Deed, Outcome> Rule)> All =>
    [
        ("team_send_request_heart", deed => Ask(deed, LineKind.Lives)),
        ("team_send_request_boost", deed => Ask(deed, LineKind.Coins)),
        ("team_accept_request_heart", deed => Help(deed, LineKind.Lives)),
        ("team_accept_request_boost", deed => Help(deed, LineKind.Coins)),
        ("team_user_request_time", TellTimes),
        ("team_request_wait_speedup", Hurry),
        ("user_connect_socket", TellHelps),
    ];

    private DateTimeOffset Now => time.GetUtcNow();

    private Outcome Ask(Deed deed, LineKind kind)
    {
        if (teams.Of(deed.Account) is not { } team)
        {
            return Outcome.No("member");
        }
        if (WaitEnds(deed, kind) > Now)
        {
            return Outcome.No("wait");
        }
        var notices = new List<Notice>();
        // Whoever asks for coins sooner than he could still gets the help that he has asked for before. Of too many, what has most of it ends.
        if (talks.OpenRequests(team.Id, deed.Account, kind) is var open && open.Count >= (kind == LineKind.Lives ? 1 : MostOpen))
        {
            var ended = open.MaxBy(static line => line.Helpers.Count)!.Id;
            talks.End(ended);
            notices.AddRange(TellMembers(team, talks.Find(ended)!));
        }
        notices.AddRange(TellMembers(team, talks.Add(new(0, team.Id, kind, deed.Account) { Ends = Now + s_open, IsPaid = talks.HasPaid(deed.Account, kind) })));
        talks.SetWait(deed.Account, kind, Now + table.Wait(kind));
        return new(Answer.Yes(), notices);
    }

    private Outcome Help(Deed deed, LineKind kind)
    {
        if (teams.Of(deed.Account) is not { } team || talks.Find(deed.Number("request_id")) is not { } line
            || line.Team != team.Id || line.Kind != kind || line.Player == deed.Account)
        {
            return Outcome.No("request");
        }
        if (line.Helpers.Contains(deed.Account))
        {
            // The first answer was lost. The game knows by the number whether it has paid.
            return new(Say(line, isYes: true));
        }
        if (!(line.Ends > Now) || line.Helpers.Count >= table.Helpers(kind))
        {
            return new(Say(line, isYes: false));
        }
        var notices = Give(team, line, deed.Account, Now);
        return new(Say(talks.Find(line.Id)!, isYes: true), notices);
    }

    /// <summary>How many can help with one request.</summary>
    public int Most(LineKind kind) => table.Helpers(kind);

    /// <summary>Stores a help that is allowed, and sends what it brings.</summary>
    public IReadOnlyList<Notice> Give(Team team, Line line, long helper, DateTimeOffset when)
    {
        var id = talks.Help(line, helper, when);
        if (line.Player < 0)
        {
            // Villagers have no letter-box.
            return TellMembers(team, talks.Find(line.Id)!);
        }
        var (term, reward, quantity) = line.Kind == LineKind.Lives ? ("Mail/help_life", 3, 1) : ("Mail/help_coins", 1, table.Coins);
        var letter = new Letter(Gift, "Social", term, term + "_text", $$"""[{"type":{{reward}},"quantity":{{quantity}}}]""")
        {
            Who = helper < 0 ? VillageNames.Mark(helper) : people.Find([helper]).GetValueOrDefault(helper)?.Name ?? "",
        };
        mails.Put(line.Player, [new(FirstLetter + id, letter, Now, Now + s_gift)]);
        return TellMembers(team, talks.Find(line.Id)!);
    }

    /// <summary>When this player may ask again.</summary>
    private Outcome TellTimes(Deed deed) => new(Answer.Yes(new()
    {
        ["data"] = new JsonObject
        {
            ["time_server"] = ChatWire.Time(Now),
            ["heart"] = ChatWire.Time(WaitEnds(deed, LineKind.Lives)),
            ["boost"] = ChatWire.Time(WaitEnds(deed, LineKind.Coins)),
        },
    }));

    /// <summary>No wait is longer than it was made: one that seems so began before the clock was set back, and is over.</summary>
    private DateTimeOffset WaitEnds(Deed deed, LineKind kind) =>
        talks.WaitEnds(deed.Account, kind) is var ends && ends > Now + table.Wait(kind) ? Now : ends;

    private Outcome Hurry(Deed deed)
    {
        var kind = deed.Number("type") == 0 ? LineKind.Lives : LineKind.Coins;
        talks.SetWait(deed.Account, kind, deed["is_reset"] == "1" ? Now : WaitEnds(deed, kind) - table.Step, isPaid: deed["is_paid"] == "1");
        return new(Answer.Yes());
    }

    /// <summary>A game that was killed between giving and paying settles it now.</summary>
    private Outcome TellHelps(Deed deed) => new(Answer.Yes(new()
    {
        ["helped"] = new JsonArray([.. talks.HelpedBy(deed.Account).Select(static help =>
            new JsonObject { ["request_id"] = help.Line, ["request_type"] = (int)help.Kind })]),
    }));

    private List<Notice> TellMembers(Team team, Line line)
    {
        var written = ChatWire.Write(line, people);
        return [.. teams.Members(team.Id).Select(member => new Notice(member.Player, ChatWire.Changed, written))];
    }

    private Answer Say(Line line, bool isYes)
    {
        var data = JsonNode.Parse(ChatWire.Write(line, people))!.AsObject();
        return isYes ? Answer.Yes(data) : Answer.No("closed", data);
    }
}
