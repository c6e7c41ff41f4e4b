namespace Lumaren.Game;

/// <summary>How others see the player: a face, a frame around it, and a name.</summary>
public static class PlayerProfile
{
    public const int LongestName = 12;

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

    /// <summary>Something is written, and no blank stands at its ends.</summary>
    public static bool IsName(string text) => text.Length > 0 && text[0] != ' ' && text[^1] != ' ';
}
