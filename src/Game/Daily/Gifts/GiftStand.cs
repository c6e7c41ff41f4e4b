namespace Lumaren.Game;

/// <summary>A card of gifts with the best offer beside it. Once something was bought there, the card has the middle for itself.</summary>
public sealed class GiftStand : Box
{
    private const float Gap = 22;
    private const float MoveTime = 0.3f;

    /// <param name="width">Width of the card.</param>
    /// <param name="card">The gifts, which are larger than what is sold.</param>
    public GiftStand(float width, Card card) : base("Stand")
    {
        var room = BestOfferPanel.Usual.X + Gap;
        card.At = new(-room / 2, 0);
        Offer = new BestOfferPanel(at: (width / 2 + Gap / 2, -40), () =>
        {
            Offer!.Active = false;
            card.MoveTo(Vector2.Zero, MoveTime).With(Ease.OutBack);
        });
        Add(Offer);
        Add(card);
    }

    public BestOfferPanel Offer { get; }
}
