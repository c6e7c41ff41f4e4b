namespace Lumaren.Game;

/// <summary>A patient.</summary>
public sealed partial class CusObject : Component
{
}
