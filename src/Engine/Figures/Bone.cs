namespace Lumaren.Engine;

/// <summary>A joint of the skeleton. All measures of figures are art pixels with y upwards, angles are radians.</summary>
/// <param name="Name">"arm-front".</param>
/// <param name="Parent">The number of the bone that carries it, always a smaller one; -1 for the first.</param>
/// <param name="Front">Where it sits on its parent, seen from the front.</param>
/// <param name="Back">The same seen from behind.</param>
/// <param name="Pivot">The point around which it turns, from its own origin.</param>
/// <param name="Swing">Lags behind what carries it; null when it does not.</param>
/// <param name="With">It and all it carries are only there while this animation plays; empty: always.</param>
internal sealed record Bone(string Name, int Parent, Vector2 Front, Vector2 Back, Vector2 Pivot, Swing? Swing, string With)
{
    public Vector2 At(FigureView view) => view == FigureView.Front ? Front : Back;
}
