namespace Lumaren.Game;

/// <summary>How others see the player: a face, a frame around it, and a name.</summary>
public static class PlayerProfile
{
    public const int LongestName = 12;

    private const string Numbered = "Player#";

    private static DataCommon Store => DataManager.GetDataModel().common;

    public static int Avatar
    {
        get => Store.GetInt("player_avatar_id", 1);
        set => Store.SetInt("player_avatar_id", value);
    }

    public static int Frame
    {
        get => Store.GetInt("player_frame_id", 1);
        set => Store.SetInt("player_frame_id", value);
    }

    public static string Name
    {
        get => Store.GetString("player_name", "Player#12345");
        set => Store.SetString("player_name", value);
    }

    /// <summary>How the server knows the player. What it has not heard of yet is newer.</summary>
    /// <param name="login">What it says.</param>
    /// <param name="isOwn">The progress that is here counts. A new account has only a number and the first face.</param>
    public static void Take(APILoginResult login, bool isOwn)
    {
        var isNewer = DataLoginUtils.HasNewProfile || isOwn && IsNumber(login.fullName) && !IsNumber(Name);
        if (!isNewer && login.fullName.Length > 0)
        {
            DataLoginUtils.SyncFullName = login.fullName;
            RestoreName();
        }
        if (isNewer || isOwn && login.avatar_id > 0 && (login.avatar_id, login.avatar_frame) != (Avatar, Frame))
        {
            GameUtils.SendProfile();
        }
    }

    /// <summary>Progress that comes from elsewhere may hold an older name.</summary>
    public static void RestoreName()
    {
        if (DataLoginUtils.SyncFullName.Length > 0)
        {
            DataSyncUtils.ByItself(static () => Name = DataLoginUtils.SyncFullName);
        }
    }

    /// <summary>All of it, as the server takes it.</summary>
    public static string ToJson() => Json.Write(new ChangeProfileParam
    {
        avatar_id = Avatar,
        avatar_frame = Frame,
        fullname = Name,
        avatar_url = DataManager.Instance.m_DataSocial.fbAvatarUrl,
    });

    /// <summary>The player has not chosen a name yet.</summary>
    public static bool IsNumber(string name) =>
        name.StartsWith(Numbered, StringComparison.Ordinal) && name.AsSpan(Numbered.Length).IndexOfAnyExceptInRange('0', '9') < 0;

    /// <summary>Something is written, and no blank stands at its ends.</summary>
    public static bool IsName(string text) => text.Length > 0 && text[0] != ' ' && text[^1] != ' ';
}
