namespace Lumaren.Engine;

/// <summary>How something loose, like a ponytail or a handbag, follows what carries it.</summary>
/// <param name="Speed">Swings a second.</param>
/// <param name="Calm">How soon it comes to rest: 0 never, 1 without swinging back.</param>
/// <param name="Weight">How much the air holds it back when its joint moves.</param>
/// <param name="Limit">The furthest it swings, in radians.</param>
/// <param name="Towards">Where its bulk lies, seen from the joint.</param>
/// <param name="Hangs">It hangs straight down, however its carrier turns.</param>
internal sealed record Swing(float Speed, float Calm, float Weight, float Limit, Vector2 Towards, bool Hangs);
