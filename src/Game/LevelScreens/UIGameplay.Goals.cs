namespace Lumaren.Game;

// How far the player is.
public sealed partial class UIGameplay
{
    /// <summary>The number that the goals count has changed.</summary>
    /// <param name="value">Coins, patients or smiles, as the level counts.</param>
    /// <param name="updateUI">Whether the strip moves with it.</param>
    public void SetTextComplete(int value, bool updateUI) { }
}
