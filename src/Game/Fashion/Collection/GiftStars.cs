/*
 * Lays each lit star over a dim one, and Show reveals the lit one from the left by its share.
 */
namespace Lumaren.Game;

/// <summary>The three stars of a rank, which fill up with the collection.</summary>
internal sealed class GiftStars : Box
{
    private readonly List<Image> _stars = [];

    public GiftStars(float size, (float X, float Y) at = default, Anchor? anchor = null) : base("Stars", (3 * size, size), at, anchor)
    {
        Add(new Row());
        for (var i = 0; i < FashionCollection.GiftsInRank; i++)
        {
            var star = new Icon("ui/star", size);
            star.Image.Fill = ImageFill.FromLeft;
            _stars.Add(star.Image);
            Add(new Box("Star", (size, size)) { new Icon("ui/star-off", size), star });
        }
    }

    /// <summary>
    /// Needs at least one amount for each star, in order, from 0 to 1; StarsOf supplies exactly
    /// three.
    /// </summary>
    public void Show(IReadOnlyList<float> amounts)
    {
        for (var i = 0; i < _stars.Count; i++)
        {
            _stars[i].Amount = amounts[i];
        }
    }
}
