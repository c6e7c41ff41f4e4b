namespace Lumaren.Game;

public sealed partial class OfferController
{
    private const float RoomForGoods = 460;

    private readonly Box goods = new("Goods", (RoomForGoods, 150), at: (190, 96)) { new Row(Tile.Gap) { Align = Anchor.Centre } };
    private readonly SaleTag sale = new("", "shop/tag-sale", 128, (-392, 128));

    public Label txtTime = null!;
    public Image imgPack = null!;
    public PushButton btnBuy = null!;

    [Template("Prefabs/UI/Map/UISpecialOffer")]
    internal static SceneObject SpecialOffer() => Make(SpecialOfferManager.Offer);

    [Template("Prefabs/UI/Map/UIStarterPack")]
    internal static SceneObject StarterPack() => Make(StarterPackManager.Offer);

    [Template("Prefabs/UI/Map/UINewBeginning")]
    internal static SceneObject NewBeginning() => Make(NewBeginningManager.Offer);

    [Template("Prefabs/UI/Map/UIDontGiveUp")]
    internal static SceneObject DontGiveUp() => Make(DontGiveUpManager.Offer);

    [Sample("Prefabs/UI/Map/UISpecialOffer")]
    [Sample("Prefabs/UI/Map/UIStarterPack")]
    [Sample("Prefabs/UI/Map/UINewBeginning")]
    [Sample("Prefabs/UI/Map/UIDontGiveUp")]
    internal static void Sample(OfferController popup)
    {
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).Level = 50;
        (GameSetting.IDHospital, GameSetting.streakLoseDontGiveUp1) = (2, 2);
        popup._offer.CanAutoShowPopup();
        popup.UpdateUI();
    }

    /// <summary>The look of all offers; each has the colour and the sign of its button on the map, and a picture of its own.</summary>
    private static SceneObject Make(TimedOffer offer)
    {
        var popup = new OfferController(offer);
        var button = MapFeatures.Get(offer.Name);
        var screen = new PopupScreen(popup, new Card(offer.Item()?.Title ?? "", (940, 560))
        {
            new Box("Sign", (76, 83), at: (-20, 48), anchor: Anchor.TopLeft)
            {
                new Image(ChunkyButton.FaceOf("round", button.Colour)) { DrawnFor = new(76, 83) },
                new Icon(button.Icon!, Icon.OnButton, at: (0, 4)),
            }.Times(1.35f),
            new Halo(330, at: (-236, -18)),
            new Box("Pack", (350, 310), at: (-236, -24)) { new Image("shop/pack-1") { KeepShape = true } }.Into(out popup.imgPack),
            popup.sale,
            popup.goods,
            new Box("Time", (300, 44), at: (190, -32))
            {
                new Row(10) { Align = Anchor.Centre },
                new Icon("ui/clock", 40),
                new Note("", 180).Into(out popup.txtTime),
            },
            new PushButton("Pay/Buy", icon: "shop/token", size: (300, 104), at: (190, 60), anchor: Anchor.Bottom) { Name = "Buy", Tapped = popup.Buy }.Into(out popup.btnBuy),
        });
        popup.btnBuy.Add(new MarketPrice(() => popup._item));
        screen.Name = offer.Name;
        return screen;
    }

    private void Show(StoreItemData item)
    {
        UIUtils.Destroy(goods);
        foreach (var reward in item.Rewards)
        {
            goods.Add(new Tile((REWARD_TYPE)reward.type, reward.quantity));
        }
        goods.LocalScale = new(Math.Min(1, RoomForGoods / (item.Rewards.Count * (Tile.Usual.Width + Tile.Gap))));
        imgPack.Picture = item.Look;
        sale.Text = StoreItemData.Saves(item.Sale);
        btnBuy.Get<MarketPrice>()!.Write();
    }
}
