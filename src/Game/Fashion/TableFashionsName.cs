namespace Lumaren.Game;

/// <summary>The drawings of an outfit, part by part.</summary>
public sealed class TableFashionsName
{
    public int ID;
    public string Accessory = "";
    public string Bangs = "";
    public string Body = "";
    public string Hair = "";
    public string Head = "";
    public string Leg = "";
}
