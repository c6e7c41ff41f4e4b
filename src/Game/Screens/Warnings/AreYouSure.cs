namespace Lumaren.Game;

/// <summary>Asks once more before the player gives something up. Whoever asks waits for a no.</summary>
public sealed partial class AreYouSure : PopWindowsBase
{
    public Button btnYes = null!;
    public Button btnNo = null!;
}
