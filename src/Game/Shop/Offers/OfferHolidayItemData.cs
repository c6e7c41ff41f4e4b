namespace Lumaren.Game;

/// <summary>The offer of a holiday.</summary>
public sealed class OfferHolidayItemData
{
    public int ID;
    public int Template;
    public string Name = "";
    public string Day = "";
    public int Status;
    public int ButtonMap;
    public int ShowStoreShop;
    public int Noads;

    /// <summary>Wins and losses after which it shows itself again.</summary>
    public int WinShow;

    public int LoseShow;
    public int NumPopup;

    /// <summary>0: once to a player.</summary>
    public int BuyInTime;

    public string Count_Time = "";
    public string Time_Start = "";
    public string Time_End = "";
}
