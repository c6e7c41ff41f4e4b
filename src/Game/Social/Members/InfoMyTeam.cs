namespace Lumaren.Game;

/// <summary>The player's team with what he can do about it: change it, if he leads it, and leave it.</summary>
public sealed class InfoMyTeam : OneScreen<InfoMyTeam>
{
    private readonly TeamCard _card = new(at: (0, 16));
    private TeamData teamData = new();

    public Label nameTeam = null!;
    public PushButton btnEdit = null!;

    [Template("Prefabs/UI/Social/infoMyteam")]
    internal static SceneObject Template()
    {
        var popup = new InfoMyTeam();
        var card = new Card("", (620, 860))
        {
            popup._card,
            new Box("Buttons", (560, 84), at: (0, 34), anchor: Anchor.Bottom)
            {
                new Row(20) { Align = Anchor.Centre },
                new PushButton("Social/Edit_short", ButtonColour.Blue, size: (260, 84)) { Name = "EditTeam", Tapped = UIController.Instance.InitUIEditTeam }.Into(out popup.btnEdit),
                new PushButton("Social/Leave", ButtonColour.Coral, size: (260, 84)) { Name = "LeaveTeam", Tapped = popup.ShowWarningLeave },
            },
        };
        popup.nameTeam = card.Title!;
        return new PopupScreen(popup, card);
    }

    [Sample("Prefabs/UI/Social/infoMyteam")]
    internal static void Sample(InfoMyTeam popup)
    {
        popup.SetUITeam(TeamSamples.Teams[0]);
        popup.btnEdit.Active = true;
    }

    public void SetUITeam(TeamData team)
    {
        teamData = team;
        nameTeam.Text = team.name;
        _card.Show(team);
        btnEdit.Active = team.owner_id == DataLoginUtils.SyncUserId;
    }

    /// <summary>A leader has to hand the team over first, unless he is alone. Somebody may have joined since this page opened.</summary>
    private void ShowWarningLeave() => this.AskForTeam(teamData.id, static (team, _) =>
    {
        var (text, type) = team.owner_id != DataLoginUtils.SyncUserId ? ("Social/LeaveTeam2", TypeNotice.LeaveTeam)
            : team.member == 1 ? ("Social/Leave_Notice", TypeNotice.LeaveTeam)
            : ("Social/LeaveTeam1", TypeNotice.None);
        UIController.Instance.InitNoticeSocial(text, type);
    });
}
