/*
 * Keeps a festival of two packs and its offer; Festival stands first because static fields are set
 * in written order.
 */
namespace Lumaren.Game;

/// <summary>The lantern festival.</summary>
public static class BlackFridayManager
{
    public static readonly Festival Festival = new("BlackFriday", row: 0, packs: 2, static () => GameConfigManager.Instance.tableStore.HolidayOffer_1);

    public static readonly TimedOffer Offer = Festival.MakeOffer();
}
