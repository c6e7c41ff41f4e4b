/*
 * Fills the start card from GameSetting: title, goal, limit, conditions, then the weekly mission
 * and the ad offer. A Survive level shows up to three marks in place of the single goal sign, and
 * both kinds share ExplainGoal for their bubble.
 */
namespace Lumaren.Game;

// What the level asks for.
public sealed partial class SellectLevel
{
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
        imgType.Show(UIGameplay.GoalIcon, GoalWords.GoalInWords);
        imgMode.Show(UIGameplay.LimitIcon, GoalWords.LimitInWords);
        // Also decides whether imgType is seen, so that the goal and the marks never show
        // together.
        ShowMarks();
        // Some levels ask for nothing but their goal.
        imgMode.Active = GameSetting.Mode is LevelMode.Patients or LevelMode.AgainstTheClock;
        condition[0].Active = GameSetting.Condition1 == 1;
        condition[1].Active = GameSetting.Condition2 == 1;
        txtBoosts.Active = !manageBoost.IsLocked;
        CheckShowEventWeekLy();
        OfferAdBoost();
    }

    /// <summary>Whoever holds out until the first one has won; each gives a star.</summary>
    private void ShowMarks()
    {
        // Goals of 60, 90 and 120 in Survive give three entries and three marks. In other modes
        // the array is empty, which shows imgType and hides each mark.
        int[] seconds = GameSetting.Mode == LevelMode.Survive ? [GameSetting.Goal1, GameSetting.Goal2, GameSetting.Goal3] : [];
        imgType.Active = seconds.Length == 0;
        for (var i = 0; i < marks.Length; i++)
        {
            marks[i].Active = i < seconds.Length;
            // The check on i keeps seconds[i] from being read past the end when the array is
            // empty.
            marks[i].Show(Pictures.Get("ui/star"), i < seconds.Length ? GoalWords.Count(seconds[i]) : "");
        }
    }

    private static string ExplainGoal() => GameSetting.Mode == LevelMode.Survive
        ? I18nExtension.GetTextI18n("SL_Mode6")
        : GameSetting.Type == GoalType.Smiles ? I18nExtension.GetTextI18n("SL_Smiles") : GoalWords.GoalInWords;
}
