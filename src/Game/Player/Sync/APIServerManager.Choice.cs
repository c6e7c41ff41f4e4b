using System.Text.Json.Nodes;

namespace Lumaren.Game;

// Here and on the server somebody has played. One of both counts from now on.
public sealed partial class APIServerManager
{
    /// <summary>
    /// What is here may be exchanged only on the map: a level that was begun before would count for somebody else. Nor while a gift
    /// opens, or is about to: it would come again.
    /// </summary>
    private static bool CanAsk =>
        GameUtils.InSceneMap() && !UIController.Instance.isLoadingScene && !LoadingScreen.Instance.Exists() && !RewardBox.Instance.Exists()
        && (!UIController.Instance.imgOverlay.Active || MapController.Instance is { isWaiting: true });

    /// <summary>Makes both sides the same.</summary>
    /// <param name="copy">The server's copy.</param>
    /// <param name="about">What the server says of it.</param>
    /// <param name="revision">Its name.</param>
    /// <param name="mayStay">False when nothing has happened here since, so that the copy counts in any case.</param>
    private void DoChooseData(string copy, JsonObject? about, string revision, bool mayStay)
    {
        var there = DataSyncUtils.GetServerStorageData(copy, about);
        EventManager.RaiseBeforeChooseDataEvent();
        if (mayStay)
        {
            Choose(there, () => ChooseDataServer(copy, there, revision), () => ChooseDataLocal(revision), AskAgain);
        }
        else
        {
            if (there.levelId < DataSyncUtils.GetLocalStorageData().levelId || Revision.IsOther(revision, SyncMemory.Now.revision))
            {
                // It is another hospital: somebody has kept it on another device.
                SyncMemory.GiveWay();
            }
            ChooseDataServer(copy, there, revision);
        }
    }

    /// <summary>
    /// Only the player knows which progress is worth more. Where one side has won no level yet, nothing is lost, and the richer one counts.
    /// </summary>
    /// <param name="there">How far somebody has come on the server.</param>
    /// <param name="keepServer">Follows if that counts.</param>
    /// <param name="keepLocal">Follows if it gives way.</param>
    /// <param name="unanswered">Follows if the question closes without an answer.</param>
    /// <param name="canLeave">The player may close it.</param>
    /// <param name="stays">By this name the other one stays.</param>
    private static void Choose(StorageData there, Action keepServer, Action keepLocal, Action unanswered, bool canLeave = false, string stays = "")
    {
        var here = DataSyncUtils.GetLocalStorageData();
        if (SyncMemory.Now.isAsked || here.HasWon && there.HasWon)
        {
            Log.Info("Both sides have played: the player is asked whose progress counts.");
            SyncMemory.Now.Ask();
            UIController.Instance.Open<ConfirmLogin>(
                "Prefabs/UI/Social/UIConfirmLogin", popup => popup.ShowInfo(new Action(SyncMemory.GiveWay) + keepServer, there, keepLocal, here, unanswered, canLeave, stays));
        }
        else
        {
            (there.IsRicherThan(here) ? keepServer : keepLocal)();
        }
    }

    /// <summary>Another device was faster. The player is asked until he has said which one counts.</summary>
    private void AskWhoseDataCounts(string copy, JsonObject? about, string revision)
    {
        if (!CanAsk)
        {
            // By then there may be something newer, so the server is asked anew.
            WhenCanAsk(DoSyncAfterSeconds);
            return;
        }
        SyncMemory.Now.Ask();
        DoChooseData(copy, about, revision, mayStay: true);
    }

    /// <summary>The question was closed without an answer. The next push leads to it again.</summary>
    private void AskAgain()
    {
        if (SyncMemory.Now.isAsked)
        {
            DataLoginUtils.SyncAllDatas = 1;
            DoSyncAfterSeconds();
        }
    }

    /// <summary>What is here takes the place of that one copy. If a newer one has come meanwhile, the server says so.</summary>
    private void ChooseDataLocal(string revision)
    {
        KeepContests();
        SyncMemory.Now.BuildOn(Revision.IsOther(revision, SyncMemory.Now.revision) ? Revision.InPlaceOf(revision) : revision, played: true);
        EndChoice();
    }

    private void ChooseDataServer(string copy, StorageData there, string revision)
    {
        var social = DataManager.Instance.m_DataSocial;
        var (id, name) = (social.fbId, social.fbName);
        if (!DataSyncUtils.SaveData(copy))
        {
            // Nothing has changed here. What cannot be read there gives way.
            ChooseDataLocal(revision);
            return;
        }
        // The copy may be older than the sign-in.
        DataSyncUtils.ByItself(() => social.fbId = id);
        NameByServer(name);
        PlayerProfile.RestoreName();
        LastDeed.Date = there.isArrival ? "" : there.lastTimeSync;
        SyncMemory.Now.userId = DataLoginUtils.SyncUserId;
        SyncMemory.Now.BuildOn(revision, played: false);
        EndChoice();
        AskCalendar();
        UIController.Instance.OpenMapAnew(there.NewestHos);
    }

    /// <summary>The hospital that is here goes on, perhaps under another number.</summary>
    private static void KeepContests()
    {
        ContestSum.GoOn(SyncMemory.Now.userId, DataLoginUtils.SyncUserId);
        SyncMemory.Now.userId = DataLoginUtils.SyncUserId;
    }

    private void EndChoice()
    {
        DataLoginUtils.SyncForceLastDeviceId = 1;
        DataSyncUtils.ClearSyncDatas();
        DoSyncAfterSeconds();
        EventManager.RaiseAfterChooseDataEvent();
    }
}
