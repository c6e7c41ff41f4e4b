namespace Lumaren.Game;

/// <summary>
/// The player's line to the server: logs in, and from then on brings every change there. Without a server the game goes on, and
/// everything follows later.
/// </summary>
public sealed partial class APIServerManager : SingletonPersistent<APIServerManager>
{
    /// <summary>So long the server's calendar is believed.</summary>
    private static readonly TimeSpan s_untilNextLook = TimeSpan.FromMinutes(5);

    private Routine? _login;
    private Routine? _loginRetry;
    private Routine? _later;
    private int loginRetryTimes;
    private bool isCallCheckEvent;
    private DateTime _lookedAt;

    /// <summary>The server has answered a login since the game began.</summary>
    public bool isLogin { get; private set; }

    /// <summary>Whose progress counts is not clear yet, but may be in a moment.</summary>
    public bool isDeciding => _login is { HasEnded: false } || _later is { HasEnded: false };

    public void DoLogin() => _later = WhenQuiet(LogIn);

    /// <summary>The server is there again. Whoever has not come in yet need not wait for the next try.</summary>
    public void LoginAfterOutage()
    {
        if (!isLogin && _login is { HasEnded: true })
        {
            _loginRetry?.Stop();
            DoLogin();
        }
    }

    private void LogIn()
    {
        // Until it is clear who plays and whose progress counts, nothing goes there.
        StopSyncAfterSeconds();
        Analytics.CustomEventTracking("StartLoginServer");
        // Without a token, the server still knows the device.
        _login = DataLoginUtils.SyncLoginType == 1 && DataManager.Instance.m_DataSocial.fbToken.Length > 0
            ? this.Ask<APILoginResult>(new APILoginByFacebook(), AfterCloudLogin, DoRetryLogin)
            : this.Ask<APILoginResult>(new APILoginByDevice(), AfterDeviceLogin, DoRetryLogin);
    }

    /// <summary>Learns what has begun or ended meanwhile: a game may stay open for days. The open map calls this again and again.</summary>
    public void LookAtCalendar()
    {
        if (isLogin && (TimeUtils.StableServerTime - _lookedAt).Duration() >= s_untilNextLook)
        {
            AskCalendar();
        }
    }

    /// <summary>Asks the server; the answer comes to the game, whatever screen has asked.</summary>
    public void SendPostAPI(APIBase api, Action<APIResultBase>? success = null, Action<long, string>? failure = null) =>
        APIExtensions.SendPostAPI(this, api, success, failure);

    protected override void OnStart()
    {
        SyncMemory.ArriveAtServer();
        DoLogin();
    }

    /// <summary>While the computer slept, the player may have played on another one. He is not to press Play before that is here.</summary>
    protected override void OnFrame()
    {
        if (isLogin && HasSlept() && !isDeciding && _loginRetry is null or { HasEnded: true })
        {
            DoLogin();
        }
    }

    private void AfterDeviceLogin(APILoginResult reply)
    {
        if (reply.IsSucessRequest())
        {
            Analytics.CustomEventTracking("EndLoginServer");
            Analytics.CustomEventTracking("start_version", ("start_version", reply.start_version));
            loginRetryTimes = 0;
            DataLoginUtils.SyncLoginType = reply.loginType;
            Welcome(reply, isChoice: reply.showChoicePopup == 0);
            EventManager.RaiseAfterLoginEvent(true, false);
        }
        else if (reply.needCreateNewDeviceId == 1)
        {
            DataLoginUtils.CreateNewDeviceID();
            DoLogin();
        }
        else
        {
            DoRetryLogin();
        }
    }

    private void AfterCloudLogin(APILoginResult reply)
    {
        if (reply.IsSucessRequest())
        {
            loginRetryTimes = 0;
            DataLoginUtils.SyncLoginType = 1;
            LoginFBController.Instance?.AfterLogin();
            if (reply.avatar_url.Length > 0)
            {
                DataSyncUtils.ByItself(() => DataManager.Instance.m_DataSocial.fbAvatarUrl = reply.avatar_url);
            }
            if (reply.firstLoginCloud == 1)
            {
                WhenCanAsk(LoginFBController.GiveReward);
            }
            Welcome(reply, isChoice: reply.showChoicePopup == 1);
            EventManager.RaiseAfterLoginEvent(true, false);
        }
        else if (reply.showChoicePopup == 1)
        {
            MeetStranger(reply);
        }
        else if (reply.needSignIn == 1)
        {
            // A new password, or a server that has lost its memory. The device finds its own way in, and the player is asked again.
            DataManager.Instance.m_DataSocial.fbToken = "";
            DoLogin();
            WhenCanAsk(LoginByFacebook);
        }
        else if (reply.reloginAsNew == 1)
        {
            DataLoginUtils.SyncUserId = 0;
            DoLogin();
            EventManager.RaiseAfterLoginEvent(true, false);
        }
        else
        {
            DoRetryLogin();
        }
    }

    /// <summary>The server knows the player. Now it is clear whose progress counts.</summary>
    private void Welcome(APILoginResult reply, bool isChoice)
    {
        TimeUtils.SyncServerTime(reply.serverTime);
        LastDeed.CheckClock();
        _start = StartOfGame;
        if (reply.testbutton is { } isTester)
        {
            CheatQA.SetTester(isTester);
        }
        isLogin = true;
        // What one account has not heard yet is nothing to another one.
        DataLoginUtils.HasNewProfile &= DataLoginUtils.SyncUserId == 0 || DataLoginUtils.SyncUserId == reply.userId;
        DataLoginUtils.SyncUserId = reply.userId;
        NameByServer(reply.userName);
        var isOwn = reply.needPull != 1 && !isChoice;
        PlayerProfile.Take(reply, isOwn);
        if (reply.ref_code.Length > 0)
        {
            DataLoginUtils.ReferralCode = reply.ref_code;
        }
        CheckEvent();
        if (isOwn)
        {
            var now = SyncMemory.Now;
            now.revision = reply.revision;
            KeepContests();
            now.BeginRun();
            DataLoginUtils.SyncAllDatas = 1;
            DoSyncAfterSeconds();
        }
        else if (!CanAsk || reply.needPull == 1 && SyncMemory.Now.hasDeeds)
        {
            // By then the player may have done more, so the server is asked anew.
            _later = WhenCanAsk(DoLogin);
        }
        else
        {
            SyncMemory.Now.BeginRun();
            DoChooseData(reply.allDatas, reply.dataResponse, reply.revision, mayStay: isChoice);
        }
    }

    /// <summary>Tries again after a while, longer each time. Meanwhile goes on what the player was last told of.</summary>
    private void DoRetryLogin()
    {
        if (!isLogin && loginRetryTimes == 0)
        {
            if (SeasonPassManager.Event.IsNow)
            {
                SeasonPassManager.GoOn();
            }
            if (DataFashionWeek.Event.IsNow)
            {
                DataFashionWeek.GoOn();
            }
        }
        if (_loginRetry is null or { HasEnded: true })
        {
            _loginRetry = this.InvokeSafe(DoLogin, RetryTime(loginRetryTimes++));
        }
    }

    private static float RetryTime(int tries) => APIConstants.DEFAULT_TIME_RETRY[Math.Min(tries, APIConstants.DEFAULT_TIME_RETRY.Length - 1)];

    /// <summary>What follows the first login of a run.</summary>
    private void CheckEvent()
    {
        if (!isCallCheckEvent)
        {
            isCallCheckEvent = true;
            this.SendPostAPI<CountryResult>(new APICountry(), static country => country.Apply());
            AskCalendar();
        }
    }

    /// <summary>What runs now. The progress keeps it, so a copy that was restored may name what ran last month.</summary>
    private void AskCalendar()
    {
        _lookedAt = TimeUtils.StableServerTime;
        SeasonPassManager.GetDataSSP();
        DataFashionWeek.GetDataFashionWeek();
        EventWeekLyManager.GetDataEventWeekLy();
        EventRacingManager.GetData();
        EventEmergencyRushManager.GetData();
    }

    private Routine WhenCanAsk(Action then) => Run(When(static () => CanAsk, then));

    /// <summary>
    /// A login says who plays and which copy is the newest, so no push may be on its way, and no other login. Whoever wants to leave
    /// does that first.
    /// </summary>
    private Routine WhenQuiet(Action then) => Run(When(
        () => _push is null or { HasEnded: true } && _login is null or { HasEnded: true },
        () => (SyncMemory.Now.isLeaving ? Leave : then)()));

    private static IEnumerator<Wait> When(Func<bool> isTime, Action then)
    {
        yield return Wait.Until(isTime);
        then();
    }
}
