namespace Lumaren.Game;

/// <summary>The team's chat. What is said there comes from the server, the player's own lines too.</summary>
public sealed partial class ChatController : Component
{
    private const int ChatLesson = 26;

    /// <summary>The chat that lies open.</summary>
    public static ChatController? instance { get; private set; }

    /// <summary>After so many seconds, lines say anew how old they are.</summary>
    private const double Ageing = 30;

    /// <summary>Nobody reads farther back, and with each line that comes all others are looked at.</summary>
    private const int MostLines = 400;

    private List<MessageData> messageDatas = [];
    private double _shownAt;
    private int _shownLines;

    /// <summary>The server has told what was said. Before that nobody knows whether it was nothing.</summary>
    private bool _isTold;

    /// <summary>What the player reads here, the newest line last. Who wants to come in is for the leader, whoever that is now.</summary>
    public List<MessageData> Lines => messageDatas.FindAll(static line => line.Type != MESSAGE_TYPE.REQUEST_JOIN || IsLeader);

    private static bool IsLeader => SocialDataManager.GetMyTeamData()?.owner_id == DataLoginUtils.SyncUserId;

    /// <summary>A new chat begins empty, until its lines come.</summary>
    public void ResetData()
    {
        (messageDatas, _isTold) = ([], false);
        InitOrReloadScrollView(resetPos: false);
    }

    public void InitOrReloadScrollView(bool resetPos)
    {
        var lines = Lines;
        scrollMsg.Show(lines);
        _shownLines = lines.Count;
        _nothing.Active = _isTold && lines.Count == 0;
        _shownAt = Clock.RealTime;
        if (resetPos)
        {
            scrollMsg.GoToEnd();
        }
    }

    /// <summary>Lines are gone.</summary>
    public void OnTeamHasRemoveEvent(List<int> ids)
    {
        foreach (var id in ids)
        {
            if (messageDatas.FindIndex(line => line.request_id == id) is >= 0 and var place)
            {
                messageDatas.RemoveAt(place);
            }
        }
        MoveLines(resetPos: false);
    }

    internal void OnGetCurrentMsgEvent(List<MessageData> lines)
    {
        (messageDatas, _isTold) = ([.. lines], true);
        MoveLines(resetPos: true);
        NoteWhatIsSaid(lines);
        NoteWhatIsRead();
    }

    protected override void OnCreate()
    {
        EventManager.onGetChatCurrentMsgEvent += OnGetCurrentMsgEvent;
        EventManager.onNewMsgRecieveEvent += OnNewMsgRecieveEvent;
        EventManager.onTeamHasRemoveEvent += OnTeamHasRemoveEvent;
        EventManager.onAcceptItemResultEvent += OnAcceptItemResult;
        EventManager.onGetRequestTimeEvent += OnGetRequestTimeEvent;
        EventManager.onTeamLeave += ResetData;
    }

    protected override void OnEnable()
    {
        instance = this;
        _lives.MarkUnread();
        _coins.MarkUnread();
        GameSocketManager.EmitTeamGetCurrentMsg();
        GameSocketManager.EmitGetUserRequestTime();
        inputChat.Hint = I18nExtension.GetTextI18n("Social/Write");
        // The lesson that has led here ends first.
        this.InvokeSafe(static () => TutorialManage.Instance?.TeachScreen(ChatLesson, SocialManager.Instance!.Object), 0.2f);
        this.InvokeRepeatingSafe(Tick, Wait.RealSeconds(0), Wait.RealSeconds(0.9f));
    }

    protected override void OnDisable() => instance = instance == this ? null : instance;

    protected override void OnDestroy()
    {
        EventManager.onGetChatCurrentMsgEvent -= OnGetCurrentMsgEvent;
        EventManager.onNewMsgRecieveEvent -= OnNewMsgRecieveEvent;
        EventManager.onTeamHasRemoveEvent -= OnTeamHasRemoveEvent;
        EventManager.onAcceptItemResultEvent -= OnAcceptItemResult;
        EventManager.onGetRequestTimeEvent -= OnGetRequestTimeEvent;
        EventManager.onTeamLeave -= ResetData;
    }

    private void Tick()
    {
        NeedBlockChatCheck();
        CheckBtnAskHeart();
        CheckBtnAskBoost();
        if (_shownLines != Lines.Count)
        {
            // The team has another leader.
            MoveLines(resetPos: false);
        }
        else if (Clock.RealTime - _shownAt > Ageing)
        {
            InitOrReloadScrollView(resetPos: false);
        }
    }

    /// <summary>Lines have come or gone, and the others make room. Whoever clicks just then means what was there before.</summary>
    private void MoveLines(bool resetPos)
    {
        SocialManager.Instance?.MarkUnread();
        InitOrReloadScrollView(resetPos);
    }

    private void OnNewMsgRecieveEvent(MessageData line)
    {
        if (line.Type == MESSAGE_TYPE.REQUEST_JOIN && !IsLeader)
        {
            // That may be a question of a moment.
            Add(line);
            return;
        }
        var wasAtEnd = scrollMsg.IsAtEnd;
        var known = line.Type is MESSAGE_TYPE.HEART or MESSAGE_TYPE.BOOST or MESSAGE_TYPE.NEW_RESTAURANT
            ? messageDatas.FindIndex(each => each.request_id == line.request_id) : -1;
        if (known >= 0)
        {
            messageDatas[known] = line;
            InitOrReloadScrollView(resetPos: false);
            return;
        }
        Add(line);
        MoveLines(resetPos: line.IsMine && !wasAtEnd);
        if (wasAtEnd)
        {
            scrollMsg.GlideToEnd();
        }
        scrollMsg.Find(line.request_id)?.PlayAnimation();
        NoteWhatIsSaid([line]);
        btnNewMsg.Active = !wasAtEnd && !line.IsMine;
        NoteWhatIsRead();
    }

    private void Add(MessageData line)
    {
        messageDatas.Add(line);
        if (messageDatas.Count > MostLines)
        {
            messageDatas.RemoveAt(0);
        }
    }

    /// <summary>The player's help has arrived, and brings something.</summary>
    private void OnAcceptItemResult(MessageData line)
    {
        if (line is { msg_error: not 1, Type: MESSAGE_TYPE.HEART } && scrollMsg.Find(line.request_id) is { } item)
        {
            new Gain("ui/coin", "+" + Words.Digits(GameConfigManager.Instance.tableSocial.rewardHelpHeart), isOnPaper: true)
                .PassBy(_air, _air.ToLocal(item.Position) - _air.Area.Centre, new(0, 70));
        }
    }

    private void OnClickBtnNewMsg()
    {
        scrollMsg.GoToEnd();
        NoteWhatIsRead();
    }

    /// <summary>Whoever sees the newest line has read it, and the map has nothing to tell.</summary>
    private void NoteWhatIsRead()
    {
        if (IsOn && scrollMsg.IsAtEnd)
        {
            btnNewMsg.Active = false;
            SocialDataManager.SetLastSeenMsgOfFriend();
        }
        MapButtonController.Instance?.CheckShowSocialNoti(SocialDataManager.HasUnread);
    }

    protected override void OnLateFrame()
    {
        if (btnNewMsg.Active && scrollMsg.IsAtEnd)
        {
            NoteWhatIsRead();
        }
    }
}
