namespace Lumaren.Game;

/// <summary>Asks whether the player wants to begin the level anew.</summary>
public sealed class RestartGameplayController : LeavingController
{
    protected override bool CostsLife => GameSetting.IsHospitalLevel;

    [Template("Prefabs/UI/Gameplay/UIRestartGameplay")]
    internal static SceneObject Template() =>
        Make(new RestartGameplayController(), "Level/Restart", "Level/RestartQuestion", "Level/RestartNow");

    protected override void UpdateUI()
    {
        if (CostsLife && HeartController.GetCurrentHeart() <= 1 && !HeartController.CheckHasTimeInfinity())
        {
            txtContent.Term = "Level/RestartLastLife";
        }
    }

    /// <summary>Without a life left there is no other attempt at a level, and the rush begins on the map.</summary>
    protected override void Leave()
    {
        if (GameSetting.ModeGameplay == PlayKind.Rush
            || CostsLife && HeartController.GetCurrentHeart() < 1 && !HeartController.CheckHasTimeInfinity())
        {
            GameController.Instance!.QuitGameplay();
            return;
        }
        GameController.Instance!.RestartGameplay();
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
