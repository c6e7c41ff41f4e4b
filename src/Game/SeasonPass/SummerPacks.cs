/*
 * Lays out two packs and the outfit in a row, and sells or hands them over.
 * SummerKickoffPackManager keeps what is bought and decides when the outfit can be taken; the
 * tiles read this once, while they are built. Nothing here redraws them, so buying and taking both
 * end in Leave, which closes the screen.
 */
namespace Lumaren.Game;

/// <summary>Both packs of the summer side by side, and the outfit for whoever has them.</summary>
public sealed class SummerPacks : Box
{
    private const float Gap = 22;

    private readonly Action _close;

    /// <param name="close">Closes the screen around them.</param>
    public SummerPacks(Action close) : base("Summer", (3 * SmallPack.Width + 2 * Gap, SmallPack.Height))
    {
        _close = close;
        Add(new Row(Gap) { Align = Anchor.Centre });
        // Packs must hold at least two entries, or the index in Pack fails; the manager's
        // CanShowButton asks for that.
        for (var i = 0; i < 2; i++)
        {
            Add(Pack(i));
        }
        Add(Gift());
    }

    private SmallPack Pack(int place)
    {
        var item = SummerKickoffPackManager.Packs[place];
        var pack = new SmallPack(item, () => Buy(item), isBest: place == 1);
        var button = pack.Children.OfType<PushButton>().Single();
        // The first pack is open until bought, the second only once the first is bought. With
        // nothing bought, place 0 can be tapped and place 1 gets the lock.
        button.Button.Interactable = !SummerKickoffPackManager.IsBought(place) && (place == 0 || SummerKickoffPackManager.IsBought(place - 1));
        if (SummerKickoffPackManager.IsBought(place))
        {
            pack.Add(new Icon("season/tick", 84, at: (10, 10), anchor: Anchor.TopRight));
        }
        else if (!button.Button.Interactable)
        {
            pack.Add(new PackLock("FashionWeek/Lock_1"));
        }
        return pack;
    }

    private Box Gift()
    {
        var parts = new Box("Parts", (214, 214), at: (0, 50)) { new Grid((92, 92), (8, 8)) { Columns = 2, Align = Anchor.Centre } };
        foreach (var part in SummerKickoffPackManager.Outfit)
        {
            parts.Add(new Icon(GameUtils.GetRewardIcon((REWARD_TYPE)part.type, REWARD_SIZE.LARGE, part.quantity), 88));
        }
        var button = new PushButton("Common/Free", size: (214, 84), at: (0, 20), anchor: Anchor.Bottom) { Name = "Outfit", Tapped = TakeOutfit };
        // An outfit without parts counts as owned already, so the button then stays off.
        button.Button.Interactable = SummerKickoffPackManager.CanClaimOutfit;
        return new Box("Gift", (SmallPack.Width, SmallPack.Height))
        {
            new Frame("shop/tile-gift", (80, 80)),
            new EventClock(SeasonPassManager.Event, at: (0, 186)),
            new Halo(200, at: (0, 50)),
            parts,
            new Caption("SeasonPass/Summer_gift", Lettering.Small, (226, 64), at: (0, -84)),
            button,
        };
    }

    private void Buy(StoreItemData item)
    {
        // Shared by both callbacks: Bought fills it, Closed reads it. After the first pack it
        // stays empty, and no gift is shown.
        List<GameRewardItem> outfit = [];
        var sale = SummerKickoffPackManager.Offer.Sell(item, TYPE_POPUP.CLICK_OPEN);
        (sale with
        {
            Bought = () =>
            {
                // The sale's own callback goes first, as TakeOutfit gives something only when both
                // packs are marked as bought.
                sale.Bought?.Invoke();
                // It comes with the second pack, and is seen after it.
                outfit = SummerKickoffPackManager.TakeOutfit();
                Leave();
            },
            Closed = () =>
            {
                if (outfit.Count > 0)
                {
                    UIController.Instance.ShowRewards(outfit);
                }
            },
        }).Start();
    }

    private void TakeOutfit()
    {
        var outfit = SummerKickoffPackManager.TakeOutfit();
        UIController.Instance.ShowRewards(outfit);
        Leave();
    }

    private void Leave()
    {
        // By the time a purchase reports back, this box may be gone, and then nothing is left to
        // close.
        if (this.Exists())
        {
            _close();
        }
    }
}
