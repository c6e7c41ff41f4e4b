namespace Lumaren.Game;

// From here into the level.
public sealed partial class UpgradeController
{
    /// <summary>Begins the level, on the map behind the curtain, or in the ward that stands there already.</summary>
    public void OnClickBtnPlay()
    {
        var screens = UIController.Instance;
        if (screens.isLoadingScene)
        {
            return;
        }
        if (GameSetting.ModeGameplay == PlayKind.Rush && !EventEmergencyRushManager.Event.Runs)
        {
            // It has ended while the player looked at what to buy for it.
            txtLevel.Term = "EmergencyRush/Over";
            btnPlay.Colour = ButtonColour.Off;
            return;
        }
        AppAnalytics.TrackLevelStart(GameSetting.Num_Levels, 2);
        if (HeartController.GetCurrentHeart() < 1 && !HeartController.CheckHasTimeInfinity())
        {
            screens.InitUILostHeart();
        }
        else if (GameSetting.ModeGameplay == PlayKind.Survival && !SurvivalRun.Pay())
        {
            return;
        }
        else if (IsOnMap)
        {
            screens.CreatLoadingSceneGameplay(() =>
            {
                OnHide(false);
                screens.BeginLevel();
            });
        }
        else
        {
            OnHide(false);
            screens.BeginLevel();
        }
    }

    /// <summary>Tells what comes next, so that the player knows what to buy for it.</summary>
    private void ShowLevel()
    {
        txtLevel.SetTextI18n(
            GameSetting.ModeGameplay switch
            {
                PlayKind.Endless => "MapNavigation/Endless_Level",
                PlayKind.Survival => "MapNavigation/Minigame_Timeup",
                PlayKind.Rush => "EmergencyRush/Event_name1",
                _ => "Level",
            },
            I18nExtension.Number(GameData.OnGetLevel()));
        goal.Image.Picture = UIGameplay.GoalIcon;
        txtGoal.Label.Text = GoalWords.GoalInWords;
        limit.Image.Picture = UIGameplay.LimitIcon;
        txtLimit.Label.Text = GoalWords.LimitInWords;
        if (GameSetting.Mode is LevelMode.Survive or LevelMode.Event)
        {
            limit.Image.Picture = Pictures.Get("level/nobody-leaves");
            txtLimit.Label.Term = "SL_Cus_leave";
        }
        ShowPrice(GameSetting.ModeGameplay == PlayKind.Survival ? SurvivalRun.Price : 0);
    }

    /// <summary>Levels cost a life at most; some runs cost gems.</summary>
    private void ShowPrice(int gems)
    {
        btnPlay.Colour = gems > 0 ? ButtonColour.Violet : ButtonColour.Green;
        btnPlay.Icon!.Image.Picture = Pictures.Get(gems > 0 ? "ui/gem" : "ui/play-white");
        if (gems > 0)
        {
            btnPlay.Label.Text = GameSetting.GetExactFormat(gems);
        }
        else
        {
            btnPlay.Label.Term = "Common/Play";
        }
    }
}
