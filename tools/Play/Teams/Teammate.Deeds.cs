/*
 * Chooses what a player does next, carries it out through the game's own pages and buttons, and
 * tells how it ended. DoSomething passes the choice of Choose to Do, which tells Begun, runs the
 * method for the deed and then tells its result. These methods share a pattern: they return
 * Refused if the page, button or dialog they need does not come, and otherwise wait with Await
 * until the game itself shows the change.
 */
using Lumaren.Play.Lives;

namespace Lumaren.Play.Teams;

// What he does, and how he learns what has come of it.
internal sealed partial class Teammate
{
    /// <summary>
    /// Counts deeds begun, even if they were refused. Leave starts at 1, and Choose adds less than
    /// 1 by chance, so by count alone it cannot come before a possible deed that is still at 0.
    /// </summary>
    private readonly Dictionary<TeamDeed, int> _done = new() { [TeamDeed.Leave] = 1 };

    /// <summary>
    /// False without a team, as the pattern fails on null.
    /// </summary>
    private static bool Leads => Team.teamData is { IsMine: true } team && team.owner_id == Me;

    private static bool IsIn(SocialPage page) => SocialManager.Instance is { } panel && panel.Page == page;

    /// <summary>Does something that fits him now.</summary>
    /// <param name="wishes">What nobody has done yet.</param>
    public IEnumerable<TeamNews> DoSomething(IReadOnlyList<TeamDeed> wishes) => Do(Choose(wishes));

    public IEnumerable<TeamNews> Do(TeamDeed deed)
    {
        // Begun is handed out before the deed starts, because the rest runs only when the caller
        // asks for the next news. If the game is killed in between, TeamStory still knows what was
        // open and notes it as cut off.
        _done[deed] = _done.GetValueOrDefault(deed) + 1;
        // The counter rises even if the line is then refused, so no word comes twice under one
        // name. TeamJudge finds lines by it.
        var word = deed == TeamDeed.Say ? $"{_name}-{++_said}" : "";
        yield return Tell(TeamNewsKind.Begun, deed) with { Word = word };
        var line = 0;
        var result = deed switch
        {
            TeamDeed.Found => Found(),
            TeamDeed.Search => Search(),
            TeamDeed.Join => Join(),
            TeamDeed.LetIn => Answer("LetIn"),
            TeamDeed.TurnAway => Answer("TurnAway"),
            TeamDeed.Edit => Edit(),
            TeamDeed.Ask => Ask(),
            TeamDeed.Help => Help(out line),
            TeamDeed.Say => Say(word, out line),
            TeamDeed.TakeGifts => TakeGifts(),
            TeamDeed.Leave => Leave(),
            _ => Manage(deed),
        };
        // The line stays 0 except for Help and Say, which set it.
        yield return Tell(result, deed) with { Word = word, Line = line };
    }

    private TeamDeed Choose(IReadOnlyList<TeamDeed> wishes)
    {
        // Without a team, wishes are not looked at: 2 in 10 found one, 3 search and 5 join.
        if (!Team.IsJoinTeam())
        {
            return _chance.Next(10) switch { < 2 => TeamDeed.Found, < 5 => TeamDeed.Search, _ => TeamDeed.Join };
        }
        // A leader with a knock in the chat answers it 3 times in 4, and a quarter of these
        // answers turn the player away.
        if (Leads && SocialDataManager.listCurrentChatMessage.Exists(static line => line.Type == MESSAGE_TYPE.REQUEST_JOIN) && _chance.Next(4) != 0)
        {
            return _chance.Next(4) == 0 ? TeamDeed.TurnAway : TeamDeed.LetIn;
        }
        var possible = Possible().ToList();
        // A wish that is possible now is taken half of the time; otherwise the rules below decide,
        // so wishes do not crowd out the rest.
        if (wishes.Intersect(possible).ToList() is { Count: > 0 } wished && _chance.Next(2) == 0)
        {
            return wished[_chance.Next(wished.Count)];
        }
        // Only closed teams let somebody in by their leader's word.
        return wishes.Contains(TeamDeed.LetIn) && Leads && Team.teamData!.type == 0 ? TeamDeed.Edit
            : _chance.Next(3) == 0 ? TeamDeed.Say
            : possible.MinBy(deed => _done.GetValueOrDefault(deed) + _chance.NextDouble());
    }

    /// <summary>Whatever he has done least is next. Nobody leaves at once.</summary>
    private static IEnumerable<TeamDeed> Possible() =>
    [
        TeamDeed.Ask,
        TeamDeed.TakeGifts,
        .. Chat.Any(static line => line is { Type: MESSAGE_TYPE.HEART or MESSAGE_TYPE.BOOST, CanHelp: true }) ? [TeamDeed.Help] : Array.Empty<TeamDeed>(),
        .. Leads ? [TeamDeed.Edit, TeamDeed.HandOver, TeamDeed.Remove] : new[] { TeamDeed.Leave },
    ];

    /// <summary>
    /// If he is in a team at the end but does not lead it, he came in by another way. Done would
    /// then make TeamJudge look for a team that he founded.
    /// </summary>
    private TeamNewsKind Found()
    {
        if (!Open(SocialPage.Create))
        {
            return TeamNewsKind.Refused;
        }
        Write("TeamName", Mischief.Name(_chance));
        Write("TeamText", Mischief.Line("", _chance));
        Tap("CreateTeam");
        // Somebody may let him in just now.
        return Await(Team.IsJoinTeam) is var result && result == TeamNewsKind.Done && !Leads ? TeamNewsKind.Refused : result;
    }

    private TeamNewsKind Search()
    {
        if (!Open(SocialPage.Join) || !Tap("SearchTeam") || !Pass(3, Speed, static () => FindTeamController.Instance is { Answers: true }))
        {
            return TeamNewsKind.Refused;
        }
        Write("TeamName", new[] { "o", "ow", "i", "1", "{" }[_chance.Next(5)]);
        Tap("FindTeam");
        var result = Await(static () => !IsWaiting);
        // Joining from the results is an extra. Its outcome is dropped, and the news still tells
        // only how the search went.
        if (Find("JoinTeam") is not null && _chance.Next(2) == 0)
        {
            Tap("JoinTeam");
            Await(Team.IsJoinTeam);
        }
        return result;
    }

    private TeamNewsKind Join()
    {
        // What the game offered before may be gone, so it looks anew.
        _hand.Tap();
        Pass(1, Speed);
        return Open(SocialPage.Join) && Tap("JoinTeam") ? Await(Team.IsJoinTeam) : TeamNewsKind.Refused;
    }

    private TeamNewsKind Answer(string button)
    {
        // The knocks from before are kept, and the answer counts once one of them is gone. With 5
        // and 8 before and 8 and 9 after, 5 is gone; the new 9 does not matter.
        var before = Open(SocialPage.Chat) ? Knocks() : [];
        // Lines may move while he aims.
        return Tap(button, static _ => Hand.Top is { IsRead: true }) ? Await(() => before.Except(Knocks()).Any()) : TeamNewsKind.Refused;
    }

    private static int[] Knocks() => [.. Chat.Where(static line => line.Type == MESSAGE_TYPE.REQUEST_JOIN).Select(static line => line.request_id)];

    private TeamNewsKind Edit()
    {
        if (!Open(SocialPage.Team) || !Tap("MoreOfTeam") || !Tap("EditTeam") || !Pass(3, Speed, static () => Hand.Top is EditController { Answers: true }))
        {
            return TeamNewsKind.Refused;
        }
        Write("TeamName", Mischief.Name(_chance));
        Write("TeamText", Mischief.Line("", _chance));
        // Several arrows can have this name, so the parent picks the one that changes the type of
        // the team.
        Tap("Next", static arrow => arrow.Object.Parent!.Name == "TeamType");
        Tap("SaveTeam");
        return Await(static () => !IsWaiting && Hand.Top is not EditController);
    }

    /// <summary>
    /// Do sends every deed without a method of its own here; of those that Choose can pick, these
    /// are HandOver and Remove.
    /// </summary>
    private TeamNewsKind Manage(TeamDeed deed)
    {
        if (!Open(SocialPage.Team))
        {
            return TeamNewsKind.Refused;
        }
        // Leaves out himself and the intruder, who is thus neither removed nor given the team.
        // Without a member list nobody is left, and the deed is refused.
        var others = Team.memberDatas?.Where(static member => member.id != Me && member.name != Intruder.Name).Select(static member => member.id).ToArray() ?? [];
        if (others.Length == 0)
        {
            return TeamNewsKind.Refused;
        }
        var chosen = others[_chance.Next(others.Length)];
        // The row is found by the member's number, so the details opened are those of the chosen
        // one, wherever he stands in the list.
        if (!Tap("MemberDetails", button => button.Object.Parent is ItemMember row && row.member.id == chosen)
            || !Tap(deed == TeamDeed.HandOver ? "HandOver" : "RemoveMember") || !Pass(3, Speed, static () => Hand.Top is NoticeSocial { Answers: true }))
        {
            return TeamNewsKind.Refused;
        }
        // The dialog wants the word for yes typed in the game's own language before the button is
        // tapped.
        Write("EnterYes", I18nExtension.GetTextI18n("Social/Yes"));
        Tap("TeamYes");
        return Await(static () => !IsWaiting && Hand.Top is not NoticeSocial);
    }

    private TeamNewsKind Leave()
    {
        if (!Open(SocialPage.Team) || !Tap("MoreOfTeam") || !Tap("LeaveTeam") || !Pass(3, Speed, static () => Hand.Top is NoticeSocial { Answers: true }))
        {
            return TeamNewsKind.Refused;
        }
        // Read before the tap, which may close the dialog. If it is of another type, the tap only
        // answers it and he stays in the team, so the deed is refused.
        var mayLeave = NoticeSocial.Instance!.Type == TypeNotice.LeaveTeam;
        Tap("TeamYes");
        return mayLeave ? Await(static () => !Team.IsJoinTeam()) : TeamNewsKind.Refused;
    }
}
