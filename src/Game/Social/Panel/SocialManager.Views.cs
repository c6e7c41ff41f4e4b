/*
 * Gives the gallery eight views of the team screen, all built by the same Template. What sets them
 * apart is the sample with the same path, which prepares data and opens a page. ShowSample does
 * the common part: it sets the global team state, chooses the tabs from it and shows the page
 * directly. This goes round Open, so the team page does not ask the server through ShowMyTeam.
 */
namespace Lumaren.Game;

// Each page of the team screen for the gallery, as it looks for whoever may see it.
public sealed partial class SocialManager
{
    [Template("Gallery/Teams/Create")]
    internal static SceneObject CreateView() => Template();

    [Template("Gallery/Teams/Join")]
    internal static SceneObject JoinView() => Template();

    [Template("Gallery/Teams/MyTeam")]
    internal static SceneObject TeamView() => Template();

    [Template("Gallery/Teams/TopTeams")]
    internal static SceneObject TopTeamsView() => Template();

    [Template("Gallery/Teams/OwnPlace")]
    internal static SceneObject OwnPlaceView() => Template();

    [Template("Gallery/Teams/TopPlayers")]
    internal static SceneObject TopPlayersView() => Template();

    [Template("Gallery/Teams/Chat")]
    internal static SceneObject ChatView() => Template();

    [Template("Gallery/Teams/Wait")]
    internal static SceneObject WaitView() => Template();

    [Sample("Gallery/Teams/Chat")]
    internal static void SampleChat(SocialManager popup)
    {
        // This is static state and outlives the sample: the id stays 3 until something else sets
        // it.
        DataLoginUtils.SyncUserId = 3;
        popup.ShowSample(SocialPage.Chat, TeamSamples.Teams[0]);
        popup._chatController.ShowSample();
    }

    [Sample("Gallery/Teams/Wait")]
    internal static void SampleWait(SocialManager popup)
    {
        // Builds on the chat sample, so the waiting state is laid over a page that is already
        // open.
        SampleChat(popup);
        popup._chatController.ShowSampleWait();
    }

    [Sample("Gallery/Teams/Create")]
    internal static void SampleCreate(SocialManager popup) => popup.ShowSample(SocialPage.Create, null);

    [Sample("Gallery/Teams/Join")]
    internal static void SampleJoin(SocialManager popup)
    {
        // The teams go in before the page is switched on. OnEnable asks the server when it holds
        // none, and its reply or error would replace the samples.
        popup._joinTeam.Show(TeamSamples.Teams);
        popup.ShowSample(SocialPage.Join, null);
    }

    [Sample("Gallery/Teams/MyTeam")]
    internal static void SampleTeam(SocialManager popup)
    {
        DataLoginUtils.SyncUserId = 3;
        popup.ShowSample(SocialPage.Team, TeamSamples.Teams[0]);
        popup.aboutMyTeam.ShowSample(member: 7);
    }

    [Sample("Gallery/Teams/TopTeams")]
    internal static void SampleTopTeams(SocialManager popup)
    {
        popup.ratingsController.FillWithSamples();
        popup.ShowSample(SocialPage.Rank, null);
    }

    [Sample("Gallery/Teams/OwnPlace")]
    internal static void SampleOwnPlace(SocialManager popup)
    {
        popup.ratingsController.FillWithSamples();
        // Index 57 is the fifty-eighth team, in line with the rank of 58 given to the player's own
        // team below.
        popup.ShowSample(SocialPage.Rank, TeamSamples.Teams[57]);
        popup.ratingsController.ShowMyTeam(new() { name = "Schneeglocke", avatar_id = 20, member = 42, score = 9302, rank = 58, id = 58 });
    }

    [Sample("Gallery/Teams/TopPlayers")]
    internal static void SampleTopPlayers(SocialManager popup)
    {
        // Starts from the open rankings page and then changes over to the players, as a tap on
        // that button would.
        SampleTopTeams(popup);
        popup.ratingsController.ClickButtonTopCountryPlayers();
    }

    /// <summary>
    /// The page must belong to the set that fits the team: Create, Join or Rank without one, Team,
    /// Rank or Chat with one. Otherwise IndexOf yields -1 and no tab matches the page.
    /// </summary>
    private void ShowSample(SocialPage page, TeamData? team)
    {
        GameSetting.LevelUnlock_Social = 1;
        SocialDataManager.Instance.m_teamData = team;
        SocialDataManager.Remember(team);
        // Follows the changes above because it takes its snapshot from them. With an older
        // snapshot, OnFrame would notice the difference and CheckJoinTeam would turn to another
        // page.
        SetOutPages();
        // Passes true so that the chat page shows the chat itself, whatever StateChat says.
        Show(page, hasChat: true);
    }
}
