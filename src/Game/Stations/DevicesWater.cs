namespace Lumaren.Game;

/// <summary>The water dispenser.</summary>
public sealed class DevicesWater : DevicesGoods
{
    /// <summary>The nurse has taken a cup.</summary>
    public void StartWater() => Take();
}
