namespace Lumaren.Game;

// The back key, Escape on a keyboard: closes what is on top, or asks the scene.
public sealed partial class UIController
{
    protected override void OnFrame()
    {
        if (Keys.Pressed(Key.Back) && !ShouldBlockBackAction())
        {
            CleanupNullPopups();
            HandleBackPressed();
        }
    }

    /// <summary>Closes the screen on top in its own way.</summary>
    public void CloseCurrentPopup()
    {
        if (currentPopup.Exists())
        {
            currentPopup.Get<IBackKey>()?.OnBackKey();
        }
    }

    private bool ShouldBlockBackAction() =>
        imgOverlay.Active || TutorialManage.HoldsMap || World.Find<IBlocksBackKey>() is not null;

    private void CleanupNullPopups() => lstPopupShow.RemoveAll(static screen => !screen.Exists());

    private void HandleBackPressed()
    {
        if (lstPopupShow.Count > 0)
        {
            CloseCurrentPopup();
        }
        else if (World.Find<IBackKey>() is { } scene)
        {
            scene.OnBackKey();
        }
        else if (GameSetting.STATE_GAME == StateGame.MAP)
        {
            InitUIQuitGame();
        }
    }
}
