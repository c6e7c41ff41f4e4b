namespace Lumaren.Server.Village;

/// <summary>Which levels belong to which hospital.</summary>
internal sealed class Wards(ContentStore content)
{
    private const int World = 1;

    private readonly Lazy<Row[]> _rows = new(() => [.. content.Rows<List<Row>>("Hospital").GetValueOrDefault(World, []).Where(static row => row.ComingSoon == 0)]);

    /// <summary>The hospital in which somebody plays who has come to this level.</summary>
    public int Of(int level) => _rows.Value.Where(row => row.UnlockLevel < level).Select(static row => row.ID).DefaultIfEmpty(1).Max();

    /// <summary>The last level of all. Whoever has won it goes on with endless ones.</summary>
    public int LastLevel => _rows.Value.Select(static row => row.UnlockLevel + row.TotalLevel).DefaultIfEmpty(1).Max();

    /// <summary>How many levels of this ward somebody has won who has won so many in all.</summary>
    public int WinsIn(int ward, int wins) => _rows.Value.Where(row => row.ID == ward).Select(row => Math.Clamp(wins - row.UnlockLevel, 0, row.TotalLevel)).FirstOrDefault();

    private sealed class Row
    {
        public int ID { get; init; }
        public int UnlockLevel { get; init; }
        public int TotalLevel { get; init; }
        public int ComingSoon { get; init; }
    }
}
