namespace Lumaren.Game;

/// <summary>
/// Runs a level from its first patient to its result. It is built with the ward, so that each attempt has one of its own, and
/// waits for <see cref="PlayGame"/>.
/// </summary>
public sealed partial class GameController : OneInScene<GameController>
{
    /// <summary>Patients who have still to be looked after.</summary>
    public int NumCus { get; private set; }

    /// <summary>Seconds left of a level against the clock; in a run for survival, seconds survived.</summary>
    public float _TimePlay;

    /// <summary>The longest time without a break for the nurse, in seconds.</summary>
    public int maxMovingTime;

    /// <summary>The level was passed without being won.</summary>
    public static bool isSkipLevel { get; private set; }

    /// <summary>The player has been given a second chance in this level.</summary>
    public static bool isUseNeedMore { get; set; }

    /// <summary>Begins the level.</summary>
    public void PlayGame()
    {
        AudioManager.Sound_FlyItemTopbar();
        // Before the nurse gets ready: one of them makes her faster.
        TakeAdBonuses();
        LoadLevelUp();
        GameSetting.isEndGame = GameSetting.isPauseGame = isSkipLevel = isUseNeedMore = false;
        GameSetting.isPlayGame = true;
        if (GameSetting.ModeGameplay == PlayKind.Rush)
        {
            GameSetting.AutoEmergencyRush = true;
        }
        if (GameSetting.ModeGameplay == PlayKind.Survival)
        {
            SurvivalRun.Begin();
        }
        _TimePlay = GameSetting.Time;
        Run(NurseController.Instance.nurseMovement.IeDeLayHI());
        if (GameSetting.IsHospitalLevel)
        {
            TutorialManage.Instance?.InitStepTutorial(isMap: false, 1, null);
        }
        Log.Info($"Level {GameData.OnGetLevel()} begins.");
    }

    /// <summary>Lets everybody and everything show what has been bought since the last level.</summary>
    public void LoadLevelUp()
    {
        // How long patients stay in bed depends on the level, not only on what was bought.
        UpgradeValues.StoreBedTimes(GameConfigManager.Instance.upgradeData, GameSetting.Difficulty);
        CusController.SetDataNewPatient();
        CusController.Instance.LoadPatience();
        NurseController.Instance.LoadInfo();
        NurseController.Instance.nurseMovement.LoadLevelUp();
        DoctorController.Instance.LoadInfo();
        DevicesController.Instance.LoadLevelUp();
    }

    public void PauseGame()
    {
        GameSetting.isPauseGame = true;
        DoctorController.Instance.DoctorPause();
        NurseController.Instance.NursePause();
        AudioManager.Instance.PauseWork(true);
    }

    public void ResumeGame()
    {
        GameSetting.isPauseGame = false;
        DoctorController.Instance.LoadDoctorPause();
        NurseController.Instance.LoadNursePause();
        AudioManager.Instance.PauseWork(false);
    }

    protected override void OnEnable()
    {
        GameSetting.Ward = new();
        CusController.Instance.LoadInfo();
    }

    protected override void OnFrame()
    {
        FollowTimedBoosts();
        if (GameSetting.IsRunning && !CheckConditions())
        {
            LoadEndGame();
            Boot();
        }
        // Last, as the next one may begin as soon as its time is over. A pause only interrupts it.
        _lullaby.Follow(GameSetting.TimeBoostFreeze > 0 && !GameSetting.isEndGame);
    }
}
