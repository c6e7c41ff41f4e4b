/*
 * Lays out the pack screen and fills its row from the player's progress. Template makes the card
 * with an empty row; Rebuild, which UpdateUI calls, fills it with the packs on sale and then the
 * free one. Store.SetFashionweekIAP ties the cells together: Buy and Take raise it, Lock compares
 * it with a cell's place, and Free reads from it whether the gift is gone.
 */
namespace Lumaren.Game;

public sealed partial class IAPFashionWeek
{
    private const float Gap = 22;

    private readonly Box packs = new("Packs", (3 * SmallPack.Width + 2 * Gap, SmallPack.Height), at: (0, -56)) { new Row(Gap) { Align = Anchor.Centre } };

    [Template("Prefabs/UI/Map/UIFashionWeekIAP")]
    internal static SceneObject Template()
    {
        var popup = new IAPFashionWeek { groupPopup = GROUP_POPUP.IAP };
        return new PopupScreen(popup, new Card(null, (1100, 690), at: (0, -40))
        {
            new Runway(at: (0, 42), anchor: Anchor.Top).Times(1.2f),
            new EventClock(DataFashionWeek.Event, at: (0, -90), anchor: Anchor.Top),
            popup.packs.Times(1.16f),
        });
    }

    /// <summary>Shows which packs can be had now.</summary>
    internal void Rebuild()
    {
        // Emptying the row first lets this run again without doubling the cells. It also comes
        // before the check below, so a week without packs leaves the row empty.
        UIUtils.Destroy(packs);
        if (DataFashionWeek.Packs is not { } row)
        {
            return;
        }
        foreach (var (place, pack) in row.Sold.Index())
        {
            // Places count from 0 and pack numbers from 1: the second pack has place 1, is marked
            // as the best and is recorded as number 2 once bought.
            var cell = new SmallPack(pack, () => Buy(pack, place + 1), isBest: place == 1);
            packs.Add(cell);
            Lock(cell, cell.Children.OfType<PushButton>().Single(), place);
        }
        packs.Add(Free(row.RewardsPack3));
    }

    private Box Free(List<GameRewardItem> goods)
    {
        var lines = new Box("Goods", (214, 128), at: (0, -46)) { new Grid(GoodsLine.Usual, (6, 0)) { Columns = 2, Align = Anchor.Centre, GathersLastRow = true } }.Times(1.12f);
        foreach (var reward in goods)
        {
            lines.Add(new GoodsLine((REWARD_TYPE)reward.type, reward.quantity));
        }
        // Taken and locked exclude each other: a taken pack gets the tick and skips Lock, which
        // would only test for the two packs before it.
        var isTaken = Store.SetFashionweekIAP >= DataFashionWeek.FreePack;
        var button = new PushButton(isTaken ? "FashionWeek/Taken" : "Common/Free", size: (214, 84), at: (0, 20), anchor: Anchor.Bottom) { Name = "FreePack", Tapped = () => Take(goods) };
        var cell = new Box("Free", (SmallPack.Width, SmallPack.Height))
        {
            new Frame("shop/tile-gift", (80, 80)),
            new Halo(190, at: (0, 100)),
            new StandingPicture(Pictures.Get("fashion-packs/free-pack"), (214, 190), at: (0, 100)),
            lines,
            button,
        };
        if (isTaken)
        {
            button.Button.Interactable = false;
            cell.Add(new Icon("ui/check", 84, at: (10, 10), anchor: Anchor.TopRight));
        }
        else
        {
            Lock(cell, button, place: 2);
        }
        return cell;
    }

    /// <summary>A pack waits for the one before it.</summary>
    private static void Lock(Box cell, PushButton button, int place)
    {
        // With a count of 1, places 0 and 1 pass, while place 2 loses its button and gets the
        // second lock text. Place 0 is not locked at a count of 0, so there is a pack to start
        // with.
        if (Store.SetFashionweekIAP < place)
        {
            button.Button.Interactable = false;
            cell.Add(new PackLock(place == 1 ? "FashionWeek/Lock_1" : "FashionWeek/Lock_2"));
        }
    }
}
