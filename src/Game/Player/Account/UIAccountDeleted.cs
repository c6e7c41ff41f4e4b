namespace Lumaren.Game;

/// <summary>Nothing is left. The player begins anew, or goes.</summary>
public sealed partial class UIAccountDeleted : PopWindowsBase
{
    private static void OnClickNewGame()
    {
        GameSetting.isGameWin = false;
        APIServerManager.Instance.NewGame();
    }
}
