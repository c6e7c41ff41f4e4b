namespace Lumaren.Game;

// The coloured tail of a flying icon.
public sealed partial class MoveControl
{
    private static void AddTrail(Box item, Colour[] colours) { }

    /// <summary>The tail stays behind and dies away where it is.</summary>
    private static void ReleaseTrail(Box item) { }
}
