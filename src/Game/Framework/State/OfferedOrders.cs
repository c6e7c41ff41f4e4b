namespace Lumaren.Game;

/// <summary>What the open stations of the ward have for its patients.</summary>
public sealed class OfferedOrders
{
    public List<int> Checkup = [];
    public List<int> Store = [];

    // Of these patients ask for two or three at once.
    public List<int> Medicine = [];
    public List<int> Tools = [];
    public List<int> Drinks = [];
}
