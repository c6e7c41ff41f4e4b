namespace Lumaren.Game;

/// <summary>Asks whether the player wants to leave the game.</summary>
public sealed partial class QuitGameController : PopWindowsBase
{
    public Button btnCancel = null!;
    public Button btnQuit = null!;
}
