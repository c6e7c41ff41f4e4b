namespace Lumaren.Game;

/// <summary>All that a gift can be, side by side.</summary>
public sealed class PrizeGrid : Box
{
    private const int Columns = 5;
    private const float Gap = 12;

    /// <param name="at">Where they stand.</param>
    public PrizeGrid(IEnumerable<PrizeTile> prizes, (float X, float Y) at = default)
        : base("Prizes", (Columns * (PrizeTile.Usual.X + Gap), 2 * PrizeTile.Usual.Y + Gap), at)
    {
        Tiles = [.. prizes];
        Add(new Grid(PrizeTile.Usual, (Gap, Gap)) { Columns = Columns, Align = Anchor.Centre, GathersLastRow = true });
        foreach (var tile in Tiles)
        {
            Add(tile);
        }
    }

    public IReadOnlyList<PrizeTile> Tiles { get; }
}
