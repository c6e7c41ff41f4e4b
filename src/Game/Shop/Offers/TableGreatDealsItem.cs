namespace Lumaren.Game;

/// <summary>A step of the great deals: its layout and products.</summary>
public sealed class TableGreatDealsItem
{
    public string Group = "";
    public int TypeUI;
    public int IDPackDefault;
    public int IDPack1;
    public int IDPack2;
    public int IDPack3;
    public int IDPackShop;
}
