namespace Lumaren.Game;

/// <summary>
/// Where an offer takes place, behind its packs. The picture has the offer's name; it keeps its size and stands on the lower edge,
/// whatever the card leaves of it.
/// </summary>
public sealed class OfferScene : Box
{
    private const float Edge = 16;

    /// <summary>Room for the ribbon above it.</summary>
    private const float Head = 54;

    private static readonly (float Width, float Height) s_picture = (1160, 640);

    public OfferScene(TimedOffer offer) : base("Scene", (-2 * Edge, -Head - Edge), (0, (Edge - Head) / 2), Anchor.Fill)
    {
        Add(new Box("Seen")
        {
            new Clipping(),
            new Box("Picture", s_picture, anchor: Anchor.Bottom) { new Image("scenes/" + offer.Name) },
        });
        Add(new Box("Rim") { new Frame("offers/scene-rim", (82, 82)) });
    }

    /// <summary>Words and prices are read on a ground of their own.</summary>
    public static Box Calm() => new("Calm", (486, 424), at: (190, -24)) { new Frame("offers/calm", (80, 80)) };
}
