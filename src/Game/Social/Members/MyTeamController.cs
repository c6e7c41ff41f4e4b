/*
 * Joins the card of the player's team with the list of its members, and keeps the team that both
 * show. SetData fills the two, while SetUITeam renews the card alone. When a member is removed,
 * the list drops his row by itself, and this component asks for the team again and passes the
 * answer to SetData.
 */
namespace Lumaren.Game;

/// <summary>The page of the player's own team.</summary>
public sealed class MyTeamController : Component
{
    private readonly TeamCard _card = new();
    private readonly MemberList _members = new(TeamColumn.Beside);

    /// <summary>
    /// An empty team until the first data comes. The button in Page reads it at the tap, so it
    /// opens whichever team is current then.
    /// </summary>
    public TeamData teamData { get; private set; } = new();

    public static Box Page()
    {
        var page = new MyTeamController();
        return new Box("MyTeam")
        {
            page,
            new TeamColumn(TeamColumn.OnPage)
            {
                page._card,
                new PushButton("Social/More", ButtonColour.Blue, "ui/gear-white", (284, 86), at: (0, 24), anchor: Anchor.Bottom)
                {
                    Name = "MoreOfTeam", Tapped = () => UIController.Instance.InitInfoMyTeam(page.teamData),
                },
            },
            page._members,
        };
    }

    /// <param name="members">Who is in it; without them the list is empty.</param>
    public void SetData(TeamData team, List<MemberData>? members)
    {
        SetUITeam(team);
        _members.Show(team, members ?? []);
    }

    public void SetUITeam(TeamData team)
    {
        teamData = team;
        _card.Show(team);
    }

    /// <summary>An example: the leader looks at this member.</summary>
    internal void ShowSample(int member)
    {
        SetData(TeamSamples.Teams[0], TeamSamples.Members);
        // Comes after SetData, because showing the list closes the row that was open.
        _members.Manage(member);
    }

    protected override void OnEnable() => EventDispatcher.instance.AddListener(EventName.KickMember, EventKickTeam);

    protected override void OnDisable() => EventDispatcher.instance.RemoveListener(EventName.KickMember, EventKickTeam);

    private void EventKickTeam(EventName signal, object? member) => this.AskForTeam(teamData.id, SetData);
}
