namespace Lumaren.Game;

/// <summary>Deletes the account with everything that the server has of it.</summary>
public sealed class APIUserDeleteData : APIBase
{
    public APIUserDeleteData() => AddField("user_id", Words.Digits(DataLoginUtils.SyncUserId));

    public override string protocol => "user_delete_data";
}
