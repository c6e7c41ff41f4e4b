/*
 * Builds the popup in which an offer is sold and lays out its packs. The template methods hand an
 * offer to Make, which creates the controller, draws the card around it and fills card, txtTime
 * and objTime. The box for packs stays empty until Refresh calls Show, which fits the card to what
 * is for sale now. Show may run again on the same popup, so it sets sizes and places anew in both
 * of its layouts.
 */
namespace Lumaren.Game;

public sealed partial class OfferController
{
    private const float Gap = 18;
    private const float Edge = 40;

    /// <summary>Above several packs stands the time that they have, if there is one.</summary>
    private const float TimeRoom = 44;

    /// <summary>At festivals the nurse stands beside the packs.</summary>
    private const float NurseRoom = 140;

    private readonly Box packs = new("Packs") { new Row(Gap) { Align = Anchor.Centre } };

    /// <summary>
    /// Set by Make and not by the constructor, like the two fields below; Show and CountDown rely
    /// on them, so a controller has to come from Make.
    /// </summary>
    private Box card = null!;
    public Label txtTime = null!;
    public Box objTime = null!;

    [Template("Prefabs/UI/Map/UISpecialOffer")]
    internal static SceneObject SpecialOffer() => Make(SpecialOfferManager.Offer);

    [Template("Prefabs/UI/Map/UIStarterPack")]
    internal static SceneObject StarterPack() => Make(StarterPackManager.Offer);

    [Template("Prefabs/UI/Map/UINewBeginning")]
    internal static SceneObject NewBeginning() => Make(NewBeginningManager.Offer);

    [Template("Prefabs/UI/Map/UIDontGiveUp")]
    internal static SceneObject DontGiveUp() => Make(DontGiveUpManager.Offer);

    [Template("Prefabs/UI/Map/UINeverGiveUp")]
    internal static SceneObject NeverGiveUp() => Make(NeverGiveUpManager.Offer);

    [Template("Prefabs/UI/Map/UIGreatDeals")]
    internal static SceneObject GreatDeals()
    {
        var screen = Make(GreatDealsManager.Offer);
        // The card is taken before the fireworks are added, because afterwards the last child
        // would be the fireworks.
        var (card, fireworks) = (screen.Children[^1], new Fireworks(hasConfetti: false));
        screen.Add(fireworks);
        fireworks.Place = card.Place;
        return screen;
    }

    [Template("Prefabs/UI/Map/UIPickOneOffer")]
    internal static SceneObject PickOneOffer() => Make(PickOneOfferManager.Offer);

    [Template("Prefabs/UI/Map/UINoAds")]
    internal static SceneObject NoAds() => Make(NoAdsManager.Offer);

    [Template("Prefabs/UI/Map/UIBlackFriday")]
    internal static SceneObject BlackFriday() => Make(BlackFridayManager.Offer);

    [Template("Prefabs/UI/Map/UICyberMonday")]
    internal static SceneObject CyberMonday() => Make(CyberMondayManager.Offer);

    [Template("Prefabs/UI/Map/UISummerKickoffPack")]
    internal static SceneObject SummerKickoffPack() => Make(SummerKickoffPackManager.Offer);

    /// <summary>
    /// It borrows the colour and icon of the season pass button, while title and packs still come
    /// from its own offer.
    /// </summary>
    [Template("Prefabs/UI/Map/UISpeedUpPack")]
    internal static SceneObject SpeedUpPack() => Make(SpeedUpPackManager.Offer, "SeasonPass");

    /// <summary>The look of all offers; each has the colour and the sign of its button on the map, and pictures of its own.</summary>
    /// <param name="offer">What it sells.</param>
    /// <param name="feature">Whose button leads there, if it has none of its own.</param>
    internal static SceneObject Make(TimedOffer offer, string? feature = null)
    {
        // The controller comes before the card, since the card takes in its packs box and writes
        // the time label and box back into it.
        var popup = new OfferController(offer) { groupPopup = GROUP_POPUP.IAP };
        var button = MapFeatures.Get(feature ?? offer.Name);
        var isFestive = offer == BlackFridayManager.Offer || offer == CyberMondayManager.Offer;
        // A festive card moves 140 to the right, which leaves room for the figure that is hung on
        // its left edge further down.
        popup.card = new Card(offer.Title, (LargePack.Width, LargePack.Height), at: (isFestive ? NurseRoom : 0, 0))
        {
            new OfferScene(offer),
            new Box("Sign", (76, 83), at: (-20, 48), anchor: Anchor.TopLeft)
            {
                new Image(ChunkyButton.FaceOf("round", button.Colour)) { DrawnFor = new(76, 83) },
                new Icon(button.Icon!, Icon.OnButton, at: (0, 4)),
            }.Times(1.35f),
            popup.packs,
            new Box("Time", (300, 44))
            {
                new Row(10) { Align = Anchor.Centre },
                new Icon("ui/clock", 40),
                new Note("", 180).Into(out popup.txtTime),
            }.Into(out popup.objTime),
        };
        if (isFestive)
        {
            popup.card.Add(new SideFigure("popup", at: (-NurseRoom - 36, 0)) { Anchor = Anchor.BottomLeft });
            popup.card.Add(DecorEvent.Place("objOffer", (0, -30), Anchor.Bottom));
        }
        return new PopupScreen(popup, popup.card) { Name = offer.Name };
    }

    private void Show(IReadOnlyList<StoreItemData> items)
    {
        // Refresh can call this again, so the old packs go first; otherwise they would stand
        // beside the new ones.
        UIUtils.Destroy(packs);
        objTime.Active = Offer.HasEnd();
        // Whatever the offer puts in place of its packs wins, even over several packs, and gets a
        // way to close this popup.
        var other = Offer.Instead?.Invoke(() => OnHide(true));
        if (other is not null || items.Count < 2)
        {
            (card.Size, packs.At, objTime.At) = (new(LargePack.Width, LargePack.Height), default, new(190, -32));
            // Select is lazy, so just one LargePack is made, and none if there is a substitute.
            // With no items either, the card stays without a pack.
            if ((other ?? items.Select(item => new LargePack(item, () => Buy(item))).FirstOrDefault()) is { } only)
            {
                packs.Add(only);
            }
            return;
        }
        // Two have more room than three or four.
        var scale = items.Count == 2 ? 1.2f : 1;
        // Height kept free above the packs: 120 with a clock (76 + 44), otherwise 76.
        var head = 76 + (objTime.Active ? TimeRoom : 0);
        // Gaps stand only between packs, hence one is taken off: three packs at scale 1 need three
        // widths, 2 * 18 for gaps and 2 * 40 for edges. Head and edges are not scaled.
        card.Size = new(scale * (items.Count * (SmallPack.Width + Gap) - Gap) + 2 * Edge, scale * SmallPack.Height + head + Edge);
        // The box is scaled as a whole, by the same factor as the card's size above, or the packs
        // would not fit it.
        packs.LocalScale = new(scale);
        (packs.At, objTime.At) = (new(0, (Edge - head) / 2), new(0, card.Size.Y / 2 - head / 2 - 16));
        // Packs that share the highest saving are all marked as best. Max needs at least one item,
        // and here there are two or more.
        var most = items.Max(static item => item.Sale);
        foreach (var item in items)
        {
            packs.Add(new SmallPack(item, () => Buy(item), isBest: item.Sale == most));
        }
    }
}
