namespace Lumaren.Game;

/// <summary>The card of a level in the chooser.</summary>
public sealed partial class ItemPullPin(ItemGamePullPin row) : Component
{
    public int idLevel => row.Level;

    /// <summary>It can be played and never was won.</summary>
    public static bool IsNew(ItemGamePullPin row) => row.LevelUnlock <= GameData.OnGetLevel() && !MiniGameProgress.IsDone(row.Level);

    /// <summary>Leaves the map for this level.</summary>
    public void Play()
    {
        AudioManager.PlaySoundClickPlay();
        if (MiniGameStart.Play(row))
        {
            SelectMiniGameController.Instance?.OnClickBtnClose();
        }
    }
}
