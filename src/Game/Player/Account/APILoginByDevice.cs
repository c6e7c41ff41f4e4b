/*
 * Fills a login request in its constructor from what DataLoginUtils holds, with headers from
 * SyncMemory.
 */
namespace Lumaren.Game;

/// <summary>Logs the device in.</summary>
public sealed class APILoginByDevice : APIBase
{
    public APILoginByDevice()
    {
        // If no name is stored yet, this call settles and stores one, so device_id below gets the
        // same.
        AddField("username", DataLoginUtils.GetDeviceID());
        AddField("user_id", Words.Digits(DataLoginUtils.SyncUserId));
        AddField("client_info", DataLoginUtils.ClientDataToJson());
        AddField("device_id", DataLoginUtils.GetDeviceID());
    }

    public override string protocol => "user_login_by_device_id";

    public override Dictionary<string, string> Headers => SyncMemory.LoginHeaders();
}
