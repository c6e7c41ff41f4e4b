/*
 * Draws one team as a row for the lists of the search popup and the join page. The constructor
 * lays out the fixed parts once, and ShowInfoTeam fills them and can be called again with another
 * team. The team last shown is kept in teamData, from which both buttons take the id when they are
 * tapped.
 */
namespace Lumaren.Game;

/// <summary>A team in a list: its place, sign, name, size and points, and the way in. The row of the player's own team is golden.</summary>
public sealed class SocialItemTeam : Box
{
    private readonly Frame _paper = new("boards/row", (100, 84));
    private readonly PlaceMark _place = new((18, 0), Anchor.Left);
    private readonly Icon TeamLogo = new("team-signs/sign-1", 84, at: (116, 0), anchor: Anchor.Left);
    private readonly Label txtNameTeam;
    private readonly Label txtMember;
    private readonly Label txtPoint;
    private readonly PushButton btnJoin;

    /// <summary>
    /// The height comes from the list's own Pitch, so row and spacing stay equal when that constant
    /// changes.
    /// </summary>
    public SocialItemTeam() : base("Team", (0, TeamList<SocialItemTeam>.Pitch), anchor: Anchor.AcrossTop)
    {
        Add(new Box("Paper", (-8, -10), anchor: Anchor.Fill) { _paper });
        Add(_place);
        Add(TeamLogo);
        Add(Text(Lettering.Heading, (286, 70), 220, Anchor.Left, out txtNameTeam));
        Add(new Icon("ui/team", 54, at: (512, 0), anchor: Anchor.Left));
        Add(Text(Lettering.Number, (96, 60), 570, Anchor.Left, out txtMember));
        Add(new Icon("ui/star", 50, at: (670, 0), anchor: Anchor.Left));
        Add(Text(Lettering.Number, (100, 60), 726, Anchor.Left, out txtPoint));
        btnJoin = new PushButton("Social/Join", size: (168, 80), at: (-106, 0), anchor: Anchor.Right) { Name = "JoinTeam", Tapped = JoinTeam };
        Add(btnJoin);
        var details = new RoundButton("ui/info", at: (-20, 0), anchor: Anchor.Right) { Name = "TeamDetails", Tapped = ShowTeamDetails };
        Add(details);
        this.PartOf(details.Button);
    }

    /// <summary>
    /// Begins as a blank team, so that it is not null before the first ShowInfoTeam.
    /// </summary>
    public TeamData teamData { get; private set; } = new();

    /// <summary>
    /// Sets everything that depends on the team, including both states of paper and button, so
    /// nothing is left over from a team shown earlier in the same row.
    /// </summary>
    public void ShowInfoTeam(int rank, TeamData team)
    {
        teamData = team;
        var own = DataManager.Instance.m_DataSocial.TeamID;
        _paper.Picture = Pictures.Get(team.id == own ? "boards/row-own" : "boards/row");
        _place.Show(rank);
        TeamLogo.Image.Picture = TeamSign.Get(team.avatar_id);
        txtNameTeam.Text = team.name;
        txtMember.Text = TeamFacts.MembersOf(team);
        txtPoint.Text = Words.Number(team.score);
        // An id of 0 means that the player has no team. With own = 58, row 58 gets the golden
        // paper and no row offers to join; with own = 0 the button depends on the unlock level
        // alone.
        btnJoin.Active = GameUtils.CheckUnlockFeature(GameSetting.LevelUnlock_Social) && own == 0;
    }

    /// <summary>
    /// Returns the caption to be added to the row and hands out its label, which is the part that
    /// is written to later.
    /// </summary>
    internal static Caption Text(Lettering look, (float, float) size, float left, Anchor align, out Label label)
    {
        var text = new Caption("", look, size, at: (left, 0), anchor: Anchor.Left, align: align);
        label = text.Label;
        return text;
    }

    /// <summary>
    /// The row may also stand on the join page, where there need be no search popup; hence the null
    /// check before closing it.
    /// </summary>
    private void JoinTeam() => btnJoin.Button.JoinTeam(teamData.id, static () => FindTeamController.Instance?.OnHide(true));

    private void ShowTeamDetails() => btnJoin.Button.AskForTeam(teamData.id, UIController.Instance.InitAboutTeam);
}
