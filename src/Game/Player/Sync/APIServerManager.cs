namespace Lumaren.Game;

/// <summary>
/// The player's line to the server: logs in, and from then on brings every change there. Without a server the game goes on, and
/// everything follows later.
/// </summary>
public sealed partial class APIServerManager : SingletonPersistent<APIServerManager>
{
    private Routine? _login;
    private Routine? _loginRetry;
    private int loginRetryTimes;
    private bool isCallCheckEvent;

    /// <summary>The server has answered a login since the game began.</summary>
    public bool isLogin { get; private set; }

    /// <summary>What is here may be exchanged only on the map: a level that was begun before would count for somebody else.</summary>
    private static bool CanOpenAnew =>
        GameUtils.InSceneMap() && !UIController.Instance.isLoadingScene && !LoadingScreen.Instance.Exists();

    public void DoLogin() => WhenQuiet(LogIn);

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
        Analytics.CustomEventTracking("StartLoginServer");
        _login = DataLoginUtils.SyncLoginType == 1
            ? this.Ask<APILoginResult>(new APILoginByFacebook(), AfterCloudLogin, DoRetryLogin)
            : this.Ask<APILoginResult>(new APILoginByDevice(), AfterDeviceLogin, DoRetryLogin);
    }

    /// <summary>Asks the server; the answer comes to the game, whatever screen has asked.</summary>
    public void SendPostAPI(APIBase api, Action<APIResultBase>? success = null, Action<long, string>? failure = null) =>
        APIExtensions.SendPostAPI(this, api, success, failure);

    protected override void OnStart()
    {
        SyncMemory.ArriveAtServer();
        DoLogin();
    }

    private void AfterDeviceLogin(APILoginResult reply)
    {
        if (reply.IsSucessRequest())
        {
            Analytics.CustomEventTracking("EndLoginServer");
            Analytics.CustomEventTracking("start_version", ("start_version", reply.start_version));
            loginRetryTimes = 0;
            DataLoginUtils.SyncLoginType = 0;
            TakeName(reply.fullName);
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
            ChooseName(reply);
            LoginFBController.Instance?.AfterLogin(isFirst: reply.firstLoginCloud == 1);
            Welcome(reply, isChoice: reply.showChoicePopup == 1);
            EventManager.RaiseAfterLoginEvent(true, true);
        }
        else if (reply.needSignIn == 1)
        {
            // A new password, or a server that has lost its memory. The device finds its own way in, and the player is asked again.
            DataManager.Instance.m_DataSocial.fbToken = "";
            DataLoginUtils.SyncLoginType = 0;
            DoLogin();
            WhenOnMap(LoginByFacebook);
        }
        else
        {
            DoRetryLogin();
        }
    }

    private static void TakeName(string name)
    {
        if (name.Length > 0)
        {
            DataLoginUtils.SyncFullName = name;
            DataSyncUtils.ByItself(() => DataManager.GetDataModel().common.SetString("player_name", name));
        }
    }

    /// <summary>Whoever has not chosen a name yet gets one that others can tell apart.</summary>
    private static void ChooseName(APILoginResult reply)
    {
        TakeName(reply.fullName.Length > 0 ? reply.fullName : "Guest" + Words.Digits(reply.userId));
        if (reply.fullName.Length == 0)
        {
            GameUtils.SendProfile();
        }
    }

    /// <summary>The server knows the player. Now it is clear whose progress counts.</summary>
    private void Welcome(APILoginResult reply, bool isChoice)
    {
        TimeUtils.SyncServerTime(reply.serverTime);
        _start = StartOfGame;
        if (reply.testbutton is { } isTester)
        {
            CheatQA.SetTester(isTester);
        }
        isLogin = true;
        DataLoginUtils.SyncUserId = SyncMemory.Now.userId = reply.userId;
        CheckEvent();
        if (reply.needPull != 1 && !isChoice)
        {
            var now = SyncMemory.Now;
            now.revision = reply.revision;
            now.BeginRun();
            DataLoginUtils.SyncAllDatas = 1;
            DoSyncAfterSeconds();
        }
        else if (!CanOpenAnew || reply.needPull == 1 && SyncMemory.Now.hasPlayed)
        {
            // By then the player may have done more, so the server is asked anew.
            StopSyncAfterSeconds();
            WhenOnMap(DoLogin);
        }
        else
        {
            SyncMemory.Now.BeginRun();
            DoChooseData(reply.allDatas, reply.dataResponse, reply.revision, mayStay: isChoice);
        }
    }

    /// <summary>Tries again after a while, longer each time.</summary>
    private void DoRetryLogin()
    {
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
        }
    }

    private void WhenOnMap(Action then) => Run(When(static () => CanOpenAnew, then));

    /// <summary>A login says who plays and which copy is the newest, so no push may be on its way, and no other login.</summary>
    private void WhenQuiet(Action then) =>
        Run(When(() => _push is null or { HasEnded: true } && _login is null or { HasEnded: true }, then));

    private static IEnumerator<Wait> When(Func<bool> isTime, Action then)
    {
        yield return Wait.Until(isTime);
        then();
    }
}
