namespace Lumaren.Game;

/// <summary>Lets the leader change what his team is called, what it says of itself, and whom it lets in.</summary>
public sealed class EditController : PopWindowsBase
{
    private readonly TeamForm _form = new(at: (0, -28));
    private TeamArea _area = TeamArea.Asia;

    [Template("Prefabs/UI/Social/UIEditTeam")]
    internal static SceneObject Template()
    {
        var popup = new EditController();
        return new PopupScreen(popup, new Card("Social/Edit", (1650, 880), at: (0, -20))
        {
            popup._form,
            new PushButton("Social/Save", size: (400, 106), at: (238, -352)) { Name = "SaveTeam", Tapped = popup.OnSaveTeam },
        }.IsSmallerInNarrowWindow(0.91f));
    }

    [Sample("Prefabs/UI/Social/UIEditTeam")]
    internal static void Sample(EditController popup) => popup._form.Show(TeamSamples.Teams[0]);

    /// <summary>Where the team is at home. The form does not ask for it yet.</summary>
    public void SetArea(TeamArea area) => _area = area;

    protected override void UpdateUI() => _form.Show(SocialDataManager.GetMyTeamData());

    private void OnSaveTeam()
    {
        if (!_form.HasName() || _form.Level < 1 || SocialDataManager.GetMyTeamData() is not { } team)
        {
            return;
        }
        this.AskAndWait<APIResultBase>(_form.Ask("team_edit", "APITeamEdit", ("team_id", team.id), ("idArea", (int)_area)), _ => Take(team), reply => APICreateTeamResult.Tell(reply, _form.TeamName));
    }

    private void Take(TeamData team)
    {
        (team.name, team.avatar_id, team.description) = (_form.TeamName.Text, _form.Logo, _form.Description.Text);
        (team.require_star, team.idArea, team.type) = (_form.Level, (int)_area, _form.IsOpen ? 0 : 1);
        Show(team);
        // Others may read it with some letters less, and so does the leader.
        SocialDataManager.Instance.LoadTeamDatas(ShowAsOthersDo, raiseEvent: false);
        OnHide(true);
    }

    private static void ShowAsOthersDo()
    {
        if (SocialDataManager.Instance is { teamData: { IsMine: true } team })
        {
            Show(team);
        }
    }

    private static void Show(TeamData team)
    {
        SocialDataManager.Remember(team);
        SocialManager.Instance?.ShowAvatarTeam();
        SocialManager.Instance?.aboutMyTeam.SetUITeam(team);
        InfoMyTeam.Instance?.SetUITeam(team);
    }
}
