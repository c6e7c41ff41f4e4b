namespace Lumaren.Game;

/// <summary>
/// Something that answers the back key: the topmost screen, or the scene itself while none is open. The level's counters
/// pause the level, a popup closes.
/// </summary>
public interface IBackKey
{
    void OnBackKey();
}
