namespace Lumaren.Game;

/// <summary>All that has to do with teams: founding one and finding one, the player's own, its chat, and the boards.</summary>
public sealed partial class SocialManager : OneScreen<SocialManager>
{
    private static readonly SocialPage[] s_locked = [SocialPage.Create, SocialPage.Rank];
    private static readonly SocialPage[] s_alone = [SocialPage.Create, SocialPage.Join, SocialPage.Rank];
    private static readonly SocialPage[] s_member = [SocialPage.Team, SocialPage.Rank, SocialPage.Chat];

    private SocialPage[] _pages = [];
    private (bool IsOpen, int Team) _shown;

    /// <summary>The page that lies open.</summary>
    public SocialPage Page { get; private set; }

    protected override bool CoversMap => true;

    /// <summary>Whether teams are open for this player. Members keep theirs, also if others have to wait longer now.</summary>
    public static bool CanShowButton() => GameConfigManager.Instance.tableGameConfig.OpenSocial != 0 && Now.IsOpen;

    private static (bool IsOpen, int Team) Now
    {
        get
        {
            var team = DataManager.Instance.m_DataSocial.TeamID;
            return (team != 0 || GameUtils.CheckUnlockFeature(GameSetting.LevelUnlock_Social), team);
        }
    }

    /// <summary>Sets out the pages that fit the player, and opens the chat, or else the first one.</summary>
    public void CheckJoinTeam()
    {
        SetOutPages();
        if (_pages.Contains(SocialPage.Chat))
        {
            // Members come in on their chat also while its tab says that it takes a break.
            Show(SocialPage.Chat, hasChat: true);
        }
        else
        {
            Open(_pages[0]);
        }
    }

    /// <summary>The sign and the name of the player's team.</summary>
    public void ShowAvatarTeam()
    {
        var known = DataManager.Instance.m_DataSocial;
        imgAvatarTeam.Image.Picture = TeamSign.Get(known.LogoTeamID);
        txtTeamName.Text = known.teamName;
    }

    /// <summary>Opens a page.</summary>
    public void Open(SocialPage page)
    {
        Show(page, hasChat: GameConfigManager.Instance.tableSocial.StateChat == 1);
        if (page == SocialPage.Team)
        {
            ShowMyTeam();
        }
    }

    private void Show(SocialPage page, bool hasChat)
    {
        Page = page;
        var isLocked = page == SocialPage.Create && !_shown.IsOpen;
        tabs.Show(Array.IndexOf(_pages, page));
        _createTeam.Object.Active = page == SocialPage.Create && !isLocked;
        objLock.Active = isLocked;
        _joinTeam.Object.Active = page == SocialPage.Join;
        aboutMyTeam.Object.Active = page == SocialPage.Team;
        ratingsController.Object.Active = page == SocialPage.Rank;
        _chatController.Object.Active = page == SocialPage.Chat && hasChat;
        objChatComingSoon.Active = page == SocialPage.Chat && !hasChat;
        ShowTitle(page, isLocked);
    }

    private void SetOutPages()
    {
        _shown = Now;
        _pages = !_shown.IsOpen ? s_locked : _shown.Team != 0 ? s_member : s_alone;
        SetOutTabs(_pages);
    }

    protected override void UpdateUI() => CheckJoinTeam();

    /// <summary>Whoever is let in or removed meanwhile sees it at once.</summary>
    protected override void OnFrame()
    {
        if (_shown != Now)
        {
            InfoMyTeam.Instance?.OnHide(false);
            FindTeamController.Instance?.OnHide(false);
            CheckJoinTeam();
        }
    }

    /// <summary>What is known already is there at once, what is new a moment later.</summary>
    private void ShowMyTeam()
    {
        var known = SocialDataManager.Instance;
        aboutMyTeam.SetData(known.teamData ?? new(), known.memberDatas);
        var isNews = known.BeginAsking();
        this.AskForTeam(_shown.Team, (team, members) =>
        {
            if (!isNews())
            {
                return;
            }
            if (!team.IsMine)
            {
                // The player is no longer in it, and has not heard of that.
                known.LoadTeamDatas(null, raiseEvent: true);
                return;
            }
            (known.teamData, known.memberDatas) = (team, members);
            SocialDataManager.Remember(team);
            aboutMyTeam.SetData(team, members);
            ShowAvatarTeam();
        });
    }
}
