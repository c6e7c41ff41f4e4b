using System.Globalization;

namespace Lumaren.Game;

// What the level asks for.
public sealed partial class SellectLevel
{
    /// <summary>What can be tapped, and what it then says.</summary>
    private readonly List<(GoalSign Sign, Func<string> Text)> _goals = [];

    protected override void UpdateUI()
    {
        LevelBoost.Forget();
        GameSetting.GoalLevel = GameSetting.Goal1;
        txtLevel.SetTextI18n(
            GameSetting.ModeGameplay switch
            {
                PlayKind.Level => "Level",
                PlayKind.Endless => "MapNavigation/Endless_Level",
                PlayKind.Rush => "EmergencyRush/Event_name1",
                _ => "MapNavigation/Minigame_Timeup",
            },
            I18nExtension.Number(GameData.OnGetLevel()));
        imgType.Show(UIGameplay.GoalIcon, GameSetting.Goal1.ToString(CultureInfo.InvariantCulture));
        imgMode.Show(UIGameplay.LimitIcon, GameSetting.Mode switch
        {
            LevelMode.Patients => GameSetting.Cus.ToString(CultureInfo.InvariantCulture),
            LevelMode.AgainstTheClock => GameUtils.GetTimeString("%m:%ss", (int)GameSetting.Time),
            LevelMode.Survive => GameUtils.GetTimeString("%m:%ss", GameSetting.Goal3),
            _ => "",
        });
        // Some levels ask for nothing but their goal.
        imgMode.Active = GameSetting.Mode is LevelMode.Patients or LevelMode.AgainstTheClock or LevelMode.Survive;
        condition[0].Active = GameSetting.Condition1 == 1;
        condition[1].Active = GameSetting.Condition2 == 1;
        OfferAdBoost();
    }

    private static void Explain(GoalSign sign, string text)
    {
        AudioManager.PlaySoundClickBtn();
        UIController.Instance.ShowBubbleReward(
            BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.TEXT, sign, sign.Position + new Vector2(0, 0.5f), strContent: text);
    }

    private void ShowInforAllBoost()
    {
        AudioManager.PlaySoundClickBtn();
        bgInforAllBoost.Active = !bgInforAllBoost.Active;
    }
}
