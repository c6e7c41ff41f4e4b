namespace Lumaren.Game;

/// <summary>The counters at the upper edge of the screen: what the player has, and where flying rewards land.</summary>
public sealed partial class TopbarMapController : Component
{
    /// <summary>The one bar, once it has been shown.</summary>
    public static TopbarMapController? Instance { get; private set; }

    public SceneObject transformCoin = null!;
    public SceneObject transformGem = null!;

    /// <summary>Everything that has no counter of its own lands here.</summary>
    public SceneObject transformBoost = null!;

    /// <summary>Something has landed there.</summary>
    public void PlayBoost() { }

    public void UpdateCoin() { }

    public void UpdateGem() { }

    public void UpdateHeartTime() { }

    public void UpdateHeartQuantity() { }

    public void UpdateSmile() { }

    public void UpdateKey() { }
}
