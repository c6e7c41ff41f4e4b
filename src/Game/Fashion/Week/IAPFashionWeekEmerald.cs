/*
 * Shows the emerald packs beside a figure of the nurse and leads back to the gifts after a
 * purchase. Template builds the whole screen, packs included, so UpdateUI has only the closing
 * check to start. A tap on a pack runs Buy, whose StorePurchase calls back once the pack is
 * bought, and that closes the screen.
 */
namespace Lumaren.Game;

/// <summary>Sells emeralds for the fashion week: a bag, or a whole hat box.</summary>
public sealed class IAPFashionWeekEmerald : OneScreen<IAPFashionWeekEmerald>
{
    private const string Placement = "UIFashionWeekIAPEmerald";
    private const string Name = "FashionWeekIAPEmerald";
    private const float Gap = 26;
    private const float SizeOfNurse = 0.69f;

    public override LiveEvent Event => DataFashionWeek.Event;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showHeart = true };

    protected override bool CoversMap => true;

    [Template("Prefabs/UI/Map/UIFashionWeekIAPEmerald")]
    internal static SceneObject Template()
    {
        var popup = new IAPFashionWeekEmerald { groupPopup = GROUP_POPUP.IAP };
        var nurse = new SideFigure("popup", (-344, -264));
        nurse.LocalScale *= SizeOfNurse;
        var packs = new Box("Packs", (2 * SmallPack.Width + Gap, SmallPack.Height), at: (166, -46)) { new Row(Gap) { Align = Anchor.Centre } }.Times(1.16f);
        // Without emerald data for the week the row stays empty, and the rest of the screen is
        // still built.
        foreach (var pack in DataFashionWeek.Emeralds?.Sold ?? [])
        {
            // The mark goes by the discount and not by the place, so both packs can carry it, or
            // neither.
            packs.Add(new SmallPack(pack, () => popup.Buy(pack), isBest: pack.Sale > 0));
        }
        return new PopupScreen(popup, new Card(null, (1100, 690), at: (0, -40))
        {
            new Halo(320, at: (-348, 6)),
            new Box("Rug", (330, 72), at: (-348, -262)) { new Image("wardrobe/rug") },
            nurse,
            new Runway(at: (0, 42), anchor: Anchor.Top).Times(1.2f),
            new EventClock(DataFashionWeek.Event, at: (0, -90), anchor: Anchor.Top),
            packs,
        });
    }

    protected override void UpdateUI() => this.InvokeRepeatingSafe(CloseAtEnd, Wait.RealSeconds(1), Wait.RealSeconds(1));

    /// <summary>The player sees on the way to the next gift what he has got.</summary>
    private void Buy(StoreItemData pack) => new StorePurchase(pack, Placement, Name, "Buy_" + Name)
    {
        TypeShow = typeShow,
        Shows = static _ => { },
        Bought = () =>
        {
            // The purchase can outlast the screen, and then there is nothing left to hide.
            if (Object.Exists())
            {
                // It may have opened by itself.
                onHideCallBack ??= static () => UIController.Instance.InitUIFashionWeek();
                // The callback must be settled before hiding. One given by the opener is kept;
                // only without one does the way lead to the fashion week screen.
                OnHide(true);
            }
        },
    }.Start();
}
