namespace Lumaren.Game;

// The player leaves the account, or the game.
public sealed partial class APIServerManager
{
    private const int LongestGoodbye = 1000;

    /// <summary>Whoever looks on while the account is deleted.</summary>
    private Action<bool>? _left;

    /// <summary>
    /// Leaves the account of the player's name. Only when the server has everything does the device forget it.
    /// </summary>
    /// <param name="done">Hears whether it worked.</param>
    public void LogOutFB(Action<bool> done)
    {
        StopSyncAfterSeconds();
        _push?.Stop();
        if (DataLoginUtils.HasNewProfile)
        {
            // Otherwise he would have his old name again the next time. Nothing else goes there meanwhile.
            _push = GameUtils.SendProfile(Bring);
        }
        else
        {
            Bring(isKnown: true);
        }

        void Bring(bool isKnown)
        {
            if (!isKnown)
            {
                // The push that was stopped may never have arrived.
                DataLoginUtils.SyncAllDatas = 1;
                DoSyncAfterSeconds();
                done(false);
                return;
            }
            SendAPIPushData(DataSyncUtils.ToJson(), 0, isTaken =>
            {
                if (isTaken)
                {
                    DoDeleteData();
                    NewGame();
                }
                done(isTaken);
            });
        }
    }

    /// <summary>
    /// Deletes the account with everything that the server has of it. Should no answer come, the game goes on asking, also after its
    /// next start, and brings nothing there before.
    /// </summary>
    /// <param name="done">Hears whether it has worked at once.</param>
    public void DeleteAccount(Action<bool> done)
    {
        _left = done;
        SetLeaving(true);
        DoLogin();
    }

    private static void SetLeaving(bool isLeaving)
    {
        SyncMemory.Now.isLeaving = isLeaving;
        SyncMemory.Save();
    }

    private void Leave()
    {
        StopSyncAfterSeconds();
        _login = this.Ask<APIResultBase>(new APIUserDeleteData { Name = "API Delete User" }, Hear, () => Hear(new()));

        void Hear(APIResultBase reply)
        {
            // Where nobody knows the device any more, it is done.
            var isDeleted = reply.IsSucessRequest() || reply.needReLogin == 1;
            if (isDeleted && !CanAsk)
            {
                _later = WhenCanAsk(DoLogin);
                return;
            }
            if (isDeleted)
            {
                DoDeleteData();
                UIController.Instance.InitUIAccountDeleted(reply.dataResponse?["stays"]?.ToString() ?? "");
            }
            else
            {
                // Only a clear no ends it.
                SetLeaving(reply.status.Length == 0);
                DoRetryLogin();
            }
            _left?.Invoke(isDeleted);
            _left = null;
        }
    }

    /// <summary>This device begins anew, with a new account.</summary>
    public void DoDeleteData()
    {
        StopSyncAfterSeconds();
        _push?.Stop();
        _login?.Stop();
        DataManager.Instance.m_DataSocial.fbToken = "";
        DataLoginUtils.ForgetSecret();
        ContestSum.BeginAnew();
        DataSyncUtils.DeleteAllKeyWithIgnore();
        SyncMemory.Forget();
        DataLoginUtils.SyncLoginType = DataLoginUtils.SyncUserId = 0;
        DataLoginUtils.SyncAllDatas = DataLoginUtils.SyncForceLastDeviceId = 0;
        DataLoginUtils.SyncUserName = DataLoginUtils.SyncLastTime = DataLoginUtils.SyncFullName = "";
        DataLoginUtils.HasNewProfile = false;
        DataSyncUtils.ReloadGameDatas();
        DataSyncUtils.ClearSyncDatas();
        // The next player has not seen any ad yet.
        GameSetting.countAdsInter = 0;
        EventManager.RaiseLogoutEvent();
        DoLogin();
    }

    /// <summary>Opens the first hospital, as for somebody who comes for the first time.</summary>
    public void NewGame() => UIController.Instance.OpenMapAnew(1);

    /// <summary>Whoever closes the game does not wait, but what is left may still go.</summary>
    protected override void OnQuit()
    {
        // What he has paid for nothing goes along.
        SurvivalRun.GiveBack();
        if (isLogin && SyncMemory.Now is { isUnsaid: true, isLeaving: false } && Connection.Server is { } server)
        {
            var push = new APIPushData(DataSyncUtils.ToJson(), 0);
            DataSyncUtils.ClearSyncDatas();
            SyncMemory.Now.BeginPush();
            var last = server.Post(push.Address, push.ToForm(), SyncMemory.Headers(), CancellationToken.None);
            // Whoever has heard that it has arrived follows another device without a question the next time.
            if (last.Wait(LongestGoodbye) && last.Result.Read<APIPushDataResult>() is { } reply && reply.IsSucessRequest())
            {
                SyncMemory.Now.EndPush(reply.revision);
            }
        }
    }
}
