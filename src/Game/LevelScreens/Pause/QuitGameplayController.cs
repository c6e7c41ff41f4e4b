namespace Lumaren.Game;

/// <summary>Asks whether the player wants to leave the level for the map.</summary>
public sealed class QuitGameplayController : LeavingController
{
    /// <summary>Only endless runs of a mini-game are free.</summary>
    protected override bool CostsLife => GameSetting.ModeGameplay != PlayKind.Survival;

    [Template("Prefabs/UI/Gameplay/UIQuitGameplay")]
    internal static SceneObject Template() => Make(new QuitGameplayController(), "Level/Quit", "Quit_warning", "QuitGame/Quit");

    protected override void Leave()
    {
        Analytics.TrackLevelEnd(GameSetting.Num_Levels, 2, 0);
        GameController.Instance!.QuitGameplay();
    }
}
