using System.Text.Json.Nodes;

namespace Lumaren.Game;

// Here and on the server somebody has played. One of both counts from now on.
public sealed partial class APIServerManager
{
    /// <summary>Not while a gift opens, or is about to: it would lie over the question.</summary>
    private static bool CanAsk => CanOpenAnew && !UIController.Instance.imgOverlay.Active && !RewardBox.Instance.Exists();

    /// <summary>Takes the richer side. Anything else would undo what was bought there.</summary>
    /// <param name="copy">The server's copy.</param>
    /// <param name="about">What the server says of it.</param>
    /// <param name="revision">Its name.</param>
    /// <param name="mayStay">False when nothing has happened here since, so that the copy counts in any case.</param>
    private void DoChooseData(string copy, JsonObject? about, string revision, bool mayStay)
    {
        var there = DataSyncUtils.GetServerStorageData(copy, about);
        EventManager.RaiseBeforeChooseDataEvent();
        if (mayStay && !there.IsRicherThan(DataSyncUtils.GetLocalStorageData()))
        {
            ChooseDataLocal(revision);
        }
        else
        {
            ChooseDataServer(copy, there, revision);
        }
    }

    /// <summary>Another device was faster. Only the player knows which progress is worth more.</summary>
    private void AskWhoseDataCounts(APIPushDataResult reply)
    {
        if (!CanAsk)
        {
            // By then there may be something newer, so the server is asked anew.
            Run(When(static () => CanAsk, DoSyncAfterSeconds));
            return;
        }
        var there = DataSyncUtils.GetServerStorageData(reply.allDatas, reply.dataResponse);
        Log.Info("Another device was faster: the player is asked whose progress counts.");
        EventManager.RaiseBeforeChooseDataEvent();
        UIController.Instance.Open<ConfirmLogin>("Prefabs/UI/Social/UIConfirmLogin", popup => popup.ShowInfo(
            () => ChooseDataServer(reply.allDatas, there, reply.revision), there,
            () => ChooseDataLocal(reply.revision), DataSyncUtils.GetLocalStorageData()));
    }

    /// <summary>What is here takes the place of that one copy. If a newer one has come meanwhile, the server says so.</summary>
    private void ChooseDataLocal(string revision)
    {
        SyncMemory.Now.BuildOn(revision, played: true);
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
        DataSyncUtils.ByItself(() => (social.fbId, social.fbName) = (id, name));
        SyncMemory.Now.BuildOn(revision, played: false);
        EndChoice();
        UIController.Instance.OpenMapAnew(there.NewestHos);
    }

    private void EndChoice()
    {
        DataLoginUtils.SyncForceLastDeviceId = 1;
        DataSyncUtils.ClearSyncDatas();
        DoSyncAfterSeconds();
        EventManager.RaiseAfterChooseDataEvent();
    }
}
