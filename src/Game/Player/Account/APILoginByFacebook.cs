namespace Lumaren.Game;

/// <summary>Logs the player in by the name of the social network.</summary>
public sealed class APILoginByFacebook : APIBase
{
    private readonly (string Revision, bool HasPlayed)? _choice;

    /// <param name="choice">On which copy the player wants to build, and whether what is here takes its place. Nothing if he has not been asked.</param>
    public APILoginByFacebook((string Revision, bool HasPlayed)? choice = null)
    {
        _choice = choice;
        var social = DataManager.Instance.m_DataSocial;
        AddField("login_type", "1");
        AddField("username", social.fbId);
        AddField("fullname", DataLoginUtils.SyncFullName);
        AddField("token", social.fbToken);
        AddField("avatar_url", social.fbAvatarUrl);
        AddField("user_id", Words.Digits(DataLoginUtils.SyncUserId));
        AddField("client_info", DataLoginUtils.ClientDataToJson());
        AddField("basic_info", DataLoginUtils.BasicDataToJson());
    }

    public override string protocol => "user_login_by_cloud_username";

    public override Dictionary<string, string> Headers => _choice is var (revision, played) ? SyncMemory.Headers(revision, played) : SyncMemory.LoginHeaders();
}
