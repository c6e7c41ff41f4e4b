namespace Lumaren.Game;

// Brings what has changed to the server, every few seconds and never two at once.
public sealed partial class APIServerManager
{
    private static readonly long[] s_worthARetry = [0, 404, 408, 502, 504];

    /// <summary>Seconds by which two clocks may differ that go at the same speed.</summary>
    private const double LongestDrift = 30;

    /// <summary>When the game has begun, reckoned at the last login.</summary>
    private double _start;

    /// <summary>Until then what the game writes by itself can wait: seconds played are worth no disk.</summary>
    private double _idleUntil;
    private Routine? _pushing;
    private Routine? _pushRetry;
    private Routine? _push;
    private int pushDataRetryTimes;

    private static double StartOfGame => Clock.UtcNow.ToUnixTimeSeconds() - Clock.RealTime;

    /// <summary>Begins to push, at once and then again and again. A retry that waits for its turn comes first.</summary>
    public void DoSyncAfterSeconds()
    {
        if (_pushing is null or { HasEnded: true } && _pushRetry is null or { HasEnded: true })
        {
            _pushing = this.InvokeRepeatingSafe(DoSyncData, Wait.RealSeconds(0), Wait.RealSeconds(Math.Max(1, APIConstants.DEFAULT_TIME_SCHEDULE)));
        }
    }

    public void StopSyncAfterSeconds()
    {
        _pushing?.Stop();
        _pushRetry?.Stop();
    }

    /// <summary>Pushes what is to be said. While an answer is awaited, changes gather.</summary>
    private void DoSyncData()
    {
        if (_push is { HasEnded: false })
        {
            return;
        }
        if (DataLoginUtils.SyncForceLastDeviceId == 1 || DataLoginUtils.SyncAllDatas == 1)
        {
            SendAPIPushData(DataSyncUtils.ToJson(), DataLoginUtils.SyncForceLastDeviceId);
        }
        else if (DataSyncUtils.IsNeedSync() && (SyncMemory.Now.hasPlayed || Clock.RealTime >= _idleUntil))
        {
            SendAPIPushData(DataSyncUtils.ToJsonLite(), 0);
        }
    }

    /// <summary>While the computer sleeps, or the player looks at something else, the server's clock goes on without the game.</summary>
    private bool HasSlept() => Math.Abs(StartOfGame - _start) > LongestDrift;

    private void SendAPIPushData(string text, int force, Action<bool>? done = null)
    {
        if (SyncMemory.Now.isLeaving)
        {
            // It would bring back what is to go.
            done?.Invoke(false);
            return;
        }
        _idleUntil = Clock.RealTime + APIConstants.TIME_IDLE;
        DataSyncUtils.ClearSyncDatas();
        var memory = SyncMemory.Now;
        var account = DataLoginUtils.SyncUserId;
        memory.BeginPush();
        Analytics.TrackConnectServer("APIPushData", State_ConnectServer.StartConnect);
        _push = this.SendPostAPI<APIPushDataResult>(
            new APIPushData(text, force),
            reply =>
            {
                if (account == DataLoginUtils.SyncUserId)
                {
                    HearPush(reply);
                }
                done?.Invoke(reply.IsSucessRequest() || reply.isNewerThere);
            },
            (code, _) =>
            {
                DataLoginUtils.SyncAllDatas = 1;
                if (s_worthARetry.Contains(code))
                {
                    DoRetryPushData();
                }
                else
                {
                    DoSyncAfterSeconds();
                }
                Analytics.TrackConnectServer("APIPushData", State_ConnectServer.ConnectError);
                done?.Invoke(false);
            });
    }

    private void HearPush(APIPushDataResult reply)
    {
        pushDataRetryTimes = 0;
        if (reply.IsSucessRequest())
        {
            Log.Info("The server has taken it.");
            DataLoginUtils.SyncForceLastDeviceId = DataLoginUtils.SyncAllDatas = 0;
            DataLoginUtils.SyncLastTime = reply.lastTimeSync;
            SyncMemory.Now.EndPush(reply.revision);
            DoSyncAfterSeconds();
        }
        else
        {
            DataLoginUtils.SyncAllDatas = 1;
            if (reply.showChoicePopup == 1 && !SyncMemory.Now.hasOnlyGifts)
            {
                StopSyncAfterSeconds();
                AskWhoseDataCounts(reply.allDatas, reply.dataResponse, reply.revision);
            }
            else if (reply.needReLogin == 1 || reply.showChoicePopup == 1)
            {
                StopSyncAfterSeconds();
                DoLogin();
            }
            else
            {
                DoSyncAfterSeconds();
            }
        }
        Analytics.TrackConnectServer("APIPushData", State_ConnectServer.Connected);
    }

    /// <summary>The server does not answer: the next try comes later, and brings everything.</summary>
    private void DoRetryPushData()
    {
        StopSyncAfterSeconds();
        _pushRetry = this.InvokeSafe(
            () =>
            {
                _pushRetry = null;
                DoSyncAfterSeconds();
            },
            RetryTime(pushDataRetryTimes++));
    }
}
