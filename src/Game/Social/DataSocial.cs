namespace Lumaren.Game;

/// <summary>The player's team and social-network account.</summary>
public sealed class DataSocial : DataManagerBase
{
    private const string Token = "fbToken";

    public override string StorageKeyPrefix => "social";

    /// <summary>0 when the player is in no team.</summary>
    public int TeamID
    {
        get => GetInt("TeamID", 0);
        set => SetInt("TeamID", value);
    }

    public int LogoTeamID
    {
        get => GetInt("LogoTeamID", 0);
        set => SetInt("LogoTeamID", value);
    }

    public string teamName
    {
        get => GetString("teamName", "");
        set => SetString("teamName", value);
    }

    /// <summary>1 once the reward for the social login has been given.</summary>
    public int RewardLoginFB
    {
        get => GetInt("RewardLoginFB", 0);
        set => SetInt("RewardLoginFB", value);
    }

    public string fbId
    {
        get => GetString("fbId", "");
        set => SetString("fbId", value);
    }

    public string fbName
    {
        get => GetString("fbName", "");
        set => SetString("fbName", value);
    }

    public string fbAvatarUrl
    {
        get => GetString("fbAvatarUrl", "");
        set => SetString("fbAvatarUrl", value);
    }

    /// <summary>
    /// The access token of the social network. It lives among the credentials of this device and never in a stored text that
    /// the cloud save carries; one that an earlier version left there moves out.
    /// </summary>
    public string fbToken
    {
        get
        {
            if (TakeOut(Token) is { Length: > 0 } old)
            {
                Credentials.Write(Token, old);
            }
            return Credentials.Read(Token);
        }
        set => Credentials.Write(Token, value);
    }
}
