namespace Lumaren.Game;

/// <summary>The player's team and social-network account.</summary>
public sealed class DataSocial : DataManagerBase
{
    private const string Token = "fbToken";

    public override string StorageKeyPrefix => "social";

    /// <summary>0 when the player is in no team. Each server has teams of its own.</summary>
    public int TeamID
    {
        get => GetInt(ServerFiles.NameOf("TeamID"), 0);
        set => SetInt(ServerFiles.NameOf("TeamID"), value);
    }

    public int LogoTeamID
    {
        get => GetInt(ServerFiles.NameOf("LogoTeamID"), 0);
        set => SetInt(ServerFiles.NameOf("LogoTeamID"), value);
    }

    public string teamName
    {
        get => GetString(ServerFiles.NameOf("teamName"), "");
        set => SetString(ServerFiles.NameOf("teamName"), value);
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

    /// <summary>The name by which the player signs in, as he writes it.</summary>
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
