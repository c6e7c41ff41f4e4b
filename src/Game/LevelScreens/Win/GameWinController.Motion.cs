namespace Lumaren.Game;

// How the parts of this screen come and go.
public sealed partial class GameWinController
{
    /// <summary>Grows out of nothing to the size that it was made in.</summary>
    private static void SpringUp(Box thing, float delay = 0)
    {
        var rest = thing.LocalScale;
        thing.LocalScale = Vector2.Zero;
        thing.Active = true;
        thing.ScaleTo(rest, 0.35f).With(Ease.OutBack).After(delay).OnRealTime();
    }
}
