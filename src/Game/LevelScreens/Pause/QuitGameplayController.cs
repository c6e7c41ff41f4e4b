namespace Lumaren.Game;

/// <summary>Asks whether the player wants to leave the level for the map.</summary>
public sealed class QuitGameplayController : LeavingController
{
    /// <summary>Only endless runs of a mini-game are free.</summary>
    protected override bool CostsLife => GameSetting.ModeGameplay != PlayKind.Survival;

    [Template("Prefabs/UI/Gameplay/UIQuitGameplay")]
    internal static SceneObject Template() => Make(new QuitGameplayController(), "Level/Quit", "Quit_warning", "QuitGame/Quit");

    /// <summary>The same question over a patient who is being treated.</summary>
    [Template("Prefabs/UI/Gameplay/UIQuitMinigame")]
    internal static SceneObject MiniGameTemplate() => Template();

    protected override void UpdateUI()
    {
        if (GameSetting.STATE_GAME != StateGame.MINIGAME)
        {
            base.UpdateUI();
        }
        else if (animHeart.Active)
        {
            txtContent.Term = MiniGameRunController.Instance is { Catch.Rewards.Count: > 0 } ? "Level/QuitFree" : "MiniGame/Quitgame";
            // No heart breaks for it.
            animHeart.Active = false;
            animHeart.Parent!.Add(new Icon(MiniGameTab.SignOf(GameSetting.PinMode), 180, at: (0, 122)));
        }
    }

    /// <summary>A mini-game stands still until the question is answered.</summary>
    protected override void OnEnable()
    {
        base.OnEnable();
        Clock.Scale = GameSetting.STATE_GAME == StateGame.MINIGAME ? 0 : 1;
    }

    protected override void OnDisable()
    {
        Clock.Scale = 1;
        base.OnDisable();
    }

    /// <summary>Mini-games are left at once, and nothing is lost.</summary>
    protected override void OnClickBtnQuit()
    {
        if (!GameUtils.IsSceneMiniGame())
        {
            base.OnClickBtnQuit();
            return;
        }
        OnHide(true);
        UIController.Instance.CreatLoadingScene(GameSetting.CurrentSceneMap);
        Analytics.CustomEventTracking("QuitMiniGame",
            ("Level", GameSetting.GetExactFormat(GameSetting.LevelMiniGame)), ("IDMiniGame", GameSetting.GetExactFormat(GameSetting.IDMiniGame)));
    }

    protected override void Leave()
    {
        AppAnalytics.TrackLevelEnd(GameSetting.Num_Levels, 2, 0);
        GameController.Instance!.QuitGameplay();
    }
}
