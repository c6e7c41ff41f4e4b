/*
 * Builds the small shop's card: a text for what is missing, a row of products and a row of
 * buttons. Template only lays these out and ties the buttons to Convert, UpgradeItem and
 * ShowShopFull; SetData then fills the texts and products and chooses which button is seen.
 */
namespace Lumaren.Game;

public sealed partial class StoreSmallController
{
    /// <summary>
    /// SetData empties it, then adds up to three tiles for coins or two for gems.
    /// </summary>
    private readonly Box tiles = new("Packs", (700, 330), at: (0, 6)) { new Row(20) { Align = Anchor.Centre } };

    /// <summary>
    /// Null until Template has built the card, so SetData can only run after that.
    /// </summary>
    public Label txtTitle = null!;
    public Caption txtContent = null!;

    /// <summary>Beside a price: what a tap on it does.</summary>
    public Label txtDeed = null!;

    /// <summary>Pays missing coins with gems.</summary>
    public PushButton btnConvert = null!;
    public Label txtPriceGem = null!;

    /// <summary>Buys what was wanted: by now there are coins enough.</summary>
    public PushButton btnUpgrade = null!;

    /// <summary>To all that the village sells.</summary>
    public PushButton btnMore = null!;

    [Template("Prefabs/UI/Map/StoreSmall")]
    internal static SceneObject Template()
    {
        var shop = new StoreSmallController { groupPopup = GROUP_POPUP.IAP };
        var screen = new PopupScreen(shop, new Card("Shop/Small_gems", (780, 620))
        {
            new Caption("", Lettering.Heading, (660, 50), at: (0, -64), anchor: Anchor.Top).Into(out shop.txtContent),
            shop.tiles,
            new Box("Ways", (700, 100), at: (0, 26), anchor: Anchor.Bottom)
            {
                new Row(20) { Align = Anchor.Centre },
                new Box("Deed", (0, 92)) { Lettering.Heading.Write(""), new FitText(400) }.Into(out Box deed).Into(out shop.txtDeed),
                new PushButton("", ButtonColour.Violet, "ui/gem", (260, 92)) { Name = "Shop/Convert", Buys = shop.Convert }.Into(out shop.btnConvert).Into(out shop.txtPriceGem),
                new PushButton("", icon: "ui/coin", size: (260, 92)) { Name = "Shop/Upgrade_now", Buys = shop.UpgradeItem }.Into(out shop.btnUpgrade),
                new PushButton("Shop/ToShop", ButtonColour.Blue, "ui/cart", (300, 92)) { Tapped = shop.ShowShopFull }.Into(out shop.btnMore),
            },
        }.Into(out shop.txtTitle));
        // SetData shows at most one of these two buttons, and the deed stands beside it, so it
        // belongs to both. This has to follow the tree, which assigns all three.
        deed.PartOf(shop.btnConvert.Button).PartOf(shop.btnUpgrade.Button);
        return screen;
    }

    /// <summary>
    /// The price of 4 gems is given here, not reckoned by GemsFor; a tap on the convert button
    /// reckons it anew.
    /// </summary>
    [Sample("Prefabs/UI/Map/StoreSmall")]
    internal static void Sample(StoreSmallController shop)
    {
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        GameSetting._typeUser = TYPE_USER.IAA;
        DataManager.GetDataModel().currency.CurrentGem = 12;
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).Level = 12;
        shop.SetData(4, isUpgrade: true, isConvert: true, 370, static _ => { });
    }
}
