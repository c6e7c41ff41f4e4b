/*
 * Shows a team's card and its members in a popup, with a button to join. Template builds the popup
 * around one controller, which brings its card and member list along and receives the title and
 * the buttons. SetData fills them all, and does so again when word comes that a member was kicked.
 */
namespace Lumaren.Game;

/// <summary>Shows any team and who is in it. Whoever has none can join.</summary>
public sealed class AboutTeamController : OneScreen<AboutTeamController>
{
    private readonly TeamCard _card = new();
    private readonly MemberList _members = new(TeamColumn.Beside);
    /// <summary>
    /// Starts as an empty team, so that a kick heard before SetData finds an id to read and no
    /// null.
    /// </summary>
    private TeamData teamData = new();

    public Label nameTeam = null!;
    public PushButton btnJoin = null!;

    [Template("Prefabs/UI/Social/AboutTeam")]
    internal static SceneObject Template()
    {
        var popup = new AboutTeamController();
        return new PopupScreen(popup, new Box("Paper", (1650, 850), at: (0, -46))
        {
            new TapArea(),
            new Frame("ui/card", (150, 156)),
            new TeamColumn(TeamColumn.OnPage)
            {
                popup._card,
                new PushButton("Social/Join", size: (284, 86), at: (0, 24), anchor: Anchor.Bottom) { Name = "JoinThisTeam", Tapped = popup.JoinTeam }.Into(out popup.btnJoin),
            },
            popup._members,
            new Ribbon("", 700, at: (0, 56), anchor: Anchor.Top) { new TapArea() }.Into(out popup.nameTeam),
            new RoundButton("ui/close-white", ButtonColour.Coral, (20, 41), Anchor.TopRight).Into(out popup.btnClose),
        }.FillsWindow());
    }

    [Sample("Prefabs/UI/Social/AboutTeam")]
    internal static void Sample(AboutTeamController popup) => popup.SetData(TeamSamples.Teams[1], TeamSamples.Members);

    public void SetData(TeamData team, List<MemberData> members)
    {
        teamData = team;
        nameTeam.Text = team.name;
        _card.Show(team);
        _members.Show(team, members);
        // A TeamID of 0 means that the player is in no team. With TeamID 7 the button is hidden on
        // the page of each team, his own too. This is judged only here, so it holds until the next
        // SetData.
        btnJoin.Active = SocialManager.CanShowButton() && DataManager.Instance.m_DataSocial.TeamID == 0;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // OnDisable takes the same method off again; otherwise a closed popup would go on asking
        // for its team.
        EventDispatcher.instance.AddListener(EventName.KickMember, EventKickTeam);
    }

    protected override void OnDisable()
    {
        EventDispatcher.instance.RemoveListener(EventName.KickMember, EventKickTeam);
        base.OnDisable();
    }

    /// <summary>
    /// Looks at neither signal nor member: a kick in whatever team makes it ask for the one on
    /// show.
    /// </summary>
    private void EventKickTeam(EventName signal, object? member) => this.AskForTeam(teamData.id, SetData);

    /// <summary>
    /// Does not call itself: the id and the callback lead to another JoinTeam, which is handed the
    /// closing of this popup.
    /// </summary>
    private void JoinTeam() => this.JoinTeam(teamData.id, () => OnHide(false));
}
