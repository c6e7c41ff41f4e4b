namespace Lumaren.Game;

/// <summary>Where a race begins: beds rock in their tracks, and the village can hardly wait.</summary>
public sealed class RaceStart : Box
{
    /// <param name="size">How much larger than it was drawn.</param>
    /// <param name="at">Where its middle is.</param>
    public RaceStart(float size, (float X, float Y) at) : base("Start", (470, 280), at)
    {
        LocalScale = new(size);
        Add(new PicturePart("race-news/race-announced"));
        Add(new PicturePart("race-news/race-crowd-1", (0, -40), "breathe .12 .8"));
        Add(new PicturePart("race-news/race-crowd-2", (0, -40), "breathe .12 .95"));
        Add(new PicturePart("race-news/race-start"));
        Add(new PicturePart("race-news/race-bed-2", (12, -46), "swing 2.5 .5 .7"));
        Add(new PicturePart("race-news/race-bed-1", (-76, -82), "swing 2.5 .5 .9"));
        Add(new PicturePart("race-news/race-fan", (152, -124), "breathe .07 .7"));
    }
}
