/*
 * Keeps a festival of one pack, whose table is looked up through a function and not when the class
 * loads.
 */
namespace Lumaren.Game;

/// <summary>The gingerbread fair.</summary>
public static class CyberMondayManager
{
    public static readonly Festival Festival = new("CyberMonday", row: 1, packs: 1, static () => GameConfigManager.Instance.tableStore.HolidayOffer_2);

    /// <summary>
    /// Made from Festival, so it has to stay below it.
    /// </summary>
    public static readonly TimedOffer Offer = Festival.MakeOffer();
}
