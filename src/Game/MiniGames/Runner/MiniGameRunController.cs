namespace Lumaren.Game;

/// <summary>
/// The heart of the runner: the sledge has to reach the one who waits at the end of the road. Each run that does so makes the
/// next one harder, until the last rank is won and everything begins anew.
/// </summary>
public sealed partial class MiniGameRunController : OneInScene<MiniGameRunController>, IBackKey
{
    /// <summary>The lesson of the very first run.</summary>
    public const string Lesson = "TutorialMinigameRun1";

    private const int LessonKind = 27;

    /// <summary>How long the lesson lets the first things come before it holds them.</summary>
    private const float UntilLesson = 0.75f;

    private const float EndIsSeen = 2;
    private const float LeastShield = 0.1f;
    private const float VeilTime = 0.5f;

    /// <summary>Units from one thing on the road to the next. With less between them nobody gets through.</summary>
    private const float LeastDistance = 5.4f;

    public ItemMiniGameRun data { get; private set; } = new();

    /// <summary>How long this run takes, and how much of it has passed.</summary>
    public float totalTimeWin { get; private set; }

    public float timeplay { get; private set; }

    /// <summary>Seconds from one thing on the road to the next.</summary>
    public float durationSpawnItem { get; private set; }

    /// <summary>How fast everything on the road comes, and the country behind it.</summary>
    public float speedItem { get; set; }

    public float speedBg { get; set; }

    /// <summary>Seconds of shield that are left in this run, however many are picked up.</summary>
    public float timeusingBoost { get; private set; }

    public bool isHaveBoost { get; set; }

    /// <summary>Nothing moves: before the run, after a crash, while a lesson speaks.</summary>
    public bool isPauseGame { get; set; } = true;

    /// <summary>The end of the road is reached.</summary>
    public bool isWin { get; set; }

    public bool ishowWin { get; private set; }

    /// <summary>Everything that was picked up in this run.</summary>
    public RunnerCatch Catch { get; private set; } = new();

    /// <summary>Also when the player looks at something else.</summary>
    public bool IsStill => isPauseGame || UIController.Instance.isLoadingScene || UIController.Instance.OpenPopups.Count > 0;

    /// <summary>The player has been taught how to drive.</summary>
    public static bool IsTaught => TutorialManage.HasTutorial(Lesson);

    private static CusMinigameRun Sledge => CusMinigameRun.Instance!;

    private static RunnerScene Scene => RunnerScene.Instance!;

    private static TopbarMinigameRun Bar => TopbarMinigameRun.Instance!;

    /// <summary>Makes the road as hard as the player's rank says: longer, or fuller.</summary>
    public void LoadInforRank()
    {
        data = GameConfigManager.Instance.tableLevelMinigameRun.datas[0];
        timeplay = 0;
        // Newer tables may have fewer ranks than the player has reached.
        var rank = (float)Math.Min(GameSetting.RankMinigameRun, data.maxRank);
        var isLonger = Chance.Range(1, 3) == 1;
        totalTimeWin = data.totalTime * (isLonger ? 1 + data.percentDifficultType1 * rank / 100 : 1);
        durationSpawnItem = data.durationSpawnItem * (isLonger ? 1 : 1 - data.percentDifficultType2 * rank / 100);
        (speedItem, speedBg, timeusingBoost) = (data.speedItem, data.speedBackground, data.timeBoost);
        durationSpawnItem = Math.Max(durationSpawnItem, LeastDistance / speedItem);
    }

    /// <summary>Off they go.</summary>
    public void StartGame()
    {
        AudioManager.PlaySoundClickBtn();
        line = 2;
        Scene.Start.IsReady = false;
        ishowWin = false;
        LoadInforRank();
        SpawnItemMinigameRun.Instance!.RestartGame();
        Bar.Clear();
        Run(Begin());
    }

    /// <summary>After a won run: another road, and the button for the next one.</summary>
    public void RestartGame() => Run(Prepare());

    /// <summary>Asks whether to leave. Whoever arrives gets the reward first.</summary>
    public void OnBackKey()
    {
        var isArriving = isWin && !isPauseGame;
        if (!isArriving && !Sledge.IsCrashed)
        {
            UIController.Instance.InitUIQuitGameplay();
        }
    }

    protected override void OnStart()
    {
        GameSetting.isCheckAutoShowPopup = false;
        AudioManager.Instance.StopAllMusic();
        // A lost level may still keep everything silent that belongs to a ward, and so does the siren of the next run.
        AudioConstant.SetAudioState(AudioState.Playing);
        AudioManager.Instance.PlayMusicNormal(AudioType.CarMinigameRunner, loop: true);
        Scene.SetBackground();
        MoveCusMinigame.SetAll(IsTaught);
        LoadInforRank();
        Run(Open());
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        UIPullPinGamePlay.Remove();
    }

    protected override void OnPause(bool paused)
    {
        if (paused && !IsStill)
        {
            OnBackKey();
        }
    }

    protected override void OnFrame()
    {
        if (!IsStill)
        {
            timeplay += Clock.Delta;
            Bar.processBar.Value = timeplay / totalTimeWin;
            if (timeplay + EndIsSeen > totalTimeWin && !ishowWin)
            {
                ishowWin = true;
                Scene.Finish.Appear();
            }
        }
        if (isHaveBoost && UIController.Instance.OpenPopups.Count == 0)
        {
            timeusingBoost -= Clock.Delta;
            if (timeusingBoost < LeastShield)
            {
                isHaveBoost = false;
            }
        }
        Sledge.ShowShield(isHaveBoost);
        Bar.ShowShield(isHaveBoost, timeusingBoost / Math.Max(data.timeBoost, LeastShield));
    }

    /// <summary>The veil lifts over a sledge that waits for its driver.</summary>
    private IEnumerator<Wait> Open()
    {
        Sledge.Drive();
        Sledge.Object.MoveTo(CusMinigameRun.Place(2), 1);
        Scene.Start.Show(isNew: !IsTaught);
        Scene.Darken(0.95f);
        yield return Wait.Until(Scene.Veil.FadeTo(0, VeilTime));
        Ready();
    }

    private void Ready()
    {
        Sledge.Stand();
        line = 2;
        Scene.Start.IsReady = true;
        UIController.Instance.InitUIGameplayMiniGamePullPin();
    }

    private IEnumerator<Wait> Begin()
    {
        Scene.Start.Leave();
        Bar.SlideIn();
        yield return Wait.Seconds(StartSigns.LeavingTime);
        isWin = false;
        Sledge.Drive();
        isPauseGame = false;
        if (!IsTaught)
        {
            SpawnItemMinigameRun.Instance!.ShowExamples();
            yield return Wait.Seconds(UntilLesson);
            isPauseGame = true;
            TutorialManage.Instance!.InitStepTutorialMap(isMap: true, LessonKind, FinishLesson);
        }
    }

    /// <summary>Whatever has become of the lesson, the run goes on.</summary>
    private void FinishLesson()
    {
        TutorialManage.SetTutorial(Lesson, 1);
        MoveCusMinigame.SetAll(true);
        isPauseGame = false;
    }

    private IEnumerator<Wait> Prepare()
    {
        // What the last run has brought is the player's, and can't be lost any more.
        Catch = new();
        Scene.Darken(0.85f);
        yield return Wait.Until(Scene.Veil.FadeTo(1, VeilTime));
        Scene.SetBackground();
        Scene.Finish.Hide();
        Scene.Height = RunnerScene.UsualHeight;
        Sledge.Seat(null);
        Bar.processBar.Value = 0;
        Sledge.Drive();
        Sledge.Object.LocalPosition = CusMinigameRun.Place(2);
        AudioManager.Instance.PlayMusicNormal(AudioType.Siren_red_lamp, loop: true);
        Scene.Start.Show(isNew: false);
        yield return Wait.Until(Scene.Veil.FadeTo(0, VeilTime));
        Ready();
    }
}
