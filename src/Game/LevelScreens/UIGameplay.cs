namespace Lumaren.Game;

/// <summary>What the player sees around the ward during a level: goals, coins, clock, boosts.</summary>
public sealed partial class UIGameplay : OneInScene<UIGameplay>, IBackKey
{
    /// <summary>The boost buttons.</summary>
    public Box objBoost = null!;

    public ModelBooster _freeze = null!;
    public ModelBooster _robotService = null!;
    public ModelBooster _cleanMachine = null!;

    public Button btnPause = null!;

    /// <summary>Calls off all visits of the nurse; there while she has any before her.</summary>
    public ChunkyButton btnStop = null!;

    /// <summary>The pause button, and the back key.</summary>
    public void PauseGame()
    {
        if (GameSetting.IsRunning && !TutorialManage.HoldsLevel)
        {
            GameController.Instance!.PauseGame();
            UIController.Instance.InitUIGamePause();
        }
    }

    public void OnBackKey() => btnPause.Click();

    protected override void OnEnable()
    {
        EventDispatcher.instance.AddListener(EventName.ScaleIcontyleTopbar, ScaleIconTyleAfterGoal);
        EventDispatcher.instance.AddListener(EventName.UpdateUIScoreEventRacing, UpdateScoreEventRacing);
        CheckShowEvent();
    }

    protected override void OnStart()
    {
        _knowsStop = TutorialManage.HasTutorial(StopIsKnown);
        LoadInfoTopBar();
        SetTextComplete(0, updateUI: true);
    }

    protected override void OnFrame()
    {
        ShowStop();
        btnPause.Interactable = !TutorialManage.HoldsLevel;
        ExplainStop();
        // A popup's counters lie in the same place.
        _level.Active = TopbarMapController.Instance is not { IsSeen: true };
        ShowCoins();
        ShowTimedBoosts();
        FitToWindow();
    }

    private void FitToWindow()
    {
        var top = -(GameUtils.IsScreenMax() ? FromTopOfLong : FromTop);
        if (_level.At.Y != top)
        {
            _level.At = _level.At with { Y = top };
            progressBar.At = progressBar.At with { Y = top };
        }
    }

    protected override void OnDestroy()
    {
        EventDispatcher.instance.RemoveListener(EventName.ScaleIcontyleTopbar, ScaleIconTyleAfterGoal);
        EventDispatcher.instance.RemoveListener(EventName.UpdateUIScoreEventRacing, UpdateScoreEventRacing);
        base.OnDestroy();
    }
}
