namespace Lumaren.Game;

/// <summary>Another player: who he is, how far he has come, and what he has achieved.</summary>
public sealed partial class MemberAbout : OneScreen<MemberAbout>
{
    public MemberData memberData { get; private set; } = new();

    /// <param name="team">His team; nothing on boards.</param>
    public void SetUI(TeamData? team, MemberData member)
    {
        memberData = member;
        txtName.Text = member.name;
        txtTeam.Value.Text = team?.name ?? "";
        txtTeam.Active = team is not null;
        txtPoint.Value.Text = txtTeamPoint.Value.Text = Words.Number(member.TotalPoint);
        // All that villagers have won counts as levels on the boards. There are not so many.
        var beyond = member.id < 0 ? Math.Max(0, member.TotalLevelNormal - GameSetting.AllLevels) : 0;
        txtMainLevelPoint.Value.Text = Words.Number(member.TotalLevelNormal - beyond);
        txtEnlessPoint.Value.Text = Words.Number(member.TotalLevelEndLess + beyond);
        avt.Show(member.id, member.avatar_id, member.avatar_frame, team?.owner_id == member.id, member.avatar_url);
        _tabs.Show(0);
        Open(0);
    }

    private void Open(int page)
    {
        objProfile.Active = page == 0;
        objAchie.Active = page == 1;
        if (page == 1)
        {
            GetDataAchie();
        }
    }

    private void GetDataAchie() => this.AskAndWait<APIGetAchievementDataResult>(
        new Question("team_get_achievement_by_user", ("user_id", memberData.id)) { Name = "APIGetAchievementData" }, reply => List(reply.AchievementData.Values));

    /// <summary>Shows each achievement once, however often somebody's save has it. Some hold what no game has written.</summary>
    private void List(IEnumerable<ModelAchievementData?> reached)
    {
        UIUtils.Destroy(objAchie.Items);
        foreach (var each in reached.OfType<ModelAchievementData>().DistinctBy(static each => each.ID))
        {
            if (each.Level >= 1 && GameConfigManager.Instance.tableAchievement.Find(each.ID) is { } row)
            {
                objAchie.Items.Add(new ItemAchieSocial(row, each.Level));
            }
        }
    }
}
