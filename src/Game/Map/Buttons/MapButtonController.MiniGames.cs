namespace Lumaren.Game;

// From the map to the mini-games.
public sealed partial class MapButtonController
{
    public RoundButton btnMiniGame = null!;

    /// <summary>One of them can be played for the first time.</summary>
    public Dot imgNoticeMinigame = null!;

    /// <summary>Opens the chooser.</summary>
    /// <param name="action">Called when it has closed again.</param>
    public void ClickMiniGame(Action? action = null) => UIController.Instance.InitUISelectMiniGame(action);

    public void CheckShowBtnMinigame()
    {
        btnMiniGame.Active = GameConfigManager.Instance.tableGameConfig.StateBtnMinigame == 1;
        imgNoticeMinigame.Active = MiniGameProgress.HasNew();
    }
}
