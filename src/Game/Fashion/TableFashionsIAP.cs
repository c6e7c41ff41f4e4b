namespace Lumaren.Game;

/// <summary>An outfit that a product contains.</summary>
public sealed class TableFashionsIAP
{
    public int ID;
    public string NamePopUp = "";
    public int F_headIndex;
    public int F_bodyIndex;
    public int F_shoesIndex;
    public int F_accessoryIndex;
}
