namespace Lumaren.Game;

/// <summary>Brings progress to the server.</summary>
public sealed class APIPushData : APIBase
{
    /// <param name="text">Everything, or what has changed.</param>
    /// <param name="force">1 after a choice.</param>
    public APIPushData(string text, int force)
    {
        AddField("user_id", Words.Digits(DataLoginUtils.SyncUserId));
        AddField("login_type", Words.Digits(DataLoginUtils.SyncLoginType));
        AddField("data_sync", text);
        AddField("last_time_sync", DataLoginUtils.SyncLastTime);
        AddField("is_force_update", Words.Digits(force));
        AddField("device_id", DataLoginUtils.GetDeviceID());
    }

    public override string protocol => "user_sync_data";
}
