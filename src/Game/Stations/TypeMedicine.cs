namespace Lumaren.Game;

/// <summary>A shelf with medicine.</summary>
public sealed class TypeMedicine : DevicesGoods
{
    /// <summary>The nurse has taken one.</summary>
    public void StartMedicine() => Take();
}
