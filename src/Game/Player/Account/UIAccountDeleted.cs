namespace Lumaren.Game;

/// <summary>Nothing is left. The player begins anew, or goes.</summary>
public sealed partial class UIAccountDeleted : PopWindowsBase
{
    public Label txtContent = null!;

    /// <summary>There is no game to go back to.</summary>
    public override void OnBackKey() { }

    /// <param name="stays">By these names the player can still sign in; empty if there are none.</param>
    public void Tell(string stays)
    {
        if (stays.Length > 0)
        {
            txtContent.SetTextI18n("Account/Stays", I18nExtension.Text(stays));
        }
    }

    private static void OnClickNewGame()
    {
        GameSetting.isGameWin = false;
        APIServerManager.Instance.NewGame();
    }
}
