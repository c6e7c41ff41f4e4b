/*
 * Gives each world its own physics, which bodies join and leave as they are switched on and off.
 */
namespace Lumaren.Engine;

public sealed partial class World
{
    internal Physics Physics { get; } = new();
}
