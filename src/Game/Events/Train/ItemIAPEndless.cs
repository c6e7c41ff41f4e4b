namespace Lumaren.Game;

/// <summary>The price of a chest of the endless treasure.</summary>
public sealed class ItemIAPEndless
{
    public int ID;
    public string BundleID = "";
    public float Price;
}
