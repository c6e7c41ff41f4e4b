/*
 * Describes one part on sale; FashionMonth reads State first, and for event parts the season,
 * event, month and year fields as well.
 */
namespace Lumaren.Game;

/// <summary>An outfit part in the shop.</summary>
public sealed class TableFashion
{
    public int ID;
    public string Name = "";
    public int Price;
    public string Collect = "";
    public string Name_Item = "";
    public string KeyI2 = "";
    public string KeyI2Lock = "";
    public int IDSeasonPass;
    public int IDEvent;
    public int Clan;
    public int State;
    public int MonthSSP;
    public int MonthEvent;
    public int Year;
}
