namespace Lumaren.Game;

/// <summary>
/// The heart of the mini-game scene: it builds the level that was chosen, counts what arrives and what is lost, and decides.
/// </summary>
public sealed partial class PullPinGameController : Component, IBackKey
{
    // The effects, by their place.
    public const int Landed = 0;
    public const int Gone = 1;
    public const int Bang = 2;

    private const int Pins = 1;
    private const float UntilRetry = 0.1f;

    private readonly Func<SceneObject>[] effect = [PinEffects.Landed, PinEffects.Gone, PinEffects.Bang];

    public static PullPinGameController? Instance { get; private set; }

    /// <summary>Where the last thing that counted has left the play.</summary>
    public Vector2 PointType { get; set; }

    /// <summary>The player looks at something else.</summary>
    public bool isPause { get; set; }

    /// <summary>The level has opened, and pins answer.</summary>
    public bool isPLay { get; set; }

    public SceneObject? levelPin { get; private set; }

    /// <summary>The name of its template.</summary>
    public string objGameplay { get; private set; } = "";

    /// <summary>Levels in which whoever is awake wakes the sleepers that he touches.</summary>
    public static bool WakesSleepers => IsPinLevel(13) || IsPinLevel(17);

    /// <summary>The level in which explosives go off only when they meet each other.</summary>
    public static bool SparesItems => IsPinLevel(17);

    /// <summary>The level in which what was lost stays in play, and is lost again whenever it falls.</summary>
    public static bool KeepsLost => IsPinLevel(20);

    /// <summary>Builds the level that was chosen.</summary>
    public void SetStart()
    {
        if (GameSetting.PinMode == MiniGameTab.Care)
        {
            StartCare();
            return;
        }
        var (set, last) = GameSetting.StateOnOff == 0 ? ("Mode_1", 11) : ("Mode_2", 20);
        GameSetting.PinLevel = Math.Clamp(GameSetting.PinLevel, 1, last);
        objGameplay = "GamePlayLv" + GameSetting.GetExactFormat(GameSetting.PinLevel);
        if (!PullPinMode.Instance.Exists())
        {
            var patient = PinDrawing.Load(GameSetting.PinLevel).Patient;
            World.Place(new SceneObject("Stage") { PinStage.Build(patient), Backdrop.Of("pins-" + patient.Data["mood"]) }, Object);
        }
        PullPinMode.Instance!.Reset();
        levelPin = World.Place(Templates.Make($"Prefabs/MiniGamePullPin/{set}/{objGameplay}")!, Object);
    }

    private void StartCare()
    {
        GameSetting.PinLevel = Math.Clamp(GameSetting.PinLevel, 1, CareDrawing.Levels);
        objGameplay = "MiniGame" + GameSetting.GetExactFormat(GameSetting.PinLevel);
        levelPin = World.Place(Templates.Make("Prefabs/MiniGame/" + objGameplay)!, Object);
        GameSetting.RankMiniGame = GameSetting.PinLevel;
    }

    /// <summary>Begins the same level anew. Until then the lost one is seen behind its card.</summary>
    public void RetryGame()
    {
        AudioManager.Instance.UnPauseAllMusic(false);
        CallLater(nameof(RetryGame), UntilRetry, () =>
        {
            isWin = isLose = isPause = isPLay = _isOver = false;
            Mistake = NothingLeft;
            levelPin?.Destroy();
            SetStart();
        });
    }

    /// <summary>Goes back to the map.</summary>
    public void QuitGameplay()
    {
        UIController.Instance.CreatLoadingScene(GameSetting.CurrentSceneMap);
        GameSetting.STATE_GAME = StateGame.None;
        isPause = true;
        // The curtain comes down over what is still seen.
        CallLater(nameof(QuitGameplay), LoadingController.UntilHidden, Object.Destroy);
    }

    /// <summary>Shows something for a moment where a thing is.</summary>
    public void PlayEffect(int idEffect, float radius, SceneObject pos)
    {
        var shown = effect[idEffect]();
        shown.LocalScale = new(radius);
        EffectController.Instance.InsEffect(shown, pos.Position, timeDestroy: 1);
    }

    /// <summary>Stops the play and asks whether to leave, unless it is decided already.</summary>
    public void Pause()
    {
        if (GameSetting.PinMode == MiniGameTab.Care)
        {
            if (!IsEnding)
            {
                UIController.Instance.InitUIQuitMinigame();
            }
            return;
        }
        if (isLose || isWin || isPause || HasAll)
        {
            return;
        }
        isPause = true;
        UIController.Instance.InitUIRestartGameplayMiniGame();
    }

    public void OnBackKey() => Pause();

    protected override void OnEnable()
    {
        if (Instance.Exists() && Instance != this)
        {
            Object.Destroy();
            return;
        }
        Instance = this;
        // Care levels have a button of their own.
        if (GameSetting.PinMode != MiniGameTab.Care)
        {
            UIController.Instance.InitUIGameplayMiniGamePullPin();
        }
        GameSetting.STATE_GAME = StateGame.MINIGAME;
    }

    protected override void OnStart()
    {
        SetStart();
        isWin = isLose = isPause = isPLay = false;
        Log.Info($"Mini-game {GameSetting.IDLevelMiniGame} begins.");
        GameSetting.isCheckAutoShowPopup = false;
        AudioManager.Instance.PlayMusicMiniGame();
    }

    protected override void OnPause(bool paused)
    {
        if (paused && (isPLay || GameSetting.PinMode == MiniGameTab.Care) && !UIController.Instance.isLoadingScene)
        {
            Pause();
        }
    }

    protected override void OnDestroy()
    {
        if (Instance == this)
        {
            Instance = null;
            UIPullPinGamePlay.Remove();
        }
    }

    private static bool IsPinLevel(int level) => GameSetting.PinMode == Pins && GameSetting.PinLevel == level;
}
