namespace Lumaren.Server.Events;

/// <summary>Some players and many villagers who play against each other on one weekend.</summary>
/// <param name="Id">0 until it is stored.</param>
/// <param name="Weekend">The contest, by its number.</param>
/// <param name="Ward">Where its players are.</param>
/// <param name="Level">The level of the first of them, for whom the villagers' strength was drawn.</param>
/// <param name="Seed">From which all of that is drawn.</param>
/// <param name="Offset">By how many minutes the clocks of the village were ahead of world time when it was opened.</param>
internal sealed record Board(int Id, int Weekend, int Ward, int Level, int Seed, int Offset)
{
    /// <summary>As many people meet on one board.</summary>
    public const int Seats = 10;
}
