/*
 * Builds the wardrobe popup: the mirror with the nurse, the paper with tabs and four lists, the
 * button to the collection, and the hidden view of a new purchase. The constructor makes the lists
 * first, because Template takes the width of the paper from them. Template then sets the null!
 * fields while it nests the boxes, so methods such as Try and LoadRankButton need it to have run.
 * Cells are not made here; Open fills a list when it is first shown.
 */
namespace Lumaren.Game;

public sealed partial class FashionController
{
    private const float Edge = 23;
    private const float BarRoom = 28;

    private readonly TabRow tabs;
    private readonly ScrollList[] lists;
    /// <summary>
    /// One list of cells per kind, indexed by FashionKind.Place just as lists is. An empty one
    /// tells Open that it still has to be filled.
    /// </summary>
    private readonly List<ItemFashion>[] _cells = [[], [], [], []];
    private readonly Particles sparkle = new("ui/star", "ui/spark")
    {
        Auto = false,
        Burst = 18,
        Shape = ParticleShape.Box(190, 380),
        Life = (0.5f, 1),
        Speed = (30, 130),
        Direction = 90,
        Sizes = [0.2f, 0.8f, 0],
        Spin = (-120, 120),
    };

    public Icon imgItem = null!;
    public Label txtNameItem = null!;

    /// <summary>Shows what was bought last.</summary>
    public Box objBuyDone = null!;

    /// <summary>Leads to the gifts of the collection.</summary>
    public Box btnFashionQuest = null!;

    /// <summary>The badge on it, its three stars, and the dot when a gift is due.</summary>
    public Icon imgFasQuest = null!;
    private GiftStars GrStart = null!;
    public Dot noti = null!;

    private SideFigure nurse = null!;

    private FashionController()
    {
        const int Columns = 4;
        // Four cells of 231 with three gaps of 12 make 960; the 28 of BarRoom bring it to 988.
        var width = Columns * (ItemFashion.Usual.X + ItemFashion.Gap) - ItemFashion.Gap + BarRoom;
        lists = [.. FashionKind.All.Select(_ => new ScrollList((width, 736), new Grid(ItemFashion.Usual, (ItemFashion.Gap, ItemFashion.Gap)) { Columns = Columns }, at: (4, 0)))];
        // The row of tabs spans the paper, which is width + 2 * Edge, less FromCorner on both
        // sides. Each tab gets a quarter of that, minus its gap.
        tabs = new TabRow(["Fashion/Hair", "Fashion/Dress", "Fashion/Shoes", "Fashion/Extras"], (width + 2 * (Edge - TabRow.FromCorner)) / Columns - TabRow.Gap, at: (TabRow.FromCorner, 0),
            ["outfits/slopes-hair", "outfits/slopes-body", "outfits/slopes-shoes", "outfits/forest-accessory"], Anchor.TopLeft)
        {
            Changed = Open,
        };
    }

    [Template("Prefabs/UI/Map/UIFashion")]
    internal static SceneObject Template()
    {
        var popup = new FashionController();
        // 988 + 46 = 1034. The paper and its margin of 39 take the right side, so the mirror moves
        // left by half of both, 536.5, to the middle of the remaining room.
        var width = popup.lists[0].Size.X + 2 * Edge;
        var screen = new PopupScreen(popup, new Box("Screen")
        {
            popup.Mirror(at: (-(width + 39) / 2, 0)),
            new Box("Paper", (width, 782), at: (-39, -86), anchor: Anchor.Right)
            {
                new TapArea(),
                popup.tabs,
                new Frame("ui/card", (150, 156)),
                popup.lists[0],
                popup.lists[1].Later(),
                popup.lists[2].Later(),
                popup.lists[3].Later(),
            },
            popup.Collection(),
            new RoundButton("ui/close-white", ButtonColour.Coral, at: (-28, -8), anchor: Anchor.TopRight).Into(out popup.btnClose),
            popup.Bought().Into(out popup.objBuyDone).Later(),
        }.FillsWindow());
        // OnClickBtnOutside does nothing in this class, so a tap on the room behind leaves the
        // wardrobe open.
        popup.btnOutside!.Object.Add(new DressingRoom());
        return screen;
    }

    [Sample("Prefabs/UI/Map/UIFashion")]
    internal static void Sample(FashionController popup)
    {
        var player = DataManager.GetDataModel();
        player.currency.AddGem(90, TYPE_ECONOMY.EARN, "", "", true);
        player.fashion.AddFashion(2, 1);
        // Has to follow AddFashion: CoutItem counts a part only if its Unlock is 1, and a part
        // that is not owned reads 0.
        player.fashion.CoutItem(2, 1);
        // Opens and fills the hair list; before that CellsOf is empty and has no cell at index 2.
        popup.OnStart();
        popup.CellsOf(FashionKind.Hair)[2].ClickSelect();
    }

    private Box Mirror((float X, float Y) at) => new("Mirror", (0, 0), at)
    {
        new Box("Glass", (460, 692), at: (0, 4)) { new Image("wardrobe/mirror") },
        Glitter(at: (-150, 90)),
        Glitter(at: (150, 90)),
        new Box("Rug", (600, 130), at: (0, -386)) { new Image("wardrobe/rug") },
        new SideFigure("pose1-idle", at: (0, -392)).Into(out nurse),
        new Box("Sparkle", (0, 0), at: (0, -140)) { sparkle },
    };

    /// <summary>The glass glitters on both sides of the nurse.</summary>
    private static Box Glitter((float X, float Y) at) => new("Glitter", (0, 0), at)
    {
        new Particles("ui/spark") { Loops = true, Rate = 0.8f, Shape = ParticleShape.Box(90, 360), Life = (1.2f, 1.8f), Sizes = [0, 1.5f, 0], OnRealTime = true },
    };

    private Box Collection()
    {
        var button = new Button { Tapped = static () => UIController.Instance.InitUIFashionQuest() };
        var box = new Box("Collection", (276, 92), at: (54, -126), anchor: Anchor.TopLeft)
        {
            new Frame("wardrobe/button", (80, 80)),
            new Icon("wardrobe/rank-1", 84, at: (10, 3), anchor: Anchor.Left).Into(out imgFasQuest),
            new GiftStars(50, at: (-18, 0), anchor: Anchor.Right).Into(out GrStart),
            new Dot().Into(out noti).Later(),
        };
        btnFashionQuest = box;
        box.Add(button.Grows(box));
        return box;
    }

    /// <summary>
    /// Picture and name stay empty until ShowItemBuyDone sets them. A click calls CloseBuyComplete,
    /// which ignores it until the hanger is shown, 0.5 seconds later.
    /// </summary>
    private Box Bought() => new("Bought")
    {
        new Group(),
        new Button { Clicked = CloseBuyComplete },
        new Veil(Veil.Night),
        new Box("Light", (760, 760), at: (0, 40)) { new Image("gift/rays") },
        new Halo(380, at: (0, 40)),
        new Icon((Picture?)null, 300, at: (0, 40)).Into(out imgItem),
        new Ribbon("Fashion/New", 420, at: (0, 300)),
        new Caption("", Lettering.Title, (800, 70), at: (0, -150)).Into(out txtNameItem),
    };
}
