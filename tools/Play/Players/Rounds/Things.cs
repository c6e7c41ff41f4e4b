namespace Lumaren.Play.Players.Rounds;

/// <summary>How many there are of each thing, four bits for each, so that copies cost nothing.</summary>
internal readonly record struct Things(UInt128 Counts)
{
    public int this[int item] => (int)(Counts >> 4 * KindOf(item)) & 15;

    public Things With(int item, int more) =>
        new(more < 0 ? Counts - ((UInt128)(-more) << 4 * KindOf(item)) : Counts + ((UInt128)more << 4 * KindOf(item)));

    /// <summary>Things from shelves, then records, then samples and results.</summary>
    private static int KindOf(int item) => item switch
    {
        < 16 => item,
        >= 70 and < 76 => item - 70 + 16,
        >= 100 and < 106 => item - 100 + 22,
        _ => 31,
    };
}
