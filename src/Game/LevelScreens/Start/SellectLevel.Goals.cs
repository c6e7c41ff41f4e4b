namespace Lumaren.Game;

// What the level asks for.
public sealed partial class SellectLevel
{
    /// <summary>What has to be reached: coins, patients, smiles, or a time to hold out.</summary>
    private static string Goal => GameSetting.Mode switch
    {
        LevelMode.Survive => GameUtils.GetTimeString("%m:%ss", GameSetting.Goal3),
        LevelMode.Event => GameSetting.GetExactFormat(GameSetting.Event_Goal[0]),
        _ => Words.Number(GameSetting.Goal1),
    };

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
        imgType.Show(UIGameplay.GoalIcon, Goal);
        imgMode.Show(UIGameplay.LimitIcon, GameSetting.Mode switch
        {
            LevelMode.Patients => GameSetting.GetExactFormat(GameSetting.Cus),
            LevelMode.AgainstTheClock => GameUtils.GetTimeString("%m:%ss", (int)GameSetting.Time),
            _ => "",
        });
        // Some levels ask for nothing but their goal.
        imgMode.Active = GameSetting.Mode is LevelMode.Patients or LevelMode.AgainstTheClock;
        condition[0].Active = GameSetting.Condition1 == 1;
        condition[1].Active = GameSetting.Condition2 == 1;
        txtBoosts.Active = !manageBoost.IsLocked;
        OfferAdBoost();
    }

    private static string ExplainGoal() => GameSetting.Mode == LevelMode.Survive
        ? I18nExtension.GetTextI18n("SL_Mode6")
        : I18nExtension.GetTextI18n("Goal" + GameSetting.Type, I18nExtension.Text(Goal));
}
