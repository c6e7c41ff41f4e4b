namespace Lumaren.Game;

/// <summary>
/// Knows the player's team. It asks the server whenever something may have changed there: after a login, after the choice between
/// two copies, and when the team's line tells of newcomers, farewells and changes.
/// </summary>
public sealed partial class SocialDataManager : SingletonPersistent<SocialDataManager>
{
    private const string None = "";

    private int _asked;
    private int _known;

    /// <summary>What forms have heard already; the screens' own requests write it without telling anybody.</summary>
    public TeamData? m_teamData;

    public List<MemberData>? memberDatas;

    /// <summary>The team before the last change.</summary>
    public TeamData? prevTeamData { get; private set; }

    /// <summary>The server has told once which team it is.</summary>
    public bool fetchDataSucess { get; private set; }

    public TeamData? teamData
    {
        get => m_teamData;
        set
        {
            prevTeamData = m_teamData;
            m_teamData = value;
            if (IsJoinTeam() != prevTeamData is { IsMine: true })
            {
                Log.Info(IsJoinTeam() ? $"The player is in team {value!.id}." : "The player has left the team.");
            }
            if (value is { IsMine: true } && value.id != prevTeamData?.id)
            {
                AppAnalytics.SetUserProperties("TEAM_ID", Words.Digits(value.id));
            }
        }
    }

    public static TeamData? GetMyTeamData() => IsInstanced ? Instance.teamData : null;

    public bool IsJoinTeam() => teamData is { IsMine: true };

    public void ResetData() => teamData = new();

    /// <summary>
    /// Answers may overtake each other on the way. Whoever asks about the team learns here whether his answer is still news.
    /// </summary>
    /// <returns>False if somebody who has asked later knows already.</returns>
    public Func<bool> BeginAsking()
    {
        var number = ++_asked;
        return () => number >= _known && (_known = number) == number;
    }

    /// <summary>Something new has begun, of which answers to earlier questions know nothing: they count no more.</summary>
    public void ForgetQuestions() => BeginAsking()();

    /// <summary>Asks which team the player is in.</summary>
    /// <param name="callBack">Called when the server has answered.</param>
    /// <param name="raiseEvent">Whether the team's line shall follow.</param>
    /// <param name="warn">Called when there is no answer.</param>
    public void LoadTeamDatas(Action? callBack, bool raiseEvent, Action? warn = null)
    {
        var isNews = BeginAsking();
        this.Ask<APITeamMeResult>(
            new Question("team_me"),
            reply =>
            {
                if (isNews())
                {
                    Take(reply, raiseEvent);
                }
                callBack?.Invoke();
            },
            warn);
    }

    private void Take(APITeamMeResult reply, bool raiseEvent)
    {
        if (reply.IsSucessRequest() && reply.teamDatas is { } team)
        {
            teamData = team;
            memberDatas = reply.memberDatas;
        }
        else
        {
            teamData = new();
            memberDatas = [];
        }
        var isMember = IsJoinTeam();
        if (raiseEvent)
        {
            EventManager.RaiseTeamDataEvent(isMember ? prevTeamData : null, isMember ? teamData : null);
        }
        else if (isMember && teamData!.owner_id == DataLoginUtils.SyncUserId && prevTeamData?.owner_id != teamData.owner_id)
        {
            // Until now the player was not told who wants to come in.
            GameSocketManager.EmitTeamGetCurrentMsg();
        }
        if (reply.IsSucessRequest())
        {
            if (!isMember)
            {
                NoteFarewell();
            }
            // What he has owed since his click lies in newer copies as well, and is settled there, too.
            SyncMemory.Give(() => FoundingFee.Settle(isFounded: isMember && teamData!.owner_id == DataLoginUtils.SyncUserId));
        }
        Remember(isMember ? teamData : null);
        fetchDataSucess = true;
    }

    /// <summary>The player's own save knows the team too, so that the panel opens in its shape before the server has answered.</summary>
    /// <param name="team">Nothing for a player without a team.</param>
    public static void Remember(TeamData? team) => DataSyncUtils.ByItself(() =>
    {
        var kept = DataManager.Instance.m_DataSocial;
        var (id, logo, name) = team is null ? (0, 0, None) : (team.id, team.avatar_id, team.name);
        if ((kept.TeamID, kept.LogoTeamID, kept.teamName) != (id, logo, name))
        {
            (kept.TeamID, kept.LogoTeamID, kept.teamName) = (id, logo, name);
        }
    });

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Instance != this)
        {
            return;
        }
        EventManager.onAfterLoginEvent += AfterLogin;
        EventManager.onAfterChooseDataEvent += Reload;
        EventManager.onAcceptOrRejectEvent += AfterAnswer;
        EventManager.onTeamEditEvent += AfterEdit;
        EventManager.onNewMsgRecieveEvent += OnNewMsgRecievedEvent;
        EventManager.onGetChatCurrentMsgEvent += OnCurrentMessages;
        EventManager.onTeamHasRemoveEvent += OnRemoved;
        EventManager.onUserChangeProfile += ReloadMyProfileData;
        EventManager.onLogoutEvent += Forget;
        EventDispatcher.instance.AddListener(EventName.ChangeLanguage, AskAnew);
    }

    protected override void OnDestroy()
    {
        EventManager.onAfterLoginEvent -= AfterLogin;
        EventManager.onAfterChooseDataEvent -= Reload;
        EventManager.onAcceptOrRejectEvent -= AfterAnswer;
        EventManager.onTeamEditEvent -= AfterEdit;
        EventManager.onNewMsgRecieveEvent -= OnNewMsgRecievedEvent;
        EventManager.onGetChatCurrentMsgEvent -= OnCurrentMessages;
        EventManager.onTeamHasRemoveEvent -= OnRemoved;
        EventManager.onUserChangeProfile -= ReloadMyProfileData;
        EventManager.onLogoutEvent -= Forget;
        EventDispatcher.instance.RemoveListener(EventName.ChangeLanguage, AskAnew);
    }

    private void AfterLogin(bool result, bool toCloud)
    {
        if (result)
        {
            Reload();
            ReloadMyProfileData();
        }
    }

    private void Reload() => LoadTeamDatas(null, raiseEvent: true);

    private void AfterAnswer(bool isIn) => Reload();

    /// <summary>Letters and villagers' names come in the language in which they were asked for.</summary>
    private void AskAnew(EventName signal, object? data)
    {
        LoadTeamDatas(null, raiseEvent: false);
        MapController.Instance?.GetListMail();
    }

    /// <summary>Whoever has changed it himself knows it.</summary>
    private void AfterEdit()
    {
        if (teamData?.owner_id != DataLoginUtils.SyncUserId)
        {
            LoadTeamDatas(null, raiseEvent: false);
        }
    }
}
