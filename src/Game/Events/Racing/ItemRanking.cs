namespace Lumaren.Game;

/// <summary>The place for which the server gives a prize.</summary>
public sealed class ItemRanking
{
    public int rank;
    public int id_event;
    public int is_claimed;
}
