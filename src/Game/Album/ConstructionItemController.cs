/*
 * Shows a decoration as a card whose look is settled once, in the constructor, from the player's
 * level, what is bought and the stars at hand. Only a card for sale gets a button. Its tap goes to
 * ClickChooseDecor, which asks again what is bought and affordable, then has the album give way to
 * the village.
 */
using System.Globalization;

namespace Lumaren.Game;

/// <summary>A decoration in the album: bought, for sale, or still to come.</summary>
public sealed class ConstructionItemController : Box
{
    public static readonly (float X, float Y) Usual = (306, 346);

    /// <summary>A choice is under way.</summary>
    private bool isLockClick;

    private readonly ItemDecorCfg itemDecor;

    public ConstructionItemController(ItemDecorCfg row) : base("ConstructionItem", Usual)
    {
        itemDecor = row;
        // A decoration opens at its own level: with LevelUnlock 12 it is locked at 11 and open at
        // 12. The lock is tested first below, so it wins over the check mark.
        var (isLocked, isBought) = (row.LevelUnlock > GameData.OnGetLevel(), DecorateManager.IsBought(row.ID));
        Add(new Frame(isLocked ? "upgrades/card-off" : "upgrades/card", (80, 80)));
        Add(new Box("Picture", (250, 220), at: (0, 44))
        {
            new Image(DecorationSheet.Current.PictureOf(row.ID)) { KeepShape = true, Colour = Colour.White.WithOpacity(isLocked ? 0.45f : 1) },
        });
        if (isLocked)
        {
            var level = new Caption("", Lettering.Body with { Colour = Palette.Quiet, Weight = Weight.Heavy }, (130, 50), at: (24, 26), anchor: Anchor.Bottom);
            level.Label.SetTextI18n("Upgrade/Unlock", I18nExtension.Number(row.LevelUnlock));
            Add(level);
            Add(new Icon("ui/lock", 44, at: (-66, 28), anchor: Anchor.Bottom));
        }
        else if (isBought)
        {
            Add(new Icon("ui/check", 66, at: (0, 22), anchor: Anchor.Bottom));
        }
        else
        {
            // Off is only a colour here: the button keeps its tap, which can lead to the hint
            // about missing stars.
            var colour = DecorateManager.IsAffordable(row) ? ButtonColour.Green : ButtonColour.Off;
            Add(new PushButton(row.Star.ToString(CultureInfo.InvariantCulture), colour, "ui/star", (172, 80), (0, 16), Anchor.Bottom)
            {
                Name = "Decorate" + row.ID.ToString(CultureInfo.InvariantCulture),
                Tapped = ClickChooseDecor,
            });
        }
    }

    /// <summary>Leaves the album for the place in the village, or tells how to come by the missing stars.</summary>
    public void ClickChooseDecor()
    {
        if (isLockClick || DecorateManager.IsBought(itemDecor.ID))
        {
            return;
        }
        if (DecorateManager.IsAffordable(itemDecor))
        {
            // Set before the album starts to hide, so that a second tap during the animation does
            // nothing. Nothing in this class resets it.
            isLockClick = true;
            AchievementController.Instance?.LeaveFor(itemDecor);
        }
        else if (GameData.OnGetLevel() > 1)
        {
            // On level 1 a tap without enough stars has no effect.
            UIController.Instance.InitUINeedMoreCard();
        }
    }
}
