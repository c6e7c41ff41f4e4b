namespace Lumaren.Game;

/// <summary>Hills and houses where no stairs cover the sky: behind the quests of the day.</summary>
public sealed class SeasonLand : Box
{
    /// <summary>The houses stand above the medals and the button to the next level.</summary>
    private const float Street = 152;

    private const float FromEdge = 128;

    public SeasonLand() : base("Land")
    {
        var left = Thing("season-land/hill", 0, 0, Anchor.Bottom);
        left.LocalScale = new(-1, 1);
        Add(left);
        Add(Thing("season-land/hill", 0, 0, Anchor.Bottom));
        Add(Thing("season-land/clinic", FromEdge, Street, Anchor.BottomLeft));
        Add(Thing("season-land/houses", -FromEdge, Street, Anchor.BottomRight));
    }

    /// <summary>As large as it was drawn, and on its own 0,0.</summary>
    private static Box Thing(string picture, float x, float y, Anchor anchor) =>
        new("Thing", (2, 2), at: (x, y), anchor) { new Image(picture) { DrawnFor = new(2) } };
}
