namespace Lumaren.Game;

/// <summary>The pins went wrong: try once more, or leave it for today. No life is lost.</summary>
public sealed class UIGameLosePullPin : OneScreen<UIGameLosePullPin>
{
    public Button btnRetry = null!;
    public Button btnSkip = null!;

    /// <summary>What went wrong.</summary>
    public Label txtWords = null!;

    [Template("Prefabs/UI/Gameplay/UIGLMiniGamePullPin")]
    internal static SceneObject Template()
    {
        var popup = new UIGameLosePullPin { closeOutSide = false };
        return new PopupScreen(popup, LostCard.Make(PullPinGameController.NothingLeft, popup.ClickSkip, popup.ClickRetry, out popup.btnSkip, out popup.btnRetry, out popup.txtWords));
    }

    /// <summary>Whoever is tired of it goes back to the map.</summary>
    public override void OnBackKey() { }

    protected override void UpdateUI() => txtWords.Term = PullPinGameController.Instance?.Mistake ?? PullPinGameController.NothingLeft;

    private void ClickRetry()
    {
        OnHide(true);
        PullPinGameController.Instance!.RetryGame();
    }

    private void ClickSkip()
    {
        UIController.Instance.CreatLoadingScene(GameSetting.CurrentSceneMap);
        OnHide(true);
    }
}
