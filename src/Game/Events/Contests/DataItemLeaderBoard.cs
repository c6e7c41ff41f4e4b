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

    /// <summary>So many points are missing to stand before it. Whoever has as much as a villager does already.</summary>
    public int MissingFor(int points) => Math.Max(1, score - points + (user_id > 0 ? 1 : 0));

    public string Name => IsOwn ? I18nExtension.GetTextI18n("EventRacing/You") : fullname.Length > 0 ? fullname : "Guest" + Words.Digits(user_id);
}
