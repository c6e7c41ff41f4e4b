namespace Lumaren.Game;

/// <summary>The season's painted sign with its name.</summary>
public sealed class SeasonBanner : Box
{
    private static readonly (float X, float Y) s_size = (600, 112);

    /// <summary>Between what is painted at both ends.</summary>
    private static readonly (float X, float Y) s_words = (300, 84);

    public SeasonBanner((float X, float Y) at = default, Anchor? anchor = null) : base("Banner", s_size, at, anchor)
    {
        Add(new Image(SeasonPassManager.LoadObject("banner")) { DrawnFor = new(s_size.X, s_size.Y) });
        Add(new Caption(SeasonPassManager.Name, Lettering.Title, s_words, at: (0, -8)));
    }
}
