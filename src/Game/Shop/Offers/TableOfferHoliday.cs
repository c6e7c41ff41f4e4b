/*
 * Holds the holiday offers, one entry for each row read from the Holiday_Offer table.
 */
namespace Lumaren.Game;

/// <summary>The offers of the holidays.</summary>
public sealed class TableOfferHoliday
{
    public List<OfferHolidayItemData> datas = [];

    public static TableOfferHoliday LoadLocalCfg() =>
        new() { datas = TableReader.ReadRows<OfferHolidayItemData>("Holiday_Offer") };
}
