namespace Lumaren.Game;

/// <summary>A doctor.</summary>
public sealed partial class DoctorMovement : Component
{
}
