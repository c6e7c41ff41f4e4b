namespace Lumaren.Game;

/// <summary>How others see a player.</summary>
public sealed class ChangeProfileParam
{
    public int avatar_id;
    public string fullname = "";
    public int avatar_frame;
    public string? avatar_url;
}
