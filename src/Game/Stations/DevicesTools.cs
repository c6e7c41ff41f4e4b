namespace Lumaren.Game;

/// <summary>A table with tools.</summary>
public sealed class DevicesTools : DevicesGoods
{
    /// <summary>The nurse has taken one.</summary>
    public void StartTools() => Take();
}
