namespace Lumaren.Game;

// By a name the player finds the same progress on every device.
public sealed partial class APIServerManager
{
    /// <summary>Whoever leaves an account waits for two answers of the server, which take half a minute each at most.</summary>
    public const float LongestWait = 65;

    /// <summary>Who knows players by name.</summary>
    public static ISocialLogin? Social { get; set; }

    /// <summary>Levels won since the player was last invited to sign in.</summary>
    public static int CountLevelShowFaceBook
    {
        get => DataManager.GetDataModel().common.GetInt("CountLevelShowFaceBook", 0);
        set => DataManager.GetDataModel().common.SetInt("CountLevelShowFaceBook", value);
    }

    /// <summary>Lets the player sign in, and plays for that name from then on.</summary>
    public void LoginByFacebook() => Social?.SignIn(profile =>
    {
        if (profile is null)
        {
            return;
        }
        StopSyncAfterSeconds();
        // What the server says to the device alone no longer counts.
        _login?.Stop();
        EventManager.RaiseBeforeLoginEvent();
        var social = DataManager.Instance.m_DataSocial;
        DataSyncUtils.ByItself(() => (social.fbId, social.fbName, social.fbToken) = (profile.Id, profile.Name, profile.Token));
        DataLoginUtils.SyncFullName = profile.Name;
        LogInByName();
    });

    /// <summary>
    /// The player signs in by this name here. At home and at a friend's he may have two, and a copy of his progress may hold the other.
    /// </summary>
    private static void NameByServer(string name)
    {
        var social = DataManager.Instance.m_DataSocial;
        // Servers know it in small letters only.
        if (name.Length > 0 && social.fbName.Trim().ToLowerInvariant() != name.Trim().ToLowerInvariant())
        {
            DataSyncUtils.ByItself(() => social.fbName = name);
        }
    }

    /// <param name="choice">Whose progress the player wants there. The device takes it over with the answer, and not before.</param>
    private void LogInByName((string Revision, bool HasPlayed)? choice = null) => WhenQuiet(() => _login = this.Ask<APILoginResult>(
        new APILoginByFacebook(choice),
        reply =>
        {
            UIController.DestroyLoading();
            if (choice is var (revision, played) && reply.IsSucessRequest())
            {
                SyncMemory.Now.BuildOn(revision, played);
            }
            AfterCloudLogin(reply);
        },
        StayGuest));

    private void StayGuest()
    {
        UIController.DestroyLoading();
        // Perhaps only the answer was lost.
        DoLogin();
        if (UIController.Instance.IsOnMap)
        {
            UIController.Instance.ShowWarning(WARNING_TYPE.SERVER_ERROR);
        }
        // The player stays who he was, and has taken leave of his team: its line opens anew.
        EventManager.RaiseAfterLoginEvent(true, false);
    }

    /// <summary>What is here stays on the server by another name. So it has to be there, as far as somebody has played.</summary>
    private void GiveWay() => SendAPIPushData(DataSyncUtils.ToJson(), 0, isTaken =>
    {
        StopSyncAfterSeconds();
        if (isTaken)
        {
            // As if nobody had played here.
            LogInByName(("", false));
        }
        else
        {
            StayGuest();
        }
    });

    /// <summary>
    /// Whoever has played here has never had anything to do with the hospital of that name. Only an answer lets the player in; without
    /// one he stays who he is here, and both hospitals live.
    /// </summary>
    private void MeetStranger(APILoginResult reply)
    {
        LoginFBController.Instance?.OnHide(true);
        if (!CanAsk)
        {
            _later = WhenCanAsk(() => LogInByName());
            return;
        }
        var there = DataSyncUtils.GetServerStorageData(reply.allDatas, reply.dataResponse);
        // By this name he has just signed in.
        there.playerName = DataManager.Instance.m_DataSocial.fbName;
        Choose(
            there,
            keepServer: () => Go(GiveWay),
            keepLocal: () => Go(() => LogInByName((Revision.InPlaceOf(reply.revision), true))),
            unanswered: () =>
            {
                DataManager.Instance.m_DataSocial.fbToken = "";
                DoLogin();
            },
            canLeave: true,
            reply.stays);

        // Until the server has answered, whoever plays on does so in the hospital that he may have given up.
        static void Go(Action answer)
        {
            UIController.Instance.InitUILoading(LongestWait);
            answer();
        }
    }
}
