namespace Lumaren.Game;

/// <summary>Nothing is left. The player begins anew, or goes.</summary>
public sealed partial class UIAccountDeleted : PopWindowsBase
{
    /// <summary>There is no game to go back to.</summary>
    public override void OnBackKey() { }

    private static void OnClickNewGame()
    {
        GameSetting.isGameWin = false;
        APIServerManager.Instance.NewGame();
    }
}
