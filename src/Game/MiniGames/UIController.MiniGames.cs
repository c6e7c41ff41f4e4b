namespace Lumaren.Game;

// The way into the mini-games, and their screens.
public sealed partial class UIController
{
    /// <summary>Opens the scene of the pins behind the curtain.</summary>
    public void CreatLoadingSceneMiniGame(Action? onHideLoadingCallBack) => OpenMiniGame(SceneName.SCENE_MINIGAME, onHideLoadingCallBack);

    /// <summary>Goes there from the map.</summary>
    public void InitMiniGameLevel() => CreatLoadingSceneMiniGame(TopbarManager.Instance.HideTopbarMap);

    /// <summary>Opens the scene of the drawings behind the curtain.</summary>
    public void CreatLoadingSceneMiniGameRunner(Action? onHideLoadingCallBack) => OpenMiniGame(SceneName.SCENE_MINIGAME_RUN, onHideLoadingCallBack);

    /// <summary>Opens the road of the runner behind the curtain.</summary>
    public void CreatLoadingSceneRunner(Action? onHideLoadingCallBack) => OpenMiniGame(SceneName.SCENE_RUNNER, onHideLoadingCallBack);

    /// <summary>The sledge has fetched its patient.</summary>
    public void InitUINextMinigameRun() => OpenPopupWindows("Prefabs/MiniGameRun/UINextMinigameRun");

    /// <summary>The sledge has hit something.</summary>
    public void InitUILoseMiniGameRun() => OpenPopupWindows("Prefabs/MiniGameRun/UILoseMinigameRun");

    /// <summary>Lets the player choose a mini-game.</summary>
    public void InitUISelectMiniGame(Action? closed = null) => OpenPopupWindows("Prefabs/UISelectMiniGame", onHideCallBack: closed);

    /// <summary>Tells when a patient can be cared for.</summary>
    public void InitUIFinkeyMinigame(int unlock) => Open<FinkeyMinigame>("Prefabs/UI/Map/UIFinkeyMinigame", popup => popup.SetData(unlock));

    /// <summary>Offers this one in place of the next level.</summary>
    public void InitUIInfoMinigame(ItemGamePullPin row) => Open<UIInfoMinigame>("Prefabs/UI/Map/UIInfoMiniGame", popup => popup.SetData(row));

    /// <summary>Shows the button that leads out of a mini-game, unless it is there.</summary>
    public void InitUIGameplayMiniGamePullPin()
    {
        if (!UIPullPinGamePlay.Instance.Exists())
        {
            World.Place(Templates.Make("Prefabs/UI/Gameplay/UIGameplayMiniGame")!, Object).Place = 0;
        }
    }

    public void InitUIGameWinMiniGamePullPin() => OpenPopupWindows("Prefabs/UI/Gameplay/UIGWMiniGamePullPin");

    public void InitUIGameWinMiniGame() => OpenPopupWindows("Prefabs/UI/Gameplay/UIGameWinMiniGame");

    public void InitUIGameMiniLose() => OpenPopupWindows("Prefabs/UI/Gameplay/UIGLMiniGamePullPin");

    /// <summary>The game must be paused already.</summary>
    public void InitUIRestartGameplayMiniGame() => OpenPopupWindows("Prefabs/UI/Gameplay/UIRestartGameplayMiniGame");

    /// <summary>Asks whether to leave a treatment.</summary>
    public void InitUIQuitMinigame() => OpenPopupWindows("Prefabs/UI/Gameplay/UIQuitMinigame");

    public void InitUIWinGameDraw() => OpenPopupWindows("Prefabs/MiniGameDraw/UIWinDraw");

    public void InitUILoseGameDraw() => OpenPopupWindows("Prefabs/MiniGameDraw/UILoseDraw");

    private void OpenMiniGame(string scene, Action? onHideLoadingCallBack)
    {
        CreatLoadingScene(scene, onHideLoadingCallBack);
        // The curtain silences everything, also the click that led here, and then begins its own tune, which this joins.
        AudioManager.PlaySoundClickPlay();
        AudioManager.Sound_Load_MiniGame();
    }
}
