/*
 * Builds the shop's screen and holds the parts that the rest of the class works on. Template
 * creates the controller, wires tabs and scrolling to its handlers and hangs the groups, still
 * empty, into one scrolling row. BuildAll, BuildFew or BuildBoosts fill them later, and Arrange
 * then sets their columns and hides those without tiles.
 */
namespace Lumaren.Game;

public sealed partial class StoreController
{
    private const float Gap = 20;
    /// <summary>
    /// With the height below, the page ends at 262 + 712 = 974, inside the StallHeight of 1000; a
    /// change to one of them has to keep that.
    /// </summary>
    private const float PageTop = 262;
    private const float PageHeight = 712;
    /// <summary>
    /// 21 pieces of 172 make a cloth of 3612, and the awning's Clipping cuts off what reaches
    /// beyond it.
    /// </summary>
    private const int AwningPieces = 21;

    /// <summary>From the rail to the lower edge of the page. In high windows it stands in their middle.</summary>
    private const float StallHeight = 1000;

    /// <summary>What festivals hang from the rail reaches from stripe to stripe, on both sides of the sign.</summary>
    private const float FestivalPlace = 559;

    /// <summary>
    /// Its one tile is as tall as two rows of packs and the gap between them, so it lines up with
    /// both. BuildAll puts the first offer here when offers and packs together make an odd number.
    /// </summary>
    private readonly Box groupFirst = Group("First", (PackTile.Usual.X, 2 * PackTile.Usual.Y + Gap));
    private readonly Box groupPack = Group("Packs", PackTile.Usual);
    private readonly Box groupGem = Group("Gems", GoodsTile.Usual);
    private readonly Box groupCoin = Group("Coins", GoodsTile.Usual);
    private readonly Box groupHeart = Group("Lives", GoodsTile.Usual);
    private readonly Box groupBoost = Group("Boosts", GoodsTile.Usual);
    private readonly Box groupSSPPoint = Group("Medals", GoodsTile.Usual);
    private readonly Row row = new(Gap);
    public readonly ScrollView scrollRect = new(vertical: false, horizontal: true);
    private readonly ScrollAnimController animSroll = new();
    /// <summary>
    /// The order has to be that of StoreTab: OnTabChanged casts the index to it, and Light casts it
    /// back.
    /// </summary>
    private readonly TabRow tabs = new(["Shop/Tab_gems", "Shop/Tab_coins", "Shop/Tab_boosts"], 230, at: (-220, 0), ["ui/gem", "ui/coin", "ui/shoe"]);
    private readonly Counter purse = new("shop/token", 186, at: (-150, -27), anchor: Anchor.TopRight);

    /// <summary>Says what the first purchase doubles.</summary>
    public Box objFP = null!;

    /// <summary>
    /// The order counts: in the full shop the gems tab glides to the first active group, and the
    /// first ten tiles in this order pop in. Keep it the same as in the box "Tiles".
    /// </summary>
    private Box[] Groups => [groupFirst, groupPack, groupGem, groupCoin, groupHeart, groupBoost, groupSSPPoint];

    [Template("Prefabs/UI/Map/UIStore")]
    internal static SceneObject Template()
    {
        var shop = new StoreController { groupPopup = GROUP_POPUP.IAP };
        shop.tabs.Changed = shop.OnTabChanged;
        // ShowTabOfPlace does nothing while isPlayAnim is set, so a glide that a tab has started
        // does not change the light on its way.
        shop.scrollRect.Moved = shop.ShowTabOfPlace;
        var about = new Button().Grows(shop.purse);
        shop.purse.Add(about);
        shop.purse.Icon.PartOf(about);
        shop.purse.Add(new CounterHint("Pay/Daily") { Value = static () => Words.Number(VillageBank.Daily) });
        var cloth = new Box("Cloth", (0, 76)) { new Row { Align = Anchor.Centre }, new Fit(height: false) };
        for (var piece = 0; piece < AwningPieces; piece++)
        {
            cloth.Add(new Box("Piece", (172, 76)) { new Image("shop/awning") { DrawnFor = new(172, 76) } });
        }
        return new PopupScreen(shop, new Box("Screen")
        {
            new Box("Stall", size: (0, StallHeight), anchor: new(new(0, 0.5f), new(1, 0.5f)))
            {
                new Box("Page", size: (-90, PageHeight), at: (0, -PageTop), anchor: Anchor.AcrossTop)
                {
                    new TapArea(),
                    shop.tabs,
                    new Frame("ui/card", (150, 156)),
                    new Box("FirstPurchase", (420, 70), at: (-20, 78), anchor: Anchor.TopRight)
                    {
                        new SaleTag("x2", "shop/tag-double", 76, at: (0, 0), anchor: Anchor.Left),
                        new Caption("Shop/First_doubled", Lettering.Tab, (336, 66), at: (42, 0), align: Anchor.Left),
                    }.Into(out shop.objFP),
                    new Box("View", size: (-14, -14), anchor: Anchor.Fill)
                    {
                        shop.scrollRect, shop.animSroll,
                        new Box("Tiles", size: (0, 0), anchor: Anchor.AlongRight)
                        {
                            new Fit(height: false), shop.row, shop.groupFirst, shop.groupPack, shop.groupGem, shop.groupCoin, shop.groupHeart, shop.groupBoost, shop.groupSSPPoint,
                        },
                    },
                },
                new Box("Awning", size: (-70, 84), at: (0, -100), anchor: Anchor.AcrossTop) { new Clipping(), cloth },
                new Box("Rail", size: (-70, 160), at: (0, -60), anchor: Anchor.AcrossTop)
                {
                    new Clipping(), DecorEvent.Place("objShop", (-FestivalPlace, -46), Anchor.Top), DecorEvent.Place("objShop", (FestivalPlace, -46), Anchor.Top),
                },
                new Box("End", (32, 76), at: (22, -104), anchor: Anchor.TopLeft) { new Image("shop/awning-end") },
                new Box("End", (32, 76), at: (-22, -104), anchor: Anchor.TopRight) { new Image("shop/awning-end") },
                new Ribbon("Shop/Title", 500, at: (0, -84), anchor: Anchor.Top),
            },
            shop.purse,
            new RoundButton("ui/close-white", ButtonColour.Coral, at: (-28, -8), anchor: Anchor.TopRight).Into(out shop.btnClose),
        });
    }

    /// <summary>
    /// UpdateUIFull marks the shop as built, so OnStart does not build it a second time.
    /// </summary>
    [Sample("Prefabs/UI/Map/UIStore")]
    internal static void Sample(StoreController shop)
    {
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap).Level = 50;
        shop.UpdateUIFull(StoreTab.Gems);
    }

    /// <summary>
    /// Arrange sets the columns once the tiles are in: five tiles get (5 + 1) / 2 = 3 columns, so
    /// three stand above and two below.
    /// </summary>
    private static Box Group(string name, (float X, float Y) tile) => new(name, (0, 0)) { new Grid(tile, (Gap, Gap)), new Fit() };
}
