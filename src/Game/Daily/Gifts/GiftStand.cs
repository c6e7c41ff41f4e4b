namespace Lumaren.Game;

/// <summary>A card of gifts with the best offer beside it. Once something was bought there, the card has the middle for itself.</summary>
public sealed class GiftStand : Box
{
    private const float Gap = 22;
    private const float MoveTime = 0.3f;

    /// <param name="width">Width of the card.</param>
    /// <param name="card">The card itself.</param>
    public GiftStand(float width, Box card) : base("Stand")
    {
        var room = BestOfferPanel.Usual.X + Gap;
        card.At = new(-room / 2, card.At.Y);
        Offer = new BestOfferPanel(at: (width / 2 + Gap / 2, -40), () =>
        {
            Offer!.Active = false;
            card.MoveTo(new(0, card.LocalPosition.Y), MoveTime).With(Ease.OutBack);
        });
        Add(Offer);
        Add(card);
    }

    public BestOfferPanel Offer { get; }
}
