/*
 * Gives each world its own languages, which the static Words reaches through World.Current.
 */
namespace Lumaren.Engine;

public sealed partial class World
{
    internal WordBook Words { get; } = new();
}
