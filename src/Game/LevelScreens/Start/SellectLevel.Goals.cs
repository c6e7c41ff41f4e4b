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
            GameSetting.ModeGameplay switch { 0 => "Level", 1 => "MapNavigation/Endless_Level", 2 => "EmergencyRush/Event_name1", _ => "MapNavigation/Minigame_Timeup" },
            I18nExtension.Number(GameData.OnGetLevel()));
        imgType.Show(UIGameplay.GoalIcon, GameSetting.Goal1.ToString(CultureInfo.InvariantCulture));
        imgMode.Show(UIGameplay.LimitIcon, GameSetting.Mode switch
        {
            0 => GameSetting.Cus.ToString(CultureInfo.InvariantCulture),
            1 => GameUtils.GetTimeString("%m:%ss", (int)GameSetting.Time),
            6 => GameUtils.GetTimeString("%m:%ss", GameSetting.Goal3),
            _ => "",
        });
        // Some levels ask for nothing but their goal.
        imgMode.Active = GameSetting.Mode is 0 or 1 or 6;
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
