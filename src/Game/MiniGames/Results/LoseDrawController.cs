namespace Lumaren.Game;

/// <summary>The pencil was lifted too early: try once more, or leave it for today. No life is lost.</summary>
public sealed class LoseDrawController : PopWindowsBase
{
    public Button btnQuit = null!;
    public Button btnRetry = null!;

    [Template("Prefabs/MiniGameDraw/UILoseDraw")]
    internal static SceneObject Template()
    {
        var popup = new LoseDrawController { closeOutSide = false };
        return new PopupScreen(popup, LostCard.Make("MiniGame/Lost_drawing", popup.QuitGame, popup.RetryGame, out popup.btnQuit, out popup.btnRetry, out _));
    }

    public override void OnBackKey() => RetryGame();

    private void RetryGame()
    {
        LineDrawControl.Instance?.Clear();
        OnHide(true);
    }

    private void QuitGame()
    {
        UIController.Instance.CreatLoadingScene(GameSetting.CurrentSceneMap);
        OnHide(true);
    }
}
