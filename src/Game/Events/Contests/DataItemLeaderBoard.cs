namespace Lumaren.Game;

/// <summary>Somebody's place on the board of a contest.</summary>
public sealed class DataItemLeaderBoard
{
    /// <summary>Villagers have numbers below 0.</summary>
    public int user_id;

    public int score;
    public int rank;
    public string fullname = "";
    public int avatar_id = 1;
    public int avatar_frame = 1;
    public string avatar_url = "";
    public int is_claimed;

    /// <summary>The player himself.</summary>
    public bool IsOwn => user_id == DataLoginUtils.SyncUserId;

    public string Name => IsOwn ? I18nExtension.GetTextI18n("EventRacing/You") : fullname.Length > 0 ? fullname : "Guest" + Words.Digits(user_id);
}
