namespace Lumaren.Game;

public sealed partial class OfferController
{
    private const float Gap = 18;
    private const float Edge = 40;

    /// <summary>Above several packs stands the time that they have.</summary>
    private const float Head = 120;

    private readonly Box packs = new("Packs") { new Row(Gap) { Align = Anchor.Centre } };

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

    [Template("Prefabs/UI/Map/UIGreatDeals")]
    internal static SceneObject GreatDeals() => Make(GreatDealsManager.Offer);

    /// <summary>The look of all offers; each has the colour and the sign of its button on the map, and pictures of its own.</summary>
    internal static SceneObject Make(TimedOffer offer)
    {
        var popup = new OfferController(offer);
        var button = MapFeatures.Get(offer.Name);
        popup.card = new Card(offer.Title, (LargePack.Width, LargePack.Height))
        {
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
        return new PopupScreen(popup, popup.card) { Name = offer.Name };
    }

    private void Show(IReadOnlyList<StoreItemData> items)
    {
        UIUtils.Destroy(packs);
        objTime.Active = Offer.HasEnd();
        if (items.Count < 2)
        {
            (card.Size, packs.At, objTime.At) = (new(LargePack.Width, LargePack.Height), default, new(190, -32));
            foreach (var item in items)
            {
                packs.Add(new LargePack(item, () => Buy(item)));
            }
            return;
        }
        card.Size = new(items.Count * (SmallPack.Width + Gap) - Gap + 2 * Edge, SmallPack.Height + Head + Edge);
        (packs.At, objTime.At) = (new(0, (Edge - Head) / 2), new(0, card.Size.Y / 2 - Head / 2 - 16));
        var most = items.Max(static item => item.Sale);
        foreach (var item in items)
        {
            packs.Add(new SmallPack(item, () => Buy(item), isBest: item.Sale == most));
        }
    }
}
