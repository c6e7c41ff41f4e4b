namespace Lumaren.Engine;

/// <summary>Three bones that stand on the ground by themselves: animations move the foot, hip and knee follow.</summary>
/// <param name="Hip">The upper leg.</param>
/// <param name="Knee">The lower leg.</param>
/// <param name="Foot">The foot. Its place is counted from where it stands below the hip, its angle from the ground.</param>
internal sealed record Leg(int Hip, int Knee, int Foot);
