/*
 * Gives each world its own runner, which new tweens join through World.Current.
 */
namespace Lumaren.Engine;

public sealed partial class World
{
    internal TweenRunner Tweens { get; } = new();
}
