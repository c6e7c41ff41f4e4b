namespace Lumaren.Game;

/// <summary>Where a race begins: beds rock in their tracks, and the village can hardly wait.</summary>
public sealed class RaceStart : Box
{
    private static readonly Vector2 s_drawnFor = new(470, 280);

    /// <param name="size">How much larger than it was drawn.</param>
    /// <param name="at">Where its middle is.</param>
    public RaceStart(float size, (float X, float Y) at) : base("Start", (s_drawnFor.X, s_drawnFor.Y), at)
    {
        LocalScale = new(size);
        Add(Part("race-news/race-announced"));
        Add(Part("race-news/race-crowd-1", (0, -40), "breathe .12 .8"));
        Add(Part("race-news/race-crowd-2", (0, -40), "breathe .12 .95"));
        Add(Part("race-news/race-start"));
        Add(Part("race-news/race-bed-2", (12, -46), "swing 2.5 .5 .7"));
        Add(Part("race-news/race-bed-1", (-76, -82), "swing 2.5 .5 .9"));
        Add(Part("race-news/race-fan", (152, -124), "breathe .07 .7"));
    }

    /// <summary>Each part moves around the point on which it stands.</summary>
    private static Box Part(string picture, (float X, float Y) at = default, string? motion = null)
    {
        var part = new Box("Part", (s_drawnFor.X, s_drawnFor.Y), at) { new Image(picture) { DrawnFor = s_drawnFor } };
        if (motion is not null)
        {
            part.Add(new Liveliness(motion));
        }
        return part;
    }
}
