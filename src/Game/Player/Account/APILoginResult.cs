namespace Lumaren.Game;

/// <summary>What the server says to a login: who the player is, and whose progress counts.</summary>
public sealed class APILoginResult : APIResultBase
{
    public int userId => Number("user_id");

    /// <summary>1 if the account has a name by which the player signs in, 0 for a guest.</summary>
    public int loginType => Number("login_type");

    /// <summary>That name, in small letters; empty for a guest, and from an older server.</summary>
    public string userName => Text("username");

    public string fullName => Text("fullname");

    /// <summary>The face by which others know the player, 0 if the answer names none.</summary>
    public int avatar_id => Number("avatar_id");

    public int avatar_frame => Number("avatar_frame");

    /// <summary>The server's copy, if the game needs it.</summary>
    public string allDatas => Text("all_data");

    /// <summary>1: the copy is newer, and nothing is lost by taking it.</summary>
    public int needPull => Number("need_pull");

    /// <summary>1: the server needs everything that is here.</summary>
    public int needForcePush => Number("need_force_push");

    /// <summary>A device is to choose when it is 0, a name when it is 1.</summary>
    public int showChoicePopup => Number("show_choice_popup");

    /// <summary>By this name the hospital that gives way can be played on; empty if there is none, and from an older server.</summary>
    public string stays => Text("stays");

    public int needCreateNewDeviceId => Number("need_create_new_device");

    /// <summary>1 for a player who signs in for the first time.</summary>
    public int firstLoginCloud => Number("is_first_login_cloud");

    /// <summary>1: the server no longer knows the sign-in.</summary>
    public int needSignIn => Number("need_sign_in");

    /// <summary>1: the name begins anew, as somebody whom the server has not met.</summary>
    public int reloginAsNew => Number("relogin_cloud_as_new");

    /// <summary>The player's picture in the social network.</summary>
    public string avatar_url => Text("avatar_url");

    /// <summary>By this code the player invites others.</summary>
    public string ref_code => Text("ref_code");

    public string start_version => Text("start_version");

    /// <summary>The copy that this answer speaks of.</summary>
    public string revision => Text("revision");

    /// <summary>Whoever does not know the player is not our server.</summary>
    public override bool IsSucessRequest() => base.IsSucessRequest() && userId > 0;

    /// <summary>Nothing when the answer names none: the clock then stays as it is.</summary>
    public DateTime? serverTime => DateTimeUtils.TryParseExactFormat(Text("server_time"), out var time) ? time : null;

    /// <summary>Whether the player may test; nothing when the answer does not say.</summary>
    public bool? testbutton => dataResponse?["TestButton"] is null ? null : Number("TestButton") != 0;
}
