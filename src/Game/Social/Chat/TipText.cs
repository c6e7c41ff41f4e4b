namespace Lumaren.Game;

/// <summary>A short word that rises from a button and is gone again.</summary>
public static class TipText
{
    private const float Way = 40;
    private const float FlyTime = 1;

    /// <param name="above">Where it begins.</param>
    /// <param name="term">What it says.</param>
    public static void Create(Box above, string term)
    {
        var tip = new Box("TipText", (0, 0), at: (0, 96)) { new Canvas { Layer = Layer.Effects }, new Tip(term, (340, 96)) };
        above.Add(tip);
        tip.MoveTo(tip.LocalPosition + new Vector2(0, Way), FlyTime).OnRealTime().Then(tip.Destroy);
    }
}
