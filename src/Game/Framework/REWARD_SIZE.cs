namespace Lumaren.Game;

/// <summary>The sizes in which reward icons are drawn.</summary>
public enum REWARD_SIZE
{
    SMALL,
    LARGE,
    STORE,
}
