namespace Lumaren.Game;

/// <summary>A short word that flies away from a button and is gone again.</summary>
public static class TipText
{
    private const float Way = 40;
    private const float FlyTime = 1;

    /// <summary>Between the button and the arrow's tip.</summary>
    private const float Gap = 6;

    /// <param name="from">Where it begins.</param>
    /// <param name="term">What it says.</param>
    /// <param name="direction">Where it flies to.</param>
    /// <param name="outline">Colour of a line around its letters, if they need one.</param>
    /// <param name="air">What carries it, if that is not where it begins.</param>
    public static void Create(Box from, string term, TipDirection direction = TipDirection.Up, Colour? outline = null, Box? air = null)
    {
        var (way, arrow) = direction switch
        {
            TipDirection.Up => (new Vector2(0, 1), Anchor.Bottom),
            TipDirection.Down => (new Vector2(0, -1), Anchor.Top),
            TipDirection.Right => (new Vector2(1, 0), Anchor.Left),
            _ => (new Vector2(-1, 0), Anchor.Right),
        };
        var letters = outline is { } colour ? Lettering.Body with { Outline = 4, OutlineColour = colour } : null;
        var paper = new Tip(term, (340, 96), arrow, letters: letters);
        var tip = new Box("TipText", (0, 0)) { new Canvas { Layer = Layer.Effects }, paper };
        air ??= from;
        tip.At = air.ToLocal(Vector2.Transform(from.Area.Centre, from.Matrix)) - air.Area.Centre + way * ((paper.Size + from.Size) / 2 + new Vector2(Gap));
        air.Add(tip);
        tip.MoveTo(tip.LocalPosition + way * Way, FlyTime).OnRealTime().Then(tip.Destroy);
    }
}
