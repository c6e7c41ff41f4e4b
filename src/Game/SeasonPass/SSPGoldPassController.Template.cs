/*
 * Builds the screen that sells the gold pass. The gifts of the first pass fill a grid, and next to
 * it stands a panel for each of the first two passes, made by Pass, whose price button leads to
 * Buy. The gifts are read from Passes[0] without a check, so at least one pass must be loaded
 * before the template runs.
 */
namespace Lumaren.Game;

public sealed partial class SSPGoldPassController
{
    [Template("Prefabs/UI/Map/UISSPGoldPass")]
    internal static SceneObject Template()
    {
        var popup = new SSPGoldPassController { groupPopup = GROUP_POPUP.IAP };
        var goods = new Box("Goods", (740, 420), at: (-336, 10)) { new Grid(s_tile, (12, 26)) { Columns = 4, Align = Anchor.Centre, GathersLastRow = true } };
        foreach (var reward in SeasonPassManager.Passes[0].Rewards)
        {
            goods.Add(new Box("Good", s_tile) { new Tile((REWARD_TYPE)reward.type, reward.quantity).Times(TileSize) });
        }
        var card = new Card("SeasonPass/GoldPass", (1476, 806), at: (0, -52))
        {
            new Caption("SeasonPass/Gold_more", Lettering.Heading, (700, 60), at: (-336, 268)),
            goods,
            new EventClock(SeasonPassManager.Event, at: (373, 304)),
            new Caption("", Lettering.Body, (700, 70), at: (-336, -250)).Into(out Label lives),
            new Caption("SeasonPass/Gold_at_once", Lettering.Body, (700, 70), at: (-336, -327)),
        };
        var config = GameConfigManager.Instance.tableGameConfig;
        // The text takes two numbers: {0} is the most hearts with the pass, {1} the usual most.
        lives.SetTextI18n("SeasonPass/Gold_lives", new Dictionary<string, string?> { ["0"] = Words.Number(config.MaxHeartSSP), ["1"] = Words.Number(config.MaxHeart) });
        // There is room for two panels. They are 326 wide and 346 apart, at x 200 and 546, which
        // leaves a gap of 20. With a single pass the second place stays empty.
        for (var i = 0; i < SeasonPassManager.Passes.Count && i < 2; i++)
        {
            card.Add(popup.Pass(i, at: (200 + 346 * i, -44)));
        }
        return new PopupScreen(popup, card);
    }

    /// <summary>
    /// Enlarges the tiles and, through s_tile, their cells in the grid, so that both keep the same
    /// size.
    /// </summary>
    private const float TileSize = 1.36f;

    private static readonly (float X, float Y) s_tile = (Tile.Usual.Width * TileSize, Tile.Usual.Height * TileSize);

    /// <summary>
    /// The place counts from 0, but Buy gets place + 1, so the first pass is tracked as
    /// "BuyGoldPassPack1".
    /// </summary>
    private Box Pass(int place, (float X, float Y) at)
    {
        var pass = SeasonPassManager.Passes[place];
        // A pass without a RANK_SSP reward has 0 steps and gets the plain look below. The number
        // also decides whether the button works: 10 steps cannot be bought when only 8 are left.
        var steps = pass.Rewards.Find(static reward => reward.type == (int)REWARD_TYPE.RANK_SSP)?.quantity ?? 0;
        var button = MarketPrice.Button(pass, (270, 106), () => Buy(pass, place + 1));
        (button.Anchor, button.At) = (Anchor.Bottom, new(0, 28));
        // Steps beyond the last one would be paid for nothing.
        button.Button.Interactable = steps <= SeasonPassManager.StepsLeft;
        var panel = new Box("Pass", (326, 610), at)
        {
            new Frame(steps > 0 ? "season/cell-gold" : "season/cell-free", (140, 140)),
            new Halo(230, at: (0, 138)),
            new SeasonTicket(1.3f, at: (0, 142)),
            new Caption("SeasonPass/GoldPass", Lettering.Heading with { Size = 33 }, (290, 50), at: (0, -28)),
            new SaleTag(StoreItemData.Saves(pass.Sale), "shop/tag-sale", 104, at: (-14, 12), anchor: Anchor.TopLeft),
            button,
        };
        if (steps > 0)
        {
            panel.Add(new Caption("", Lettering.Body, (290, 76), at: (0, -78)).Into(out Label ahead));
            ahead.SetTextI18n("SeasonPass/Steps_ahead", I18nExtension.Number(steps));
            panel.Add(StepTag.Ahead(steps, at: (14, 22)));
        }
        return panel;
    }
}
