using System.Globalization;

namespace Lumaren.Game;

// From here into the level.
public sealed partial class UpgradeController
{
    /// <summary>Begins the level, on the map behind the curtain, or in the ward that stands there already.</summary>
    public void OnClickBtnPlay()
    {
        var screens = UIController.Instance;
        Analytics.TrackLevelStart(GameSetting.Num_Levels, 2);
        if (HeartController.GetCurrentHeart() < 1 && !HeartController.CheckHasTimeInfinity())
        {
            screens.InitUILostHeart();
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
        if (GameSetting.ModeGameplay == PlayKind.Endless)
        {
            txtLevel.SetTextI18n("MapNavigation/Endless_Level");
        }
        else
        {
            txtLevel.SetTextI18n("Level", I18nExtension.Number(GameData.OnGetLevel()));
        }
        goal.Image.Picture = UIGameplay.GoalIcon;
        txtGoal.Label.Text = Words.Number(GameSetting.Goal1);
        limit.Image.Picture = UIGameplay.LimitIcon;
        txtLimit.Label.Text = GameSetting.Mode == LevelMode.AgainstTheClock
            ? GameUtils.GetTimeString("%m:%ss", (int)GameSetting.Time)
            : GameSetting.Cus.ToString(CultureInfo.InvariantCulture);
    }
}
