/*
 * Fills in the question of LeavingController for a restart and decides where the player goes after
 * it. The base class calls Leave once the heart has broken, and before it takes the life.
 */
namespace Lumaren.Game;

/// <summary>Asks whether the player wants to begin the level anew.</summary>
public sealed class RestartGameplayController : LeavingController
{
    protected override bool CostsLife => GameSetting.IsHospitalLevel;

    /// <summary>The rush begins there.</summary>
    private static bool LeadsToMap => GameSetting.ModeGameplay == PlayKind.Rush;

    [Template("Prefabs/UI/Gameplay/UIRestartGameplay")]
    internal static SceneObject Template() =>
        Make(new RestartGameplayController(), "Level/Restart", "Level/RestartQuestion", LeadsToMap ? "GameLose/ToMap" : "Level/RestartNow");

    protected override void UpdateUI()
    {
        base.UpdateUI();
        if (TakesLife && HeartController.GetCurrentHeart() <= 1)
        {
            var lastLife = I18nExtension.GetTextI18n("Level/RestartLastLife");
            // If boosts were paid for, the base has just set a question about them, which must
            // stay, so the warning goes below it; otherwise the warning replaces the question.
            txtContent.Text = LevelBoost.IsAnyPaid ? txtContent.Text + "\n" + lastLife : lastLife;
        }
    }

    /// <summary>Without a life left there is no other attempt at a level.</summary>
    protected override void Leave()
    {
        // A rush goes to the map however many lives there are; the count matters only where a life
        // is at stake.
        if (LeadsToMap || TakesLife && HeartController.GetCurrentHeart() < 1)
        {
            GameController.Instance!.QuitGameplay();
            return;
        }
        GameController.Instance!.RestartGameplay();
        // With upgrades InitSellectGamePlay takes over; otherwise the level is loaded and begun
        // right here.
        if (UIController.HasUpgrades)
        {
            UIController.Instance.InitSellectGamePlay();
            return;
        }
        UIController.LoadLevel();
        ManagerHospital.Instance!.InsHos();
        UIController.Instance.BeginLevel();
    }
}
